/*
 * Asks for a member's spending and income sums: the first group from the GraphQL server through
 * `ask`, the later one from the identity service through the SDK. In the first group `given`
 * checks the required days while the variables are built, then the reply is reshaped into records
 * keyed by day or lists under `window`. Two plain actions between the groups carry changes to sums
 * already stored. `meta` repeats arguments that tell one question from another, beside the request
 * and not as part of it.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import {
  GetFinancialTransactionsAverageSpendingByDayOfTheMonthDocument,
  GetFinancialTransactionsProjectionForMonthDocument,
  GetFinancialTransactionsSpendingAndEarningForMonthRangeDocument,
  GetFinancialTransactionsSpendingByDateForMonthDocument,
  GetFinancialTransactionsSpendingByMonthDocument,
  GetFinancialTransactionsTopCategoriesBySpendingDocument,
  GetFinancialTransactionsTopMerchantsBySpendingDocument,
} from '@/graphql/generated/operations';
import type { ServerRequest } from '@/sdk/http';
import { createAction, createQuestion, queryServer, type RequestOptions } from '../core';
import { addMonths, type Day, firstDayOfMonth, lastDayOfMonth, toDay } from '../days';
import { isIncomeCategory, TransactionCategoriesV2 } from '../linkedAccounts';
import type { TransactionsFilter } from '../types';

// Sums that the GraphQL server works out. Unlike single transactions they are in dollars.

/** Screens may ask before they know for which days. */
const given = (day: Day | undefined, complaint: string): Day => {
  // Called inside `makeRequest`, so a missing day makes the dispatched question fail; creating the
  // action doesn't throw. An empty string counts as missing too.
  if (!day) throw new Error(complaint);
  return day;
};

/**
 * Unwraps `data`, so callers see only the query's fields. The type parameters tie the variables
 * and the result to the document that is passed.
 */
const ask = async <Data, Variables extends OperationVariables>(
  { apolloClient }: RequestOptions,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) => (await queryServer(apolloClient, { query, variables })).data;

interface MonthCall {
  /** Any day of the month. */
  dayInTargetMonth?: Day;
}

const NO_TARGET = 'no day in target month supplied';
/** It isn't one of nothing spent. */
const NO_SUMS = 'The reply holds no sums';

/**
 * Asks for a range of months but reads it as a single sum of earning and spending.
 */
export const getTransactionsMonthCashFlow = createQuestion(
  'getTransactionsMonthCashFlow',
  ({ dayInTargetMonth, today, filter }: MonthCall & { today?: Day; filter?: TransactionsFilter }) => ({
    makeRequest: async (_state, options) => {
      const day = given(dayInTargetMonth, NO_TARGET);
      const { accountId, tag, merchantName } = filter ?? {};
      // Without `today` both ends are the same day: '2021-03-31' alone asks for March 2021 only.
      // Disabled accounts are included just when one account is asked for by its id. An absent tag
      // gives undefined and not a list holding undefined.
      const { financialTransactionsSpendingAndEarningForMonthRange: reply } = await ask(
        options,
        GetFinancialTransactionsSpendingAndEarningForMonthRangeDocument,
        {
          dateInStartMonth: day,
          dateInEndMonth: today ?? day,
          filter: {
            accountId,
            excludeHiddenTransactions: true,
            includeDisabledAccounts: Boolean(accountId),
            includeTags: tag ? [tag] : undefined,
            merchantName,
          },
        },
      );
      // Checks both the reply and the range within it, so neither missing part can pass for a
      // month with zero sums.
      if (!reply?.spendingAndEarningForMonthRange) throw new Error(NO_SUMS);
      const { earning, spending } = reply.spendingAndEarningForMonthRange;
      return { earning, spending };
    },
    meta: { dayInTargetMonth, filter },
  }),
);

export const getCashFlowProjection = createQuestion('getCashFlowProjection', ({ dayInTargetMonth }: MonthCall) => ({
  makeRequest: async (_state, options) => {
    const data = await ask(options, GetFinancialTransactionsProjectionForMonthDocument, {
      dateInTargetMonth: given(dayInTargetMonth, NO_TARGET),
    });
    // A missing projection isn't a failure here: `projected_earning` is then undefined, and
    // readers must allow for that.
    return { projected_earning: data.financialTransactionsProjectionForMonth?.earning };
  },
  meta: { dayInTargetMonth },
}));

