import { getIsSignedIn } from 'auth-tools/selectors';
import { SUPPORTED_TEMPLATE_TYPES } from 'feed-card-templates/constants';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { trackLegacyEEEForActiveExperiment } from '@/analytics/legacy';
import { useMount, useSetError } from '@/components/hooks';
import { APOLLO_ERROR_POLICY, APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { getOptimizeInsightCards } from '@/features/insights/public/insightConfiguration';
import { useGetMemberHomeDataQuery, usePfmRewardsInfoAbExperimentQuery } from '@/graphql/generated/hooks';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useMember } from '@/store/useMember';
import { memberHomeFieldErrorsVar } from '../topNumbers/memberHomeFieldErrorsVar';
import { useErrorOfAnswer } from './useErrorOfAnswer';

/** The one query of the home tab. It fills the cache, from which the tiles and the wallet checklist read. */
export const useMemberHomeData = (isMyWalletEnabled: boolean) => {
  const currentDate = useSelector(getEffectiveDate);
  const isSignedIn = useMember(getIsSignedIn);

  const { data: experiment } = usePfmRewardsInfoAbExperimentQuery();
  useMount(() => experiment && trackLegacyEEEForActiveExperiment(experiment._pfmRewardsInfoAbExperiment));

  const { data, error, loading, refetch } = useGetMemberHomeDataQuery({
    variables: {
      currentDate,
      onlyTemplates: [...SUPPORTED_TEMPLATE_TYPES],
      ineligibleInsightSlugs: experiment?._isPfmRewardsInfoEnabled ? [] : getOptimizeInsightCards(),
      isMyWalletEnabled,
    },
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_AND_NETWORK,
    errorPolicy: APOLLO_ERROR_POLICY.ALL,
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
    skip: !isSignedIn,
  });

  // The variable outlives the screen, and may still tell of another member's failures.
  useLayoutEffect(() => void memberHomeFieldErrorsVar([]), []);
  useSetError(memberHomeFieldErrorsVar, loading, useErrorOfAnswer({ loading, error, data }));

  const isLoading = loading || !isSignedIn;
  // What other screens have cached, a name for one, is nothing that the tiles could show.
  const hasNumbers = Boolean(
    data?.netWorthBalancesByFinancialDataCategorization ??
      data?.cashFlowBreakdown ??
      data?.tuCreditReportIdentityProfile?.vantageScore3Bucket,
  );
  return { data, refetch, hasFailed: !!error, isLoading, areTopNumbersLoading: isLoading && !hasNumbers && !error };
};
