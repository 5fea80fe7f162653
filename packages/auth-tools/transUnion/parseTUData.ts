/*
 * Turns a credit report into display data without changing it. Accounts get an id, then are
 * narrowed to the open ones and from those to the revolving ones; these lists feed both the totals
 * and the rows. A grade is a pair of word and level, and the level also picks a row's colour. Some
 * figures come ready from the report, others are worked out from its lists. Ages and the inquiry
 * window depend on the current time, so the same report can give another result later.
 */
import dayjs from 'dayjs';
import { formatMoney } from '@/formatters/formatMoney';
import type { TuCreditReportProfile, TuTradeline } from '../types';
import {
  type FactorGrade,
  type FactorStatus,
  getAverageAgeStatus,
  getCreditUtilizationStatus,
  getDerogatoryStatus,
  getInquiriesStatus,
  getPaymentHistoryStatus,
  getTotalAccountsStatus,
} from './grades';

/** One account or inquiry, ready to show. */
export interface CreditFactorRow {
  /** Its place in the report. */
  id: number;
  name?: string | null;
  status: string;
  /**
   * A plain colour word, a hex value or a name starting with "@", depending on which list the row
   * is in.
   */
  color: string;
  percentage?: string;
  /**
   * Payment rows put their "Total payments" text here instead of an amount.
   */
  limit?: string;
}

/** `selected` is the level of the grade, from 0 to 3. */
interface CreditFactor {
  selected?: FactorStatus[1];
  accounts: CreditFactorRow[];
}

interface ParsedCreditData {
  creditUtilData: CreditFactor & {
    credit_util: string;
    credit_util_status: FactorGrade;
    total_usage: string;
    total_limits: string;
  };
  payHistoryData: CreditFactor & {
    total_payments: number;
    on_time_payments: number;
    percent_on_time: string;
    /**
     * Left out, like the level, when the report has no list of accounts.
     */
    payment_status?: FactorGrade;
  };
  derogatoryData: CreditFactor & { total_derogatory?: number | null; derogatory_status: FactorGrade };
  averageAgeData: CreditFactor & {
    average_age: string;
    /**
     * Sum of the months left over after whole years, not of full ages: 30 and 7 months give 6 + 7
     * = 13 here and 2 in total_years.
     */
    total_months: number;
    total_years: number;
    total_accounts?: number | null;
    age_status: FactorGrade;
  };
  totalAccountsData: CreditFactor & { total_accounts?: number | null; total_accounts_status: FactorGrade };
  inquiriesData: CreditFactor & { total_inquiries: number; inquiries_status: FactorGrade };
  /** Absent when the report lists no accounts at all. */
  simulatorData?: { oldestCard: string; creditBalances: number; totalCredit: number };
}

/**
 * The id is the index in the full list, set before filtering, so an account has the same id in
 * each list it appears in.
 */
type Tradeline = TuTradeline & { id: number };

const colorOf = ([, level]: FactorStatus) => ['red', 'orange', 'yellow', 'green'][level];
const sum = (amounts: (number | null | undefined)[]) => amounts.reduce<number>((total, one) => total + (one ?? 0), 0);

/**
 * Either field is enough, so a line counts as open even if only one of them says so.
 */
const isOpen = (line: Tradeline) => line.open_closed === 'Open' || line.account_condition === 'Open';
const isRevolving = (line: Tradeline) =>
  [line.account_type, line.account_subtype].some((type) => type?.includes('Revolving'));

const DEROGATORY_CONDITIONS = ['Derogatory', 'Derog', 'F'];
// biome-ignore format: a list of words
const DEROGATORY_PAY_STATUSES = [
  'Delinq 150', 'Delinq 180', 'WEP', 'Repo/Foreclosure', 'Foreclosure', 'Repo', 'Coll/Chargeoff',
];
/**
 * One match in either field is enough. The rows come from this test, while the derogatory grade
 * comes from the report's own count.
 */
const isDerogatory = (line: Tradeline) =>
  DEROGATORY_CONDITIONS.includes(line.account_condition ?? '') ||
  DEROGATORY_PAY_STATUSES.includes(line.pay_status ?? '');

