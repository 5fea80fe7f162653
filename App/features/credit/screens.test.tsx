/*
 * Drives the credit screens as a member would: a test opens a screen for a member, waits for text,
 * presses, and reads what the app drew or sent. Faults make matching requests fail, come late or
 * bring another body, and they are cleared after each test so that none leaks into the next. Where
 * stored data could hide a fault, the test first evicts that field from the GraphQL cache.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { getStore } from '@/boot/getStore';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { CREDIT_SCORE_SIMULATION_KEYS } from '@/constants/credit';
import { cache } from '@/graphql/cache';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { getFirstName, getIsTUBlocked } from '@/store/selectors';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { writeTestFlags } from '@/testing/writeTestFlags';

jest.mock('shell/navigation/host/motion');
afterEach(clearFaults);

const app = takeApp();
const { Credit } = ScreenConfigs.Credit;
const Screens = ScreenConfigs.CreditScore;
const TROUBLED = 'troubled@quillhaven.test';

describe('the tab', () => {
  it('asks the server anew when it is pulled down, and keeps what it shows', async () => {
    await app.open(Credit, TROUBLED);
    await app.see('4 out of 8');
    // A function, because a refresh renders new props; an object read once would keep the old
    // refreshing flag.
    const control = () => screen.UNSAFE_getByType(RefreshControl).props;
    // The first load has to end before the log is emptied, or its requests could pass for those of
    // the pull.
    await waitFor(() => expect(control().refreshing).toBe(false));
    // Empties the log in place, so that the request found below can only have been sent after this
    // point.
    app.requests.length = 0;

    await act(async () => control().onRefresh());
    expect(screen.getByText('Needs work')).toBeTruthy();
    await waitFor(() => expect(app.sent('GetCreditScoreProfileData')).not.toHaveLength(0));
    await waitFor(() => expect(control().refreshing).toBe(false));
  });

  // Two cases in one: a refresh that fails leaves the insights on the page, and a slow answer
  // holds back the factors until the insights can be drawn with them.
  it('keeps its insights when a newer report brings none, and draws nothing that late ones would push down', async () => {
    await app.open(Credit);
    await app.see('See what changed');
    const control = () => screen.UNSAFE_getByType(RefreshControl).props;
    await waitFor(() => expect(control().refreshing).toBe(false));
    addFault({ match: 'GetCreditScoreProfileData', times: 9, status: 400 });
    await act(async () => control().onRefresh());
    await waitFor(() => expect(control().refreshing).toBe(false));
    expect(screen.getByText('See what changed')).toBeTruthy();

    clearFaults();
    // Without this the second opening could draw the insights from the cache and would prove
    // nothing about the late answer.
    cache.evict({ fieldName: 'userInsights' });
    addFault({ match: 'GetCreditScoreProfileData', delayMs: 500 });
    await app.open(Credit);
    await app.see('Credit factors');
    // getByText doesn't wait, so the insights must already be there at the moment the factors
    // appear.
    expect(screen.getByText('See what changed')).toBeTruthy();
  });

  // Each row holds the field that the fault strikes, the cache field to evict, and a text that
  // shows only once the data has come. In the first row the two field names differ.
  it.each([
    ['vazuvuRazezavsInsights', 'userInsights', 'Build your score'],
    ['creditFactors', 'creditFactors', 'Payment history'],
  ])('says that %s are missing beside what came, and gets them on a press', async (field, fieldName, text) => {
    cache.evict({ fieldName });
    addFault({ match: 'Credit', field, times: 99 });
    await app.open(Credit);
    await app.see(/something went wrong/);
    // The part that did arrive stays on the page beside the error.
    expect(screen.getByText('See what changed')).toBeTruthy();
    expect(screen.queryByText(text)).toBeNull();

    clearFaults();
    await app.press('Refresh');
    await app.see(text);
    expect(screen.getByText('See what changed')).toBeTruthy();
    expect(screen.queryByText(/something went wrong/)).toBeNull();
  });

  // A null history and a missing one must both leave the page standing. The count of keys, 1 and
  // 0, gives each case a member of its own.
  it.each([{ vantage_score_3_history: null }, {}])('shows a score whose history comes as %j', async (data) => {
    addFault({ match: 'vantage_score_3/history', status: 200, body: { data }, times: 99 });
    await app.open(Credit, `sam+${Object.keys(data).length}@quillhaven.test`);
    await app.see('See what changed');
  });

  it('does not call a member with a score blocked for an earlier refusal', async () => {
    await app.open(Screens.Report, TROUBLED);
    const state = getStore().getState();
    // A changed copy, so the store itself isn't touched. The same failed enrolment counts as a
    // block only in the second check, where the profiles are gone.
    const identity = { ...state.identity, flags: { ...state.identity.flags, enrollFailed: true } };
    expect(getIsTUBlocked({ ...state, identity })).toBe(false);
    expect(getIsTUBlocked({ ...state, identity: { ...identity, profiles: {} } })).toBe(true);
  });
});

describe('a factor', () => {
  it('leads to all of its tips, and to one of them', async () => {
    await app.open(Screens.FactorCreditUtilization, TROUBLED);
    await app.see('Using $650 out of --');
    expect(screen.getByText('<1%')).toBeTruthy();
    // The tip must be absent first, or finding it after the press would say nothing about where
    // 'See more' leads.
    expect(screen.queryByText('Spread large purchases')).toBeNull();
    await act(async () => fireEvent.press(screen.getAllByText('See more')[0]));
    await app.press('Spread large purchases');
    await app.see('See which card has the most room.');
  });

  it('lists six accounts until the member asks for more', async () => {
    await app.open(Screens.FactorBalances, TROUBLED);
    await app.see('Student Loan');
    expect(screen.queryByText('Juniper Starter Card')).toBeNull();
    await app.press('See more');
    await app.see('Juniper Starter Card');
  });

  // The second row is a success by its status but holds null for the factor, which the screen must
  // treat like a failure.
  it.each([
    ['a failure', { status: 400 }],
    ['an answer without it', { status: 200, body: { data: { creditFactors: { recentInquiries: null } } } }],
  ])('can be loaded again after %s, and takes nothing that the tab has cached for it', async (_, fault) => {
    await app.open(Credit, TROUBLED);
    // The tab has now loaded its own, smaller record of the inquiries. The details screen must
    // show its error rather than make do with that record.
    await app.see('Recent inquiries');
    addFault({ match: 'GetRecentInquiriesCreditFactorData', times: 99, ...fault });
    await app.open(Screens.FactorRecentInquiries, TROUBLED);
    await app.see(/Ruh roh/);
    // The fault is still in force, so this refresh fails too. Waiting for calm makes sure that the
    // error seen next is the one left after the retry and not the one before it.
    await app.press('Refresh');
    await act(untilCalm);
    await app.see(/Ruh roh/);
    clearFaults();
    await app.press('Refresh');
    await app.press(/NORTHLIGHT SAVINGS/);
    await app.see(/dropped off your report/);
  });
});

describe('an account', () => {
  // The screen takes the account's key as a prop, as it would from a link or a list.
  const open = (tradelineKey: string) => app.open(withProps(Screens.TradelineDetails, { tradelineKey }), TROUBLED);

  it('shows no length for a loan without a term', async () => {
    await open('tradeline-9035');
    await app.see('Length of loan');
    expect(screen.queryByText(/NaN/)).toBeNull();
    // The missing term must come out as the no-data mark and not as a failed calculation.
    expect(screen.getAllByText('--')).toHaveLength(2);
  });

  it('shows the utilization of a line of credit, and explains a month', async () => {
    await open('tradeline-7741');
    await app.see('Using $3,100 out of $5,000');
    await app.press(/: 90 days late/);
    await app.see('Your account was reported as 90 or more days late.');
  });

  // Plain objects inherit 'constructor', so a lookup that doesn't check for own keys would find a
  // function and take it for an account.
  it('is not found by a key that every object has', async () => {
    await open('constructor');
    await app.see(/Ruh roh/);
  });
});

it('shows the whole report, with closed accounts on request', async () => {
  await app.open(Screens.Report, TROUBLED);
  await app.see('Alder County Court');
  expect(screen.getByText('Date')).toBeTruthy();
  // The account ending in 4412 is pressed after this, once the closed ones are listed; its badge
  // then opens the dialog, whose code is one that can be disputed.
  await app.press('Show closed accounts');
  await app.press(/4412/);
  await app.press(/, Repossession or foreclosure/);
  await app.see('Is this an error? Dispute it.');
});

describe('the simulator', () => {
  // Several cards can carry this button; the first one is pressed.
  const run = () => act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'See the change' })[0]));

  it('starts with the card of a link, and sends months past due as days', async () => {
    await app.open(
      withProps(Screens.CreditSimulations, { initialSimulationKey: 'one_account_past_due_num_days' }),
      TROUBLED,
    );
    await app.press('Increase');
    // Drops calls recorded before the run, so that the check below counts the announcements of
    // this run alone.
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
    await run();
    await app.find('Down');
    // Exactly one announcement, which begins with a three-digit score and a word and is queued
    // behind other speech.
    expect(announce.mock.calls).toEqual([[expect.stringMatching(/^\d{3} \w+/), { queue: true }]]);
    // One request with one key: after a single press on 'Increase' the value sent is 60, a number
    // of days.
    expect(app.sent('simulate_vantage_score')).toEqual([{ one_account_past_due_num_days: 60 }]);
    expect(screen.queryByText('571')).toBeNull();
  });

  it('leaves what is known of the member alone when it is loaded again', async () => {
    await app.open(Screens.CreditSimulations, 'blocked@quillhaven.test');
    await app.press('Refresh');
    await app.see('Refresh');
    // Shows that the identity really was requested again; without this the unchanged name below
    // could just mean that nothing was reloaded.
    expect(app.requests.map(({ name }) => name)).toContainEqual(expect.stringMatching(/^get_logged_in_identity/));
    expect(getFirstName(getStore().getState())).toBe('Bo');
  });

  // The score has to be on the page before the fault is added, so that its presence afterwards
  // means it was kept.
  it('keeps the current score when a run fails', async () => {
    await app.open(Screens.CreditSimulations, TROUBLED);
    await app.see('571');
    addFault({ match: 'simulate_vantage_score', status: 400 });
    await run();
    await app.see(/Oops, something went wrong/);
    expect(screen.getByText('571')).toBeTruthy();
  });
});

it.each([
  ['blocked', /Try again in 30 days/],
  ['thinfile', /there was a typo/],
])('shows %s on the tab: %s', async (member, text) => {
  await app.open(Credit, `${member}@quillhaven.test`);
  await app.see(text);
});

it('shows the simulator without cards when the flag takes them all', async () => {
  await app.open(Screens.CreditSimulationsFAQ);
  // The flag is written while another screen is open, so it already holds when the simulator is
  // opened. The score must still be drawn without any card.
  await act(async () => {
    writeTestFlags({ CreditSimulator: { disabled_simulation_keys: Object.values(CREDIT_SCORE_SIMULATION_KEYS) } });
  });
  await app.open(Screens.CreditSimulations);
  await app.see('742');
  expect(screen.queryByText('See the change')).toBeNull();
});
