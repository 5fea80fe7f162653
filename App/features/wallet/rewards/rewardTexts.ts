import { type ByCategory, readCategory } from 'play-your-cards-right/categories';
import { perksMap } from 'play-your-cards-right/perksMap';
import type { CategoryCopyOverride } from 'play-your-cards-right/ranking';
import { REWARD_TYPES } from './rewardEnums';

/** What follows a rate in a sentence. */
export const formatUnit = (rewardType?: string | null) => (rewardType === REWARD_TYPES.CASH ? '% cash' : 'X');

/** @public */
export const getRewardTypeSymbol = (rewardType?: string | null) => (rewardType === REWARD_TYPES.CASH ? '%' : 'X');

interface Rewards {
  rewardCategoryRates?: ByCategory<number> | null;
  rewardType?: string | null;
  categoryCopyOverrides?: ByCategory<CategoryCopyOverride> | null;
}

/** "3% on groceries", for each category in which the card earns something. */
export const generateRewardCategoryRatesList = ({ rewardCategoryRates, rewardType, categoryCopyOverrides }: Rewards) =>
  Object.entries(rewardCategoryRates ?? {})
    // This also drops the record's type name.
    .filter(([, rate]) => Number(rate) > 0)
    .map(([category, rate]) => {
      const label = readCategory(categoryCopyOverrides, category)?.categoryName || category;
      return `${Number(rate)}${getRewardTypeSymbol(rewardType)} on ${label.toLowerCase()}`;
    });

/** Perks that the app has no words for are left out. */
export const getPerkTexts = (perks?: readonly (string | null)[] | null) =>
  (perks ?? []).flatMap((perk) => perksMap[perk ?? ''] ?? []);
