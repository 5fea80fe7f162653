import type { Day } from 'auth-tools/days';
import type { FetchCashFlowHistoryQuery } from '@/graphql/generated/operations';

export type CashFlowHistoryData = NonNullable<FetchCashFlowHistoryQuery['cashFlowHistoryBreakdown']>;
export type MonthRecord = NonNullable<CashFlowHistoryData['cashFlowHistoryBreakdown']>[number];

const MIN_BARS = 3;

/** In the current month, what is left may rest on income that hasn't come yet. The last part of its bar is that. */
const toBar = ({ date, remaining, earning, estimatedIncome }: MonthRecord, today: Day) => {
  const total = remaining ?? 0;
  const expected = Math.min(total, (estimatedIncome ?? 0) - (earning ?? 0));
  return date === today && expected > 0 ? { date, values: [total - expected, expected] } : { date, value: total };
};

/** A bar for each month, but for those before the member's first money moved. The last three always stay. */
export const getHistoryBars = (months: readonly MonthRecord[], today: Day) => {
  const start = months.findIndex(
    ({ spending, earning, upcomingBills }, index) =>
      spending || earning || upcomingBills || index >= months.length - MIN_BARS,
  );
  return months.slice(start).map((month) => toBar(month, today));
};
