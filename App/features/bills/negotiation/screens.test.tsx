/*
 * Drives the negotiation screens through the running app, against a sandbox that records requests
 * and can be told to fail. The helpers build on each other: startNegotiation opens the flow,
 * pickProvider chooses a biller, and goToForm uses both to reach the details form. The tests then
 * check what is on screen and, where it matters, which requests went out. Faults are shared
 * between tests, so they are cleared after each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { writeProfile } from 'sandbox/members/profiles';
import { Navigation } from 'shell/navigation';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { BillsharkFSM } from '../flows/BillsharkFSM';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const FAILURE = 'An error occurred while processing your request.';

/**
 * Waits in real time inside act, so that updates set off by timers meanwhile are applied before
 * the next check.
 */
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/**
 * The name can be on screen more than once, so the last match is pressed. The choice is then
 * confirmed with Done.
 */
const pickProvider = async (name: string) => {
  await app.press(/^Your bill provider/);
  await act(async () => fireEvent.press((await screen.findAllByText(name)).at(-1)));
  await app.press('Done');
};

/**
 * The bills screen has to be open first, because the flow starts in whichever container is in
 * front at that moment.
 */
const startNegotiation = async (email?: string) => {
  await app.open(ScreenConfigs.Spending.AllBills, email);
  await act(async () => void BillsharkFSM.create({ containerId: Navigation.getFrontContainerId() }).$fastForward());
  await app.see('Trim your bills and grow your savings.');
};

/**
 * Bodies of the requests to open an account, in the order sent and including those that failed.
 */
const findAccounts = () =>
  app.requests.filter(({ name }) => name?.startsWith('create_account')).map(({ body }) => body);

/**
 * Leaves the test on the form with an amount of 100, which the account is later expected to carry.
 */
const goToForm = async (provider: string, email?: string) => {
  await startNegotiation(email);
  await pickProvider(provider);
  await app.type('Your monthly bill amount', '100');
  await app.press(/^Have Billshark negotiate for you/);
  await app.see(`Submit your ${provider} details.`);
  await app.press(/let's do it/i);
};

afterEach(clearFaults);

it('asks for an estimate once the member pauses, and never shows that of another bill', async () => {
  await startNegotiation();
  await pickProvider('Cascade Internet');
  await app.type('Your monthly bill amount', '2');
  await app.see('Enter an amount between $5 and $100,000');
  await app.type('Your monthly bill amount', '25');
  await app.see('$60');
  // The 2 was out of range and asked for nothing, so the 25 accounts for the single request.
  expect(app.requests.filter(({ name }) => name?.startsWith('get_estimate'))).toHaveLength(1);

  // Holds for one request: the later Refresh succeeds though nothing has cleared the fault.
  addFault({ match: 'get_estimate', status: 400 });
  await pickProvider('Streamwell');
  expect(screen.queryByText('$60')).toBeNull();
  // The old figure is looked for again a second later, since a late update could still bring it
  // back.
  await pause(1000);
  expect(screen.queryByText('$60')).toBeNull();
  await app.see(FAILURE);
  await app.press('Refresh');
  await waitFor(() => expect(screen.queryByText(FAILURE)).toBeNull());
  await app.see('How do you want to lower your bill?');

  await pickProvider('Brightwell Electric');
  await app.see(/already paying the lowest possible rate for Brightwell Electric\.$/);
  expect(screen.queryByText('How do you want to lower your bill?')).toBeNull();
});

it('opens one account, though the answer got lost', async () => {
  await goToForm('Hilltop Mobile');
  expect(await screen.findByRole('button', { name: /^continue$/i })).toBeDisabled();
  await app.type('Last 4 digits of SSN', '0000');
  await app.type('PIN (optional)', '7731');
  expect(await screen.findByRole('button', { name: /^continue$/i })).toBeEnabled();
  await app.press(/^continue$/i);
  await app.see('There was a problem finding that biller.');
  // The refused request counts as well, so this is the first of the three expected below.
  await waitFor(() => expect(findAccounts()).toHaveLength(1));

  // The partner has the account, and refuses a second one.
  addFault({ match: 'create_account', disconnect: true, afterwards: true, delayMs: 300 });
  await app.type('Last 4 digits of SSN', '1234');
  await act(untilCalm);
  await app.press(/^continue$/i);
  // The answer must find the form.
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();
  await app.see('Got it. Billshark is now reviewing your Hilltop Mobile bill.');
  // The refused one, the one whose answer was dropped, and one more sent without another press.
  // The second opened the account, so its body is the one checked.
  expect(findAccounts()).toHaveLength(3);
  expect(findAccounts()[1]).toMatchObject({
    phone_number: '5035550142',
    date_of_birth: '1988-06-14',
    last_four_ssn: '1234',
    bill_pin: '7731',
    bill_amount: 100,
  });
  await app.press(/ok, got it/i);
  await waitFor(() => expect(screen.queryByText(/^Got it/)).toBeNull());
});

it('invents no birthday for the partner', async () => {
  const email = 'sam+ageless@quillhaven.test';
  const member = findMember(email);
  // With no date of birth in the profile, the form must leave it empty and keep the button
  // disabled until the member picks one.
  if (member) writeProfile(member, 'global_profile', { date_of_birth: null });
  await goToForm('Cascade Internet', email);
  await app.type('Last 4 digits of SSN', '1234');
  expect(screen.getByRole('button', { name: /^continue$/i })).toBeDisabled();

  await app.press('e.g. January 1st, 2000');
  await act(async () => fireEvent.press(screen.getByText('1990')));
  await app.press('Done');
  expect(screen.getByRole('button', { name: /^continue$/i })).toBeEnabled();
});

it('shows what came of a finished negotiation', async () => {
  // The bill has no biller_name, which brings out the fallback in the title. The expected $142.86
  // comes from the fee of 50 alone, so it need not agree with the total or the records.
  const bill = {
    total_savings: 1234.5,
    total_savings_after_fee: 1184.5,
    one_time_fee: 50,
    savings_records: [
      { savings_start_date: '2020-01-01', savings_end_date: '2020-06-30', monthly_savings: 10 },
      { savings_start_date: '2020-07-01', savings_end_date: '2020-12-31', monthly_savings: 12.5 },
    ],
  };
  // Enough failures to cover both the load on mount and the one behind the link, so no billers
  // arrive until the faults are cleared.
  addFault({ match: 'get_billers', status: 400, times: 9 });
  await app.open(withProps(ScreenConfigs.Billshark.BillStatus, { bill }), 'sam+status@quillhaven.test');
  await app.see("Got it. Billshark is now reviewing your provider's bill.");
  await app.press(/^Total savings/);
  await app.see('Jul 2020 - Dec 2020');
  await app.press(/^Billshark fee/);
  await app.see('$142.86');
  // Opening the fee section has closed the savings section.
  expect(screen.queryByText('Jul 2020 - Dec 2020')).toBeNull();
  await app.press('Submit another bill');
  await app.see('Oops, something went wrong. Please try again.');
  clearFaults();
  // The link is disabled while billers are loading, so things must settle before it is pressed
  // again.
  await act(untilCalm);
  await app.press('Submit another bill');
  await app.see('Trim your bills and grow your savings.');
});
