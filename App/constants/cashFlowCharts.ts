/*
 * Gathers the sizes, colours, limits and texts of the cash flow charts and bill screens, and the
 * periods that a month's spending is compared with. Much of it is derived once, as the module
 * loads: category colours, names and icons come from TRANSACTION_CATEGORY_VISUALS, labels from
 * `t`, and logos from initialsLogo. The functions of the date ranges differ, as they work out
 * their dates and labels at each call from the day they are given.
 */
import dayjs, { type ConfigType } from 'dayjs';
import { isAndroid } from 'shell/platform';
import { initialsLogo } from '@/Images/institutions';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { ISO_DATE_FORMAT, SHORT_MONTH_DATE_FORMAT } from './dates';
import { TRANSACTION_CATEGORY_VISUALS, type TransactionCategory } from './transactionCategories';

const { colors } = DesignTokens;

/** This month's spending as a line, last month's as a line over an area. Times in milliseconds. */
export const SPENDING_BY_MONTHS_GRAPH = {
  CIRCLE_SIZE: 5,
  CIRCLE_SIZE_SMALL: 3,
  HEIGHT: 230,
  HEIGHT_IN_TILE: 72,
  WIDTH_IN_TILE: 120,
  LEFT_PADDING: Metrics.SPACING_MEDIUM,
  RIGHT_PADDING: Metrics.SPACING_XS,
  BOTTOM_LABEL_PADDING: Metrics.SPACING_SMALL + Fonts.style.bodyXs.lineHeight,
  FLYOUT_LINE_WIDTH: 1,
  DAYS_IN_MONTH: Array.from({ length: 31 }, (_, index) => index + 1),
  TODAY_CIRCLE_NAME: 'todayCircle',
  PRIMARY_SPENDING_LINE_NAME: 'primarySpendingLine',
  SECONDARY_SPENDING_LINE_NAME: 'secondarySpendingLine',
  SECONDARY_SPENDING_AREA_NAME: 'secondarySpendingArea',
  ESTIMATED_INCOME_NAME: 'estimatedIncome',
  /** A scrub that lasts this long counts as a change of date. */
  SCROLL_LOCK_TIME: isAndroid ? 200 : 50,
  FLYOUT_THROTTLE_TIME: 10,
  PRIMARY_SPENDING_COLOR: colors['blue-dark'],
  PRIMARY_SPENDING_SAMPLE_COLOR: colors['neutral-darker'],
  SECONDARY_SPENDING_COLOR: colors['blue-lighter'],
  SECONDARY_SPENDING_SAMPLE_COLOR: colors['neutral-lighter'],
  GRADIENT_COLOR: colors['blue-lightest'],
  GRADIENT_SAMPLE_COLOR: colors['neutral-lightest'],
  /** Of the white veil over the days after the scrubbed one. */
  SCRUB_OPACITY: 0.8,
};

/** The month's income, split into what is spent, what is due and what is left. */
export const LEFT_TO_SAVE_OR_SPEND_CHART = {
  spentColor: colors['blue-dark'],
  remainingColor: colors['neutral-lighter'],
  remainingOpacity: 0.5,
  upcomingBillsColor: colors['blue-light'],
  sampleSpentColor: colors['neutral-darker'],
  sampleUpcomingBillsColor: colors['neutral-light'],
};

/**
 * Takes `hidden` out by destructuring, so the colour scale below gets no entry for it.
 */
const { hidden, ...spendingCategories } = TRANSACTION_CATEGORY_VISUALS;
/**
 * The tuple return type matters: inferred as string[], the pairs would make Object.fromEntries
 * return `any` and the colour scale would lose its type.
 */
const categoryColors = Object.entries(spendingCategories).map(([category, { color }]): [string, string] => [
  category,
  color,
]);

/**
 * `zero` comes before the spread, so a category with that key would replace its colour. The sample
 * scale has four entries, as many as MAX_NUM_CATEGORIES.
 */
export const SPENDING_CATEGORIES_GRAPH = {
  MAX_NUM_CATEGORIES: 4,
  /** By category; "zero" is for a month without spending. */
  COLOR_SCALE: { zero: colors['neutral-lighter'], ...Object.fromEntries(categoryColors) },
  SAMPLE_DATA_COLOR_SCALE: {
    HOUSING: colors['neutral-darker'],
    GROCERIES: colors['neutral-dark'],
    SHOPPING: colors['neutral-light'],
    EVERYTHING_ELSE: '#BDC6CA',
  },
  EMPTY_OPACITY: 0.5,
};

/** Items in a tile of the cash flow screen. */
export const TILE_LIST_ITEM_LIMIT = 3;
export const MAX_NUM_MERCHANTS = 10;

export const MERCHANT_RANK_COLORS = {
  DEFAULT: colors.blue,
  SAMPLE_DATA: colors['neutral-darker'],
};

export const BILL_NAME_MAX_LENGTH = 50;
/** Dollars. */
export const BILL_AMOUNT_RANGE = { MIN: 1, MAX: 1_000_000 };

/**
 * Takes name and picture from the transaction category with the same id, so a change there shows
 * up in bills too. The type parameter keeps the id literal: billCategory('FEES') has an id of type
 * 'FEES', not of the whole union.
 */
const billCategory = <Category extends TransactionCategory>(id: Category) => {
  const { name, image } = TRANSACTION_CATEGORY_VISUALS[id];
  return { id, name, icon: image };
};

/**
 * INCOME and TRANSFERS have no entry, so a lookup with any transaction category can come back
 * undefined. Each key has to repeat the id passed beside it, as the compiler does not compare the
 * two.
 */
