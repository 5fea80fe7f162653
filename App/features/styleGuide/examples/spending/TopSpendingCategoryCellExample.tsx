/*
 * Shows the top category cell with amounts around its limits, all measured against the same
 * maximum.
 */
import { TopSpendingCategoryCellPresentational } from '@/features/spending/top/TopSpendingCategoryCell';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';

/**
 * Against the maximum of 100_000 these cover an exact match, an excess of 1000, zero, negative
 * amounts and a made-up category key.
 */
const AMOUNTS = {
  OTHER: 100_000,
  GROCERIES: 101_000,
  RESTAURANTS: 7000,
  TRAVEL: 1000,
  TRANSPORT: 0,
  ENTERTAINMENT: -1000,
  fakeCategory: -1000,
};

const SAMPLES = Object.entries(AMOUNTS).map(([category, amount]) => ({
  category,
  amount,
  maxAmount: 100_000,
  intervalKey: 'THIS_MONTH' as const,
  onPress: doNothing,
}));

export const TopSpendingCategoryCellExample = () => (
  <Samples of={TopSpendingCategoryCellPresentational} samples={SAMPLES} />
);
TopSpendingCategoryCellExample.displayName = 'TopSpendingCategoryCell';