const toUsageRow = (line: Tradeline): CreditFactorRow => {
  const balance = line.current_balance ?? 0;
  // Uses || so that a limit of 0 also falls through to the highest balance: 50 owed against a high
  // balance of 200 shows as 25%.
  const limit = line.credit_limit || line.high_balance || 0;
  // With nothing to divide by, the card counts as fully used, even at a balance of 0.
  const percent = limit > 0 ? (balance / limit) * 100 : 100;
  return {
    id: line.id,
    name: line.creditor_name,
    percentage: percent > 100 ? '100+%' : `${Math.round(percent)}%`,
    status: `Balance ${formatMoney(balance)}`,
    limit: formatMoney(limit),
    color: colorOf(getCreditUtilizationStatus(percent)),
  };
};

/** The history has a letter per month: C was paid on time, U is unknown and doesn't count. */
const countPayments = ({ pay_history_status: months }: Tradeline) => {
  // Whatever is neither C nor U counts as a payment that wasn't on time: "CCCCCCCCC1" gives 9 of
  // 10, and "CCCU" gives 3 of 3.
  const known = (months ?? '').replace(/U/g, '');
  return { total: known.length, onTime: known.replace(/[^C]/g, '').length };
};
/**
 * Without a known month the share is 100, which avoids 0 / 0 and grades as "Excellent".
 */
const toPercent = ({ total, onTime }: ReturnType<typeof countPayments>) => (total ? (onTime / total) * 100 : 100);

const toPaymentRow = (line: Tradeline): CreditFactorRow => {
  const payments = countPayments(line);
  return {
    id: line.id,
    name: line.creditor_name,
    percentage: `${Math.round(toPercent(payments))}%`,
    status: `On time: ${payments.onTime}`,
    limit: `Total payments: ${payments.total}`,
    color: colorOf(getPaymentHistoryStatus(toPercent(payments))),
  };
};

/**
 * Cuts off the started year, so 59 months are 4 years and don't reach a step at 5.
 */
const yearsOf = (months: number) => Math.floor(months / 12);
const stringifyYearMonth = (months: number) => {
  const [years, rest] = [yearsOf(months), months % 12];
  return `${years} ${years === 1 ? 'yr' : 'yrs'} ${rest} ${rest === 1 ? 'mo' : 'mos'}`;
};

/**
 * Whole months since opening; the months reviewed stand in only when the opening date is missing,
 * and 0 when both are.
 */
const ageInMonths = ({ date_opened_at: openedAt, months_reviewed: reviewed }: Tradeline) =>
  openedAt ? dayjs().diff(openedAt, 'month') : (reviewed ?? 0);

const toAgeRow = (line: Tradeline): CreditFactorRow => ({
  id: line.id,
  name: line.creditor_name,
  status: stringifyYearMonth(ageInMonths(line)),
  color: colorOf(getAverageAgeStatus(yearsOf(ageInMonths(line)))),
});

const toInquiryRows = (inquiries: TuCreditReportProfile['inquiries']): CreditFactorRow[] => {
  // Starting at midnight keeps an inquiry made exactly two years ago, whatever its hour.
  const start = dayjs().subtract(2, 'year').startOf('day');
  // The index is taken before entries are dropped, so ids can have gaps. Entries without a date,
  // too old or in the future yield an empty array, which flatMap removes.
  return (inquiries ?? []).flatMap(({ subscriber_name: name, inquired_at: inquiredAt }, id) => {
    const date = dayjs(inquiredAt);
    if (!inquiredAt || date.isBefore(start) || date.isAfter(dayjs())) return [];
    return { id, name, status: date.format('MM/DD/YYYY'), color: '#929292' };
  });
};

