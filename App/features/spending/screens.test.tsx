/*
 * Drives the spending screens in a running app against sandbox members, and expects on screen the
 * sums it works out itself from their transactions. `app` opens screens, presses, changes the day
 * or the connection and tells which requests were sent, while `addFault` makes chosen requests
 * fail. Some tests change a member's record in place, so those that would upset the sums of others
 * open the app with a member of their own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setTransactionsFilter } from 'auth-tools/actions/transactions';
import { getViewFilter } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { SectionList, View } from 'react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { Chart } from '@/components/charts';
import { updateTransactionFilter } from '@/features/transactions/public/updateTransactionFilter';
import { formatCurrency } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { formatOrdinalDay } from './months/formatOrdinalDay';

// Jest lifts this call above the imports, so the navigation imported before it gets the mock too.
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { SpendingByMonths, TopSpending, MerchantDetails, NetSavings, EnterEstimatedIncome, AllBills } =
  ScreenConfigs.Spending;
const SAM = 'sam@quillhaven.test';

/**
 * Taken from what `findMember` returns, so the tests follow the shape of the sandbox's records.
 */
type Transaction = NonNullable<ReturnType<typeof findMember>>['money']['transactions'][number];

/** What the member's transactions add up to, in dollars as they are shown. */
const spent = (test: (transaction: Transaction, day: dayjs.Dayjs) => boolean) => {
  // Credits and transfers don't count. Only the first ten characters of a date are parsed, which
  // keeps the day as written, whatever the time of day or zone behind it.
  const found = findMember(SAM)?.money.transactions.filter(
    (one) => one.type === 'DEBIT' && one.category !== 'TRANSFERS' && test(one, dayjs(one.date.slice(0, 10))),
  );
  // Amounts are in cents and are divided once, after the sum. A member who isn't found has spent
  // nothing.
  return formatCurrency((found ?? []).reduce((sum, { amount }) => sum + amount, 0) / 100);
};
const isThisMonth = (day: dayjs.Dayjs) => day.isSame(dayjs(), 'month');

/**
 * Shows a screen over the container in front, so another one must have been opened before. `act`
 * lets the updates settle before the test goes on.
 */
const present = (config: ScreenConfigRecord) =>
  act(async () => void (await Navigation.present(Navigation.getFrontContainerId() ?? '', config)));

// Faults aren't bound to a test, and one that fails halfway wouldn't get to clear its own.
afterEach(clearFaults);

it('compares the month with the last one, day by day, and with the usual', async () => {
  const lastMonth = dayjs().subtract(1, 'month');
  await app.open(SpendingByMonths);
  const spentThisMonth = spent((_, day) => isThisMonth(day));
  await app.see(spentThisMonth);
  // Last month counts only up to today's day. On the 15th, what was spent from the 16th on is left
  // out, or the two sums wouldn't cover the same days.
  const spentLastMonth = spent((_, day) => day.isSame(lastMonth, 'month') && day.date() <= dayjs().date());
  await app.see(spentLastMonth);
  // Nothing is laid out in the test renderer, so the chart is told its size by hand.
  const layout = { x: 0, y: 0, width: 358, height: 400 };
  fireEvent(screen.UNSAFE_getByType(Chart).findAllByType(View)[0], 'layout', { nativeEvent: { layout } });
  expect(screen.getByLabelText('How this month compares')).toHaveAccessibilityValue({
    text: `${spentThisMonth} vs. ${spentLastMonth} spent by the ${formatOrdinalDay(dayjs().date())}`,
  });

  await app.press(/3m avg/i);
  await app.see(/usual/);
  // Exactly one, so a fetch repeated by a later render would show up here.
  expect(app.sent('GetFinancialTransactionsAverageSpendingByDayOfTheMonth')).toHaveLength(1);
});

it('can be asked again for an average that failed', async () => {
  // Far more failures than the screen should need, so that a request repeated on its own doesn't
  // get through before the button is pressed.
  addFault({ match: 'AverageSpending', status: 400, times: 99 });
  await app.open(SpendingByMonths, 'sam+average@quillhaven.test');
  await app.press(/3m avg/i);
  await screen.findByRole('button', { name: 'Refresh' });
  // The fault has to go before the press, or the new request would fail like the first.
  clearFaults();
  await app.press('Refresh');
  await app.see(/^\$.* usual/);
});

it('fetches what it compares with once the phone is back online', async () => {
  await app.open(SpendingByMonths, 'sam+offline@quillhaven.test');
  // Both months are loaded before the connection goes, so the average is all that is lacking. Its
  // sentence then has dashes for the amount.
  await app.see(/last month/);
  await app.setOffline(true);
  await app.press(/3m avg/i);
  await app.see('-- less than usual');
  // No press follows: the average has to be fetched without the member asking again.
  await app.setOffline(false);
  await app.see(/^\$.* usual/);
});

it('ranks categories and places of the chosen period', async () => {
  await app.open(TopSpending);
  await app.see(spent(({ category }, day) => category === 'HOUSING' && isThisMonth(day)));
  // The period belongs to the screen and not to a tab, so the places are also those of this month.
  await act(async () => fireEvent.press(await screen.findByRole('tab', { name: 'Places' })));
  await app.press(/Juniper Home Mortgage/);
  await app.see(/in [A-Z][a-z]+$/);
});

it('fetches the period of the new day at midnight', async () => {
  await app.open(TopSpending);
  await app.see('Groceries');
  // A step back by one day serves as the change of day, and the list has to be there for that day
  // too.
  await app.setDay(dayjs().subtract(1, 'day'));
  await app.see('Groceries');
  await app.setDay();
});

