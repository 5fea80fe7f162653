/*
 * Drives the cash flow screens inside the running app against a sandbox server. Members are looked
 * up by email and their bank data is changed in place, before the screen opens or while it is
 * shown; `addFault` refuses, delays or replaces single answers, and the hook after each test drops
 * these faults again. `app` opens screens, waits for texts and records the requests that were
 * sent. Tests that move the day with `setDay` end by calling it without an argument, since the day
 * outlives the screen they opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readYodleeProfile, signout } from 'auth-tools/actions';
import { firstDayOfMonth, toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { SectionList } from 'react-native';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { addPortal, connectPortal } from 'sandbox/members/links';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { modal } from '@/fsm/base';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { CashFlowAccountLinkingFSM } from './flows/CashFlowAccountLinkingFSM';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { CashFlow, CashFlowHistory } = ScreenConfigs.CashFlow;
const { BillDetails } = ScreenConfigs.Spending;

afterEach(clearFaults);

it('stays closed while the month is missing, and opens when it is asked for again', async () => {
  const body = { errors: [{ message: 'Refused' }] };
  // The refusal comes with status 200 and an `errors` list in the body, so it has to be noticed in
  // the answer and not by its status. The high count keeps it up through repeated requests until
  // `clearFaults`.
  addFault({ match: 'GetFinancialTransactionsSpendingByDateForMonth', status: 200, body, times: 99 });
  await app.open(CashFlow);
  await app.see(/Ruh roh/);
  clearFaults();
  await app.press('Refresh');
  // Either wording passes, as the test is about the month being shown and not about its balance.
  await app.see(new RegExp(`(left|overspent) in ${dayjs().format('MMMM')}`));
  expect(screen.getByText('Rent/Mortgage $1,420')).toBeTruthy();
});

it('opens in a month without spending, of which the server says nothing', async () => {
  // Builds the part of a fault that is the same for both queries: a successful answer with the
  // reply under the query's own field name.
  const answer = (name: string, reply: object) => ({ status: 200, body: { data: { [name]: reply } }, times: 99 });
  addFault({
    match: 'SpendingAndEarningForMonthRange',
    ...answer('financialTransactionsSpendingAndEarningForMonthRange', {
      spendingAndEarningForMonthRange: { spending: null, earning: null },
    }),
  });
  // The prior month has $5 on its first day and the target month has no days at all. Seeing both
  // $0 and $5 below shows that the empty month is counted as zero while the other one keeps its
  // amount.
  addFault({
    match: 'SpendingByDateForMonth',
    ...answer('financialTransactionsSpendingByDateForMonth', {
      spendingByDayOfTheMonthForPriorMonth: [{ dayOfTheMonth: 1, amount: 5 }],
      spendingByDayOfTheMonthForTargetMonth: [],
    }),
  });
  await app.open(CashFlow, 'sam+first@quillhaven.test');
  await app.see(/^\$0 spent by/);
  expect(screen.getByText(/^\$5 spent by/)).toBeTruthy();
});

it('claims no month without spending when it could not be loaded', async () => {
  // What the screen itself needs still comes: the first fault that matches counts, and these do nothing.
  for (const match of ['SpendingAndEarning', 'SpendingByDate', 'Projection']) addFault({ match, times: 99 });
  // Names match by a part of them, so this one takes in the remaining queries that begin alike,
  // such as the top merchants. Added before the loop, it would also win over the faults that do
  // nothing.
  addFault({ match: 'GetFinancialTransactions', status: 400, times: 99 });
  await app.open(CashFlow, 'sam+tiles@quillhaven.test');
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'Refresh' })).toHaveLength(3));
  clearFaults();
  // Only the first of the three buttons is pressed, yet none may be left at the end: one press has
  // to bring back all the sections that failed.
  fireEvent.press(screen.getAllByRole('button', { name: 'Refresh' })[0]);
  await app.see('Rent/Mortgage $1,420');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Refresh' })).toBeNull());
});

it('has the newest transactions, though a bank has changed under the details of a bill', async () => {
  const email = 'sam+resync@quillhaven.test';
  const member = findMember(email);
  const billId = member?.bills.find(({ biller }) => biller)?.id ?? '';
  // Pushes the details over whatever screen is in front. The `void` makes the callback resolve to
  // nothing, whatever the push gives back.
  const openBill = async () => {
    const containerId = Navigation.getFrontContainerId() ?? '';
    await act(async () => void (await Navigation.push(containerId, withProps(BillDetails, { billId }))));
    // One of today is pending.
    await app.see(/^(Payments|Posted payments)$/);
  };
  await app.open(CashFlow, email);
  await app.see('Top places');
  await openBill();
  // Takes the last bank away in place while the details cover the cash flow screen, so the profile
  // read that follows finds other accounts than before.
  member?.money.portals.pop();
  await act(async () => void (await getStore().dispatch(readYodleeProfile())));
  await act(untilCalm);
  await app.press('Back');
  await app.see('Top places');
  await act(untilCalm);
  expect(screen.queryByRole('button', { name: 'Refresh' })).toBeNull();

  await openBill();
  // Emptying the array in place keeps the one that `app` writes to. What was sent until now no
  // longer counts, so the check below is about the sign-out alone.
  app.requests.length = 0;
  await act(async () => void (await getStore().dispatch(signout())));
  await act(untilCalm);
  expect(app.sent('GetFinancialTransactions')).toEqual([]);
});

it('loads the other month when the day changes under it', async () => {
  // Two months back is another month whatever today is, and every month has a 20th. From 31 May
  // this gives 20 March.
  const day = dayjs().subtract(2, 'month').date(20);
  await app.open(CashFlow);
  await app.see('Top places');
  await app.setDay(day);

  await app.see(new RegExp(`(left|overspent) in ${day.format('MMMM')}`));
  await screen.findAllByText(new RegExp(`spent by ${day.format('MMM D')}$`));
  // The last request is the one that counts, because the month shown at first was asked for as
  // well. For 20 March the range runs from 1 March to 20 March, not to the end of the month.
  expect(app.sent('GetFinancialTransactionsTopMerchantsBySpending').at(-1)).toMatchObject({
    variables: { dateInTargetStartMonth: firstDayOfMonth(day), dateInTargetEndMonth: toDay(day) },
  });
  await app.setDay();
});

it('leaves the list that is open over it at its category when a new day begins', async () => {
  await app.open(CashFlow);
  await app.see('Top places');
  const groceries = withProps(ScreenConfigs.FinancialData.Transactions, { category: 'GROCERIES' });
  await act(async () => void (await Navigation.push(Navigation.getFrontContainerId() ?? '', groceries)));
  await app.see(/on groceries$/);
  // A day back is a change of day too, and on the first of a month it changes the month as well.
  // The list on top has to keep its category in both cases.
  await app.setDay(dayjs().subtract(1, 'day'));
  await act(untilCalm);
  await app.see(/on groceries$/);
  await app.setDay();
});

it('keeps what it knows of the month on a new day without a network, and asks again when that is back', async () => {
  // The 15th and the 16th lie in the same month whenever the test runs, so what is already loaded
  // stays valid when the day changes.
  await app.setDay(dayjs().date(15));
  await app.open(CashFlow, 'sam+morning@quillhaven.test');
  await app.see(/^You have spent/);
  await act(untilCalm);
  // The network goes before the day does; the other way round, the requests for the new day could
  // still be answered.
  await app.setOffline(true);
  await app.setDay(dayjs().date(16));
  await act(untilCalm);
  for (const text of [/^You have spent/, 'Rent/Mortgage $1,420', 'Juniper Home Mortgage'])
    expect(screen.getAllByText(text)).not.toHaveLength(0);

  // Forgets the attempts made while offline, so that the counts below cover only what is asked
  // after the network returns.
  app.requests.length = 0;
  await app.setOffline(false);
  // `toMatchObject` compares the length of arrays too, so this demands exactly one request, and
  // that one for the 16th.
  await waitFor(() =>
    expect(app.sent('GetUserInsightsByEligibleModules')).toMatchObject([
      { variables: { currentDate: toDay(dayjs().date(16)) } },
    ]),
  );
  expect(app.sent('GetFinancialTransactionsTopCategoriesBySpending')).toHaveLength(1);
  await app.setDay();
});

it('counts no paid bill among the upcoming ones', async () => {
  const email = 'sam+paid@quillhaven.test';
  const [bill] = findMember(email)?.bills ?? [];
  const day = toDay(dayjs().add(1, 'month'));
  const due = { ...bill, name: 'Ferry pass', frequency: 'ONE_TIME', base_due_date: day } as const;
  // Replaces all bills inside the array that the member holds. The two new ones differ only in id,
  // name and `paid_date`, so nothing but the payment can explain why one of them is missing from
  // the screen.
  findMember(email)?.bills.splice(0, Infinity, due, { ...due, id: 'paid', name: 'Piano lessons', paid_date: day });
  await app.open(CashFlow, email);
  // Waiting for the unpaid bill first matters: before the bills are loaded, the paid one would be
  // absent for the wrong reason.
  await app.see('Ferry pass');
  expect(screen.queryByText('Piano lessons')).toBeNull();
});

it('claims nothing before the first transactions are there, and stays in its place when they come', async () => {
  const email = 'thinfile+first@quillhaven.test';
  const { money, profiles } = findMember(email) ?? {};
  // Stops with a clear message if the directory lacks the member, and narrows both types for the
  // lines below.
  if (!money || !profiles) throw new Error('There is no member to link a bank for');
  // Only the transactions tell what this member earns.
  profiles.financial_profile = {};
  const bank = connectPortal(money, addPortal(money, institutionNamed('Copperfield Bank')));
  // However long the sign-in takes, the accounts have come just now.
  let ageMs = 1;
  // The getter is worked out at each read, so the sync has ended 1 ms ago however late somebody
  // looks. Setting `ageMs` to 60,000 further down turns that into a minute ago.
  Object.defineProperty(bank, 'syncingUntil', { get: () => Date.now() - ageMs });
  // Holds these answers back for a second, which leaves time to look at the screen while the bills
  // are still unknown.
  addFault({ match: 'factory/', delayMs: 1000, times: 9 });
  await app.open(CashFlow, email);
  await app.see('Syncing...');
  // Nobody knows yet whether there are bills.
  expect(screen.queryByText(/keep track of these bills/)).toBeNull();
  await app.see(/keep track of these bills/);
  await act(untilCalm);
  expect(screen.getAllByText('$--')).toHaveLength(4);
  // A zero would be a statement about money that has not been read yet, so the placeholders above
  // must not come with one.
  expect(screen.queryByText(/\$0|hasn't been any spending/)).toBeNull();

  const list = screen.UNSAFE_getByType(SectionList).instance;
  ageMs = 60_000;
  // Lets the projection arrive after the other answers, so that a balance worked out without it
  // would have time to show.
  addFault({ match: 'Projection', delayMs: 500 });
  await act(async () => void (await getStore().dispatch(readYodleeProfile())));
  // Waits for either wording and then accepts only "left". A brief "overspent" before the
  // projection is there would be found first and fail the test.
  expect(await app.see(/^(left|overspent) in/)).toHaveTextContent(/^left/);
  // The same instance means that the list was updated and not mounted anew, which would lose the
  // scroll position.
  expect(screen.UNSAFE_getByType(SectionList).instance).toBe(list);
});

it('has a member try again whose bills were refused while their first bank is read', async () => {
  const email = 'thinfile+refused@quillhaven.test';
  const { money } = findMember(email) ?? {};
  if (!money) throw new Error('There is no member to link a bank for');
  const bank = connectPortal(money, addPortal(money, institutionNamed('Copperfield Bank')));
  Object.defineProperty(bank, 'syncingUntil', { get: () => Date.now() - 1 });
  // Here the answers are refused instead of delayed, so the screen has to offer another try and
  // not wait for them.
  addFault({ match: 'factory/', status: 400, times: 99 });
  await app.open(CashFlow, email);
  await app.see(/something went wrong/);
  clearFaults();
  await app.press('Refresh');
  await app.see(/keep track of these bills/);
});

it('offers to add a transaction behind the plus', async () => {
  await app.open(CashFlow);
  await app.press('Add');
  await app.press('Add a transaction');
  await app.find('Place');
});

it('explains a month of the history when its bar is pressed', async () => {
  const lastMonth = dayjs().subtract(1, 'month');
  await app.open(CashFlowHistory);
  await app.see('Spent so far');
  // Several elements may name that month in their label; the first is pressed.
  const [bar] = await screen.findAllByLabelText(new RegExp(lastMonth.format('MMM')));
  await act(async () => fireEvent.press(bar));
  await app.see('Actual income');
  // A month that is over has nothing left to fall due, so the row for it must be gone.
  expect(screen.queryByText('Upcoming bills')).toBeNull();
});

it('counts a month that the history lacks as empty', async () => {
  // The answer is well formed but lists no months, so the current one has to be filled in as zero.
  const history = { __typename: 'CashFlowHistoryBreakdown', cashFlowHistoryBreakdown: [], averageSavingsRemaining: 0 };
  addFault({ match: 'FetchCashFlowHistory', status: 200, body: { data: { cashFlowHistoryBreakdown: history } } });
  await app.open(CashFlowHistory);
  await app.see('Actual income so far: $0');
});

it('introduces itself to a member without accounts, and loads nothing', async () => {
  await app.open(CashFlow, 'thinfile@quillhaven.test');
  await app.see('Know how much cash you have left each month');
  expect(app.sent('GetFinancialTransactionsSpendingByDateForMonth')).toEqual([]);
});

it('can say why to link before it links', async () => {
  await app.open(CashFlow, 'thinfile@quillhaven.test');
  // Creates the flow directly over the front screen, without a button that leads to it. The first
  // transition shows the explanation, and only the press on its button moves on to the embedded
  // flow.
  const flow = modal(CashFlowAccountLinkingFSM).create({ containerId: Navigation.getFrontContainerId() });
  await act(async () => void (await flow.$performNextTransition()));
  await app.press(/link my accounts/i);
  await waitFor(() => expect(flow.getCurrentState().name).toBe('EMBEDDED_FSM'));
});
