/*
 * Lays out the comparison of two months by filling three places of `GraphTileDetails`: labels at
 * the side, the graph, and the difference below. All three get the same pair of data sets, so they
 * cannot disagree about the months.
 */
import { memo } from 'react';
import type { ComparedMonths } from '../tiles/months/ComparedMonths';
import { SpendingByMonthsDifferenceLabel } from '../tiles/months/SpendingByMonthsDifferenceLabel';
import { SpendingByMonthsLabels } from '../tiles/months/SpendingByMonthsLabels';
import { SpendingByMonthsTileGraph } from '../tiles/months/SpendingByMonthsTileGraph';
import { GraphTileDetails } from './GraphTileDetails';

export interface SpendingByMonthsTileDetailsProps extends ComparedMonths {
  onPressCurrentMonthLabel?: () => void;
  onPressPreviousMonthLabel?: () => void;
  /**
   * True unless the caller says otherwise, and passed to the labels as `isTappable`. It is
   * independent of the two handlers, which can be left out.
   */
  areLabelsTappable?: boolean;
}

/** This month's spending against the same days of the last: two sums, two lines and a verdict. */
export const SpendingByMonthsTileDetails = memo(function SpendingByMonthsTileDetails({
  currentMonthSpendingData,
  previousMonthSpendingData,
  areLabelsTappable = true,
  ...labelHandlers
}: SpendingByMonthsTileDetailsProps) {
  // This object is new on each render but is spread into the children, so they receive the
  // original data references.
  const months = { currentMonthSpendingData, previousMonthSpendingData };
  return (
    <GraphTileDetails
      leftElement={<SpendingByMonthsLabels {...months} {...labelHandlers} isTappable={areLabelsTappable} />}
      graphElement={<SpendingByMonthsTileGraph {...months} />}
      bottomElement={<SpendingByMonthsDifferenceLabel {...months} />}
    />
  );
});
