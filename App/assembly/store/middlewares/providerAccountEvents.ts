import {
  getAllProviderAccounts,
  getProviderAccountById,
  getShouldShowYodleeErrorInline,
  type YodleeErrorState,
} from 'auth-tools/selectors';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS as events } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { parseErrorDetails } from '@/boot/errors';
import { readNumber } from '@/boot/readPath';
import { ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION } from '@/constants/durations';
import { getActiveYodleeFlow } from '@/fsm/selectors/activeFlow';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import { yodleeAccountBecameActive } from '@/store/actions/plain';
import type { AppDispatch, RootState } from '@/store/state';

/** When each connection last changed its state, by its id. */
const changeTimes = new Map<number, number>();

/** Tracks how the connections through Yodlee get on, and announces those that work now. */
export const handleStateChangesForAllProviderAccounts = (
  after: RootState,
  before: RootState,
  dispatch: AppDispatch,
) => {
  const now = Date.now();
  const linkedProviderId = Number(getActiveYodleeFlow(after)?.data.marketplaceInstitution?.externalId);

  for (const { provider_account_state: connection } of getAllProviderAccounts(after.identity)) {
    const { provider_account_id: id, provider_id: providerId, primary_source: source, state } = connection;
    if (source !== 'YODLEE' || !id) continue;
    const previous = getProviderAccountById(before.identity, id)?.provider_account_state;
    if (state === previous?.state || (!previous && providerId !== linkedProviderId)) continue;

    const changedAt = changeTimes.get(id);
    changeTimes.set(id, now);
    trackLegacyAmplitudeEvent(events.YODLEE.ONBOARDING.CHANGE_PROVIDER_ACCOUNT_STATE, {
      accountState: state,
      prevAccountState: previous?.state,
      prevAccountStateDuration: changedAt && (now - changedAt) / 1000,
      providerId,
      enableDismissDuration:
        readNumber(getFeatureFlagData('linkAccountAllowDismissDuration'), 'timeoutDuration') ??
        ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION,
    });
    // Once the action that brought the change has been handled by all.
    if (state === 'ACTIVE') setTimeout(() => dispatch(yodleeAccountBecameActive(id)));
  }
};

/** An institution could not be linked, and the member is told so on the form or on a screen of its own. */
export const trackYodleeError = (failure: YodleeErrorState) => {
  const { asyncError, yodleeError } = failure;
  trackLegacyAmplitudeEvent(events.YODLEE.ONBOARDING.ERROR, {
    yodleeStatusCode: yodleeError?.statusCode ? Number(yodleeError.statusCode) : undefined,
    errorCategory: getShouldShowYodleeErrorInline(failure) ? 'inline-error' : 'error-screen',
    ...(asyncError && parseErrorDetails(asyncError.error)),
  });
};