export const BILL_CATEGORY_VISUALS = {
  ENTERTAINMENT: billCategory('ENTERTAINMENT'),
  FEES: billCategory('FEES'),
  GROCERIES: billCategory('GROCERIES'),
  HEALTH: billCategory('HEALTH'),
  HOUSING: billCategory('HOUSING'),
  OTHER: billCategory('OTHER'),
  RESTAURANTS: billCategory('RESTAURANTS'),
  SHOPPING: billCategory('SHOPPING'),
  TRANSPORT: billCategory('TRANSPORT'),
  TRAVEL: billCategory('TRAVEL'),
  UTILITIES: billCategory('UTILITIES'),
};

/** Look a bill's subcategory up by its text form: most bills have none, which is null. */
export const BILL_SUBCATEGORY_VISUALS = {
  INSURANCE: { id: 'INSURANCE', name: t('insurance') },
  LOAN: { id: 'LOAN', name: t('loan') },
  null: { id: null, name: t('none') },
} as const;

/** In the order of the frequency picker. */
export const BILL_FREQUENCY_NAMES = {
  WEEKLY: t('weekly'),
  EVERY_OTHER_WEEK: t('everyOtherWeek'),
  MONTHLY: t('monthly'),
  EVERY_OTHER_MONTH: t('everyOtherMonth'),
  QUARTERLY: t('everyThreeMonths'),
  TWICE_A_YEAR: t('everySixMonths'),
  ANNUALLY: t('yearly'),
  ONE_TIME: t('oneTimeOnly'),
};

export const DEFAULT_BILL_ICON_CIRCLE_SIZE = Metrics.images.medium;
export const UPCOMING_BILL_CELL_VERTICAL_PADDING = Metrics.SPACING_SMALL;

/**
 * Each logo is built from the display name, which can differ from the key: T_MOBILE is drawn from
 * 'T-Mobile'.
 */
export const BILLER_LOGOS = {
  APPLE: initialsLogo('Apple'),
  ATT: initialsLogo('AT&T'),
  CAPITAL_ONE: initialsLogo('Capital One'),
  COMCAST: initialsLogo('Comcast'),
  COX: initialsLogo('Cox'),
  GEICO: initialsLogo('GEICO'),
  NAVIENT: initialsLogo('Navient'),
  NETFLIX: initialsLogo('Netflix'),
  SALLIE_MAE: initialsLogo('Sallie Mae'),
  SPOTIFY: initialsLogo('Spotify'),
  SPRINT: initialsLogo('Sprint'),
  STATE_FARM: initialsLogo('State Farm'),
  T_MOBILE: initialsLogo('T-Mobile'),
  VENMO: initialsLogo('Venmo'),
  VERIZON: initialsLogo('Verizon'),
  XFINITY: initialsLogo('Xfinity'),
};

export const SPENDING_BY_MONTHS_DATE_RANGE_KEYS = {
  LAST_MONTH: 'LAST_MONTH',
  THREE_MONTH_AVERAGE: 'THREE_MONTH_AVERAGE',
} as const;
/**
 * Follows the table's keys, so a key added there makes the compiler ask for an entry in
 * SPENDING_BY_MONTHS_DATE_RANGE_CONFIG.
 */
export type SpendingByMonthsDateRangeKey = keyof typeof SPENDING_BY_MONTHS_DATE_RANGE_KEYS;

/**
 * One period to compare with. Its functions take the day as an argument, so one value of today can
 * serve all three; dayjs reads undefined as now and null as an invalid date.
 */
export interface SpendingByMonthsDateRange {
  key: SpendingByMonthsDateRangeKey;
  getStartDate: (today: ConfigType) => string;
  getEndDate: (today: ConfigType) => string;
  getShortLabel: (today: ConfigType) => string;
}

/**
 * Where the target month is shorter, dayjs stops at its last day: 31 March 2021 less one month is
 * 28 February, not a day in March.
 */
const monthsBefore = (today: ConfigType, count: number) => dayjs(today).subtract(count, 'month');
/**
 * Steps back before it looks for the month's end. 30 April becomes 30 March and then 31 March; the
 * other way round it would stop at 30 March.
 */
const endOfLastMonth = (today: ConfigType) => monthsBefore(today, 1).endOf('month').format(ISO_DATE_FORMAT);
const thisMonthVersus = (today: ConfigType, timeframe2: string) =>
  t('timeframe1VsTimeframe2', { timeframe1: dayjs(today).format(SHORT_MONTH_DATE_FORMAT), timeframe2 });

/** What this month's spending is compared with. */
export const SPENDING_BY_MONTHS_DATE_RANGE_CONFIG: Readonly<
  Record<SpendingByMonthsDateRangeKey, SpendingByMonthsDateRange>
> = {
  LAST_MONTH: {
    key: 'LAST_MONTH',
    // For 19 July 2021 this gives 2021-06-01, and getEndDate gives 2021-06-30.
    getStartDate: (today) => monthsBefore(today, 1).startOf('month').format(ISO_DATE_FORMAT),
    getEndDate: endOfLastMonth,
    getShortLabel: (today) => thisMonthVersus(today, monthsBefore(today, 1).format(SHORT_MONTH_DATE_FORMAT)),
  },
  THREE_MONTH_AVERAGE: {
    key: 'THREE_MONTH_AVERAGE',
    // For 19 July 2021 this gives 2021-04-01. With the end at 2021-06-30 the range covers three
    // whole months and leaves the current one out; the average itself is not taken here.
    getStartDate: (today) => monthsBefore(today, 3).startOf('month').format(ISO_DATE_FORMAT),
    getEndDate: endOfLastMonth,
    getShortLabel: (today) => thisMonthVersus(today, '3m avg'),
  },
};

/** The chart of a category's months needs all of them. */
export const TRANSACTION_ROLLUPS_CHART_MAX_MONTHS = 6;
export const TRANSACTION_ROLLUPS_CHART_HEIGHT = 140;
