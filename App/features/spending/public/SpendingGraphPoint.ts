/** A day of a month's spending, in dollars. A series has one for each day from the 1st on. */
export interface SpendingGraphPoint {
  dayInMonth: number;
  value: number;
  cumulativeValue: number;
}

export type SpendingSeries = readonly SpendingGraphPoint[];

export const toChartPoints = (series: SpendingSeries) =>
  series.map(({ dayInMonth, cumulativeValue }) => ({ x: dayInMonth, y: cumulativeValue }));
