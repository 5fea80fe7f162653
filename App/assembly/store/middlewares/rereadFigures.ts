import * as requests from 'auth-tools/actions';
import { type AsyncActionNames, isActionOf, type RequestAction } from 'auth-tools/core';
import { toDay } from 'auth-tools/days';
import { distrustTransactions } from 'auth-tools/distrustTransactions';
import { getLatestAccountRefreshTime } from 'auth-tools/selectors';
import { fetchNetWorthAccounts, fetchNetWorthRealAsset } from 'net-worth/actions';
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
import { evaluateFacts } from '@/store/facts/evaluateFacts';
import { getIsOffline } from '@/store/selectors/appStatus';
import { getCurrentId } from '@/store/selectors/member';
import type { AppMiddleware, RootState } from '@/store/state';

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
]);

/** Others see to it that these are read after a change. */
const REREAD_IF_FAILED = namesOf([
  requests.getTransactions,
  requests.getTransactionById,
  requests.getCreditFactorHistory,
  requests.fetchSuggestedBills,
  requests.getBillers,
  evaluateFacts,
  fetchNetWorthAccounts,
  fetchNetWorthRealAsset,
  manualRefreshWealthRecommender,
]);

/** When nobody knows how these have ended, the start-up data tells. */
const TOLD_AT_START = namesOf([requests.verifyEmail, requests.verifySmsCode, requests.refreshTUCreditProfile]);

const AN_HOUR = 3_600_000;
const A_MOMENT = 5000;

const findDays = (key: string) => key.match(/\d{4}-\d\d-\d\d/g) ?? [];

/** What the app has read of the member's figures stays outdated after a change until it has been read again. */
export const rereadFiguresMiddleware: AppMiddleware = ({ dispatch, getState }) => {
  /** By name and arguments, with the time at which it was asked. */
  const asked = new Map<string, { request: RequestAction; time: number }>();

  /** The requests of the last `few` milliseconds are new enough. */
  const rereadShown = (few = 0, hasFailed = getIsOffline(getState())) => {
    rereadWatched(getApolloClient(), () => true, hasFailed);
    reread('wallet', async () => (await import('@/features/wallet/walletCache')).rereadWallet(), hasFailed);
    for (const [key, { request, time }] of asked) {
      if (Math.abs(Date.now() - time) < few) continue;
      const day = toDay(time);
      // Whoever shows the sums up to today asks for them anew each day.
      if (day !== toDay() && findDays(key).sort().at(-1) === day) asked.delete(key);
      else reread(key, () => dispatch(request), hasFailed);
    }
    dispatch(distrustTransactions());
    // Forms begin with what the cache has of it.
    cache.evict({ fieldName: 'financialTransactionById' });
  };

  const rereadAll = async () => {
    const memberId = getCurrentId(getState());
    let hasFailed = getIsOffline(getState());
    // It does the sums of net worth. If it isn't answered, all else waits.
    if (wealthRecommenderSelectors.getUser(getState()))
      await dispatch(manualRefreshWealthRecommender()).catch((failure) => {
        hasFailed = !isFinal(failure);
      });
    if (!memberId || getCurrentId(getState()) !== memberId) return;
    rereadStartupData(hasFailed);
    rereadShown(0, hasFailed);
  };
  // Whoever made the change hears first how it has ended.
  onFiguresChanged((isKnown) => (isKnown ? evictFigures() : void rereadAll()));

  /** Since when nobody has doubted the transactions; 0 until the member is in. */
  let trustedSince = 0;
  const lookForNews = (before: RootState) => {
    const known = getLatestAccountRefreshTime(before.identity);
    const hasNews = !!known && !!getLatestAccountRefreshTime(getState().identity)?.isAfter(known);
    if (!hasNews && Math.abs(Date.now() - trustedSince) < AN_HOUR) return;
    const isLaunch = trustedSince === 0;
    trustedSince = Date.now();
    // Then everything is being read anyway.
    if (isLaunch) return;
    // The screen in front has asked by itself.
    if (hasNews) rereadShown(A_MOMENT);
    // The member may have changed some on another phone.
    else dispatch(distrustTransactions());
  };

  return (next) => (action) => {
    const before = getState();
    const memberId = getCurrentId(before);
    const wasOffline = getIsOffline(before);
    const outcome = next(action);
    if (getCurrentId(getState()) !== memberId) {
      asked.clear();
      trustedSince = 0;
      forgetOutdated();
    }
    if (wasOffline && !getIsOffline(getState())) noteAnswer(true);

    // The server says it whenever the member comes back.
    if (isActionOf(requests.requestIdentity.success, action) && action.meta.requestStartTime > 0) lookForNews(before);

    const request = action as unknown as RequestAction;
    if (TOLD_AT_START.includes(request.actionName)) {
      (outcome as Promise<unknown>).catch((failure) => {
        if (getState().identity.isSignedIn && !isFinal(failure)) rereadStartupData();
      });
    }
    const isFigure = FIGURES.includes(request.actionName);
    if (isFigure || REREAD_IF_FAILED.includes(request.actionName)) {
      // A period up to now is the same a second later.
      const key = JSON.stringify([request.actionName, request.actionCreatorArgs]).replace(/T[\d:.]+Z/g, '');
      if (isFigure) asked.set(key, { request, time: Date.now() });
      (outcome as Promise<unknown>).catch((failure) => {
        if (isFinal(failure)) return;
        // What is read again by itself is neither repeated by others nor told when it fails.
        const meta = { ...request.meta, isQuiet: true, retryId: key, retries: 0 };
        reread(key, () => dispatch({ ...request, meta }), true);
      });
    }
    return outcome;
  };
};
