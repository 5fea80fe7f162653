/*
 * Asks the server for recommended cards of the requested kind and shows the first one, with
 * loading and refreshing left to `LoadableScreen`.
 */
import { LoadableScreen } from '@/components/LoadableScreen';
import { useRecommendedRewardsCreditCardsQuery } from '@/graphql/generated/hooks';
import type { RecommendationRequest } from './RecommendedCard';
import { RecommendedCardDetails } from './RecommendedCardDetails';

/** The card that would earn the member the most. */
export function RecommendedCardDetailsScreen({ cardRecCategory, categories }: RecommendationRequest) {
  // Without a kind, `input` is undefined and the choice is the server's.
  // `notifyOnNetworkStatusChange` makes `loading` true during a refetch too.
  const { data, loading, refetch } = useRecommendedRewardsCreditCardsQuery({
    variables: { input: cardRecCategory && { recommendationType: cardRecCategory } },
    notifyOnNetworkStatusChange: true,
  });
  const recommendation = data?.recommendedRewardsCreditCards?.cards?.[0];
  // Kept in its own constant so that the check `card &&` narrows its type; the object below then
  // puts the non-null card back into the recommendation.
  const card = recommendation?.rewardsCreditCard;

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!card}
      handleRefresh={refetch}
      refreshOnMount={false}
      enableRefreshControl
    >
      {card && (
        <RecommendedCardDetails
          recommendation={{ ...recommendation, rewardsCreditCard: card }}
          cardRecCategory={cardRecCategory}
          categories={categories}
        />
      )}
    </LoadableScreen>
  );
}
