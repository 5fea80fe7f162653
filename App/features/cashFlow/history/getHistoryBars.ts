import type { FetchCashFlowHistoryQuery } from '@/graphql/generated/operations';

export type CashFlowHistoryData = NonNullable<FetchCashFlowHistoryQuery['cashFlowHistoryBreakdown']>;
export type MonthRecord = NonNullable<CashFlowHistoryData['cashFlowHistoryBreakdown']>[number];

const MIN_BARS = 3;

/** A bar for each month, but for those before the member's first money moved. The last three always stay. */
export const getHistoryBars = (months: readonly MonthRecord[]) => {
  const start = months.findIndex(
    ({ spending, earning, upcomingBills }, index) =>
      spending || earning || upcomingBills || index >= months.length - MIN_BARS,
  );
  return months.slice(start).map(({ date, remaining }) => ({ date, value: remaining ?? 0 }));
};
