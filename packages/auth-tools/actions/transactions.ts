/*
 * Lists, reads and changes a member's financial transactions. Callers use dollars, days and
 * Yodlee's shapes, while the GraphQL server gets cents, UTC timestamps and its own kind of filter.
 * Single records come back through `toTransaction`, which turns a reply without a record into a
 * failure. Changes put what was asked for into the meta, so that handlers of the action can see it
 * beside the result. The last three merchant actions go to `IdentitySDK.Yodlee` instead of
 * GraphQL.
 */
import {
  CreateFinancialTransactionDocument,
  DeleteFinancialTransactionDocument,
  type FinancialTransactionFragmentFragment,
  FinancialTransactionFragmentFragmentDoc,
  GetFinancialTransactionByIdDocument,
  GetFinancialTransactionsDocument,
  UpdateFinancialMerchantTransactionCategoryDocument,
  UpdateFinancialTransactionDocument,
  UpdateFinancialTransactionVisibilityDocument,
} from '@/graphql/generated/operations';
import type { FinancialTransactionCategory, FinancialTransactionType } from '@/graphql/generated/schema';
import type { ServerRequest } from '@/sdk/http';
import {
  createAction,
  createAsyncAction,
  createQuestion,
  deleteOnce,
  queryServer,
  type RequestOptions,
  sendOnce,
} from '../core';
import type { Day } from '../days';
import {
  convertFinancialDataTransactionsToYodleeTransactions,
  convertFinancialDataTransactionToYodleeTransaction,
  convertYodleeTransactionParamsToFinancialDataParams,
} from '../financialData';
import { toCents } from '../money';
import type { TransactionsFilter } from '../types';

const PAGE_SIZE = 50;

// The list on screen

export const setTransactionsFilter = createAction(
  'Set transactions filter',
  (filter: TransactionsFilter, transactionCategoryVersion: number = 1) => ({ filter, transactionCategoryVersion }),
);
export const resetTransactions = createAction('Reset transactions');
/**
 * Without a limit the payload holds undefined; no page size is filled in, unlike in the next
 * action.
 */
export const updateTransactionsViewList = createAction('Update transactions view list', (limit?: number) => ({
  limit,
}));
/**
 * `||` instead of a default value makes a limit of 0 become 50 too.
 */
export const getNextTransactionsPage = createAction('Get next transactions page', (limit?: number) => ({
  limit: limit || PAGE_SIZE,
}));
/**
 * Here the default applies to undefined alone, so a count of 0 stays 0.
 */
export const getTransactionsBulkStart = createAction(
  'Get Transactions Bulk Start',
  (count: number = PAGE_SIZE, filter?: TransactionsFilter) => ({ count, filter }),
);
export const getTransactionsBulkEnd = createAction('Get Transactions Bulk End');

// Reading

interface TransactionsPage {
  filter?: TransactionsFilter;
  limit?: number;
  /**
   * Left out of the request when absent; the payload then says 0 unless the reply names an offset.
   */
  offset?: number;
  /** From an earlier page: pins the order. */
  resultsSetToken?: string | null;
  /** The reply replaces what the store has for the filter. */
  shouldReset?: boolean;
  includeDisabledAccounts?: boolean;
  /** While many pages are loaded in a row: how many transactions are wanted in all. */
  bulkOptions?: { count: number };
  /** That of the store when the page was asked for. */
  revision?: number;
}

/**
 * The payload tells what the server returned, the meta what was asked for. `bulkOptions`,
 * `shouldReset` and `revision` go into the meta alone and have no effect on the query.
 */
export const getTransactions = createQuestion(
  'getTransactions',
  ({
    filter = {},
    limit = PAGE_SIZE,
    offset,
    resultsSetToken,
    shouldReset,
    includeDisabledAccounts = false,
    bulkOptions,
    revision,
  }: TransactionsPage = {}) => ({
    makeRequest: async (_state, { apolloClient }) => {
      // The converter returns filter and paging in one object; they are split because the query
      // takes them as two variables.
      const { pagination, ...conditions } = convertYodleeTransactionParamsToFinancialDataParams({
        filter,
        limit,
        offset,
        resultsSetToken,
        includeDisabledAccounts,
      });
      const { data } = await queryServer(apolloClient, {
        query: GetFinancialTransactionsDocument,
        variables: { filter: conditions, pagination },
        context: { mayLackDetails: true },
      });
      // A reply without a page isn't a failure: it gives an empty list, offset 0 and an undefined
      // limit and token.
      const page = data.financialTransactions;
      return {
        limit: page?.pagination?.limit,
        offset: page?.pagination?.offset ?? 0,
        results_set_token: page?.pagination?.resultSetToken,
        transactions: convertFinancialDataTransactionsToYodleeTransactions(page?.transactions ?? []),
      };
    },
    meta: { bulkOptions, filter, limit, offset, resultsSetToken, revision, shouldReset },
  }),
);

type TransactionRecord = FinancialTransactionFragmentFragment;

