import { useSelector } from 'react-redux';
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
    // Named here, it ends when a tester moves the day: the cache keeps one answer for all days of a month.
    nextFetchPolicy: 'cache-first',
  });
  return { insights: data?.userInsights?.userInsights, loading };
};
