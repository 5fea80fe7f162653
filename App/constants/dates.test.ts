/*
 * Checks the starts and labels of four time intervals and the ordinals of the long date format.
 * Fixed dates are passed in, so the results do not depend on the clock.
 */
import dayjs from 'dayjs';
import { ISO_DATE_FORMAT, LONG_FULL_DATE_FORMAT, TIME_INTERVALS, type TimeIntervalKey } from './dates';

// Month ends and a leap day show the clamping: from 31 March, one month back is 28 February but
// thirty days back is 1 March.
it.each<[TimeIntervalKey, string, string, string, string]>([
  ['THIS_MONTH', '2021-07-19 10:30', '2021-07-01 00:00', 'July so far', 'Jul'],
  ['LAST_THIRTY_DAYS', '2021-03-31 10:30', '2021-03-01 10:30', 'Last 30 days', '30D'],
  ['LAST_ONE_MONTH', '2021-03-31 10:30', '2021-02-28 10:30', 'Last 1 month', '1M'],
  ['LAST_TWO_YEARS', '2024-02-29 10:30', '2022-02-28 10:30', 'Last 2 years', '2Y'],
])('%s before %s begins at %s', (key, date, start, longLabel, shortLabel) => {
  const interval = TIME_INTERVALS[key];
  expect(interval.getStartDate(dayjs(date)).format('YYYY-MM-DD HH:mm')).toBe(start);
  expect(interval.getLongLabel(dayjs(date))).toBe(longLabel);
  expect(interval.getShortLabel(dayjs(date))).toBe(shortLabel);
});

it('writes a day with its ordinal', () => {
  // 11 takes 'th' although 1 takes 'st'.
  const days = ['01', '02', '03', '11', '22'].map((day) => dayjs(`2021-03-${day}`, ISO_DATE_FORMAT));
  expect(days.map((day) => day.format(LONG_FULL_DATE_FORMAT))).toEqual([
    'March 1st, 2021',
    'March 2nd, 2021',
    'March 3rd, 2021',
    'March 11th, 2021',
    'March 22nd, 2021',
  ]);
});
