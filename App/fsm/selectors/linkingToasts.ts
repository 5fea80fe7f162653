/*
 * Chooses the notice about linked institutions and holds it back until the app is ready to show
 * it. A candidate comes first, from the pending logins or else from errors not yet dismissed; only
 * then are the reasons to wait checked. The state is only read, and a notice held back leaves a
 * log line with its reason.
 */
import { loginToProvider } from 'auth-tools/actions';
import { getPendingRequests, getProviderAccountsWithHighPriorityErrors } from 'auth-tools/selectors';
import type { ProviderAccount } from 'auth-tools/types';
import { RootViewType } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { STARTUP_QUERY_LAST_FETCHED_TS_KEY } from '@/constants/graphql';
import { TOAST_TYPE } from '@/constants/toasts';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getAppLaunchedDate, isOnboardingFsmComplete } from '@/store/selectors/appStatus';
import { getCurrentRoute } from '@/store/selectors/navigation';
import { getProviderActivityRecord } from '@/store/selectors/statusActivity';
import type { RootState } from '@/store/state';

const logger = createNamedLogger('selectors/linkingToasts');

/**
 * An account without a provider id adds nothing, since an empty array flattens away. Duplicates
 * stay: ids 7, null and 7 give [7, 7].
 */
export const getProviderIds = (providerAccounts: readonly ProviderAccount[] = []) =>
  providerAccounts.flatMap(({ provider_account_state: { provider_id: id } }) => id ?? []);

/** The providers whose errors the member hasn't waved away yet. */
export const getUnrecordedProviderAccountIdsWithErrors = (state: RootState) => {
  // Dismissals go by provider id, so one of them silences all accounts at that provider.
  const dismissed = getProviderActivityRecord(state, STATUS_ACTIVITY_TYPES.DISMISSED_ACCOUNT_LINKING_ERROR);
  return getProviderIds(getProviderAccountsWithHighPriorityErrors(state.identity)).filter(
    (id) => !dismissed.includes(id),
  );
};

/** Notices wait until the member is in the app proper and what they tell is of today. */
const findReasonToWait = (state: RootState) => {
  const startupDataFetchedAt = state.local[STARTUP_QUERY_LAST_FETCHED_TS_KEY];
  const launchedAt = getAppLaunchedDate(state);
  const { rootType } = state.navigation;
  if (!startupDataFetchedAt) return 'startupQueryResultLastFetchedTimestamp missing';
  if (!launchedAt) return 'appLaunchedDate missing';
  // Data fetched before this launch is left from an earlier run: launched at 2000 and fetched at
  // 1500 waits, while equal times pass.
  if (launchedAt.getTime() > Number(startupDataFetchedAt)) return 'startup data is stale';
  if (!isOnboardingFsmComplete(state)) return 'onboarding FSM has not completed';
  if (rootType !== RootViewType.Tabs) return `state.navigation.rootType=${rootType}`;
  if (getCurrentRoute(state) === ScreenConfigs.Shared.GlobalLoader.route) {
    return 'global loader is visible';
  }
};

const findToastType = (state: RootState) => {
  const logins = getPendingRequests(state.identity, loginToProvider.NAME).length;
  if (logins > 1) return TOAST_TYPE.ACCOUNT_LINKING_AUTHENTICATING_MULTIPLE_ACCOUNTS;
  if (logins === 1) return TOAST_TYPE.ACCOUNT_LINKING_AUTHENTICATING_SINGLE_ACCOUNT;
  // Errors count only when no login is pending: two logins and one error give the notice for
  // multiple accounts.
  if (getUnrecordedProviderAccountIdsWithErrors(state).length) return TOAST_TYPE.ACCOUNT_LINKING_ERROR_ACCOUNT;
};

/** The notice about linked institutions that may be shown now, if there is one. */
export const getAccountLinkingToastType = (state: RootState) => {
  const toastType = findToastType(state);
  // Without a candidate the checks are skipped, so nothing is logged when there is nothing to
  // show.
  const reasonToWait = toastType && findReasonToWait(state);
  if (reasonToWait) logger.info(`not showing ${toastType}: ${reasonToWait}`);
  return reasonToWait ? undefined : toastType;
};
