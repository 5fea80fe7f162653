import { readNumber } from '@/boot/readPath';
import * as actions from '../../actions';
import { forgetAtSignout } from '../../auth';
import type { Action, Reducer } from '../../core';
import { distrustTransactions } from '../../distrustTransactions';
import { getAllTransactionsFromBuckets } from '../../linkedAccounts';
import type { TransactionsState } from '../../types';
import { changeBuckets } from './buckets';
import { INITIAL_STATE } from './initialState';
import { lists } from './lists';
import { sums } from './sums';

const CHANGES = [
  actions.createTransaction,
  actions.editTransaction,
  actions.deleteTransaction,
  actions.createTransactionTag,
  actions.deleteTransactionTag,
  actions.createMerchantCategoryRule,
  actions.recategorizeMerchant,
  actions.createMerchantTag,
  actions.deleteMerchantTag,
].flatMap(({ SUCCESS_TYPE, FAIL_TYPE }) => [SUCCESS_TYPE, FAIL_TYPE]);

/** A change that the member made to transactions has ended, or another may have changed them. */
export const isSettledChange = ({ type }: Action) => CHANGES.includes(type) || type === distrustTransactions.getType();

/** Nobody knows whether replies that came, or were asked for, while a change was under way have it already. */
const distrustReplies = (state: TransactionsState, { meta }: Action): TransactionsState => {
  const certainUntil = readNumber(meta, 'requestStartTime') ?? 0;
  return {
    ...changeBuckets(state, (bucket) => ({
      ...bucket,
      needsRefresh: bucket.needsRefresh || (bucket.lastRequestCompleted ?? 0) > certainUntil,
    })),
    revision: state.revision + 1,
  };
};

const withTransactionsOfBuckets = (state: TransactionsState): TransactionsState => {
  const known = state.allTransactionsById;
  const news = getAllTransactionsFromBuckets(state.buckets).filter((one) => known[one.id] !== one);
  if (news.length === 0) return state;
  return { ...state, allTransactionsById: { ...known, ...Object.fromEntries(news.map((one) => [one.id, one])) } };
};

/** The member's transactions by filter, as far as they have been loaded, and the sums over them. */
export const transactions: Reducer<TransactionsState> = forgetAtSignout((state = INITIAL_STATE, action) => {
  const reduced = sums(lists(state, action), action);
  const next = isSettledChange(action) ? distrustReplies(reduced, action) : reduced;
  return next.buckets === state.buckets ? next : withTransactionsOfBuckets(next);
});

/** @public */
export const getAllTransactionsLocal = (state: TransactionsState) => Object.values(state.allTransactionsById);
