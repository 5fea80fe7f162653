/*
 * Turns the server's details of a recommendation into the sentences of the panel. The kind that
 * was asked for picks the wording, the details supply category, amounts and rates, and a missing
 * rate leads to a shorter sentence or to none.
 */
import { formatCurrency, formatNumber } from '@/formatters';
import { t } from '@/i18n';
import { REWARD_TYPES } from '../rewards/rewardEnums';
import { formatUnit } from '../rewards/rewardTexts';
import type { RecommendedCard } from './RecommendedCard';
import { BCFY_COMPLEMENTARY, BCFY_OVERALL } from './recommendationKinds';

type Details = NonNullable<RecommendedCard['recommendationDetails']>;

/**
 * A missing type reads like "OTHER"; "DINING" becomes "dining" to fit inside a sentence.
 */
const nameCategory = (type: Details['categoryType']) =>
  !type || type === 'OTHER' ? t('allOtherPurchases') : type.toLowerCase();

/**
 * A kind that is undefined, as after a link, gets the summary for a category.
 */
const getSummary = (kind: string | undefined, category: string) => {
  if (kind === BCFY_OVERALL) return t('recommendedOverallSummary');
  if (kind === BCFY_COMPLEMENTARY) return t('recommendedComplementarySummary');
  return t('recommendedCategorySummary', { category });
};

/** What the member earns in the category a month: dollars of a rate in percent, or points for each dollar. */
const describeEarnings = ({ currentBestRate, currentBestRateUnit, categorySpendingAmount }: Details) => {
  // A rate of 0 counts as no earnings, just like a missing rate or unit.
  if (!currentBestRate || !currentBestRateUnit) return undefined;
  // 1.5 on $200 gives 300: as cash that is 300 / 100 = $3, as miles it stays 300. Unknown spending
  // counts as 0.
  const earned = currentBestRate * (categorySpendingAmount ?? 0);
  return currentBestRateUnit === REWARD_TYPES.CASH ? formatCurrency(earned / 100) : formatNumber(earned, {});
};

/** Why we recommend the card, in sentences. `kind` is what the member asked for: "OVERALL", or a category. */
export const describeRecommendation = (details: Details, kind: string | undefined, cardName: string) => {
  // Just "OVERALL" changes the wording below; "COMPLEMENTARY" differs from a category in its
  // summary alone.
  const isOverall = kind === BCFY_OVERALL;
  const category = nameCategory(details.categoryType);
  const spending = formatCurrency(details.categorySpendingAmount);
  const increase = { earnings: formatCurrency(details.rewardIncrease), cardName };
  // Undefined here makes `currentEarnings` undefined as well, by which the panel knows to leave
  // out the block.
  const earnings = isOverall ? undefined : describeEarnings(details);
  return {
    summary: getSummary(kind, category),
    spending: isOverall
      ? t('recommendedCardOverallAverageSpending', { spending })
      : t('recommendedCardOtherAverageSpending', { spending, category }),
    currentEarnings:
      earnings &&
      t('recommendedCardCurrentEarnings', {
        earnings,
        currency: details.currentBestRateUnit?.toLowerCase(),
        rate: details.currentBestRate,
        unit: formatUnit(details.currentBestRateUnit),
        category,
      }),
    possibleEarnings:
      isOverall || details.newBestRate == null
        ? t('recommendedCardYouCouldEarnOverall', increase)
        : t('recommendedCardYouCouldEarnOther', {
            ...increase,
            newRate: details.newBestRate,
            newUnit: formatUnit(details.newBestRateUnit),
          }),
  };
};
