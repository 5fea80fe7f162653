/*
 * Supplies made-up spending, bills, transactions and merchants. Daily amounts pass through one
 * helper that numbers the days and keeps a running total, once, when the module loads. Translated
 * names are also looked up at that moment and keep the language then in force. Only the upcoming
 * bills depend on the date: they are worked out again on every read, from a table of monthly bills
 * and the current month.
 */
import dayjs from 'dayjs';
import { t } from '@/i18n';
import { ISO_DATE_FORMAT } from './dates';

/** What one day of a month cost, and the month up to that day. */
interface DailySpending {
  /**
   * Counts from 1, by position in the argument list, so a day without spending needs a 0 to keep
   * later days in place.
   */
  dayInMonth: number;
  /**
   * This day alone, in dollars, exactly as passed in.
   */
  value: number;
  /**
   * Dollars from day 1 up to and including this day; a day of 0 repeats the total of the day
   * before.
   */
  cumulativeValue: number;
}

/** Takes the spending of day 1, day 2 and so on. */
function toDailySpending(...amounts: number[]): DailySpending[] {
  // The total is kept in whole cents, because adding decimal dollars directly lets small binary
  // errors pile up over a month.
  let cents = 0;
  return amounts.map((value, index) => {
    // Rounding removes the tiny error that multiplying by 100 can leave. For 2.23, 19.39 and 20.9
    // the total goes 223, 2162, 4252, which is returned as 2.23, 21.62 and 42.52.
    cents += Math.round(value * 100);
    return { dayInMonth: index + 1, value, cumulativeValue: cents / 100 };
  });
}

// biome-ignore format: a month in a few lines
const ORDINARY_MONTH = toDailySpending(
  610.91, 488.36, 842.66, 432.8, 761.15, 640.57, 422.58, 740.99, 408.05, 688.71, 430.98, 445.75, 682.25, 967.29,
  469.2, 539.64, 826.01, 1052.92, 790.35, 662.52, 1073.14, 2312.34, 414.49, 989.69, 586.67, 483.69, 464.94, 600.15,
);

/** The app may stay open from one month into the next. */
const getThisMonth = () => dayjs().startOf('month');

/**
 * Keep the days in ascending order, since the bills are listed in table order and not sorted
 * afterwards. Keep them at 28 or below too: dayjs carries a day that the month lacks over into the
 * next month.
 */
const MONTHLY_BILLS = [
  { name: t('upcomingBillsSampleMerchant1'), amount: 81, day: 1 },
  { name: t('upcomingBillsSampleMerchant2'), amount: 63, day: 3 },
  { name: t('upcomingBillsSampleMerchant3'), amount: 36, day: 10 },
  { name: t('upcomingBillsSampleMerchant4'), amount: 11, day: 10 },
];

/**
 * Ids run on from firstId, so two months stay distinct only if the second call starts where the
 * first ended. The base date is in the current month whichever month is asked for: in January 2021
 * the first bill for February has base 2021-01-01 and next due date 2021-02-01.
 */
const billsDueIn = (month: dayjs.Dayjs, firstId: number) =>
  MONTHLY_BILLS.map(({ name, amount, day }, index) => ({
    id: String(firstId + index),
    name,
    amount,
    base_due_date: getThisMonth().date(day).format(ISO_DATE_FORMAT),
    next_due_date: month.date(day).format(ISO_DATE_FORMAT),
  }));

/**
 * Shared by two entries of SAMPLE_DATA: one is this very array, the other a longer array that
 * begins with the same three objects. Changing one of these objects at run time would show in
 * both.
 */
const TOP_MERCHANTS = [
  { canonical_merchant_name: t('topMerchantSample1'), sum_amount: 1300 },
  { canonical_merchant_name: t('topMerchantSample2'), sum_amount: 256 },
  { canonical_merchant_name: t('topMerchantSample3'), sum_amount: 109 },
];

