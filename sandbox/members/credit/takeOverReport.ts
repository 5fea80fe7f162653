/*
 * Writes an edited report back into the credit file, in place. A part that is missing leaves the
 * file's own, but a list that is given replaces the old one whole: accounts left out of it are
 * gone, and an empty list clears them.
 */
import dayjs from 'dayjs';
import type { CreditAccount, CreditFile } from './file';

interface WrittenTradeline {
  account_number_last_4: string;
  account_type: string;
  current_balance: number;
  credit_limit: number;
  high_balance: number;
  amount_past_due?: number;
}

/** A report as a tester's app writes it. */
export interface WrittenReport {
  vantage_score_3?: number;
  tradelines?: WrittenTradeline[];
  inquiries?: { subscriber_name: string; industry: string; inquired_at: string }[];
}

/**
 * For digits the file doesn't know. A credit_limit of 0, as loans have in a report, falls back to
 * high_balance, the sum borrowed.
 */
const inventAccount = (tradeline: WrittenTradeline): CreditAccount => ({
  institution: 'Lakeside Federal',
  name: 'Test account',
  kind: tradeline.account_type === 'Revolving' ? 'card' : 'autoLoan',
  last4: tradeline.account_number_last_4,
  limit: tradeline.credit_limit || tradeline.high_balance,
  balance: 0,
  monthlyPayment: 40,
  monthsOpen: 24,
});

/**
 * Keeps what a tradeline doesn't tell, such as name and marks. An amount past due makes last month
 * late, unless a mark for that month says otherwise.
 */
const toAccount = (tradeline: WrittenTradeline, known: CreditAccount[]): CreditAccount => {
  const account = known.find(({ last4 }) => last4 === tradeline.account_number_last_4) ?? inventAccount(tradeline);
  const { lateMonthsAgo = [] } = account;
  return {
    ...account,
    balance: tradeline.current_balance,
    lateMonthsAgo: tradeline.amount_past_due ? [1, ...lateMonthsAgo] : lateMonthsAgo,
  };
};

/** Brings a file in line with a rewritten report, so that score, history and factors all tell the same. */
export const takeOverReport = (file: CreditFile, { vantage_score_3, tradelines, inquiries }: WrittenReport) => {
  file.score = vantage_score_3 ?? file.score;
  file.accounts = tradelines?.map((tradeline) => toAccount(tradeline, file.accounts)) ?? file.accounts;
  file.inquiries =
    inquiries?.map(({ subscriber_name, industry, inquired_at }) => ({
      creditor: subscriber_name,
      industry,
      monthsAgo: dayjs().diff(inquired_at, 'month'),
    })) ?? file.inquiries;
};
