/*
 * Connects spending categories with the cards and offers that reward them. A recommendation type
 * is turned into a category, which then serves to find the member's best card or to word an
 * offer's headline. Unknown input ends in a fallback category or in undefined, not in an error.
 */
import { EverythingElseCategoryKey } from 'auth-tools/linkedAccounts';
import { getGroupedCardsRateKeysDesc, groupCardsByRate, type ReportedCard } from 'play-your-cards-right/ranking';
import { TransactionCategoriesV2 } from '@/constants/transactions';
import { PLAY_YOUR_CARDS_RIGHT_CATEGORIES as CATEGORIES } from '@/constants/wallet';

/** A spending category by which cards are compared. */
export type PycrCategory = (typeof CATEGORIES)[keyof typeof CATEGORIES];

const BY_RECOMMENDATION_TYPE: Partial<Record<string, PycrCategory>> = CATEGORIES;

/**
 * No type at all means cash back, while a type that isn't among the keys of the categories means
 * shopping.
 */
export const getPycrCategory = (recommendationType?: string | null): PycrCategory =>
  recommendationType ? (BY_RECOMMENDATION_TYPE[recommendationType] ?? CATEGORIES.SHOPPING) : CATEGORIES.CASH_BACK;

/**
 * Categories that are absent here, such as shopping and cash back, become the key for everything
 * else.
 */
const TRANSACTION_CATEGORIES: Partial<Record<string, string>> = {
  [CATEGORIES.DINING]: TransactionCategoriesV2.RESTAURANTS,
  [CATEGORIES.ENTERTAINMENT]: TransactionCategoriesV2.ENTERTAINMENT,
  [CATEGORIES.GAS]: TransactionCategoriesV2.TRANSPORT,
  [CATEGORIES.GROCERIES]: TransactionCategoriesV2.GROCERIES,
  [CATEGORIES.TRAVEL]: TransactionCategoriesV2.TRAVEL,
};

/** @public */
export const mapPycrCategoryToFinancialTransactionsCategory = (category: string) =>
  TRANSACTION_CATEGORIES[category] ?? EverythingElseCategoryKey;

/** The card that earns the most; of several, the first by name. */
export const getBestCardForCategory = <Card extends ReportedCard>(
  cards: readonly Card[] | null | undefined,
  category?: PycrCategory | null,
): Card | undefined => {
  if (!cards?.length || !category) return undefined;
  // Cash back is ranked by the shopping rates. The rates come in descending order, so the first
  // one leads to the best group.
  const groups = groupCardsByRate(cards, category === CATEGORIES.CASH_BACK ? CATEGORIES.SHOPPING : category);
  const [bestRate] = getGroupedCardsRateKeysDesc(groups);
  return groups[bestRate][0];
};

interface RewardingOffer {
  details?: {
    rewardType?: string | null;
    rewardCategoriesBestRates?: readonly { category?: string | null; rate?: number | null }[] | null;
  } | null;
}

/** "5% CASH BACK" or "2X MILES": what the offer earns in the category, or else on everything. */
export const getHeadlineTextFromOffer = (offer: RewardingOffer | null | undefined, category: string) => {
  const { rewardType, rewardCategoriesBestRates } = offer?.details ?? {};
  // If a category is listed twice, the later rate wins. A rate of 0 counts as none: with 0 for the
  // category and 2 for 'ALL', a 'CASH' offer reads "2% CASH BACK".
  const rates = new Map(rewardCategoriesBestRates?.map((best) => [best.category, best.rate]));
  const rate = rates.get(category) || rates.get('ALL');
  if (!rate) return undefined;
  return rewardType === 'CASH' ? `${rate}% CASH BACK` : `${rate}X MILES`;
};
