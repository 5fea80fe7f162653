import { LoadableScreen } from '@/components/LoadableScreen';
import { APOLLO_ERROR_POLICY } from '@/constants/graphql';
import { useGetBasicInfoFormDataQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { BasicInfoForm } from './BasicInfoForm';

/** Who the member is, how to reach them, and what they earn. */
export function BasicInfoSettingsScreen() {
  const { data, loading, refetch } = useGetBasicInfoFormDataQuery({ errorPolicy: APOLLO_ERROR_POLICY.ALL });
  const { firstName, lastName } = data?.globalIdentityProfile ?? {};
  const { annualIncome, monthlyNetIncome } = data?.financialIdentityProfile ?? {};

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!loading && !!data}
      handleRefresh={() => refetch()}
      refreshOnMount={false}
    >
      <PageImpression>
        <BasicInfoForm initialFormData={{ firstName, lastName, annualIncome, monthlyPay: monthlyNetIncome }} />
      </PageImpression>
    </LoadableScreen>
  );
}
