import type { RecommendedRewardsCreditCardsQuery } from '@/graphql/generated/operations';
import type { RewardsCreditCardRecommendationType } from '@/graphql/generated/schema';

type Answer = NonNullable<RecommendedRewardsCreditCardsQuery['recommendedRewardsCreditCards']>;

/** A card that the server picked for the member, and why. */
export type RecommendedCard = Answer['cards'][number];
export type RecommendedOffer = NonNullable<RecommendedCard['rewardsCreditCard']>['offer'];

export type RecommendationKind = `${RewardsCreditCardRecommendationType}`;

/** What the screen of a recommended card is opened with. A link brings none of it. */
export interface RecommendationRequest {
  /** "OVERALL", "COMPLEMENTARY" or a category. */
  cardRecCategory?: RecommendationKind;
  /** The categories that the member can choose instead. */
  categories?: readonly RecommendationKind[];
}
