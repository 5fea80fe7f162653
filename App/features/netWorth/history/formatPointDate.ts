import { formatUTC } from '@/formatters';

const MINUTE_MS = 60_000;

/**
 * Points are dated at the midnight that begins their day, in UTC or where the member is. East of Greenwich the member's
 * midnight comes while it is still the day before in UTC.
 */
export const formatPointDate = (date: string, pattern: string) => {
  const moment = new Date(date);
  const minutesAhead = Math.max(0, -moment.getTimezoneOffset());
  return formatUTC(new Date(moment.getTime() + minutesAhead * MINUTE_MS), pattern);
};
