import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { createNamedLogger } from '@/boot/logging';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { getApolloClient } from '@/graphql/client';
import {
  GetFinancialPortalsActivationDocument,
  GetTuAuthenticationStatusActivationDocument,
} from '@/graphql/generated/operations';
import { CreditProfileAuthStatus, FinancialPortalAuthState } from '@/graphql/generated/schema';
import { APPSFLYER_EVENTS, trackAppsFlyerEvent } from './attribution';

const { ACTIVATED_FIRST_FEATURE, ACTIVATED_CREDIT_SCORE, ACTIVATION_ACCOUNT_LINKING } = APPSFLYER_EVENTS;

const logger = createNamedLogger('@analytics/activationStreams');

/** Gives what the cache holds now, and again after each change. A member who leaves takes everything along. */
const watchCache = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  onChange: (data: Partial<Data>) => void,
) => {
  const client = getApolloClient();
  const watch = () => {
    onChange({});
    return client.watchQuery({ query, fetchPolicy: APOLLO_FETCH_POLICY.CACHE_ONLY }).subscribe({
      next: ({ data }) => onChange(data ?? {}),
      error: (error) => logger.error('activations are no longer seen', error),
    });
  };
  let subscription = watch();
  // A cleared cache forgets who watched it.
  client.onClearStore(async () => {
    subscription.unsubscribe();
    subscription = watch();
  });
};

const readPortals = () =>
  getApolloClient().readQuery({ query: GetFinancialPortalsActivationDocument })?._financialPortals ?? [];

const isCreditScoreActive = () => {
  const data = getApolloClient().readQuery({ query: GetTuAuthenticationStatusActivationDocument });
  return data?.tuAuthenticationStatusProfile?.status === CreditProfileAuthStatus.Active;
};

let firstSource: string | undefined;

/**
 * Tells of the first of the two features that a member activates. Whichever is seen first in this run of the app is the
 * only one listened to from then on.
 */
const reportFirstFeature = (source: string) => {
  firstSource ??= source;
  if (source !== firstSource) return;
  const isLinked = readPortals().some(
    ({ authState, isActiveSync }) => authState === FinancialPortalAuthState.Authenticated && !isActiveSync,
  );
  if (isLinked === isCreditScoreActive()) return;
  trackAppsFlyerEvent(ACTIVATED_FIRST_FEATURE, isLinked ? ACTIVATION_ACCOUNT_LINKING : ACTIVATED_CREDIT_SCORE);
};

let isTracking = false;

/** Tells the attribution service when a member begins to get something out of the app. One call is enough. */
export const startActivationTracking = () => {
  if (isTracking) return;
  isTracking = true;

  let syncing: string[] = [];
  watchCache(GetFinancialPortalsActivationDocument, ({ _financialPortals: portals = [] }) => {
    const finished = portals.find(({ id, isActiveSync }) => !isActiveSync && syncing.includes(id));
    syncing = portals.filter(({ isActiveSync }) => isActiveSync).map(({ id }) => id);
    if (!finished || portals.length !== 1) return;
    trackAppsFlyerEvent(ACTIVATION_ACCOUNT_LINKING, finished.marketplaceInstitution?.name);
    reportFirstFeature('accounts');
  });

  let lastStatus: CreditProfileAuthStatus | null | undefined;
  watchCache(GetTuAuthenticationStatusActivationDocument, ({ tuAuthenticationStatusProfile }) => {
    const status = tuAuthenticationStatusProfile?.status;
    const isActivated = lastStatus && lastStatus !== status && status === CreditProfileAuthStatus.Active;
    lastStatus = status;
    if (isActivated) reportFirstFeature('creditScore');
  });
};
