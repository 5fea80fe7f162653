import { DesignTokens } from '@/theme/designTokens';

/** What this month's spending is compared with. */
export const SPENDING_BY_MONTHS_DATE_RANGE_KEYS = {
  LAST_MONTH: 'LAST_MONTH',
  THREE_MONTH_AVERAGE: 'THREE_MONTH_AVERAGE',
} as const;
export type SpendingByMonthsDateRangeKey = keyof typeof SPENDING_BY_MONTHS_DATE_RANGE_KEYS;

export const TOP_SPENDING_SCREEN_SEGMENT_KEYS = {
  CATEGORIES: 'categories',
  MERCHANTS: 'merchants',
} as const;

/** In the list of a month's top merchants. */
export const MAX_NUM_MERCHANTS = 10;

export const MERCHANT_RANK_COLORS = {
  DEFAULT: DesignTokens.colors.blue,
  SAMPLE_DATA: DesignTokens.colors['neutral-darker'],
};

// Cash flow and spending as their events name them.

export const CASH_FLOW_LOCATIONS = {
  CASH_FLOW: 'CashFlow',
  CASH_FLOW_FTUE: 'CashFlowFTUE',
} as const;

export const EDIT_INCOME_CTA_LOCATIONS = {
  CASH_FLOW_FTUE: 'CashFlowFTUE',
  CASH_FLOW_SUMMARY: 'CashFlowSummary',
  MVM: 'MVM',
} as const;

export const VIEW_SPENT_LOCATIONS = {
  LEFT_TO_SAVE_OR_SPEND: 'LeftToSaveOrSpend',
} as const;

export const VIEW_TOP_SPENDING_LOCATIONS = {
  CATEGORY_BREAKDOWN_TILE: 'CategoryBreakdownTile',
  TOP_MERCHANTS_TILE: 'TopMerchantsTile',
} as const;

export const VIEW_MERCHANT_DETAILS_LOCATIONS = {
  TOP_MERCHANTS_TILE: 'TopMerchantsTile',
  TOP_MERCHANTS_DETAILS: 'TopMerchantsDetails',
} as const;

/** Of a swipe through a stack of cards. */
export const DIRECTIONS = {
  LEFT: 'left',
  RIGHT: 'right',
} as const;
