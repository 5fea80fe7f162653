import { getIsSignedIn } from 'auth-tools/selectors';
import { SUPPORTED_TEMPLATE_TYPES } from 'feed-card-templates/constants';
import { useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { trackLegacyEEEForActiveExperiment } from '@/analytics/legacy';
import { useLastKnown, useMount, useSetError } from '@/components/hooks';
import { APOLLO_ERROR_POLICY, APOLLO_FETCH_POLICY, ASK_WHEN_VARIABLES_CHANGE } from '@/constants/graphql';
import { getOptimizeInsightCards } from '@/features/insights/public/insightConfiguration';
import { useLastKnownInsights } from '@/features/insights/public/useLastKnownInsights';
import { useGetMemberHomeDataQuery, usePfmRewardsInfoAbExperimentQuery } from '@/graphql/generated/hooks';
import type { GetMemberHomeDataQuery } from '@/graphql/generated/operations';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useMember } from '@/store/useMember';
import { memberHomeFieldErrorsVar } from '../topNumbers/memberHomeFieldErrorsVar';
import { errorsOfAnswer, useErrorOfAnswer } from './useErrorOfAnswer';

/** What the tiles show, by root field. Other screens cache a part of the credit score's record, which isn't enough. */
const getNumbers = ({
  netWorthBalancesByFinancialDataCategorization,
  cashFlowBreakdown,
  tuCreditReportIdentityProfile: score,
}: Partial<GetMemberHomeDataQuery> = {}) => ({
  netWorthBalancesByFinancialDataCategorization,
  cashFlowBreakdown,
  tuCreditReportIdentityProfile: score && score.vantageScore3Delta === undefined ? undefined : score,
});

export type NumberField = keyof ReturnType<typeof getNumbers>;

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
    ...ASK_WHEN_VARIABLES_CHANGE,
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_AND_NETWORK,
    errorPolicy: APOLLO_ERROR_POLICY.ALL,
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
    skip: !isSignedIn,
    context: { noteErrors: errorsOfAnswer },
  });

  // The variables outlive the screen, and may still tell of another member's failures.
  useLayoutEffect(() => {
    memberHomeFieldErrorsVar([]);
    errorsOfAnswer([]);
  }, []);
  const numbers = getNumbers(data);
  useSetError(memberHomeFieldErrorsVar, loading, useErrorOfAnswer({ loading, error, numbers }));

  const isLoading = loading || !isSignedIn;
  const hasNumbers = Object.values(numbers).some(Boolean);

  // A change of the member's data takes the insights out of the cache. The old ones stay until the new ones are there.
  const insights = useLastKnownInsights(data?.userInsights?.userInsights, currentDate);
  const feedCards = useLastKnown(data?.nonInsightFeedCards);
  const walletCards = useLastKnown(data?.userWalletCards);
  const wasAnswered = useRef(false);
  wasAnswered.current ||= !isLoading;

  return {
    firstName: data?.globalIdentityProfile?.firstName,
    insights,
    feedCards,
    areWalletCardsKnown: !!walletCards?.cards,
    /** Until all is there, or has failed once, nobody knows where what stands below the numbers will come to stand. */
    isComplete: wasAnswered.current || !!(insights && feedCards && (walletCards || !isMyWalletEnabled)),
    refetch,
    isLoading,
    areTopNumbersLoading: isLoading && !hasNumbers && !error,
  };
};