it('shows one place alone, whatever the screens underneath do to the filter', async () => {
  const merchantName = 'Green Basket';
  const { dispatch, getState } = getStore();
  await app.open(AllBills);
  // The filter lives in the store, where all screens share it. This one is set for the bills,
  // before the place's screen is pushed on top.
  await act(async () => updateTransactionFilter(dispatch, { category: 'HOUSING' }));
  await act(async () => {
    await Navigation.push(Navigation.getFrontContainerId() ?? '', withProps(MerchantDetails, { merchantName }));
  });
  const amount = spent((one, day) => one.merchantName === merchantName && isThisMonth(day));
  const sentence = `${amount} in ${dayjs().format('MMMM')}`;
  await app.see(sentence);
  // Emptying the shared filter mustn't widen the sum to other places, hence the same sentence is
  // expected twice.
  await act(async () => void dispatch(setTransactionsFilter({})));
  await app.see(sentence);
  await app.press('Back');
  // On the way back the bills get their own filter again, although it was emptied in the meantime.
  await waitFor(() => expect(getViewFilter(getState().identity)).toEqual({ category: 'HOUSING' }));
});

it('has a member try again who got the sums of a place, but not its payments', async () => {
  await app.open(AllBills);
  // The fault strikes one field of the answer and not the whole request, so the sums can arrive
  // while the payments are missing.
  addFault({ match: 'GetFinancialTransactions', field: 'financialTransactions', times: 99 });
  await act(async () => {
    await Navigation.push(
      Navigation.getFrontContainerId() ?? '',
      withProps(MerchantDetails, { merchantName: 'Streamwell' }),
    );
  });
  await app.see(/Ruh roh/);
  clearFaults();
  await app.press('Refresh');
  await app.see('Most recent transactions');
});

it('goes on with a long list where an earlier visit has ended', async () => {
  // The payments added below stay in the record, so this member isn't the one whose sums the other
  // tests check.
  const email = 'sam+regular@quillhaven.test';
  const merchantName = 'Green Basket';
  const transactions = findMember(email)?.money.transactions ?? [];
  const payment = transactions.find((one) => one.merchantName === merchantName);
  if (!payment) throw new Error(`Sam never goes to ${merchantName}`);
  // The copies share the place and date of a real payment and differ by `id`. Three hundred of
  // them keep the list from ending within the few pages fetched here.
  transactions.push(...Array.from({ length: 300 }, (_, index) => ({ ...payment, id: `payment-${index}` })));
  const visit = async () => {
    await act(async () => {
      await Navigation.push(Navigation.getFrontContainerId() ?? '', withProps(MerchantDetails, { merchantName }));
    });
    await app.see('Most recent transactions');
    await act(untilCalm);
  };
  const getNextPage = async () => {
    // Without this, the count below would include the requests of earlier pages.
    app.requests.length = 0;
    // Nobody scrolls in the test renderer, so reaching the end is announced by hand, to the last
    // list in the tree.
    await act(async () => void screen.UNSAFE_getAllByType(SectionList).at(-1)?.props.onEndReached());
    await act(untilCalm);
    expect(app.sent('GetFinancialTransactions')).toHaveLength(1);
  };

  await app.open(AllBills, email);
  await visit();
  await getNextPage();
  await getNextPage();
  await app.press('Back');
  await act(untilCalm);
  // The second visit begins after two more pages were fetched. Reaching the end must again send
  // one request, and must not end in an error with its Refresh button.
  await visit();
  await getNextPage();
  expect(screen.queryByRole('button', { name: 'Refresh' })).toBeNull();
});

describe('the estimated income', () => {
  it('is the average when the member prefers it, and closes its form', async () => {
    await app.open(AllBills);
    await present(EnterEstimatedIncome);
    // The radio button may appear only after a request, so it is waited for before it is pressed.
    await act(async () => fireEvent.press(await screen.findByRole('radio', { name: /^Use my average/ })));
    await app.press(/^save$/i);
    await waitFor(() => expect(screen.queryByText('Update your estimated monthly income')).toBeNull());
    expect(findMember(SAM)?.profiles.financial_profile).toMatchObject({
      monthly_net_income: 5360,
      user_preferred_income_source: 'PROJECTED',
    });
  });

  it('can be entered by a member of whom none is known', async () => {
    const email = 'thinfile+income@quillhaven.test';
    // With an emptied profile and a failing projection there is no income to start from, which is
    // why Save must be disabled at first.
    Object.assign(findMember(email)?.profiles ?? {}, { financial_profile: {} });
    addFault({ match: 'Projection', status: 400, times: 9 });
    await app.open(AllBills, email);
    await present(EnterEstimatedIncome);
    expect(await screen.findByRole('button', { name: /^save$/i })).toBeDisabled();
    clearFaults();
    await app.type('Estimated monthly income', '3000');
    await app.press(/^save$/i);
    // `toEqual` allows no further field, so a preferred source saved along with the amount would
    // fail here.
    await waitFor(() => expect(findMember(email)?.profiles.financial_profile).toEqual({ monthly_net_income: 3000 }));
  });
});

it('sets earnings against spending, pending payments among them, also after a refresh', async () => {
  // `find` returns the record itself, not a copy, so the changes below reach both the sandbox and
  // `spent`.
  const recent = findMember(SAM)?.money.transactions.find(
    (one) => one.type === 'DEBIT' && one.category !== 'TRANSFERS',
  );
  Object.assign(recent ?? {}, { isPending: true, date: dayjs().format() });
  await app.open(NetSavings);
  await app.see(`${spent((_, day) => isThisMonth(day))} spent`);
  // Only the sandbox knows the new amount, 1,234 dollars in cents. The screen can show it only if
  // it fetches again when opened once more.
  Object.assign(recent ?? {}, { amount: 123_400 });
  await app.open(NetSavings);
  await app.see(`${spent((_, day) => isThisMonth(day))} spent`);
});
