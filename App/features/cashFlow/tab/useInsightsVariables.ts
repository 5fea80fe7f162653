/*
 * Builds the variables of the insights query and keeps the same object until the date, the
 * experiment's answer or the slugs change. useCashFlowData compares that object by identity, so a
 * new one at each render would make it ask for the insights again each time.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { trackLegacyEEEForActiveExperiment } from '@/analytics/legacy/experiments';
import { useMount } from '@/components/hooks';
import { getOptimizeInsightCards } from '@/features/insights/public/insightConfiguration';
import { usePfmRewardsInfoAbExperimentQuery } from '@/graphql/generated/hooks';
import type { GetUserInsightsByEligibleModulesQueryVariables as Variables } from '@/graphql/generated/operations';
import { getEffectiveDate } from '@/store/selectors/devMenu';

/** The screen asks for the insights and their tile reads the cache, which only works with the same variables. */
export const useInsightsVariables = () => {
  const currentDate = useSelector(getEffectiveDate);
  const optimizeInsightSlugs = getOptimizeInsightCards();
  const { data: experiment } = usePfmRewardsInfoAbExperimentQuery();
  // Until the experiment has answered this is false and the slugs count as ineligible. An answer
  // of true empties that list and so makes new variables.
  const hasRewards = experiment?._isPfmRewardsInfoEnabled === true;

  useMount(() => experiment && trackLegacyEEEForActiveExperiment(experiment._pfmRewardsInfoAbExperiment));

  return useMemo(
    (): Variables => ({
      currentDate,
      eligibleModules: ['CASH_FLOW'],
      ineligibleInsightSlugs: hasRewards ? [] : optimizeInsightSlugs,
    }),
    [currentDate, hasRewards, optimizeInsightSlugs],
  );
};
