import { useSelector } from 'react-redux';
import { ASK_WHEN_VARIABLES_CHANGE } from '@/constants/graphql';
import { useGetUserInsightsByEligibleModulesQuery } from '@/graphql/generated/hooks';
import type { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { getEffectiveDate } from '@/store/selectors';

export interface ModuleProps {
  /** Null for insights that belong to none. */
  eligibleModule?: UserInsightEligibleModulesEnum | null;
}

/** Undefined until the server has answered. */
export const useInsightsOfModule = ({ eligibleModule }: ModuleProps) => {
  const currentDate = useSelector(getEffectiveDate);
  const { data, loading } = useGetUserInsightsByEligibleModulesQuery({
    variables: { currentDate, eligibleModules: eligibleModule ? [eligibleModule] : [] },
    // A tester moves the day, and the cache keeps one answer for all days of a month.
    ...ASK_WHEN_VARIABLES_CHANGE,
  });
  return { insights: data?.userInsights?.userInsights, loading };
};
