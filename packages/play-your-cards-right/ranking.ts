import { type ByCategory, playYourCardsRightCategoryText, type RewardCategoryOrAll, readCategory } from './categories';

/** A card's own words for a category. */
export interface CategoryCopyOverride {
  categoryName?: string | null;
  disclaimer?: string | null;
}

/** What the rules read of a card that the member reported. */
export interface ReportedCard {
  offer: { name?: string | null; details?: { legacyId?: number | null } | null };
  rewardCategoryRates?: ByCategory<number> | null;
  categoryCopyOverrides?: ByCategory<CategoryCopyOverride> | null;
}

/** Cards by their rate, written as a text. */
type RateGroups<Card> = Record<string, Card[]>;

/** The key of the cards that have no rate in the category. */
export const NO_RATE = 'none';

/** By character code; cards without a name come last. */
export const byName = ({ offer: { name: a } }: ReportedCard, { offer: { name: b } }: ReportedCard) => {
  if (a == null || b == null) return Number(a == null) - Number(b == null);
  return Number(a > b) - Number(a < b);
};

export const groupCardsByRate = <Card extends ReportedCard>(
  cards: readonly Card[] | null | undefined,
  category: RewardCategoryOrAll,
): RateGroups<Card> => {
  const groups: RateGroups<Card> = {};
  for (const card of [...(cards ?? [])].sort(byName)) {
    const key = readCategory(card.rewardCategoryRates, category) ?? NO_RATE;
    groups[key] = [...(groups[key] ?? []), card];
  }
  return groups;
};

const rankOf = (key: string) => (Number.isNaN(Number(key)) ? Number.NEGATIVE_INFINITY : Number(key));

/** The highest rate first. Having no rate ranks below a rate of 0. */
export const getGroupedCardsRateKeysDesc = (groups: RateGroups<unknown>): string[] =>
  Object.keys(groups).sort((a, b) => rankOf(b) - rankOf(a));

const describeRank = (label: string, position: number, groupSize: number) => {
  if (position > 0) return `Good for ${label}`;
  return groupSize > 1 ? `Tied for your top-earning ${label} card` : `Your top-earning card for ${label}`;
};

/** Copies of the cards by their legacy ids, each with a sentence on how it ranks in the category. */
export const generateCardsMapWithValueStatements = <Card extends ReportedCard>(
  groups: RateGroups<Card>,
  rateKeysDesc: readonly string[],
  category: RewardCategoryOrAll,
  overrideCategoryName?: string | null,
): Record<string, Card & { cardValueStatement?: string }> => {
  const label = category !== 'ALL' && (overrideCategoryName?.toLowerCase() || playYourCardsRightCategoryText[category]);
  return Object.fromEntries(
    rateKeysDesc.flatMap((key, position) =>
      groups[key].map((card) => [
        card.offer.details?.legacyId,
        { ...card, ...(label && { cardValueStatement: describeRank(label, position, groups[key].length) }) },
      ]),
    ),
  );
};

/** The first card that has its own words for the category names it for the whole list. */
export const getCategoryOverrideDataInCardList = (
  cards: readonly Pick<ReportedCard, 'categoryCopyOverrides'>[] | null | undefined,
  category: RewardCategoryOrAll,
): CategoryCopyOverride => cards?.map((card) => readCategory(card.categoryCopyOverrides, category)).find(Boolean) ?? {};