/** A request that brings no transaction has failed, whatever else it says. */
const toTransaction = (record?: TransactionRecord | null) => {
  if (!record) throw new Error('The reply holds no transaction');
  return convertFinancialDataTransactionToYodleeTransaction(record);
};

/**
 * Shared by `getTransactionById` and `deleteTransaction`, so that both ask with the same query and
 * variables and thus mean the same cache entry.
 */
const queryById = (transactionId: string) => ({
  query: GetFinancialTransactionByIdDocument,
  variables: { transactionId },
});

export const getTransactionById = createQuestion(
  'getTransactionById',
  ({ transactionId }: { transactionId: string }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      const { data } = await queryServer(apolloClient, queryById(transactionId));
      // An unknown id fails in `toTransaction`. The record is wrapped under `transaction` here,
      // while the changes below return it bare.
      return { transaction: toTransaction(data.financialTransactionById) };
    },
  }),
);

// Changes by the member

/** Days travel as the midnight that begins them in UTC. */
const toDateTime = (day: Day) => `${day}T00:00:00.000Z`;

interface TransactionFields {
  /** In dollars. */
  amount: number;
  category: FinancialTransactionCategory;
  /**
   * A day without a time, such as '2020-03-01'; `toDateTime` adds the rest before sending.
   */
  date: Day;
  merchantName: string;
  type: FinancialTransactionType;
}

/**
 * `sendOnce` gets three steps: `send` creates the transaction, `look` searches for one that an
 * earlier try has made, and `correct` overwrites a found one with the present values. `form` goes
 * to `sendOnce` and neither to the server nor into the meta. The meta keeps the amount in dollars.
 */
export const createTransaction = createAsyncAction(
  'Create transaction',
  ({ accountId, form, ...fields }: TransactionFields & { accountId: string; description?: string; form?: string }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      // The converted values come after the spread and replace the raw ones: 12.345 on
      // '2020-03-01' becomes 1235 and '2020-03-01T00:00:00.000Z'. `tried` below holds values in
      // this same form.
      const variables = { ...fields, accountId, amount: toCents(fields.amount), date: toDateTime(fields.date) };
      const record = await sendOnce(apolloClient, {
        kind: 'transaction',
        form,
        values: variables,
        send: async () => {
          const { data } = await apolloClient.mutate({ mutation: CreateFinancialTransactionDocument, variables });
          return data?.createFinancialTransaction;
        },
        // Searches for all the tried values at once and takes the first hit in the order they were
        // tried. If one search fails, the whole look fails, so a broken read isn't mistaken for
        // "not found".
        look: async (tried, isNew) => {
          const findOne = async ({ merchantName, amount, date }: typeof variables) => {
            // The server narrows the list by account and merchant; amount and day are compared
            // below.
            const { data } = await queryServer(apolloClient, {
              query: GetFinancialTransactionsDocument,
              variables: { filter: { accountId, merchantName } },
            });
            // Both amounts are in cents. The date is cut to its day, '2020-03-01', so the time in
            // the record doesn't matter. Category and type aren't compared, as `correct` sends
            // them anew.
            const isSame = (one: TransactionRecord) =>
              isNew(one) && Number(one.amount) === amount && one.date.startsWith(date.slice(0, 10));
            return data.financialTransactions?.transactions.find(isSame);
          };
          return (await Promise.all(tried.map(findOne))).find((one) => one);
        },
        // The values of this call may differ from those tried before, so all of them are sent, now
        // with the id of the found record.
        correct: async ({ id: transactionId }) => {
          const correction = {
            mutation: UpdateFinancialTransactionDocument,
            variables: { ...variables, transactionId },
          };
          const { data } = await apolloClient.mutate(correction);
          return data?.updateFinancialTransaction;
        },
      });
      return toTransaction(record);
    },
    meta: fields,
  }),
);

/**
 * The previous values aren't sent to the server. They travel in the meta beside the new ones, so
 * that a handler can tell what changed without looking up the old record.
 */
interface TransactionEdit extends TransactionFields {
  transactionId: string;
  /**
   * In dollars, like `amount`.
   */
  previousAmount: number;
  previousCategory: string;
  previousDate: Day;
  previousMerchantName: string;
  previousType: string;
}

export const editTransaction = createAsyncAction('Edit transaction', (edit: TransactionEdit) => ({
  makeRequest: async (_state, { apolloClient }) => {
    // Picked one by one to keep the previous values out of the mutation.
    const { amount, category, date, merchantName, type, transactionId } = edit;
    const { data } = await apolloClient.mutate({
      mutation: UpdateFinancialTransactionDocument,
      variables: { amount: toCents(amount), category, date: toDateTime(date), merchantName, type, transactionId },
    });
    return toTransaction(data?.updateFinancialTransaction);
  },
  meta: edit,
}));

