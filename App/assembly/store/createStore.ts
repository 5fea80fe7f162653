/*
 * Puts the app's Redux store together from the root reducer, a long ordered chain of middlewares
 * and the root epic. An action enters at the first middleware and passes down the chain to the
 * reducer; whatever a middleware dispatches starts again from the top, through the store's current
 * dispatch. One set of request options is shared by the offline effects and the middlewares that
 * make requests. Once the store exists, the epics start, then the debugging tool is attached, and
 * last the saved state is read back in the background.
 */
import type { Action } from 'auth-tools/core';
import * as authTools from 'auth-tools/middlewares';
import { createNetWorthMiddleware } from 'net-worth';
import { applyMiddleware, legacy_createStore as createReduxStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { wealthRecommenderMiddleware } from 'wealth-recommender';
import { attributionMiddleware } from '@/analytics/attribution';
import { legacyAnalyticsRequestMiddleware } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { IS_TEST_MODE } from '@/constants/testMode';
import * as tapir from '@/devtools/tapir/redux';
import { cashFlowMiddleware } from '@/features/cashFlow/store';
import { fsmMiddleware } from '@/features/session';
import { appRequestMiddleware } from '@/store/actions/createAppRequest';
import { biometricSupportMiddleware } from '@/store/appLock';
import { cannedReplyMiddleware, createFactoryMiddleware, factErrorMiddleware } from '@/store/facts';
import { createOfflineMiddleware } from '@/store/offline';
import { persistStore, REHYDRATE } from '@/store/persistence';
import { cachingMiddleware } from '@/store/requestPolicies/caching';
import type { AppMiddleware, AppStore, RootState } from '@/store/state';
import { createAsyncOptions } from './asyncOptions';
import { createEffect } from './createEffect';
import { rootEpic } from './epics/rootEpic';
import { accountLinkingActivityMiddleware } from './middlewares/accountLinkingActivity';
import { appStatusMiddleware } from './middlewares/appStatus';
import { apptentiveMiddleware } from './middlewares/apptentive';
import { breadcrumbsMiddleware } from './middlewares/breadcrumbs';
import { creditDataCacheMiddleware } from './middlewares/creditDataCache';
import { emailVerificationMiddleware } from './middlewares/emailVerification';
import { figuresCacheMiddleware } from './middlewares/figuresCache';
import { globalLoaderMiddleware } from './middlewares/globalLoader';
import { legacyAnalyticsEventMiddleware } from './middlewares/legacyAnalyticsEvents';
import { pushSettingsMiddleware } from './middlewares/pushSettings';
import { rereadFiguresMiddleware } from './middlewares/rereadFigures';
import { toastsMiddleware } from './middlewares/toasts';
import { yodleeLoginStateMiddleware } from './middlewares/yodleeLoginState';
import { rootReducer } from './rootReducer';

const logger = createNamedLogger('CreateStore');

/**
 * Their payloads are left out of what the debugging tool is told; the store itself still gets them
 * whole.
 */
const LARGE_ACTIONS = [REHYDRATE, 'SUCCESS_requestIdentity'];

/** What the debugging tool is told of a dispatch. */
const reported = (action?: Action, ...rest: unknown[]) => {
  // May be called without an action, and then there is nothing to tell.
  if (!action) return undefined;
  const isLarge = LARGE_ACTIONS.includes(action.type);
  // Spreads into a new object, because the action itself is still on its way through the store and
  // must keep its payload.
  return [isLarge ? { ...action, payload: { data: 'omitted for performance reasons ' } } : action, ...rest];
};

/** Makes the app's store and starts to read the state of the last launch back into it. `getStore` calls it once. */
export const createStore = (): AppStore => {
  // Made once and handed to four places below, so that offline effects and direct requests use the
  // same clients.
  const asyncOptions = createAsyncOptions();
  // Passes an action on to the rest of the chain and the reducer before the epics see it, so an
  // epic reads the state that the action has already changed.
  const epicMiddleware = createEpicMiddleware<Action, Action, RootState>();

  // The first sees each action first. Requests are made where their middleware stands; what follows sees their outcome.
  const middlewares: AppMiddleware[] = [
    createOfflineMiddleware(createEffect(asyncOptions)),
    ...(IS_TEST_MODE ? [cannedReplyMiddleware] : []),
    authTools.financialDataMiddleware,
    cachingMiddleware,
    epicMiddleware as AppMiddleware,
    legacyAnalyticsRequestMiddleware,
    legacyAnalyticsEventMiddleware,
    attributionMiddleware,
    appStatusMiddleware,
    fsmMiddleware,
    apptentiveMiddleware,
    rereadFiguresMiddleware,
    ...authTools.createAuthToolsMiddlewares({ asyncOptions }),
    authTools.createProviderAccountStateMiddleware(),
    authTools.createProviderAccountsRefreshMiddleware({ shouldAutoRefreshOnlyOnProfileRead: true }),
    authTools.createProviderSearchMiddleware(),
    authTools.providerAccountsMiddleware,
    authTools.transactionsPaginationMiddleware,
    authTools.transactionRollupsMiddleware,
    authTools.transactionsBulkMiddleware,
    authTools.transactionsRecategorizationMiddleware,
    authTools.transactionsResyncMiddleware,
    authTools.transactionsTopSpendingMiddleware,
    createFactoryMiddleware(asyncOptions),
    factErrorMiddleware,
    breadcrumbsMiddleware,
    toastsMiddleware,
    pushSettingsMiddleware,
    biometricSupportMiddleware,
    figuresCacheMiddleware,
    yodleeLoginStateMiddleware,
    globalLoaderMiddleware,
    creditDataCacheMiddleware,
    accountLinkingActivityMiddleware,
    wealthRecommenderMiddleware,
    emailVerificationMiddleware,
    cashFlowMiddleware,
    createNetWorthMiddleware(asyncOptions),
    appRequestMiddleware,
  ];

  /** The debugging tool's monitor takes the place of the store's dispatch, and is to see what middlewares dispatch. */
  const dispatch = (action: Action) => store.dispatch(action);
  // Every middleware is wrapped to get this dispatch in place of Redux's own. It looks up the
  // store at each call, and the store is assigned only further down: a middleware that dispatched
  // while being set up here would throw.
  const connected = middlewares.map(
    (middleware): AppMiddleware =>
      ({ getState }) =>
        middleware({ getState, dispatch: dispatch as AppStore['dispatch'] }),
  );

  const store = createReduxStore(rootReducer, applyMiddleware(...(connected as Middleware[]))) as unknown as AppStore;
  // Has to wait until the store is made, as the epic middleware needs the store it was applied to.
  // It comes before persistStore so that the epics are listening by the time the saved state
  // arrives.
  epicMiddleware.run(rootEpic);
  tapir.initialize(store, reported);
  // Not awaited: callers get a store that still holds its initial state. A failure is logged, and
  // the app goes on without the last launch's state.
  persistStore(store).catch((error) => logger.error('The state of the last launch could not be handled', error));
  return store;
};
