/*
 * Drives the whole set-up through its screens, against a sandbox of members, banks and faults.
 * Each test opens the app as some member, starts the flow on top of the bills screen, and then
 * only presses, types and reads as a member would. What a test needs from the sandbox is arranged
 * before the app opens, or, for a fault, just before the request it should hit.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { createPortal } from 'sandbox/members/money';
import { Navigation } from 'shell/navigation';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { OnboardingFSM } from './flows/OnboardingFSM';

jest.mock('shell/navigation/host/motion');

const app = takeApp();

/**
 * The app has to be open first, because the flow is created for the container that is in front at
 * that moment. Without an email the helper signs in its default member.
 */
const startSetUp = async (email?: string) => {
  await app.open(ScreenConfigs.Spending.AllBills, email);
  const flow = OnboardingFSM.create({ containerId: Navigation.getFrontContainerId() });
  // The start is deliberately not awaited: entering the accounts step waits for the switchboard to
  // end, which takes presses that come later in the test.
  await act(async () => void flow.$start());
  return flow;
};

/**
 * Takes the step title as the sign of an open set-up, so it suits the three counted steps but not
 * the confirmation, which has no count.
 */
const untilClosed = () => waitFor(() => expect(screen.queryByText(/^Step \d of 3/)).toBeNull());

// Keeps a fault that was not used up from reaching the next test.
afterEach(clearFaults);

it('leads from the accounts over the income to the bills, and back again', async () => {
  const flow = await startSetUp();
  await app.see("Here's what you linked so far");
  await app.press("Done, that's everything");
  await app.see('Step 2 of 3');

  // Makes the save of the income fail. The step must then stay where it is, and the same button
  // must work on the second press, with no clearing of faults in between.
  addFault({ match: 'financial_profile', status: 400 });
  await app.type('Estimated monthly income', '4200');
  await app.press(/^continue$/i);
  await app.see(/something went wrong/i);
  expect(screen.queryByText('Step 3 of 3')).toBeNull();
  await act(untilCalm);
  await app.press(/^continue$/i);
  await app.see('Step 3 of 3');
  // The typed text "4200" has to arrive as the number 4200, marked as reported by the member.
  expect(findMember('sam@quillhaven.test')?.profiles.financial_profile).toMatchObject({
    monthly_net_income: 4200,
    user_preferred_income_source: 'USER_REPORTED',
  });

  await app.press(/^Iron Oak Gym/);
  await app.press(/^add$/i);
  await app.see('Save 1 bill');
  // The first press leaves the bills for the income, the second the income for the accounts.
  await app.press('Back');
  await app.press('Back');
  await waitFor(() => expect(flow.getCurrentState().name).toBe('LINK_ACCOUNTS'));
  await app.press("Done, that's everything");
  await app.press(/^continue$/i);
  // The bill staged before the way back is still there, because a rewind to the accounts does not
  // reset it.
  await app.see('Save 1 bill');
  await app.press(/^Iron Oak Gym/);
  await app.press('Remove bill');
  await app.press('Skip for now');
  await app.see('All set, Sam!');
  await app.press(/see my cash flow/i);
  await waitFor(() => expect(screen.queryByText('All set, Sam!')).toBeNull());
});

// Covers both answers: a refusal leaves the member on step 1, a confirmation closes the set-up.
it('asks before it is closed, once there is something that cash flow can work with', async () => {
  await startSetUp();
  await app.press('Close');
  await app.see('Are you sure you want to stop setting up your cash flow?');
  await app.press('No, go back');
  await app.see('Step 1 of 3');
  await app.press('Close');
  await app.press('Yes');
  await untilClosed();
});

it('says that a first bank is being read', async () => {
  const email = 'thinfile+reading@quillhaven.test';
  // An endless sync keeps the bank in its reading state however slowly the test runs. It joins the
  // member's portals before the sign-in, so the app finds it there from the start.
  const bank = createPortal(institutionNamed('Copperfield Bank'), { syncingUntil: Number.POSITIVE_INFINITY });
  findMember(email)?.money.portals.push(bank);
  await startSetUp(email);
  await app.see(/fetching your account data/);
  expect(screen.getByRole('button', { name: "Done, that's everything" })).toBeDisabled();
});

// With neither checking nor cards the flow skips its question and dismisses itself, so a single
// press is enough.
it('closes at once for a member without accounts', async () => {
  await startSetUp('thinfile@quillhaven.test');
  await app.see('First up, link your accounts');
  expect(screen.getByRole('button', { name: "Done, that's everything" })).toBeDisabled();
  await app.press('Close');
  await untilClosed();
});

it('waits for the transactions of new accounts, but not for ever', async () => {
  const email = 'sam+waiting@quillhaven.test';
  // However long the sign-in takes, their accounts have been read just now.
  for (const portal of findMember(email)?.money.portals ?? [])
    Object.defineProperty(portal, 'syncingUntil', { get: () => Date.now() - 1 });
  await startSetUp(email);
  await app.press("Done, that's everything");
  await app.see(/^Loading your transactions/);
  // Giving up the wait leads to step 2, not 3, as the loading screen is left out of the count.
  await app.press("I'd rather not wait");
  await app.see('Step 2 of 3');
});
