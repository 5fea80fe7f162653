import { type Day, toDay } from 'auth-tools/days';
import type { MonthRollup } from 'auth-tools/types';
import dayjs from 'dayjs';
import { TRANSACTION_ROLLUPS_CHART_MAX_MONTHS as MAX_MONTHS } from '@/constants/charts';

const MIN_MONTHS = 3;

/** The bars of the last six months. Those before the first spending are left out, but for the last three. */
export const getSpendingMonthlyRollupsChartData = (monthRollups?: Readonly<Record<Day, MonthRollup>> | null) => {
  const tooEarly = dayjs().subtract(MAX_MONTHS, 'month');
  const today = toDay();
  const bars = Object.entries(monthRollups ?? {})
    // Who has flown west may have the sums of a month to come.
    .filter(([date]) => dayjs(date).isAfter(tooEarly, 'month') && date <= today)
    .map(([date, { sum }]) => ({ date, value: sum ?? 0 }))
    .sort((one, other) => one.date.localeCompare(other.date));
  const latestStart = MAX_MONTHS - MIN_MONTHS;
  const firstSpending = bars.findIndex(({ value }) => value !== 0);
  return bars.slice(firstSpending < 0 ? latestStart : Math.min(latestStart, firstSpending));
};
