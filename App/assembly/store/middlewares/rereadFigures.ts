import * as requests from 'auth-tools/actions';
import type { AsyncActionNames, RequestAction } from 'auth-tools/core';
import { type Day, toDay } from 'auth-tools/days';
import { distrustTransactions } from 'auth-tools/distrustTransactions';
import { fetchNetWorthAccounts } from 'net-worth/actions';
import { wealthRecommenderSelectors } from 'wealth-recommender';
import { manualRefreshWealthRecommender } from 'wealth-recommender/actions';
import { cashFlowActions } from '@/features/cashFlow/store';
import { rereadStartupData } from '@/features/session';
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { evictFigures } from '@/graphql/client/evictFigures';
import { rereadWatched } from '@/graphql/client/rereadWatched';
import { isFinal, onFiguresChanged } from '@/sdk/changes';
import { forgetOutdated, noteAnswer, reread } from '@/sdk/reread';
import { fetchNetWorthScreenData } from '@/store/actions/requests';
import { getIsOffline } from '@/store/selectors/appStatus';
import { getCurrentId } from '@/store/selectors/member';
import type { AppMiddleware } from '@/store/state';

const namesOf = (creators: readonly AsyncActionNames[]) => creators.map(({ NAME }) => NAME);

/** What the store holds of the member's figures. */
const FIGURES = namesOf([
  requests.readYodleeProfile,
  requests.fetchMyBills,
  requests.getTransactionsMonthCashFlow,
  requests.getCashFlowProjection,
  requests.getDailyTransactionsCashFlow,
  requests.getDailyAverageTransactionsCashFlow,
  requests.getTransactionsSpendingMonthly,
  requests.getTransactionsCashFlowMonthly,
  requests.getTopMerchants,
  requests.getCategoryWindowRollups,
  cashFlowActions.fetchCashFlowTopTakeaways,
  fetchNetWorthScreenData,
  fetchNetWorthAccounts,
]);

/** Others see to it that these are read after a change. */
const REREAD_IF_FAILED = namesOf([
  requests.getTransactions,
  requests.getTransactionById,
  manualRefreshWealthRecommender,
]);

const findDays = (key: string) => key.match(/\d{4}-\d\d-\d\d/g) ?? [];

/** What the app has read of the member's figures stays outdated after a change until it has been read again. */
export const rereadFiguresMiddleware: AppMiddleware = ({ dispatch, getState }) => {
  /** By name and arguments, with the day on which it was asked. */
  const asked = new Map<string, { request: RequestAction; day: Day }>();

  const rereadAll = async () => {
    const memberId = getCurrentId(getState());
    // It does the sums of net worth.
    if (wealthRecommenderSelectors.getUser(getState()))
      await dispatch(manualRefreshWealthRecommender()).catch(() => {});
    if (!memberId || getCurrentId(getState()) !== memberId) return;
    const isOffline = getIsOffline(getState());
    reread('start-up data', rereadStartupData, isOffline);
    rereadWatched(getApolloClient(), () => true, isOffline);
    reread('wallet', async () => (await import('@/features/wallet/walletCache')).rereadWallet(), isOffline);
    for (const [key, { request, day }] of asked) {
      // Whoever shows the sums up to today asks for them anew each day.
      if (day !== toDay() && findDays(key).sort().at(-1) === day) asked.delete(key);
      else reread(key, () => dispatch(request), isOffline);
    }
    dispatch(distrustTransactions());
    // Forms begin with what the cache has of it.
    cache.evict({ fieldName: 'financialTransactionById' });
  };
  // Whoever made the change hears first how it has ended.
  onFiguresChanged((isKnown) => (isKnown ? evictFigures() : void rereadAll()));

  return (next) => (action) => {
    const memberId = getCurrentId(getState());
    const wasOffline = getIsOffline(getState());
    const outcome = next(action);
    if (getCurrentId(getState()) !== memberId) {
      asked.clear();
      forgetOutdated();
    }
    if (wasOffline && !getIsOffline(getState())) noteAnswer(true);

    const request = action as unknown as RequestAction;
    const isFigure = FIGURES.includes(request.actionName);
    if (isFigure || REREAD_IF_FAILED.includes(request.actionName)) {
      const key = JSON.stringify([request.actionName, request.actionCreatorArgs]);
      if (isFigure) asked.set(key, { request, day: toDay() });
      (outcome as Promise<unknown>).catch((failure) => {
        if (!isFinal(failure)) reread(key, () => dispatch(request), true);
      });
    }
    return outcome;
  };
};