type DaySums = readonly { dayOfTheMonth: number; amount: number }[] | null;

/**
 * Turns days of a month into full dates. With '2021-03-31' as `dayInMonth`, a sum of 5 on day 1
 * takes '2021-03' from the first seven characters and pads the day to '01', giving `{
 * '2021-03-01': 5 }`. Only the month of `dayInMonth` counts. Missing or null sums give an empty
 * record, and of two entries for one day the later stays.
 */
const sumsByDay = (sums: DaySums | undefined, dayInMonth: Day): Record<Day, number> =>
  Object.fromEntries(
    (sums ?? []).map(({ dayOfTheMonth, amount }) => [
      `${dayInMonth.slice(0, 'YYYY-MM'.length)}-${String(dayOfTheMonth).padStart(2, '0')}`,
      amount,
    ]),
  );

export const getDailyTransactionsCashFlow = createQuestion(
  'getDailyTransactionsCashFlow',
  ({ dayInTargetMonth }: MonthCall) => ({
    makeRequest: async (_state, options) => {
      const day = given(dayInTargetMonth, NO_TARGET);
      const { financialTransactionsSpendingByDateForMonth: reply } = await ask(
        options,
        GetFinancialTransactionsSpendingByDateForMonthDocument,
        { dateInTargetMonth: day },
      );
      // A missing reply is an error, while a null list inside a reply merely becomes an empty
      // record in `sumsByDay`.
      if (!reply) throw new Error(NO_SUMS);
      // The server sends bare day numbers for both months, so each list needs a day from its own
      // month to be keyed by. Using `day` for both would file the prior month's sums under the
      // target month.
      return {
        spending_prior_month: sumsByDay(reply.spendingByDayOfTheMonthForPriorMonth, addMonths(day, -1)),
        spending_target_month: sumsByDay(reply.spendingByDayOfTheMonthForTargetMonth, day),
      };
    },
    meta: { dayInTargetMonth },
  }),
);

interface MonthsCall {
  dayInStartMonth?: Day;
  dayInEndMonth?: Day;
}

/** The blank at the end of its name is part of it. */
export const getDailyAverageTransactionsCashFlow = createQuestion(
  'getDailyAverageTransactionsCashFlow ',
  ({ dayInStartMonth, dayInEndMonth }: MonthsCall) => ({
    makeRequest: async (_state, options) => {
      // One complaint serves both ends, so it doesn't tell which of the two days was missing.
      const complaint = 'no day in start or end month supplied';
      const { financialTransactionsAverageSpendingByDayOfTheMonth: reply } = await ask(
        options,
        GetFinancialTransactionsAverageSpendingByDayOfTheMonthDocument,
        {
          dateInTargetStartMonth: given(dayInStartMonth, complaint),
          dateInTargetEndMonth: given(dayInEndMonth, complaint),
        },
      );
      if (!reply) throw new Error(NO_SUMS);
      const averages = reply.averageSpendingByDayOfTheMonth ?? [];
      // Keyed by the number of the day and not by a date, since an average over several months
      // belongs to none of them. An entry for day 3 with amount 12 becomes `{ 3: 12 }`.
      const average_spending_per_day: Record<number, number> = Object.fromEntries(
        averages.map(({ dayOfTheMonth, amount }) => [dayOfTheMonth, amount]),
      );
      return { average_spending_per_day };
    },
    meta: { dayInEndMonth, dayInStartMonth },
  }),
);

