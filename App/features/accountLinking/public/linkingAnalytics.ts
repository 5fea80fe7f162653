/*
 * Reports account linking to analytics: it sends one event when a portal is added or removed, and
 * builds payload fields for screens and other events. The event needs a fresh portal count, so it
 * asks the server first; the remaining helpers only reshape the ids, provider accounts or store
 * state they are given. For those, missing input gives a neutral result, such as 'unlinked' or an
 * empty object, instead of an error.
 */
import { getTempData } from 'auth-tools/selectors';
import type { ProviderAccount, ProviderId } from 'auth-tools/types';
import { analytics } from '@/analytics';
import { isRecord } from '@/boot/readPath';
import { getApolloClient } from '@/graphql/client';
import { GetTotalPortalsDocument } from '@/graphql/generated/operations';
import type { RootState } from '@/store/state';
import { getProviderAccountByProviderId } from './yodleeAccounts';

/** Under it the identity's temporary data hold where an account-linking flow began. @public */
export const TEMP_DATA_KEYS = { YODLEE_ONBOARDING: 'yodleeOnboarding' } as const;

type Maybe<Value> = Value | null | undefined;

/** Call it after the change: only the first link is an enrollment, and only the last removal ends it. */
export const trackFinancialDataEnrollmentChange = async (
  financialPortalId: Maybe<string>,
  institutionId: Maybe<ProviderId>,
  changeType: 'enroll' | 'unenroll',
  primarySource = 'PLAID',
) => {
  // A cached list could still hold the number from before the change, and the event would then get
  // the wrong name. If this query rejects, nothing is tracked and the caller gets the rejection.
  const { data } = await getApolloClient().query({ query: GetTotalPortalsDocument, fetchPolicy: 'network-only' });
  // Without a list the count stays undefined in the event, while `nameChange` takes it as 0.
  const count = data.linkedFinancialPortals?.portals?.length;
  await analytics.track('financial_account_aggregation_enrollment_changed', {
    feature_name: 'financial_account_aggregation',
    enrollment_change_type: nameChange(changeType, count),
    additional_attributes: {
      financial_portal_id: financialPortalId,
      financial_institution_id: institutionId?.toString(),
      num_financial_portals: count,
      primary_source: primarySource,
    },
  });
};

/**
 * Works on the count after the change. Enrolling gives 'enroll' at 1 portal and
 * 'increase_enrollment' at 2; unenrolling gives 'decrease_enrollment' when 1 remains and
 * 'unenroll' at 0.
 */
const nameChange = (changeType: 'enroll' | 'unenroll', portalCount = 0) => {
  if (changeType === 'enroll' && portalCount > 1) return 'increase_enrollment';
  if (changeType === 'unenroll' && portalCount > 0) return 'decrease_enrollment';
  return changeType;
};

/** To merge into a screen config, whose page impression then names portal and institution. */
export const getFinancialDataScreenAnalytics = (
  portalId: Maybe<string>,
  institutionId: Maybe<string>,
  institutionName: Maybe<string>,
) => ({
  pageImpressionConfig: {
    payloadFields: {
      additional_attributes: {
        portal_id: portalId,
        marketplace_account_aggregation_institution_id: institutionId,
        debug_institution_name: institutionName,
      },
    },
  },
});

/** @public */
export const getAnalyticsAccountLinkingStateFromProviderAccountsForProviderAccount = (
  providerAccount: Maybe<ProviderAccount>,
) => providerAccount?.provider_account_state.state?.toLowerCase() ?? 'unlinked';

export const getAnalyticsAccountLinkingStateFromProviderAccountsForProvider = (
  providerAccounts: readonly ProviderAccount[],
  {
    id,
    externalId,
    aggregatorType,
  }: { id?: Maybe<ProviderId>; externalId?: Maybe<string>; aggregatorType?: Maybe<string> },
) => {
  // The lookup compares with `===`, so a Yodlee external id "643" has to become 643 to match a
  // numeric provider id. Other aggregators keep their text, and an empty or missing external id
  // falls back to `id`.
  const providerId = externalId && aggregatorType === 'yodlee' ? Number(externalId) : externalId || id;
  return getAnalyticsAccountLinkingStateFromProviderAccountsForProviderAccount(
    getProviderAccountByProviderId(providerAccounts, providerId),
  );
};

/** Where the member set out to link, as far as it was noted. @public */
export const getYodleeOnboardingTrackingFields = ({ identity }: RootState) => {
  const origin = getTempData(identity, TEMP_DATA_KEYS.YODLEE_ONBOARDING);
  if (!isRecord(origin)) return {};
  const fields = {
    flowOriginRoute: origin.originRoute,
    flowOriginElement: origin.originElement,
    flowOriginElementIdentifier: origin.originElementIdentifier,
  };
  // Drops fields that are null or undefined, so the result holds only what was noted.
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null));
};
