/*
 * Checks the figures and sentences that compare two months, and which bars are left in the chart,
 * with made-up sums. The comparisons are handed their day, whereas the bars read the clock, so
 * only their block needs fake timers.
 */
import { getFormattedDateString } from './getFormattedDateString';
import { getSpendingByMonthsLabelData } from './getSpendingByMonthsLabelData';
import { getSpendingMonthlyRollupsChartData } from './getSpendingMonthlyRollupsChartData';
import { getSpendingMonthOverMonthLabel } from './getSpendingMonthOverMonthLabel';

/** Ten dollars a day. */
const seriesOf = (days: number) =>
  Array.from({ length: days }, (_, index) => ({ dayInMonth: index + 1, value: 10, cumulativeValue: 10 * (index + 1) }));

// The index is one less than the day asked for. Index 19 is the 20th, which 15 days of May don't
// reach: the sum stays undefined and the day is taken from April.
it.each([
  ['a day that both have', '2024-05-15', 15, 30, 9, [10, 100, 10, 100]],
  ['a day to come', '2024-05-15', 15, 30, 19, [20, undefined, 20, 200]],
  ['the 31st against a shorter month', '2024-05-31', 31, 30, 30, [31, 310, 30, 300]],
  ['the 31st in a shorter month that is over', '2024-04-30', 30, 31, 30, [30, 300, 31, 310]],
  ['the 31st of an average, in a month that lacks it', '2024-06-10', 10, 31, 30, [30, undefined, 31, 310]],
])('compares two months on %s', (_, today, primaryDays, secondaryDays, index, [day, spent, otherDay, otherSpent]) => {
  expect(getSpendingByMonthsLabelData(seriesOf(primaryDays), seriesOf(secondaryDays), index, today)).toEqual({
    dayInPrimarySpending: day,
    primarySpendingToDate: spent,
    dayInSecondarySpending: otherDay,
    secondarySpendingToDate: otherSpent,
  });
});

it('names no day of another month', () => {
  expect(getFormattedDateString(31, '2024-04-10')).toBe('Apr 30');
  expect(getFormattedDateString(undefined, '2024-04-10')).toBe('--');
});

// 0.3 on both sides rounds to zero and has its own sentence, not the one for equal sums.
it.each([
  [100.4, 100.6, false, '$1 less than last month (Yay!)'],
  [120, 100, true, '$20 more than usual'],
  [100, 100.2, false, 'Right on. Same as last month.'],
  [0.3, 0.3, false, 'Nothing vs. nothing = nothing'],
  [5, undefined, false, '-- less than last month'],
])('says how %s compares with %s', (primary, secondary, isAverage, sentence) => {
  expect(getSpendingMonthOverMonthLabel(primary, secondary, isAverage)).toBe(sentence);
});

describe('the bars of six months', () => {
  // On June 30 the six months begin with January, so both December, though it has a sum, and July
  // must drop out.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 5, 30) }));
  afterEach(() => jest.useRealTimers());

  // The sums run from January to June. A first spending in February cuts one month and leaves
  // five. One in June would cut five, but the cut stops at three, as it does when there is no
  // spending.
  it.each([
    [[0, 0, 0, 0, 0, 0], 3],
    [[0, 5, 0, 0, 0, 1], 5],
    [[0, 0, 0, 0, 0, 1], 3],
  ])('leave out the months before the first spending: %j', (sums, count) => {
    const rollups = Object.fromEntries(sums.map((sum, index) => [`2024-0${index + 1}-01`, { sum }]));
    expect(
      getSpendingMonthlyRollupsChartData({ ...rollups, '2023-12-01': { sum: 9 }, '2024-07-01': { sum: 0 } }),
    ).toHaveLength(count);
  });
});
