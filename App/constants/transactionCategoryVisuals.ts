/*
 * Maps each transaction category to its translated name, picture and colours, with two extra
 * entries: one for everything else and one for hidden transactions. The table is built when the
 * module loads, so names keep the language of that moment. Its keys come from the category union
 * in the transactions constants, which is itself checked against the GraphQL type; a category new
 * to the schema therefore has to be added there first and then here before the build passes.
 */
import * as categories from '@/Images/categories';
import { visibilityOff } from '@/Images/globalIcons';
import type { Picture } from '@/Images/picture';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import type { TransactionCategory } from './transactions';

/**
 * The optional fields are those that at least one entry leaves out, so readers must handle
 * undefined.
 */
export interface CategoryVisuals {
  /**
   * Set on the real categories, where it equals the key; EVERYTHING_ELSE and "hidden" have none.
   */
  id?: TransactionCategory;
  /**
   * Text ready to show. Omit drops it from "hidden", so reading a name there does not compile.
   */
  name: string;
  image: Picture;
  color: string;
  /**
   * Left out by EVERYTHING_ELSE only.
   */
  backgroundColor?: string;
  /**
   * Left out by TRANSFERS, EVERYTHING_ELSE and "hidden".
   */
  highlightedColor?: string;
}

/**
 * Has to come before the table, which reads it on loading. Entries with hex values do not follow
 * the theme.
 */
const { colors } = DesignTokens;

/** How a category looks wherever it is shown; "hidden" is for a transaction that the member hid. */
export const TRANSACTION_CATEGORY_VISUALS: Readonly<
  Record<TransactionCategory | 'EVERYTHING_ELSE', CategoryVisuals> & { hidden: Omit<CategoryVisuals, 'name'> }
> = {
  ENTERTAINMENT: {
    id: 'ENTERTAINMENT',
    name: t('entertainment'),
    image: categories.entertainment,
    color: '#F18D54',
    backgroundColor: '#FCECE3',
    highlightedColor: '#D8743B',
  },
  FEES: {
    id: 'FEES',
    name: t('fees'),
    image: categories.fees,
    color: '#D66650',
    backgroundColor: '#FAE3DE',
    highlightedColor: '#BD4D37',
  },
  GROCERIES: {
    id: 'GROCERIES',
    name: t('groceries'),
    image: categories.groceries,
    color: '#417F80',
    backgroundColor: '#E1F0F0',
    highlightedColor: '#286667',
  },
  HEALTH: {
    id: 'HEALTH',
    name: t('health'),
    image: categories.health,
    color: '#FF8080',
    backgroundColor: colors['red-lightest'],
    highlightedColor: '#E66767',
  },
  HOUSING: {
    id: 'HOUSING',
    name: t('rentOrMortgage'),
    image: categories.housing,
    color: colors.blue,
    backgroundColor: colors['blue-lightest'],
    highlightedColor: colors['blue-dark'],
  },
  INCOME: {
    id: 'INCOME',
    name: t('income'),
    image: categories.income,
    color: colors['green-light'],
    backgroundColor: '#E3F9F1',
    highlightedColor: '#27946E',
  },
  OTHER: {
    id: 'OTHER',
    name: t('other'),
    image: categories.other,
    color: '#8F6BB3',
    backgroundColor: '#ECE4F5',
    highlightedColor: '#76529A',
  },
  RESTAURANTS: {
    id: 'RESTAURANTS',
    name: t('restaurants'),
    image: categories.restaurants,
    color: '#FDB72e',
    backgroundColor: colors['yellow-lightest'],
    highlightedColor: '#E49E15',
  },
  SHOPPING: {
    id: 'SHOPPING',
    name: t('shopping'),
    image: categories.shopping,
    color: '#5B4BAD',
    backgroundColor: '#EBE8FA',
    highlightedColor: '#423294',
  },
  TRANSPORT: {
    id: 'TRANSPORT',
    name: t('transportation'),
    image: categories.transportation,
    color: colors['blue-dark'],
    backgroundColor: colors['blue-lightest'],
    highlightedColor: '#3B4A34',
  },
  TRAVEL: {
    id: 'TRAVEL',
    name: t('travel'),
    image: categories.travel,
    color: '#B05884',
    backgroundColor: '#F7E6EF',
    highlightedColor: '#973F6B',
  },
  TRANSFERS: {
    id: 'TRANSFERS',
    name: t('transfers'),
    image: categories.transfers,
    color: '#54634D',
    backgroundColor: '#EBF0E9',
  },
  UTILITIES: {
    id: 'UTILITIES',
    name: t('utilities'),
    image: categories.utilities,
    color: '#B18C60',
    backgroundColor: '#F2E7DA',
    highlightedColor: '#987347',
  },
  EVERYTHING_ELSE: {
    name: t('everythingElse'),
    image: categories.everythingElse,
    color: colors['neutral-light'],
  },
  hidden: {
    image: visibilityOff,
    color: colors['neutral-darker'],
    backgroundColor: colors['neutral-lightest'],
  },
};
