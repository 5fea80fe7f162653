import type { RewardCategory } from 'play-your-cards-right/categories';
import {
  generateCardsMapWithValueStatements,
  getCategoryOverrideDataInCardList,
  getGroupedCardsRateKeysDesc,
  groupCardsByRate,
} from 'play-your-cards-right/ranking';
import type { UserCard } from '../rewards/UserCard';

/** Of the others we know too little to say what they earn. */
const canBeRanked = ({ offer, rewardCategoryRates }: UserCard) =>
  !!offer.details?.programName && !!rewardCategoryRates && !!offer.details.perks;

/** The member's cards that earn something in the category: those with the highest rate, and the others. */
export const rankCards = (cards: readonly UserCard[], category: RewardCategory) => {
  const groups = groupCardsByRate(cards, category);
  const rateKeys = getGroupedCardsRateKeysDesc(groups);
  const { categoryName } = getCategoryOverrideDataInCardList(cards, category);
  const describedCards = generateCardsMapWithValueStatements(groups, rateKeys, category, categoryName);

  const rank = (keys: readonly string[]) =>
    keys
      .filter((rate) => Number(rate) > 0)
      .flatMap((rate) => groups[rate].filter(canBeRanked))
      .map(({ offer }) => describedCards[String(offer.details?.legacyId)]);
  return {
    categoryName: categoryName || category.toLowerCase(),
    topCards: rank(rateKeys.slice(0, 1)),
    otherCards: rank(rateKeys.slice(1)),
  };
};
