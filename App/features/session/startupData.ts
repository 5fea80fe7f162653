import type { FetchPolicy } from '@apollo/client';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { readPath } from '@/boot/readPath';
import { AB_EXPERIMENT_NAMES } from '@/constants/featureFlags';
import { STARTUP_QUERY_LAST_FETCHED_TS_KEY } from '@/constants/graphql';
import { hasDeferredCreditScoreDeepLink } from '@/deeplinks';
import { getApolloClient } from '@/graphql/client';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import {
  AbTestDataDocument,
  type AbTestDataQuery,
  AnonymousStartupDataDocument,
  StartupDocument,
} from '@/graphql/generated/operations';
import { reread } from '@/sdk/reread';
import { addLocalData } from '@/store/actions';
import { isFirstAppLaunchPostUpgrade } from '@/store/selectors/appStatus';
import { getActiveAbUserId, getCurrentId } from '@/store/selectors/member';
import { showForceUpgradeMessageIfNecessary } from './launchMessages';
import { synthesizeRequestIdentitySuccessAction } from './synthesizeRequestIdentitySuccessAction';
import { waitBriefly } from './waitBriefly';

const logger = createNamedLogger('fsm/auth/data');
const { PERF } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/** One detail that the server can't read keeps nobody out. */
const context = { mayLackDetails: true };

/** The feature flags that hold for everybody. They are read from the cache. */
export const fetchAnonymousStartupData = async () => {
  const fetchPolicy = 'network-only';
  await whileUpdatingAbTests(
    getApolloClient().query({ query: AnonymousStartupDataDocument, fetchPolicy, context }),
    fetchPolicy,
  );
};

/**
 * Fills the store with the member's data: with what the last launch knew, and then from behind with what the server
 * says. `isWanted` is asked when an answer is there: by then, the member may have left.
 */
export const updateAuthenticatedStartupData = async (isWanted: () => boolean) => {
  const { dispatch } = getStore();
  const shouldUseCache = getMayUseCache();
  const isFromCache = checkCache() && shouldUseCache;
  const start = Date.now();
  // What is known since the launch is newer than all that was saved.
  const askedAt = isFromCache ? 0 : start;
  await fetchAuthenticatedStartupData(shouldUseCache ? 'cache-first' : 'network-only', isWanted, askedAt);
  if (!isWanted()) return;

  if (isFromCache) rereadStartupData().then(showForceUpgradeMessageIfNecessary);
  dispatch(addLocalData(STARTUP_QUERY_LAST_FETCHED_TS_KEY, Date.now()));
  const duration = Date.now() - start;
  QHCore.injectTimeToInteractEventProps({ startupApolloQuery: duration });
  trackLegacyAmplitudeEvent(PERF.STARTUP_QUERY_RETRIEVED, { shouldUseCache, queryDurationSeconds: duration });
};

/** The member's, from the server alone, until that goes well. `hasFailed` says that somebody has just tried. */
export const rereadStartupData = (hasFailed = false) => {
  const { getState } = getStore();
  const memberId = getCurrentId(getState());
  const isWanted = () => getCurrentId(getState()) === memberId;
  return reread('start-up data', () => fetchAuthenticatedStartupData('network-only', isWanted), hasFailed);
};

/** With what the launch puts there, for a cache that was emptied since. */
export const refillCache = () => {
  const memberId = getCurrentId(getStore().getState());
  if (!memberId) return fetchAnonymousStartupData();
  return updateAuthenticatedStartupData(() => getCurrentId(getStore().getState()) === memberId);
};

/** A session that has run out leaves its member's data in the cache. Tells whether there was any. */
export const emptyCacheOfFormerMember = async () => {
  const client = getApolloClient();
  const saved = client.cache.readQuery({ query: StartupDocument, returnPartialData: true });
  const { featureFlags: _ofEverybody, ...ofMember } = saved ?? {};
  const isAnybodys = Object.keys(ofMember).length > 0;
  if (isAnybodys) await client.clearStore();
  return isAnybodys;
};

