/*
 * Checks both ranges from 31 March, a day that February lacks: going back a month has to give 28
 * February, not spill over into March again.
 */
import type { SpendingByMonthsDateRangeKey } from '@/constants/cashFlow';
import { SPENDING_BY_MONTHS_DATE_RANGE_CONFIG } from './spendingDateRanges';

it.each<[SpendingByMonthsDateRangeKey, string, string, string]>([
  ['LAST_MONTH', '2021-02-01', '2021-02-28', 'Mar vs. Feb'],
  ['THREE_MONTH_AVERAGE', '2020-12-01', '2021-02-28', 'Mar vs. 3m avg'],
])('on 31 March, %s is %s to %s', (key, start, end, label) => {
  const range = SPENDING_BY_MONTHS_DATE_RANGE_CONFIG[key];
  expect(range.getStartDate('2021-03-31')).toBe(start);
  expect(range.getEndDate('2021-03-31')).toBe(end);
  expect(range.getShortLabel('2021-03-31')).toBe(label);
});
