import type { RewardCategory } from 'play-your-cards-right/categories';
import { getGroupedCardsRateKeysDesc, groupCardsByRate, type ReportedCard } from 'play-your-cards-right/ranking';

/** The cards with the highest rate in the category, even if that is 0. */
export const getBestCardsForCategory = <Card extends ReportedCard>(
  cards: readonly Card[] | null | undefined,
  category: RewardCategory,
): Card[] | undefined => {
  const groups = groupCardsByRate(cards, category);
  return groups[getGroupedCardsRateKeysDesc(groups)[0]];
};
