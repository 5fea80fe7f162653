/*
 * Fetches score and insights in one request past the cache, then orders the insights by a ranking
 * from a feature flag.
 */
import { readList } from '@/boot/readPath';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { getApolloClient } from '@/graphql/client';
import { getFeatureFlagData } from '@/graphql/featureFlags';
import { GetMomentOfDelightDataDocument } from '@/graphql/generated/operations';

/** The first score, and the insight that we most want to show beside it. */
export const getCreditScoreAndInsight = async () => {
  const { data } = await getApolloClient().query({
    query: GetMomentOfDelightDataDocument,
    fetchPolicy: 'network-only',
  });
  const flagData = getFeatureFlagData(FeatureFlagNames.UnifiedInsightsAndActions);
  const ranking = readList(flagData, 'tuMomentOfDelightRanking');
  // An unlisted slug ranks behind the listed ones: with two entries they get 0 and 1, and it gets
  // 2.
  const rankOf = ({ slug }: { slug: string }) => (ranking.includes(slug) ? ranking.lastIndexOf(slug) : ranking.length);
  // Sorts a copy, leaving the query result unchanged. Equal ranks keep the server's order.
  const insights = [...(data.userInsights?.userInsights ?? [])].sort((one, other) => rankOf(one) - rankOf(other));
  return { creditScore: data.tuCreditReportIdentityProfile?.vantageScore3 ?? undefined, insight: insights.at(0) };
};

export type FirstInsight = NonNullable<Awaited<ReturnType<typeof getCreditScoreAndInsight>>['insight']>;
