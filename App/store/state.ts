/*
 * Describes the Redux state as a whole and the dispatch that goes with it, which gives a promise
 * for a request and the action itself for anything else. The store, middleware and epic types
 * build on these two, so a slice added to the state is at once visible to code typed by them.
 * Everything is imported as a type and vanishes when compiled, so naming the slices here creates
 * no import cycle at run time.
 */
import type { Action, RequestAction, RequestRecords } from 'auth-tools/core';
import type { IdentityState } from 'auth-tools/reducers';
import type { NetWorthState } from 'net-worth/reducer';
import type { Store } from 'redux';
import type { Epic } from 'redux-observable';
import type { WealthRecommenderState } from 'wealth-recommender/reducer';
import type { StateSubscriptionsState } from '@/devtools/stateSubscriptions';
import type { CashFlowState } from '@/features/cashFlow/store/reducer';
import type { FactoryState } from './facts';
import type { OfflineState } from './offline';
import type { AnalyticsState } from './slices/analytics';
import type { AppActivityState } from './slices/appActivity';
import type { AppStatusState } from './slices/appStatus';
import type { ArticlesState } from './slices/articles';
import type { AuthState } from './slices/auth';
import type { CachingMetadataState } from './slices/cachingMetadata';
import type { CreditAlertsState } from './slices/creditAlerts';
import type { DeeplinksState } from './slices/deeplinks';
import type { DevMenuState } from './slices/devMenu';
import type { EncryptionState } from './slices/encryption';
import type { LocalState } from './slices/local';
import type { MarketplaceState } from './slices/marketplace';
import type { NavigationState } from './slices/navigation';
import type { OnboardingState } from './slices/onboarding';
import type { PushState } from './slices/push';
import type { StatusActivityState } from './slices/statusActivity';

/** Spelled out, not inferred from the reducers: requests read the state, and reducers read the requests' types. */
export interface RootState {
  identity: IdentityState;
  creditAlerts: CreditAlertsState;
  navigation: NavigationState;
  local: LocalState;
  appActivity: AppActivityState;
  appStatus: AppStatusState;
  push: PushState;
  auth: AuthState;
  devMenu: DevMenuState;
  requests: RequestRecords;
  deeplinks: DeeplinksState;
  onboarding: OnboardingState;
  encryption: EncryptionState;
  cachingMetadata: CachingMetadataState;
  statusActivity: StatusActivityState;
  factory: FactoryState;
  marketplace: MarketplaceState;
  analytics: AnalyticsState;
  articles: ArticlesState;
  stateSubscriptions: StateSubscriptionsState;
  wealthRecommender: WealthRecommenderState;
  netWorth: NetWorthState;
  cashFlow: CashFlowState;
  offline: OfflineState;
}

/**
 * TypeScript tries call signatures from the top, so the one for requests has to stay above the
 * general one.
 */
export interface AppDispatch {
  /** A request: the promise brings its success payload, or rejects with its failure payload. */
  <Payload>(action: RequestAction<Payload>): Promise<Payload>;
  /**
   * Generic, so that the caller gets back the exact type of action it passed in.
   */
  <A extends Action>(action: A): A;
}

/**
 * Redux's own `dispatch` is left out first, because an interface may redeclare an inherited member
 * only with a compatible type.
 */
export interface AppStore extends Omit<Store<RootState>, 'dispatch'> {
  dispatch: AppDispatch;
}

/**
 * The result is `unknown` because a middleware need not return the action: the one for requests
 * answers with a promise.
 */
export type AppMiddleware = (
  store: Pick<AppStore, 'dispatch' | 'getState'>,
) => (next: (action: Action) => unknown) => (action: Action) => unknown;

/** Watches the actions after the reducers have handled them; what it emits is dispatched. */
export type AppEpic = Epic<Action, Action, RootState>;