/** What members without data of their own see, in grey. Amounts in dollars. */
// biome-ignore format: a month in a few lines
export const SAMPLE_DATA = {
  SPENDING_BY_MONTHS: {
    currentMonth: toDailySpending(
      2.23, 19.39, 20.9, 110.43, 201, 0, 0, 0, 300, 100, 509.4, 123.45, 135.56, 0, 0, 0, 109.39, 293.49, 394.39, 0,
    ),
    previousMonth: toDailySpending(
      29.39, 132.23, 240.9, 121.43, 71, 0, 100.03, 203.33, 0, 0, 0, 0, 0, 0, 323.45, 609.4, 109.39, 293.49,
      394.39, 85.44, 140, 231.34, 0, 0, 200.33, 10.33, 235.9, 329.33, 89.33,
    ),
  },
  SPENDING_BY_MONTHS_FIRST_OF_MONTH: {
    currentMonth: toDailySpending(19.39),
    previousMonth: ORDINARY_MONTH,
  },
  SPENDING_BY_MONTHS_MID_MONTH: {
    currentMonth: toDailySpending(
      61.93, 206.26, 177.54, 0, 0, 0, 139.69, 189.45, 99.43, 225.18, 0, 170.44, 234.78, 313.76, 0, 243.5, 0,
      17.35, 245.84, 280.78, 224.02, 187.67, 269.59, 154.34,
      1_000_000,
    ),
    previousMonth: toDailySpending(
      24.11, 208.85, 263.91, 126.52, 12.11, 57.94, 0, 0, 45.74, 0, 279.5, 0, 178.07, 263.07, 92.7, 118.01,
      306.69, 0, 0, 0, 0, 190.57, 6.29, 121.31, 305.23, 167.38, 218, 0, 250.69, 256.33, 130.68,
    ),
  },
  SPENDING_BY_MONTHS_SHORT_MONTH: {
    currentMonth: ORDINARY_MONTH,
    previousMonth: toDailySpending(
      402.24, 734.78, 376.37, 379.56, 468.17, 439.06, 9100.03, 550.43, 370.31, 337.51, 432.14, 400.94, 565.19,
      353.34, 885.18, 722.11, 430.44, 495.42, 555.02, 565.53, 414.33, 869.27, 959.59, 629.33, 640.51, 391.18,
      401.39, 552.05, 503.25, 856.69, 438.67,
    ),
  },
  SPENDING_BY_MONTHS_THREE_DAYS: {
    currentMonth: toDailySpending(0, 0, 140.99),
    previousMonth: toDailySpending(
      0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 35.85, 95.09, 68.1, 43.73, 69.05, 36.1, 68.09, 96.84, 400, 89.49,
      78.82, 51.04, 57.78, 0, 0, 0, 0, 45.04, 83.71,
    ),
  },
  SPENDING_CATEGORIES: [
    { category: 'HOUSING', value: 1300 },
    { category: 'GROCERIES', value: 350 },
    { category: 'SHOPPING', value: 270 },
    { category: 'EVERYTHING_ELSE', value: 400 },
  ],
  // A getter, so that the dates follow the clock and not the moment of loading. Each read builds a
  // new array with new objects, so two reads are never equal by reference, and spreading
  // SAMPLE_DATA into another object fixes the dates at that moment. With four monthly bills the
  // ids are 0 to 3 for this month and 4 to 7 for the next.
  get UPCOMING_BILLS_V2() {
    return [
      ...billsDueIn(getThisMonth(), 0),
      ...billsDueIn(getThisMonth().add(1, 'month'), MONTHLY_BILLS.length),
    ];
  },
  RECENT_TRANSACTIONS: [
    {
      id: '0',
      canonical_merchant_name: t('recentTransactionsSampleMerchant1'),
      amount: 87.4,
      category: 'RESTAURANTS',
      status: 'POSTED',
    },
    {
      id: '1',
      canonical_merchant_name: t('recentTransactionsSampleMerchant2'),
      amount: 3,
      category: 'TRANSPORT',
      status: 'POSTED',
    },
    {
      id: '2',
      canonical_merchant_name: t('recentTransactionsSampleMerchant3'),
      amount: 12.24,
      category: 'OTHER',
      status: 'POSTED',
    },
  ],
  TOP_MERCHANTS,
  TOP_MERCHANTS_STYLESHEET: [
    ...TOP_MERCHANTS,
    { canonical_merchant_name: 'Uber', sum_amount: 145 },
    { canonical_merchant_name: 'Lyft', sum_amount: 140 },
    { canonical_merchant_name: 'Walgreens', sum_amount: 130 },
    { canonical_merchant_name: 'Safeway', sum_amount: 127 },
    { canonical_merchant_name: 'Whole Foods', sum_amount: 122 },
    { canonical_merchant_name: 'Giordanos', sum_amount: 94 },
    { canonical_merchant_name: 'Pakwan', sum_amount: 88 },
    { canonical_merchant_name: 'Blondies', sum_amount: 68 },
    { canonical_merchant_name: 'Mixt', sum_amount: 55 },
  ],
};
