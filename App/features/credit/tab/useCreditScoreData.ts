import { useRef } from 'react';
import { useLastKnown } from '@/components/hooks';
import { useGetCreditScoreProfileDataLazyQuery } from '@/graphql/generated/hooks';

/** What the credit tab shows beside the report, when it has been asked for. */
export const useCreditScoreData = () => {
  const [run, { data, called, loading, refetch }] = useGetCreditScoreProfileDataLazyQuery({
    fetchPolicy: 'cache-first',
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
  });
  // A new report takes the insights out of the cache. The old ones stay until the new ones are there.
  const changes = useLastKnown(data?.whyDidMyScoreChangeInsights);
  const boosters = useLastKnown(data?.vazuvuRazezavsInsights);
  const latest = useLastKnown(data?.userInsights);
  const wasAnswered = useRef(false);
  wasAnswered.current ||= called && !loading;

  return {
    // The tab refreshes the report when it opens, and asks again after that. Until then the cache will do.
    loadData: () => (called ? refetch() : run()),
    isDataLoading: loading,
    insights: data && {
      changes: changes?.userInsights,
      boosters: boosters?.userInsights,
      latest: latest?.userInsights,
    },
    hasFactors: !!data?.creditFactors,
    /** Until all is there, or has failed once, nobody knows where what stands below the score will come to stand. */
    isComplete: wasAnswered.current,
  };
};