const getMayUseCache = () => {
  const state = getStore().getState();
  if (isFirstAppLaunchPostUpgrade(state)) {
    logger.log('Detected a new app upgrade, fetching fresh startup data...');
    return false;
  }
  if (hasDeferredCreditScoreDeepLink(state)) {
    logger.log('Cached `Startup` query result is ignored because the user is being deep-linked to the Credit Score');
    return false;
  }
  const saved = getApolloClient().readQuery({ query: StartupDocument });
  if (saved && !readPath(saved.identity?.data, 'identity')) {
    logger.log('Cached `Startup` query result is ignored because it does not say who the member is');
    return false;
  }
  if (saved && !saved.onboardingProfile?.data) {
    logger.log('Cached `Startup` query result is ignored because the onboarding may have gone on since');
    return false;
  }
  return !readPath(getFeatureFlagData('AppLaunch'), 'is_cache_suppressed');
};

const fetchAuthenticatedStartupData = async (
  fetchPolicy: FetchPolicy,
  isWanted: () => boolean,
  requestStartTime = Date.now(),
) => {
  const startupData = getApolloClient().query({
    query: StartupDocument,
    fetchPolicy,
    // Nor does an account without which the server gives none.
    context: { ...context, mayLackLists: true },
  });
  const { data } = await whileUpdatingAbTests(startupData, fetchPolicy);
  if (!isWanted()) return;
  logger.log(`Startup query result updated via a ${fetchPolicy} fetch policy`);
  getStore().dispatch(synthesizeRequestIdentitySuccessAction(data, requestStartTime));
};

/** Does the cache hold all that the launch needs? Analytics learns what it lacks. */
const checkCache = () => {
  const { complete, missing } = getApolloClient().cache.diff({
    query: StartupDocument,
    optimistic: false,
    returnPartialData: true,
  });
  const fields = missing?.flatMap((error) => listPaths(error.missing)) ?? [];
  for (const path of fields) {
    trackLegacyAmplitudeEvent(PERF.STARTUP_QUERY_MISSING_FIELDS, { field: path.join(',') });
  }
  if (!complete && fields.length === 0) trackLegacyAmplitudeEvent(PERF.STARTUP_QUERY_MISSING_FIELDS);
  return !!complete;
};

type MissingTree = string | { readonly [field: string]: MissingTree };

const listPaths = (missing: MissingTree, path: string[] = []): string[][] =>
  typeof missing === 'string'
    ? [path]
    : Object.entries(missing).flatMap(([field, below]) => listPaths(below, [...path, field]));

const whileUpdatingAbTests = async <Result>(startupData: Promise<Result>, fetchPolicy: FetchPolicy) => {
  const abUserId = getActiveAbUserId(getStore().getState());
  const abTests = getApolloClient()
    .query({
      query: AbTestDataDocument,
      variables: { abUserId, abExperimentNames: Object.values(AB_EXPERIMENT_NAMES) },
      fetchPolicy,
    })
    .then(({ data }) => reportAbExperimentAnalytics(data.abExperiments, abUserId))
    .catch((error) => logger.warn('The A/B tests are not known', error));
  const result = await startupData;
  await waitBriefly(abTests);
  return result;
};

const reportAbExperimentAnalytics = (experiments: AbTestDataQuery['abExperiments'], uuid: string) => {
  for (const { experimentId, assignedVariant, rampNum } of experiments ?? []) {
    analytics.track('ab_executed', {
      model_execution_id: analytics.uuid(),
      model_name: 'ab',
      model_version: '1.0',
      inputs: { test_id: Number.parseInt(experimentId, 10), uuid },
      outputs: { variant_id: Number.parseInt(assignedVariant ?? '', 10), ramp: rampNum },
    });
  }
};