export const getTransactionsSpendingMonthly = createQuestion(
  'getTransactionsSpendingMonthly',
  ({ dayInStartMonth, dayInEndMonth, filter }: MonthsCall & { filter?: TransactionsFilter }) => ({
    // The result is a flat record of sums by date, without the wrapping field that the daily
    // questions use.
    makeRequest: async (_state, options): Promise<Record<Day, number>> => {
      const complaint = 'no day in target start or end month supplied';
      const { accountId, category, tag, merchantName } = filter ?? {};
      // Transfers are left out whatever is asked for. Income is left out as well unless the
      // category asked for is an income one; otherwise the filter would include and exclude the
      // same category, and a question about income could find nothing.
      const { TRANSFERS, INCOME } = TransactionCategoriesV2;
      const { financialTransactionsSpendingByMonth: reply } = await ask(
        options,
        GetFinancialTransactionsSpendingByMonthDocument,
        {
          dateInTargetStartMonth: given(dayInStartMonth, complaint),
          dateInTargetEndMonth: given(dayInEndMonth, complaint),
          filter: {
            accountId,
            excludeAccountTypes: ['INVESTMENT'],
            excludeCategories: isIncomeCategory(category) ? [TRANSFERS] : [TRANSFERS, INCOME],
            excludeHiddenTransactions: true,
            categories: category ? [category] : undefined,
            includeTags: tag ? [tag] : undefined,
            merchantName,
          },
        },
      );
      // The dates are the server's own and are used as keys unchanged, so two entries with one
      // date would leave only the later.
      return Object.fromEntries((reply?.spendingByMonth ?? []).map(({ date, amount }) => [date, amount]));
    },
    meta: { filter },
  }),
);

interface WindowCall {
  startDate?: Day;
  endDate?: Day;
}

/**
 * Shared by the two questions about a window of days, which need both ends.
 */
const NO_WINDOW = 'no start or end date supplied';

export const getTopMerchants = createQuestion(
  'getTopMerchants',
  ({ startDate, endDate, limit }: WindowCall & { limit?: number }) => ({
    // `limit` only travels in the query's pagination; the list isn't cut again here, and its order
    // stays as the server gave it.
    makeRequest: async (_state, options) => {
      const { financialTransactionsTopMerchantsBySpending: reply } = await ask(
        options,
        GetFinancialTransactionsTopMerchantsBySpendingDocument,
        {
          dateInTargetStartMonth: given(startDate, NO_WINDOW),
          dateInTargetEndMonth: given(endDate, NO_WINDOW),
          pagination: { limit },
        },
      );
      if (!reply) throw new Error(NO_SUMS);
      const merchants = reply.topMerchantsBySpending ?? [];
      // Renames the server's fields to the snake case ones of the stored sums. No merchants give
      // an empty `window`, which is different from a missing reply, refused above.
      return {
        window: merchants.map(({ merchantName, amount }) => ({
          canonical_merchant_name: merchantName,
          sum_amount: amount,
        })),
      };
    },
    meta: { startDate, endDate },
  }),
);

export const getCategoryWindowRollups = createQuestion(
  'getCategoryWindowRollups',
  ({ startDate, endDate, today }: WindowCall & { today?: Day }) => ({
    // `today` isn't sent to the server: it goes into `meta` only, so changing it has no effect on
    // which sums are asked for.
    makeRequest: async (_state, options) => {
      const { financialTransactionsTopCategoriesBySpending: reply } = await ask(
        options,
        GetFinancialTransactionsTopCategoriesBySpendingDocument,
        { dateInTargetStartMonth: given(startDate, NO_WINDOW), dateInTargetEndMonth: given(endDate, NO_WINDOW) },
      );
      if (!reply) throw new Error(NO_SUMS);
      const categories = reply.topCategoriesBySpending ?? [];
      // The same shape as for merchants, with the category under `category_v2` in place of a
      // merchant's name.
      return { window: categories.map(({ category, amount }) => ({ category_v2: category, sum_amount: amount })) };
    },
    meta: { endDate, startDate, today },
  }),
);

/** Bring the stored sums up to date with a change of the member until they are fetched again. */
export const updateCategoryWindowRollups = createAction<{ amount: number; category: string; date: Day }>(
  'updateCategoryWindowRollups',
);
export const updateTopMerchants = createAction<{ amount: number; canonicalMerchantName: string; date: Day }>(
  'updateTopMerchants',
);

// Sums that the identity service works out

interface Call {
  serverRequest?: ServerRequest;
}

/**
 * Any day of the month will do: '2021-03-05' and '2021-03-31' both ask for the whole of March.
 * `meta` holds the month's first day, so the two also come out alike there.
 */
