import {
  CREDIT_CARDS_MARKET_CATEGORIES,
  CREDIT_UTILIZATION_LIMIT,
  UTILIZATION_ABOVE_30_SUFFIX,
  UTILIZATION_BELLOW_30_SUFFIX,
} from '@/constants/marketplace';

/** The top picks for a good score also depend on how much of their credit the member uses. */
export const getCreditCardsNamedQuery = (
  scoreCategory: string | null | undefined,
  category: string,
  utilization = 0,
) => {
  const name = `native_marketplace_CC_${category}_${scoreCategory || 'nonTU'}`;
  const hasGoodScore = scoreCategory === 'excellent' || scoreCategory === 'good';
  if (category !== CREDIT_CARDS_MARKET_CATEGORIES.TOP_PICKS || !hasGoodScore) return name;
  return name + (utilization >= CREDIT_UTILIZATION_LIMIT ? UTILIZATION_ABOVE_30_SUFFIX : UTILIZATION_BELLOW_30_SUFFIX);
};

/** @public */
export const getBankingMarketplacePayload = (category: string) => ({
  namedQuery: `native_marketplace_banking_${category}`,
  payload: { pagination: { offset: 0, limit: 10 }, category },
});
