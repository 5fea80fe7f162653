import { addMonths, type Day, firstDayOfMonth, lastDayOfMonth } from 'auth-tools/days';
import { createWindowKey, getRollupWindowDates } from 'auth-tools/linkedAccounts';
import {
  getAreFirstTransactionsSyncing,
  getCashFlowMonthlyRollups,
  getCategoryWindowRollups,
  getCurrentMonthSpending,
  getDailyCumulativeSpendingForWindow,
  getMonthlyEstimatedEarning,
  getMyBills,
  getTopMerchants,
} from 'auth-tools/selectors';
import { createSelector } from 'reselect';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';

// Selectors remember their answers by their arguments, so the dates they are asked about have to stay the same objects.

const toWholeMonth = (day: Day) => ({ startDate: firstDayOfMonth(day), endDate: lastDayOfMonth(day) });
const getThisMonth = createSelector([getEffectiveDate], toWholeMonth);
const getLastMonth = createSelector([getEffectiveDate], (today) => toWholeMonth(addMonths(today, -1)));

/** The days that the tab's categories and merchants are summed over. */
export const toMonthSoFar = (today: Day) => ({ startDate: firstDayOfMonth(today), endDate: today });

/** Until the sums up to today are there, those up to an earlier day of the month stay. */
const findMonthSoFar = (sums: object = {}, today: Day) => {
  const { startDate, endDate } = toMonthSoFar(today);
  const isOfThisMonth = (key: string) => key.startsWith(startDate) && key <= createWindowKey(startDate, endDate);
  const latest = getRollupWindowDates(Object.keys(sums).filter(isOfThisMonth).sort().at(-1) ?? '');
  return { startDate, endDate: latest.endDate ?? endDate };
};
export const getMonthOfCategories = createSelector(
  [({ identity }: RootState) => getCategoryWindowRollups(identity), getEffectiveDate],
  findMonthSoFar,
);
export const getMonthOfMerchants = createSelector(
  [({ identity }: RootState) => getTopMerchants(identity).window, getEffectiveDate],
  findMonthSoFar,
);

export const getCurrentMonthSpendingByDay = (state: RootState) =>
  getDailyCumulativeSpendingForWindow(state.identity, getThisMonth(state));
export const getPreviousMonthSpendingByDay = (state: RootState) =>
  getDailyCumulativeSpendingForWindow(state.identity, getLastMonth(state));

/** Whether all is there that the month's balance is made of. */
export const getIsBalanceKnown = (state: RootState) => {
  const { identity } = state;
  const date = getEffectiveDate(state);
  // The selector of the spending doesn't tell a month without any from one that hasn't been read.
  const spending = getCurrentMonthSpending(identity, { date });
  return (
    !getAreFirstTransactionsSyncing(identity) &&
    getMyBills(identity) != null &&
    (spending ?? getCashFlowMonthlyRollups(identity)?.[firstDayOfMonth(date)]) != null &&
    // Null is an answer: the member has told us no income.
    getMonthlyEstimatedEarning(identity, { date }) !== undefined
  );
};

export const getHasBills = ({ identity }: RootState) => !!getMyBills(identity)?.length;
