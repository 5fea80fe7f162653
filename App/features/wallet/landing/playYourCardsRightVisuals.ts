import type { ORDERED_PYCR_CATEGORIES } from '@/constants/wallet';
import * as categories from '@/Images/categories';
import { t } from '@/i18n';

/** How the wallet's filter shows the spending categories. */
export const PLAY_YOUR_CARDS_RIGHT_VISUALS = {
  ENTERTAINMENT: { id: 'ENTERTAINMENT', image: categories.entertainment, name: t('entertainment') },
  GAS: { id: 'GAS', image: categories.transportation, name: t('gas') },
  GROCERIES: { id: 'GROCERIES', image: categories.groceries, name: t('groceries') },
  DINING: { id: 'DINING', image: categories.restaurants, name: t('restaurants') },
  SHOPPING: { id: 'SHOPPING', image: categories.shopping, name: t('otherRewards') },
  TRAVEL: { id: 'TRAVEL', image: categories.travel, name: t('travel') },
} as const satisfies Record<(typeof ORDERED_PYCR_CATEGORIES)[number], object>;
