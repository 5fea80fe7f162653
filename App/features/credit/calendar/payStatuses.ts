/*
 * Holds the fixed tables that lead from a month's payment code to a status and from the status to
 * a colour. The code '2', for example, maps to '60 Delinq', and that text is in turn the key that
 * yields colors.red. The status texts are thus both values and keys, which is why the tables refer
 * to them through PAY_STATUSES instead of repeating the strings.
 */
import { Colors } from '@/theme/colors';
import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;

/**
 * SERIOUS_NEGATIVE_MARK has a colour and a place in the legend but no monthly code, so no month is
 * ever mapped to it.
 */
export const PAY_STATUSES = {
  CURRENT: 'Current',
  UNKNOWN: 'Unknown',
  LATE_30_DAYS: '30 Delinq',
  LATE_60_DAYS: '60 Delinq',
  LATE_90_DAYS: '90 Delinq',
  LATE_120_DAYS: '120 Delinq',
  LATE_150_DAYS: '150 Delinq',
  COLLECTION_CHARGEOFF: 'Coll/Chargeoff',
  PAYMENT_PLAN: 'WEP',
  REPOSSESSION: 'Repo',
  SERIOUS_NEGATIVE_MARK: 'Serious Negative Mark',
} as const;

/** The monthly codes of the payment calendar. @public */
export const PAY_STATUS_CODES = {
  CURRENT: 'C',
  UNKNOWN: 'U',
  LATE_30_DAYS: '1',
  LATE_60_DAYS: '2',
  LATE_90_DAYS: '3',
  LATE_120_DAYS: '4',
  LATE_150_DAYS: '5',
  COLLECTION_CHARGEOFF: '9',
  PAYMENT_PLAN: '7',
  REPOSSESSION: '8R',
} as const;

/**
 * Keyed by status text, not by code. The mapping below accepts only keys of this table, so a new
 * status needs a colour here before a code can lead to it.
 */
export const PAY_STATUS_COLORS = {
  [PAY_STATUSES.CURRENT]: colors['green-light'],
  [PAY_STATUSES.UNKNOWN]: colors['neutral-darker'],
  [PAY_STATUSES.LATE_30_DAYS]: colors['red-light'],
  [PAY_STATUSES.LATE_60_DAYS]: colors.red,
  [PAY_STATUSES.LATE_90_DAYS]: colors['red-dark'],
  [PAY_STATUSES.LATE_120_DAYS]: Colors.redDarker,
  [PAY_STATUSES.LATE_150_DAYS]: Colors.redDarker,
  [PAY_STATUSES.COLLECTION_CHARGEOFF]: colors['neutral-darkest'],
  [PAY_STATUSES.PAYMENT_PLAN]: colors['neutral-darkest'],
  [PAY_STATUSES.REPOSSESSION]: colors['neutral-darkest'],
  [PAY_STATUSES.SERIOUS_NEGATIVE_MARK]: colors['neutral-darkest'],
} as const;

/** A month whose code has no status here is an empty square of the calendar. */
export const PAY_STATUS_CODE_TO_STATUS_MAPPING: Partial<Record<string, keyof typeof PAY_STATUS_COLORS>> = {
  [PAY_STATUS_CODES.CURRENT]: PAY_STATUSES.CURRENT,
  [PAY_STATUS_CODES.UNKNOWN]: PAY_STATUSES.UNKNOWN,
  [PAY_STATUS_CODES.LATE_30_DAYS]: PAY_STATUSES.LATE_30_DAYS,
  [PAY_STATUS_CODES.LATE_60_DAYS]: PAY_STATUSES.LATE_60_DAYS,
  [PAY_STATUS_CODES.LATE_90_DAYS]: PAY_STATUSES.LATE_90_DAYS,
  [PAY_STATUS_CODES.LATE_120_DAYS]: PAY_STATUSES.LATE_120_DAYS,
  [PAY_STATUS_CODES.LATE_150_DAYS]: PAY_STATUSES.LATE_150_DAYS,
  [PAY_STATUS_CODES.COLLECTION_CHARGEOFF]: PAY_STATUSES.COLLECTION_CHARGEOFF,
  [PAY_STATUS_CODES.PAYMENT_PLAN]: PAY_STATUSES.PAYMENT_PLAN,
  [PAY_STATUS_CODES.REPOSSESSION]: PAY_STATUSES.REPOSSESSION,
};

/**
 * Shorter than the list of statuses because some share a colour: 150 days looks like 120 days, and
 * charge-off, payment plan and repossession look like SERIOUS_NEGATIVE_MARK.
 */
export const PAYMENT_HISTORY_LEGEND_VALUES = [
  PAY_STATUSES.CURRENT,
  PAY_STATUSES.LATE_30_DAYS,
  PAY_STATUSES.LATE_60_DAYS,
  PAY_STATUSES.LATE_90_DAYS,
  PAY_STATUSES.LATE_120_DAYS,
  PAY_STATUSES.SERIOUS_NEGATIVE_MARK,
  PAY_STATUSES.UNKNOWN,
] as const;
