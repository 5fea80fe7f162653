/*
 * Pairs category labels with a ring chart in `GraphTileDetails`. Both are given the same array, so
 * its order holds for the labels and the slices alike.
 */
import type { CategoryAmount } from 'auth-tools/linkedAccounts';
import { memo } from 'react';
import { SpendingByTopCategoriesGraph } from '../tiles/categories/SpendingByTopCategoriesGraph';
import { SpendingByTopCategoriesLabels } from '../tiles/categories/SpendingByTopCategoriesLabels';
import { GraphTileDetails } from './GraphTileDetails';

interface Props {
  /** At most four, largest first. */
  categoryData: readonly CategoryAmount[];
  /**
   * Affects the labels alone; the chart takes no touches in this layout, whatever the value.
   */
  areLabelsTappable?: boolean;
  /**
   * Handed on to the labels; the ring has no use for it.
   */
  sectionPosition?: number;
}

/** Where the money went: a ring, and a label for each of its slices. */
export const SpendingByTopCategoriesTileDetails = memo(function SpendingByTopCategoriesTileDetails({
  categoryData,
  areLabelsTappable = true,
  sectionPosition,
}: Props) {
  return (
    <GraphTileDetails
      leftElement={
        <SpendingByTopCategoriesLabels
          categoryData={categoryData}
          isTappable={areLabelsTappable}
          sectionPosition={sectionPosition}
        />
      }
      graphElement={<SpendingByTopCategoriesGraph categoryData={categoryData} />}
    />
  );
});
