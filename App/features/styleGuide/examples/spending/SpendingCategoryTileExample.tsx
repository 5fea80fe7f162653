/*
 * Shows the top categories tile with several mixes of spending, from none at all to four
 * categories. Each short record in `SPENDING` is turned into the list of category and value pairs
 * that the tile takes.
 */
import { toDay } from 'auth-tools/days';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { SpendingByTopCategoriesTile } from '@/features/cashFlow/tiles/categories/SpendingByTopCategoriesTile';
import { Samples } from '../Samples';

/**
 * An empty record becomes an empty `categoryData` list.
 */
const SPENDING: Record<string, number>[] = [
  {},
  { UTILITIES: 1500, TRANSPORT: 1000, RESTAURANTS: 300, EVERYTHING_ELSE: 2000 },
  { TRAVEL: 1500 },
  { GROCERIES: 1500, HOUSING: 1000 },
  { HEALTH: 1500, FEES: 1000, ENTERTAINMENT: 300 },
  {},
  { UTILITIES: 100, TRANSPORT: 100, RESTAURANTS: 100, EVERYTHING_ELSE: 100 },
];

/**
 * `today` is read when the module loads and stays the same until the app restarts.
 */
const SAMPLES = SPENDING.map((spending) => ({
  today: toDay(),
  categoryData: Object.entries(spending).map(([category, value]) => ({ category, value })),
}));

export const SpendingCategoryTileExample = () => (
  <>
    <Samples of={SpendingByTopCategoriesTile} samples={SAMPLES} Separator={ListItemSeparator} />
    <ListItemSeparator />
  </>
);
SpendingCategoryTileExample.displayName = 'Spending Category Tiles';
