import { LoadableScreen } from '@/components/LoadableScreen';
import { APOLLO_ERROR_POLICY } from '@/constants/graphql';
import { useGetBasicInfoFormDataQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { BasicInfoForm } from './BasicInfoForm';

/** Who the member is, how to reach them, and what they earn. */
export function BasicInfoSettingsScreen() {
  const { data, error, loading, refetch } = useGetBasicInfoFormDataQuery({
    errorPolicy: APOLLO_ERROR_POLICY.ALL,
    // With the client's own policy, the form would begin with the cache, and undo what the member has changed elsewhere.
    nextFetchPolicy: 'cache-and-network',
  });
  const { globalIdentityProfile, financialIdentityProfile } = data ?? {};
  const { firstName, lastName } = globalIdentityProfile ?? {};
  const { annualIncome, monthlyNetIncome } = financialIdentityProfile ?? {};
  // A profile that failed isn't empty: saved with gaps, it would lose what the member has told before.
  const isMissing = !!error && !(globalIdentityProfile && financialIdentityProfile);

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!loading && !!data && !isMissing}
      handleRefresh={refetch}
      refreshOnMount={false}
    >
      <PageImpression>
        <BasicInfoForm initialFormData={{ firstName, lastName, annualIncome, monthlyPay: monthlyNetIncome }} />
      </PageImpression>
    </LoadableScreen>
  );
}
