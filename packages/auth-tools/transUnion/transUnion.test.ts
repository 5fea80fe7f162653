/*
 * Checks grading, report parsing, name formatting and score changes through the package's index.
 * Small builders make open accounts with only the fields that a case needs, and dates are counted
 * back from now, because the code under test reads the clock.
 */
import dayjs from 'dayjs';
import type { TuTradeline } from '../types';
import { formatAccountName, getCreditScoreDelta, getCreditScoreStatus, parseTUData } from '.';

/**
 * The spread comes last, so a case can override the defaults, for example to close an account.
 */
const tradeline = (more: TuTradeline) => ({ composite_key: 'a', open_closed: 'Open' as const, ...more });
const card = (more: TuTradeline = {}) => tradeline({ account_type: 'Revolving', ...more });
const ago = (amount: number, unit: 'day' | 'week' | 'month' | 'year') => dayjs().subtract(amount, unit).toISOString();

// The scores sit on both sides of a step: 720 reaches the top one and 719 doesn't.
it.each([
  [720, 'Excellent'],
  [719, 'Good'],
  [690, 'Good'],
  [630, 'Average'],
  [629, 'Poor'],
])('grades a score of %s', (score, grade) => {
  expect(getCreditScoreStatus(score)).toBe(grade);
});

// A step belongs to the worse grade, as 10% and 50% show, and a missing usage counts as 0.
it.each([
  [0.23, '23%', 'Good', 2],
  [0.095, '10%', 'Good', 2],
  [0.5, '50%', 'Poor', 0],
  [undefined, '0%', 'Excellent', 3],
])('grades a usage of %s', (usage, credit_util, credit_util_status, selected) => {
  expect(parseTUData({ percent_utilization: usage }).creditUtilData).toMatchObject({
    credit_util,
    credit_util_status,
    selected,
  });
});

it('adds up the open cards, and shows each against its own limit', () => {
  const { creditUtilData, simulatorData, totalAccountsData } = parseTUData({
    tradelines: [
      card({ creditor_name: 'Young', current_balance: 600, credit_limit: 500, date_opened_at: '2019-05-01' }),
      card({
        creditor_name: 'Old',
        current_balance: 50,
        credit_limit: 0,
        high_balance: 200,
        date_opened_at: '2001-05-01',
      }),
      card({ current_balance: 0, credit_limit: 0 }),
      card({ open_closed: 'Closed', current_balance: 70 }),
    ],
  });
  // The closed card's 70 stays out: 600 + 50 + 0 = 650. The limits add up to 500, without the 200
  // that the second row borrows from its highest balance.
  expect(creditUtilData).toMatchObject({ total_usage: '$650', total_limits: '$500' });
  // 600 of 500 is over the limit, 50 of 200 is 25%, and a card with no limit at all shows as full.
  expect(creditUtilData.accounts.map(({ percentage, limit, color }) => [percentage, limit, color])).toEqual([
    ['100+%', '$500', 'red'],
    ['25%', '$200', 'yellow'],
    ['100%', '$0', 'red'],
  ]);
  expect(simulatorData).toEqual({ oldestCard: 'Old', creditBalances: 650, totalCredit: 500 });
  expect(totalAccountsData.accounts.map(({ status }) => status)).toEqual([
    'Balance $600',
    'Balance $50',
    'Balance $0',
    'Closed',
  ]);
});

// The last column counts known months only: the U is dropped from the first history, and an empty
// one has none but still grades as "Excellent".
it.each([
  ['CCCU', '100%', 'Excellent', 3],
  ['CCCCCCCCC1', '90%', 'Poor', 10],
  ['', '100%', 'Excellent', 0],
])('grades the payment history %j', (pay_history_status, percent_on_time, payment_status, total_payments) => {
  const { payHistoryData } = parseTUData({ tradelines: [tradeline({ pay_history_status })] });
  expect(payHistoryData).toMatchObject({ percent_on_time, payment_status, total_payments });
});

it('takes the average age over the open accounts', () => {
  const tradelines = [tradeline({ months_reviewed: 30 }), tradeline({ date_opened_at: ago(7, 'month') })];
  const { averageAgeData } = parseTUData({ num_open_accounts: 2, tradelines });
  // (30 + 7) / 2 is 18.5 months, rounded to 19, which is 1 year and 7 months.
  expect(averageAgeData).toMatchObject({ average_age: '1 yr 7 mos', age_status: 'Poor' });
  expect(averageAgeData.accounts.map(({ status }) => status)).toEqual(['2 yrs 6 mos', '0 yrs 7 mos']);
  // Without the report's count of open accounts the average is 0, though the accounts have ages.
  expect(parseTUData({ tradelines }).averageAgeData).toMatchObject({ average_age: '0 yrs 0 mos', age_status: 'Poor' });
});

it('counts the inquiries of two years', () => {
  // The second lies on the edge of the window and counts; the third is a day too old.
  const inquiries = [ago(1, 'week'), ago(2, 'year'), dayjs().subtract(2, 'year').subtract(1, 'day').toISOString()].map(
    (inquired_at) => ({ inquired_at, composite_key: inquired_at }),
  );
  expect(parseTUData({ inquiries }).inquiriesData).toMatchObject({ total_inquiries: 2, inquiries_status: 'Good' });
});

it('claims nothing of a report without accounts', () => {
  expect(parseTUData({})).toMatchObject({
    payHistoryData: { percent_on_time: '0%' },
    creditUtilData: { total_usage: '$0' },
  });
  // A missing list and an empty one differ: only the empty list gives simulator data and a full
  // on-time share.
  expect(parseTUData({}).simulatorData).toBeUndefined();
  expect(parseTUData({ tradelines: [] })).toMatchObject({
    payHistoryData: { percent_on_time: '100%' },
    simulatorData: { oldestCard: '' },
  });
});

// Covers separators inside a word, single letters, and mixed case that must survive.
it.each([
  ['CHASE BANK USA', 'Chase Bank Usa'],
  ['U.S. BANK', 'U.S. Bank'],
  ['AT&T', 'At&T'],
  ['p/y BANK', 'P/Y Bank'],
  ['McKinley Savings', 'McKinley Savings'],
  ['', ''],
])('writes %j as a name', (name, written) => {
  expect(formatAccountName(name)).toBe(written);
});

it('measures the change of the score against the latest report that is old enough', () => {
  const history = [
    { value: 700, pulled_at: ago(40, 'day') },
    { value: 710, pulled_at: ago(10, 'day') },
    { value: 715, pulled_at: ago(2, 'day') },
  ];
  // Two points are at least a week old; the later one counts, so 720 - 710.
  expect(getCreditScoreDelta(history, 720, 1)).toBe(10);
  // Only the 40-day-old point is at least four weeks old: 720 - 700.
  expect(getCreditScoreDelta(history, 720, 4)).toBe(20);
  // The one point left is too recent, so it serves as the first report: 720 - 715.
  expect(getCreditScoreDelta(history.slice(2), 720, 4)).toBe(5);
  expect(getCreditScoreDelta([], 720, 4)).toBeNull();
});
