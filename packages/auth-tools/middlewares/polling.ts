import { createNamedLogger } from '@/boot/logging';
import type { AppDispatch, AppMiddleware, RootState } from '@/store/state';
import { fetchYodleeProfile, readYodleeProfile } from '../actions';
import type { RequestAction } from '../core';
import { doesAccountNeedPolling, isProviderAccountLinking, PROVIDER_STATUS_POLLING_INTERVAL } from '../linkedAccounts';
import { getPendingRequests } from '../selectors';
import type { ProviderAccount } from '../types';

const logger = createNamedLogger('polling');

interface Polling {
  poll(): unknown;
  /** The pause before a poll, in milliseconds. The first has the number 0. */
  getDelay(poll: number): number;
}

/** Polls one at a time, each a while after the last one ended. Gives back what stops it. */
export const startPolling = ({ poll, getDelay }: Polling) => {
  let timer: ReturnType<typeof setTimeout>;
  let isStopped = false;
  const schedule = (count: number) => {
    timer = setTimeout(async () => {
      try {
        await poll();
      } catch (error) {
        logger.warn('Error polling:', error);
      }
      if (!isStopped) schedule(count + 1);
    }, getDelay(count));
  };
  schedule(0);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
};

const FAST_POLLS = 8;

interface PollerOptions {
  dispatch: AppDispatch;
  isOffline?(state: RootState): boolean;
  isProviderAccountEligible?(providerAccount: ProviderAccount): boolean;
  pollingAction?: { (): RequestAction; NAME: string };
  pollingInterval?: number;
  /** Watches the institutions seen while linking in place of all that are linked. */
  useOnboardingProviderAccounts?: boolean;
}

/**
 * Reads the linked institutions again and again while some of them are in motion. Call what it gives back with each new
 * state. When others come into motion, or one takes a step such as an answered question, it is quick again.
 */
export const createProviderAccountPoller = ({
  dispatch,
  isOffline = () => false,
  isProviderAccountEligible = doesAccountNeedPolling,
  pollingAction = readYodleeProfile,
  pollingInterval = PROVIDER_STATUS_POLLING_INTERVAL,
  useOnboardingProviderAccounts = false,
}: PollerOptions) => {
  let watched = '';
  let isReading = false;
  let stop: (() => void) | undefined;

  const findWatched = (state: RootState) => {
    const { current, profiles, yodlee } = state.identity;
    if (!current.id || isOffline(state)) return '';
    const providerAccounts = useOnboardingProviderAccounts
      ? yodlee.onboarding.providerAccounts
      : profiles.yodlee_profile?.provider_accounts;
    return (providerAccounts ?? [])
      .filter(isProviderAccountEligible)
      .map(({ provider_account_state: { id, state } }) => `${id} ${state}`)
      .join();
  };

  return (state: RootState) => {
    isReading = getPendingRequests(state.identity, pollingAction.NAME).length > 0;
    const found = findWatched(state);
    if (found === watched) return;
    watched = found;
    stop?.();
    stop = found
      ? startPolling({
          // What somebody else is reading brings the same.
          poll: () => isReading || dispatch(pollingAction()),
          getDelay: (poll) => (poll < FAST_POLLS ? pollingInterval : 4 * pollingInterval),
        })
      : undefined;
  };
};

type MiddlewareOptions = Pick<PollerOptions, 'isOffline' | 'pollingInterval'>;

const createPollingMiddleware =
  (options: Omit<PollerOptions, 'dispatch'>): AppMiddleware =>
  ({ dispatch, getState }) => {
    const poller = createProviderAccountPoller({ ...options, dispatch });
    poller(getState());
    return (next) => (action) => {
      const result = next(action);
      poller(getState());
      return result;
    };
  };

/** Follows linked institutions while they link or refresh. */
export const createProviderAccountStateMiddleware = (options: MiddlewareOptions = {}) =>
  createPollingMiddleware(options);

/** Follows the institution that is being linked, for hosts without financial data from GraphQL. */
export const createProviderAccountLinkingMiddleware = (options: MiddlewareOptions = {}) =>
  createPollingMiddleware({
    ...options,
    isProviderAccountEligible: isProviderAccountLinking,
    pollingAction: fetchYodleeProfile,
    useOnboardingProviderAccounts: true,
  });
