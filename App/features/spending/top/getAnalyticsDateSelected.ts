/*
 * This month is '1m' whatever its label says; other keys give their interval's short label,
 * lower-cased, or '' when unknown.
 */
import { TIME_INTERVALS } from '@/constants/dates';

/** What analytics calls a period: "30d". */
export const getAnalyticsDateSelected = (intervalKey: string) => {
  if (intervalKey === TIME_INTERVALS.THIS_MONTH.key) return '1m';
  const interval = Object.values(TIME_INTERVALS).find(({ key }) => key === intervalKey);
  return interval?.getShortLabel().toLowerCase() ?? '';
};