/** Breaks the credit report down into the factors of the score, each graded and with the accounts behind it. */
export function parseTUData(report: TuCreditReportProfile): ParsedCreditData {
  const tradelines = (report.tradelines ?? []).map((line, id) => ({ ...line, id }));
  const open = tradelines.filter(isOpen);
  const cards = open.filter(isRevolving);

  // The report gives a fraction. It is rounded before grading so that the grade fits the number
  // shown: 0.095 becomes 10, which is "Good" and no longer "Excellent".
  const usage = Math.round((report.percent_utilization ?? 0) * 100);
  const [usageGrade, usageLevel] = getCreditUtilizationStatus(usage);
  const creditBalances = sum(cards.map((line) => line.current_balance));
  // Counts real limits only; the highest balance that a row may show as its limit isn't added.
  const totalCredit = sum(cards.map((line) => line.credit_limit));

  const payments = open.map(countPayments);
  // Payments are pooled before the share is taken, so an account with a long history weighs more
  // than one with a short history.
  const allPayments = { total: sum(payments.map((one) => one.total)), onTime: sum(payments.map((one) => one.onTime)) };
  const onTimePercent = Math.round(toPercent(allPayments));
  const [paymentGrade, paymentLevel] = getPaymentHistoryStatus(onTimePercent);

  const ages = open.map(ageInMonths);
  // Divides by the report's own count, not by the length of the list; a missing or zero count
  // gives 0 instead of a division by zero. Ages of 30 and 7 months over 2 accounts give 18.5,
  // rounded to 19.
  const averageAge = report.num_open_accounts ? Math.round(sum(ages) / report.num_open_accounts) : 0;
  const [ageGrade, ageLevel] = getAverageAgeStatus(yearsOf(averageAge));

  const [derogatoryGrade, derogatoryLevel] = getDerogatoryStatus(report.num_derogatory_accounts ?? 0);
  const [accountsGrade, accountsLevel] = getTotalAccountsStatus(report.num_accounts ?? 0);
  const inquiries = toInquiryRows(report.inquiries);
  // Only inquiries inside the window are graded, so the grade agrees with the rows.
  const [inquiriesGrade, inquiriesLevel] = getInquiriesStatus(inquiries.length);

  // Cards without an opening date can't be compared and are skipped. The filter makes a new array,
  // so sorting leaves the order of the rows alone. With no dated card this is undefined, and the
  // name falls back to an empty text.
  const [oldestCard] = cards
    .filter((line) => line.date_opened_at)
    .sort((one, other) => dayjs(one.date_opened_at).diff(other.date_opened_at));

  return {
    creditUtilData: {
      credit_util: `${usage}%`,
      credit_util_status: usageGrade,
      selected: usageLevel,
      total_usage: formatMoney(creditBalances),
      total_limits: formatMoney(totalCredit),
      accounts: cards.map(toUsageRow),
    },
    payHistoryData: {
      total_payments: allPayments.total,
      on_time_payments: allPayments.onTime,
      accounts: open.map(toPaymentRow),
      // Nothing is known without accounts, and nothing was late with an empty list of them.
      ...(report.tradelines
        ? { percent_on_time: `${onTimePercent}%`, payment_status: paymentGrade, selected: paymentLevel }
        : { percent_on_time: '0%' }),
    },
    derogatoryData: {
      total_derogatory: report.num_derogatory_accounts,
      derogatory_status: derogatoryGrade,
      selected: derogatoryLevel,
      accounts: tradelines
        .filter(isDerogatory)
        .map(({ id, creditor_name: name }) => ({ id, name, status: '', color: '@darkergrey' })),
    },
    averageAgeData: {
      average_age: stringifyYearMonth(averageAge),
      total_months: sum(ages.map((months) => months % 12)),
      total_years: sum(ages.map(yearsOf)),
      total_accounts: report.num_open_accounts,
      age_status: ageGrade,
      selected: ageLevel,
      accounts: open.map(toAgeRow),
    },
    totalAccountsData: {
      total_accounts: report.num_accounts,
      total_accounts_status: accountsGrade,
      selected: accountsLevel,
      accounts: tradelines.map((line) => ({
        id: line.id,
        name: line.creditor_name,
        status: isOpen(line) ? `Balance ${formatMoney(line.current_balance ?? 0)}` : 'Closed',
        color: '@charcoal',
      })),
    },
    inquiriesData: {
      total_inquiries: inquiries.length,
      inquiries_status: inquiriesGrade,
      selected: inquiriesLevel,
      accounts: inquiries,
    },
    ...(report.tradelines && {
      simulatorData: { oldestCard: oldestCard?.creditor_name ?? '', creditBalances, totalCredit },
    }),
  };
}
