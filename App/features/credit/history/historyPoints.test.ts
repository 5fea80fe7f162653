/*
 * Checks which points of a history are drawn for a period and which periods are offered for its
 * length. Dates are built relative to today, as the intervals themselves are.
 */
import dayjs from 'dayjs';
import { TIME_INTERVALS } from '@/constants/dates';
import { getIntervalChoices, getPeriodPoints } from './historyPoints';

// Hour -1 lies before the period, and hour 49 shares its day with the later hour 50.
it('draws the last score of each day, from the first day of the period on', () => {
  const start = dayjs().subtract(1, 'month').startOf('day');
  const history = [-1, 0, 49, 50].map((hours) => ({ date: start.add(hours, 'hour').toDate(), value: 700 + hours }));
  expect(getPeriodPoints(history, TIME_INTERVALS.LAST_ONE_MONTH).map(({ value }) => value)).toEqual([700, 750]);
});

// One month holds 7 days, which leaves no choice; 40 days need three months; five years exceed
// every period, so all are offered.
it.each([
  [7, ''],
  [40, '1M 3M'],
  [5 * 365, '1M 3M 6M 1Y 2Y 3Y'],
])('offers for a history of %i days: "%s"', (days, labels) => {
  const choices = getIntervalChoices([{ date: dayjs().subtract(days, 'day').toDate(), value: 700 }]);
  expect(choices.map((choice) => choice.getShortLabel()).join(' ')).toBe(labels);
});
