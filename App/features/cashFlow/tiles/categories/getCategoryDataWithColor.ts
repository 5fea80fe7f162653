/*
 * Pairs each category with its colour for the pie chart, keeping the order of the input. The last
 * result is remembered, so the same array and flag give back the same output array.
 */
import type { CategoryAmount } from 'auth-tools/linkedAccounts';
import { lruMemoize } from 'reselect';
import { SAMPLE_DATA } from '@/constants/sampleData';
import { SPENDING_CATEGORIES_GRAPH } from './spendingCategoriesGraph';

/**
 * A category missing from the chosen scale gets an undefined colour.
 */
const { COLOR_SCALE, SAMPLE_DATA_COLOR_SCALE } = SPENDING_CATEGORIES_GRAPH;

/** With `showSampleData`, made-up categories in grey take the place of the given ones. */
export const getCategoryDataWithColor = lruMemoize(
  (categories: readonly CategoryAmount[], showSampleData?: boolean) => {
    const colors: Readonly<Record<string, string>> = showSampleData ? SAMPLE_DATA_COLOR_SCALE : COLOR_SCALE;
    const shown: readonly CategoryAmount[] = showSampleData ? SAMPLE_DATA.SPENDING_CATEGORIES : categories;
    return shown.map(({ category, value }) => ({ category, value, color: colors[category] }));
  },
);
