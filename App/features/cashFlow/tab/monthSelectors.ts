import { addMonths, type Day, firstDayOfMonth, lastDayOfMonth } from 'auth-tools/days';
import { getDailyCumulativeSpendingForWindow, getMyBills } from 'auth-tools/selectors';
import { createSelector } from 'reselect';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';

// Selectors remember their answers by their arguments, so the dates they are asked about have to stay the same objects.

const toWholeMonth = (day: Day) => ({ startDate: firstDayOfMonth(day), endDate: lastDayOfMonth(day) });
const getThisMonth = createSelector([getEffectiveDate], toWholeMonth);
const getLastMonth = createSelector([getEffectiveDate], (today) => toWholeMonth(addMonths(today, -1)));

/** The days that the tab's categories and merchants are summed over. */
export const toMonthSoFar = (today: Day) => ({ startDate: firstDayOfMonth(today), endDate: today });
export const getMonthSoFar = createSelector([getEffectiveDate], toMonthSoFar);

export const getCurrentMonthSpendingByDay = (state: RootState) =>
  getDailyCumulativeSpendingForWindow(state.identity, getThisMonth(state));
export const getPreviousMonthSpendingByDay = (state: RootState) =>
  getDailyCumulativeSpendingForWindow(state.identity, getLastMonth(state));

export const getHasBills = ({ identity }: RootState) => !!getMyBills(identity)?.length;
