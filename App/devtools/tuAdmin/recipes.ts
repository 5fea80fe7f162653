/*
 * Builds functions that reshape a credit report for testing. Each mutator takes a report and
 * returns a changed copy, so that several can be applied in turn. Those for accounts and inquiries
 * change only the lists, which leaves the totals outdated until augmentForUpdate recomputes them;
 * it therefore belongs at the end.
 */
import type { TuCreditReportProfile } from 'auth-tools/types';
import dayjs from 'dayjs';

export type Mutator = (report: TuCreditReportProfile) => TuCreditReportProfile;
type Tradeline = NonNullable<TuCreditReportProfile['tradelines']>[number];

export const TradelineFields = { ACCOUNT_TYPE: { INSTALLMENT: 'Installment', REVOLVING: 'Revolving' } } as const;

const { INSTALLMENT, REVOLVING } = TradelineFields.ACCOUNT_TYPE;
type AccountType = typeof INSTALLMENT | typeof REVOLVING;

const HARD_INQUIRY = 'I';

/**
 * Hands over a fresh array, empty if the report has none, so that a change cannot add to or
 * reorder the report's own list.
 */
const withTradelines =
  (change: (tradelines: Tradeline[]) => Tradeline[]): Mutator =>
  (report) => ({ ...report, tradelines: change([...(report.tradelines ?? [])]) });

/**
 * The revolving account uses 1000 of 5000, a share of 0.2. The installment account has no limit
 * and stays out of utilization.
 */
const inventTradeline = (type: AccountType): Tradeline => ({
  composite_key: `test-${type}`,
  account_number_last_4: type === REVOLVING ? '9001' : '9002',
  creditor_name: 'TEST LENDER',
  account_type: type,
  account_type_symbol: type[0],
  open_closed: 'Open',
  current_balance: 1000,
  credit_limit: type === REVOLVING ? 5000 : 0,
  high_balance: 5000,
  is_included_in_utilization: type === REVOLVING,
});

const withOneOf = (type: AccountType, tradelines: Tradeline[]) =>
  tradelines.some(({ account_type }) => account_type === type) ? tradelines : [...tradelines, inventTradeline(type)];

/**
 * Adds a revolving account first if there is none, so there is a balance to set even in an empty
 * report.
 */
const withBalances = (choose: (balance: number, limit: number) => number) =>
  withTradelines((tradelines) =>
    withOneOf(REVOLVING, tradelines).map((tradeline) => {
      const { is_included_in_utilization, credit_limit: limit, current_balance } = tradeline;
      // Without this check a limit of zero would be divided by below.
      if (!is_included_in_utilization || !limit) return tradeline;
      const balance = choose(current_balance ?? 0, limit);
      return { ...tradeline, current_balance: balance, qh_utilization_pct: balance / limit };
    }),
  );

const sumOf = (amounts: (number | null | undefined)[]) => amounts.reduce<number>((sum, one) => sum + (one ?? 0), 0);

/** Ways to bring a test member's credit report into a certain shape. */
export const recipes = {
  creditScoreX:
    (score: number): Mutator =>
    (report) => ({ ...report, vantage_score_3: score }),

  delinquentAccount: withTradelines(([first = inventTradeline(REVOLVING), ...others]) => [
    { ...first, pay_status: '30 Delinq', pay_status_symbol: '1', amount_past_due: 120, late_30_count: 1 },
    ...others,
  ]),

  // Only lowers balances: with a limit of 5000 and a share of 0.01, 1000 becomes 50, while 20
  // stays.
  creditUtilizationLimitToX: (share: number) =>
    withBalances((balance, limit) => Math.min(balance, Math.floor(limit * share))),

  // Only raises balances. The added 1 puts the result above the share: 0.31 of 5000 is 1550, so
  // 1000 becomes 1551.
  creditUtilizationOverX: (share: number) =>
    withBalances((balance, limit) => Math.max(balance, Math.floor(limit * share) + 1)),

  // Adds before it filters, so at least one account is left.
  mixOfAccountsOnlyX: (type: AccountType) =>
    withTradelines((tradelines) => withOneOf(type, tradelines).filter(({ account_type }) => account_type === type)),

  mixOfAccounts: withTradelines((tradelines) => withOneOf(INSTALLMENT, withOneOf(REVOLVING, tradelines))),

  hardInquiriesX:
    (count: number, isExact = true): Mutator =>
    (report) => {
      const all = report.inquiries ?? [];
      const hard = all.filter(({ inquiry_type }) => inquiry_type === HARD_INQUIRY);
      // Fills up to the count: with one hard inquiry and a count of 3, two are added, dated one
      // and two months back.
      const missing = Array.from({ length: Math.max(count - hard.length, 0) }, (_, index) => ({
        composite_key: `test-inquiry-${index + 1}`,
        subscriber_name: 'TEST LENDER',
        industry: 'Bank',
        bureau: 'TransUnion',
        inquiry_type: HARD_INQUIRY,
        inquired_at: dayjs()
          .subtract(index + 1, 'month')
          .toISOString(),
      }));
      const others = all.filter((inquiry) => !hard.includes(inquiry));
      // With isExact a surplus is cut off, so a count of 0 removes every hard inquiry. Otherwise
      // the count is just a minimum.
      return { ...report, inquiries: [...others, ...(isExact ? hard.slice(0, count) : hard), ...missing] };
    },

  /** Makes the report's figures agree with its lists again. */
  augmentForUpdate: (report: TuCreditReportProfile): TuCreditReportProfile => {
    const tradelines = report.tradelines ?? [];
    const open = tradelines.filter(({ open_closed }) => open_closed === 'Open');
    const cards = tradelines.filter(({ is_included_in_utilization }) => is_included_in_utilization);
    const limit = sumOf(cards.map(({ credit_limit }) => credit_limit));
    // A total limit of 0 gives 0 here and skips the division. The result is a fraction, such as
    // 0.2 for 1000 of 5000.
    const utilization = limit && sumOf(cards.map(({ current_balance }) => current_balance)) / limit;
    return {
      ...report,
      num_accounts: tradelines.length,
      num_open_accounts: open.length,
      num_closed_accounts: tradelines.length - open.length,
      num_delinquent_accounts: tradelines.filter(({ amount_past_due }) => amount_past_due).length,
      num_inquiries: report.inquiries?.length ?? 0,
      percent_utilization: utilization,
      qh_percent_utilization: utilization,
      qh_sum_balances_open: sumOf(open.map(({ current_balance }) => current_balance)),
    };
  },
};
