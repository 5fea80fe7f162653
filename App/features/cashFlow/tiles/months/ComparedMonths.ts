import type { Day } from 'auth-tools/days';
import { getSpendingByMonthsLabelData } from '@/features/spending/public/getSpendingByMonthsLabelData';
import type { SpendingSeries } from '@/features/spending/public/SpendingGraphPoint';

export interface ComparedMonths {
  /** Its last point is today's. */
  currentMonthSpendingData: SpendingSeries;
  previousMonthSpendingData: SpendingSeries;
}

/** What both months had cost by the last day of the current one. */
export const compareToDate = (
  { currentMonthSpendingData: current, previousMonthSpendingData: previous }: ComparedMonths,
  today: Day,
) => getSpendingByMonthsLabelData(current, previous, current.length - 1, today);
