/*
 * Shows the tile that sets one month's spending against the previous month's, once for each of
 * several stored data sets. They are mapped to the tile's prop names once, when the module loads.
 */
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { SAMPLE_DATA } from '@/constants/sampleData';
import { SpendingByMonthsTile } from '@/features/cashFlow/tiles/months/SpendingByMonthsTile';
import { Samples } from '../Samples';

/**
 * Each entry must hold both `currentMonth` and `previousMonth`.
 */
const SAMPLES = [
  SAMPLE_DATA.SPENDING_BY_MONTHS,
  SAMPLE_DATA.SPENDING_BY_MONTHS_FIRST_OF_MONTH,
  SAMPLE_DATA.SPENDING_BY_MONTHS_MID_MONTH,
  SAMPLE_DATA.SPENDING_BY_MONTHS_SHORT_MONTH,
  SAMPLE_DATA.SPENDING_BY_MONTHS_THREE_DAYS,
].map(({ currentMonth, previousMonth }) => ({
  currentMonthSpendingData: currentMonth,
  previousMonthSpendingData: previousMonth,
}));

export const SpendingByMonthsTilesExample = () => (
  <Samples of={SpendingByMonthsTile} samples={SAMPLES} Separator={ListItemSeparator} />
);
SpendingByMonthsTilesExample.displayName = 'Spending By Months Tiles';
