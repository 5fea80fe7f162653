/*
 * Checks the grouping by year and month at its edges, with dates built from the current year so
 * that the test doesn't age.
 */
import { getCalendarDataFromHistory } from './getCalendarDataFromHistory';

it('places five years of months by UTC, and leaves out what is older or has no date', () => {
  const year = new Date().getFullYear();
  // The second date falls one hour short of the oldest year shown. The two December entries meet
  // in the same month, where the later one in the list, "8R", replaces "C".
  const rows = getCalendarDataFromHistory([
    { date: `${year - 4}-01-01T00:00:00.000Z`, status: '1' },
    { date: `${year - 5}-12-31T23:00:00.000Z`, status: '2' },
    { date: `${year - 1}-12-01T08:00:00.000Z`, status: 'C' },
    { date: `${year - 1}-12-31T23:00:00.000Z`, status: '8R' },
    { status: '9' },
  ]);
  expect(rows.map((row) => Number(row.year))).toEqual([0, 1, 2, 3, 4].map((back) => year - back));
  // flatMap passes over the holes of a sparse array, so only months that were filled appear here.
  expect(
    rows.flatMap((row) => row.months.flatMap((entry, month) => [[Number(row.year), month, entry?.status]])),
  ).toEqual([
    [year - 1, 11, '8R'],
    [year - 4, 0, '1'],
  ]);
});
