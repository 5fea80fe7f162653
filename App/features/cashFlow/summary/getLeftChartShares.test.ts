import { getLeftChartShares } from './getLeftChartShares';

it.each([
  // income, spent, bills, then the shares of spent, bills and remaining, and where the income ends
  [4000, 1500, 1000, [37.5, 25, 37.5, 100]],
  [2000, 3000, 1000, [75, 25, 0, 50]],
  [-1000, 4000, 0, [100, 0, 0, 0]],
  [0, 0, 0, [0, 0, 100, 0]],
  [0.5, 0, 0, [0, 0, 100, 50]],
])('divides an income of %d with %d spent and %d due', (income, spent, bills, expected) => {
  const { spentShare, billsShare, remainingShare, estimatedIncomePercent } = getLeftChartShares(income, spent, bills);
  expect([spentShare, billsShare, remainingShare, estimatedIncomePercent]).toEqual(expected);
});