/** Brings the transaction as it was: the lists and sums that held it need to know. */
export const deleteTransaction = createAsyncAction(
  'Delete transaction',
  ({ transactionId }: { transactionId: string }) => ({
    makeRequest: async (_state, { apolloClient }) => {
      // Read before the deletion, because afterwards the server may no longer have it.
      // `cache-first` spares a request when the cache holds the transaction.
      const known = await apolloClient.query({ ...queryById(transactionId), fetchPolicy: 'cache-first' });
      // Throws for an unknown transaction, before anything is deleted.
      const transaction = toTransaction(known.data.financialTransactionById);
      const deletion = { mutation: DeleteFinancialTransactionDocument, variables: { transactionId } };
      // A repeated deletion must succeed as well, since the first answer may have been lost. If
      // this rejects, the transaction isn't returned and the action fails.
      await deleteOnce(apolloClient, 'deleteFinancialTransaction', deletion);
      return transaction;
    },
    meta: { transactionId },
  }),
);

/**
 * Does the work for both tag actions. Apollo shows the optimistic record at once, replaces it with
 * the server's, and takes it back if the mutation fails.
 */
const setHidden = async (client: RequestOptions['apolloClient'], transactionId: string, isHidden: boolean) => {
  // Null when the cache lacks the transaction or some field of the fragment. Then there is no
  // complete record to show early, and the change appears with the reply.
  const shown = client.readFragment({
    id: `FinancialTransaction:${transactionId}`,
    fragment: FinancialTransactionFragmentFragmentDoc,
  });
  const { data } = await client.mutate({
    mutation: UpdateFinancialTransactionVisibilityDocument,
    variables: { transactionId, isHidden },
    optimisticResponse: shown
      ? { __typename: 'Mutation', updateFinancialTransactionVisibility: { ...shown, isHidden } }
      : undefined,
  });
  return toTransaction(data?.updateFinancialTransactionVisibility);
};

/**
 * `tag` reaches the meta alone; the server is told just whether the transaction is hidden.
 */
interface TransactionTag {
  transactionId: string;
  tag: string;
}

/** The one tag there is, "ignored", hides a transaction from all sums. */
export const createTransactionTag = createAsyncAction(
  'createTransactionTag',
  ({ transactionId, tag }: TransactionTag) => ({
    makeRequest: (_state, { apolloClient }) => setHidden(apolloClient, transactionId, true),
    meta: { transactionId, tag },
  }),
);

/**
 * Undoes `createTransactionTag`: the same mutation with `isHidden` false, so the transaction
 * counts again.
 */
export const deleteTransactionTag = createAsyncAction(
  'deleteTransactionTag',
  ({ transactionId, tag }: TransactionTag) => ({
    makeRequest: (_state, { apolloClient }) => setHidden(apolloClient, transactionId, false),
    meta: { transactionId, tag },
  }),
);

// Rules for all transactions of a merchant

interface MerchantCategoryRule {
  transactionId: string;
  canonicalMerchantName: string;
  category: FinancialTransactionCategory;
  /**
   * For the meta alone, like the previous values of an edit.
   */
  previousCategory?: string;
}

export const createMerchantCategoryRule = createAsyncAction(
  'createMerchantCategoryRule',
  ({ transactionId, canonicalMerchantName, category, previousCategory }: MerchantCategoryRule) => ({
    makeRequest: async (_state, { apolloClient }) => {
      const { data } = await apolloClient.mutate({
        mutation: UpdateFinancialMerchantTransactionCategoryDocument,
        variables: { transactionId, category, merchantName: canonicalMerchantName },
      });
      const result = data?.updateFinancialMerchantTransactionCategory;
      // A refusal can arrive as an ordinary reply with `success: false`, and a missing reply
      // counts as one too. This has to come before the eviction, so that a refused change leaves
      // the cache as it was.
      if (!result?.success) throw new Error('The category was not changed');
      // The reply doesn't say which transactions changed, so none that the cache holds can be trusted.
      apolloClient.cache.evict({ fieldName: 'financialTransactionById' });
      return result;
    },
    meta: { transactionId, category, previousCategory, canonicalMerchantName },
  }),
);

/**
 * Split off from the rule by the actions below, so that it reaches the SDK but stays out of the
 * meta.
 */
interface Call {
  serverRequest?: ServerRequest;
}

/**
 * Needs no transaction, unlike `createMerchantCategoryRule`: the merchant's name alone says what
 * the rule applies to.
 */
export const recategorizeMerchant = createAsyncAction(
  'recategorizeMerchant',
  ({ serverRequest, ...rule }: Call & { canonicalMerchantName: string; category: string }) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.createMerchantCategoryRule({ ...rule, serverRequest }),
    meta: rule,
  }),
);

export const createMerchantTag = createAsyncAction(
  'createMerchantTag',
  ({ serverRequest, ...rule }: Call & { merchantId: string; tag: string }) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.createMerchantTagRule({ ...rule, serverRequest }),
    meta: rule,
  }),
);

/**
 * Takes the same merchant and tag that `createMerchantTag` was given, as no id of the rule is
 * passed.
 */
export const deleteMerchantTag = createAsyncAction(
  'deleteMerchantTag',
  ({ serverRequest, ...rule }: Call & { merchantId: string; tag: string }) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.Yodlee.deleteMerchantTagRule({ ...rule, serverRequest }),
    meta: rule,
  }),
);
