import { useMemo } from 'react';
import type { NetWorthHistoryGraphIntervalsEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { getWeeklyHistory } from '../public/getWeeklyHistory';

export const HISTORY_GRAPH_INTERVALS_CONFIG = [
  { value: 'ONE_MONTH', label: t('1m') },
  { value: 'THREE_MONTHS', label: t('3m') },
  { value: 'SIX_MONTHS', label: t('6m') },
  { value: 'ONE_YEAR', label: t('1y') },
  { value: 'ALL', label: t('all') },
] as const;

/** A longer history is drawn week by week. @public */
export const NET_WORTH_HISTORY_MAX_DAILY_POINTS = 100;

export type Interval = NetWorthHistoryGraphIntervalsEnum;

/** Days before the history begins have no value. */
export interface HistoryPoint {
  date: string;
  value?: number | null;
}

export interface HistoryProps {
  /** A series for each interval. */
  history?: readonly { interval: Interval; history: readonly HistoryPoint[] }[];
  selectedInterval?: Interval;
}

/** The points that tile and graph both work on. */
export const useGetNetWorthSelectedTimeIntervalHistory = (
  history: HistoryProps['history'],
  selectedInterval?: Interval,
) =>
  useMemo(() => {
    const series = history?.find(({ interval }) => interval === selectedInterval)?.history ?? [];
    return series.length > NET_WORTH_HISTORY_MAX_DAILY_POINTS ? getWeeklyHistory(series) : series;
  }, [history, selectedInterval]);

/** For analytics: "3m". */
export const nameInterval = (interval?: Interval) =>
  HISTORY_GRAPH_INTERVALS_CONFIG.find(({ value }) => value === interval)?.label.toLowerCase() ?? '';
