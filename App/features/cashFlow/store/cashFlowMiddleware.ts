import * as actions from 'auth-tools/actions';
import { type Action, isActionOf, watchActions } from 'auth-tools/core';
import { toDay } from 'auth-tools/days';
import { haveSyncedAccountsChanged, isIncomeChange } from 'auth-tools/middlewares';
import { TRANSACTION_TAGS } from '@/sdk/identity/vocabulary';
import type { RootState } from '@/store/state';
import { fetchCashFlowTopTakeaways } from './actions';
import { getCashFlowTopTakeaways } from './selectors';

const CHANGES = [
  actions.createMerchantCategoryRule,
  actions.updateFinancialAccountVisibility,
  actions.createBills,
  actions.deleteBill,
  actions.editTransaction,
  actions.createTransaction,
  actions.deleteTransaction,
].map(({ SUCCESS_TYPE }) => SUCCESS_TYPE);

const isChangeByMember = (action: Action) => {
  if (
    isActionOf(actions.createTransactionTag.success, action) ||
    isActionOf(actions.deleteTransactionTag.success, action)
  )
    return action.meta.tag === TRANSACTION_TAGS.IGNORED;
  return isIncomeChange(action) || CHANGES.includes(action.type);
};

const isOutdated = ({ identity }: RootState) => identity.yodlee.transactions.transactionsOutdated;

/** Fetches the takeaways again when what they are made from has changed, if anybody has fetched them before. */
export const cashFlowMiddleware = watchActions(({ action, before, after, dispatch }) => {
  if (!getCashFlowTopTakeaways(before) || !getCashFlowTopTakeaways(after)) return;

  // The flag stays up for a while, and the fetch's own actions come by here too: only its rise counts.
  const hasBecomeOutdated = isOutdated(after) && !isOutdated(before);
  const hasRefreshFailed = action.type === actions.refreshProviderAccount.FAIL_TYPE;
  if (
    isChangeByMember(action) ||
    hasBecomeOutdated ||
    haveSyncedAccountsChanged(before.identity, after.identity, hasRefreshFailed)
  ) {
    dispatch(fetchCashFlowTopTakeaways({ currentDate: toDay() }));
  }
});