export const getTransactionsMonthRollup = createQuestion(
  'getTransactionsMonthRollup',
  ({
    serverRequest,
    month,
    filter = {},
    baseType,
  }: Call & { month?: Day; filter?: TransactionsFilter; baseType?: string }) => ({
    makeRequest: (_state, { IdentitySDK }) => {
      const { accountId, category, tag, merchantName } = filter;
      // The omitted category is left out only when no single account is asked for; a question
      // about one account counts it too. Investment accounts and ignored tags are left out in
      // either case, and only posted transactions count.
      return IdentitySDK.Yodlee.getTransactionsSummary({
        accountId,
        baseType,
        startDate: firstDayOfMonth(month),
        endDate: lastDayOfMonth(month),
        excludeAccountTypes: [IdentitySDK.ACCOUNT_TYPES.INVESTMENT],
        excludeCategories: accountId ? undefined : [IdentitySDK.TRANSACTION_CATEGORIES.OMIT],
        excludeTags: [IdentitySDK.TRANSACTION_TAGS.IGNORED],
        includeCategories: category ? [category] : undefined,
        includeTags: tag ? [tag] : undefined,
        merchantName,
        status: IdentitySDK.TRANSACTION_STATUS.POSTED,
        serverRequest,
      });
    },
    meta: { month: firstDayOfMonth(month), filter, baseType },
  }),
);

/**
 * The default day is taken when the action is created, so the request and `meta` name the same day
 * even if midnight passes in between. There is no filter by account, so the omitted category is
 * left out here without exception.
 */
export const getDailyTransactionsSummary = createQuestion(
  'getDailyTransactionsSummary',
  ({ serverRequest, baseType, dayInTargetMonth = toDay() }: Call & MonthCall & { baseType?: string }) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.Yodlee.getDailyTransactionsSummary({
        baseType,
        dayInTargetMonth,
        excludeAccountTypes: [IdentitySDK.ACCOUNT_TYPES.INVESTMENT],
        excludeCategories: [IdentitySDK.TRANSACTION_CATEGORIES.OMIT],
        excludeTags: [IdentitySDK.TRANSACTION_TAGS.IGNORED],
        status: IdentitySDK.TRANSACTION_STATUS.POSTED,
        serverRequest,
      }),
    meta: { baseType, dayInTargetMonth },
  }),
);

/**
 * The default of an empty object lets this be asked without arguments, and it then means the
 * current month.
 */
export const getMonthlyEstimatedIncome = createQuestion(
  'getMonthlyEstimatedIncome',
  ({ dayInTargetMonth = toDay(), serverRequest }: Call & MonthCall = {}) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.Yodlee.getTransactionsInsAndOuts({ dayInTargetMonth, serverRequest }),
    meta: { dayInTargetMonth },
  }),
);

export const getTransactionsCashFlowMonthly = createQuestion(
  'getTransactionsCashFlowMonthly',
  ({
    serverRequest,
    dayInStartMonth,
    dayInEndMonth,
    filter = {},
  }: Call & MonthsCall & { filter?: TransactionsFilter }) => ({
    // The category version comes from the request options and not from the caller. The filter's
    // `merchantName` is passed under another name, `canonicalMerchantName`, and disabled accounts
    // are included only when one account is asked for. The filter's category isn't used.
    makeRequest: (_state, { IdentitySDK, transactionCategoryVersion }) => {
      const { accountId, tag, merchantName } = filter;
      return IdentitySDK.Yodlee.getTransactionsCashFlowMonthly({
        accountId,
        categoryVersion: transactionCategoryVersion,
        dayInStartMonth,
        dayInEndMonth,
        excludeAccountTypes: [IdentitySDK.ACCOUNT_TYPES.INVESTMENT],
        excludeTags: [IdentitySDK.TRANSACTION_TAGS.IGNORED],
        includeDisabledAccounts: Boolean(accountId),
        includeTags: tag ? [tag] : undefined,
        canonicalMerchantName: merchantName,
        status: IdentitySDK.TRANSACTION_STATUS.POSTED,
        serverRequest,
      });
    },
    meta: { filter },
  }),
);

/**
 * `today` has no default here, unlike the questions above: when it isn't given, the service
 * receives undefined.
 */
export const getYodleeTopTakeaways = createQuestion(
  'getYodleeTopTakeaways',
  ({ today, serverRequest }: Call & { today?: Day } = {}) => ({
    makeRequest: (_state, { IdentitySDK, transactionCategoryVersion }) =>
      IdentitySDK.Yodlee.getTopTakeaways({
        categoryVersion: transactionCategoryVersion,
        today,
        serverRequest,
      }),
  }),
);
