import type { TypePolicies } from '@apollo/client/core';
import dayjs, { type Dayjs } from 'dayjs';
import type { NetWorthHistoryDataPoint as Point } from '@/graphql/generated/schema';

const MONTHS = { ONE_MONTH: 1, THREE_MONTHS: 3, SIX_MONTHS: 6, ONE_YEAR: 12, ALL: undefined };

/** Not through dayjs, to which a date without a time is a local one. */
const timeOf = ({ date }: Point) => new Date(date).getTime();

const toPoint = (date: string, value: number | null): Point => ({
  __typename: 'NetWorthHistoryDataPoint',
  date,
  value,
});

/** From the point nearest to the start. A series that begins later gets days without a value before it. */
const getNetWorthHistoryGraphDataForStartDate = (series: readonly Point[], start: Dayjs) => {
  const first = dayjs(timeOf(series[0]));
  if (!start.isBefore(first)) {
    const distances = series.map((point) => Math.abs(timeOf(point) - start.valueOf()));
    return series.slice(distances.indexOf(Math.min(...distances)));
  }
  const filler: Point[] = [];
  let day = start.startOf('day');
  do {
    filler.push(toPoint(day.toISOString(), null));
    day = day.add(1, 'day');
  } while (day.isBefore(first, 'day'));
  return [...filler, ...series];
};

export const NetWorthHistoryGraphTypePolicies: TypePolicies = {
  NetWorthHistoryResponse: { keyFields: ['netWorthFilter'] },
  Query: {
    fields: {
      _netWorthHistoryGraph: (_, { args, readField, toReference }) => {
        const netWorthFilter = args?.netWorthFilter;
        const record = toReference({ __typename: 'NetWorthHistoryResponse', netWorthFilter });
        // The server counts a debt as negative; the graph shows how large it is.
        const sign = netWorthFilter === 'LOANS' || netWorthFilter === 'CREDIT_CARDS' ? -1 : 1;
        const stored = readField<Point[]>('history', record) ?? [];
        const series = stored.map(({ date, value }) => toPoint(date, value ? sign * value : 0));
        const last = series.at(-1);

        return Object.entries(MONTHS).map(([interval, months]) => ({
          __typename: 'NetWorthHistoryGraphHistoryData',
          interval,
          history:
            last && months
              ? getNetWorthHistoryGraphDataForStartDate(series, dayjs(timeOf(last)).subtract(months, 'month'))
              : series,
        }));
      },
    },
  },
};
