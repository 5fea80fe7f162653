/*
 * Checks how many months `getHistoryBars` keeps.
 */
import { getHistoryBars, type MonthRecord } from './getHistoryBars';

// In the first case spending starts at index 2, so four of six months stay, including the later
// one with 0.
it.each([
  [[0, 0, 5, 0, 5, 5], 4],
  [[0, 0, 0, 0, 0, 0], 3],
  [[5, 0, 0, 0, 0, 0], 6],
  [[], 0],
])('leaves out the months before the first spending of %j', (sums, count) => {
  const months = sums.map((spending, index) => ({ date: `2024-0${index + 1}-01`, spending }) as MonthRecord);
  expect(getHistoryBars(months)).toHaveLength(count);
});
