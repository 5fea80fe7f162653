import { getHistoryBars, type MonthRecord } from './getHistoryBars';

it.each([
  [[0, 0, 5, 0, 5, 5], 4],
  [[0, 0, 0, 0, 0, 0], 3],
  [[5, 0, 0, 0, 0, 0], 6],
  [[], 0],
])('leaves out the months before the first spending of %j', (sums, count) => {
  const months = sums.map((spending, index) => ({ date: `2024-0${index + 1}-01`, spending }) as MonthRecord);
  expect(getHistoryBars(months, '2024-06-15')).toHaveLength(count);
});

it.each([
  [964, 2680, [0, 964]],
  [1500, 4360, [500, 1000]],
  [1500, 5360, undefined],
  [-200, 2680, undefined],
])('tells apart what is left of %d, with %d earned, if more is expected', (remaining, earning, values) => {
  const date = '2024-06-15';
  const month = { date, spending: 1, remaining, earning, estimatedIncome: 5360 } as MonthRecord;
  expect(getHistoryBars([month], date)).toEqual([values ? { date, values } : { date, value: remaining }]);
  expect(getHistoryBars([month], '2024-07-01')).toEqual([{ date, value: remaining }]);
});
