/*
 * Turns the fields of an account into what the credit screens show or report: type name, age, open
 * state, colours and tracking properties. The type names are translated once, when the module
 * loads, while the ages are translated at each call.
 */
import { camelCase } from '@/formatters/letterCase';
import { type TextKey, t } from '@/i18n';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { DesignTokens } from '@/theme';
import { getFactorTrackingData } from '../shared/creditEvents';
import type { TradelineRecord } from '../shared/factorRecords';
import { CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR } from '../shared/factorSections';

/** @public */
export const CREDIT_TRADELINE_ACCOUNT_TYPE_DISPLAY_NAME_BY_SYMBOL: Partial<Record<string, string>> = {
  C: t('lineOfCredit'),
  I: t('installmentLoan'),
  M: t('mortgage'),
  O: t('openAccount'),
  R: t('revolving'),
  Y: t('collections'),
};

/** @public */
export const CREDIT_TRADELINE_OPEN_CLOSED_SYMBOLS = {
  OPEN: 'OPEN',
  CLOSED: 'CLOSED',
} as const;

const { colors } = DesignTokens;

/**
 * Returns a formatter for one pair of texts. 26 months become 2 years and 2 months, and 24 use the
 * text for years only. Below one year the text with months is used even for 0, so 5 months give 0
 * and 5, and a missing age reads like 0 months.
 */
const describeAge = (withMonths: TextKey, yearsOnly: TextKey) => (monthsOpened?: number | null) => {
  const years = Math.floor((monthsOpened ?? 0) / 12);
  const months = (monthsOpened ?? 0) % 12;
  return t(months > 0 || years < 1 ? withMonths : yearsOnly, { years, months });
};

/** "2 years 2 months" */
export const getTradelineAgeStringLong = describeAge('numberOfYearsAndMonths', 'numberOfYears');
/** "2 yrs 2 mos" */
export const getTradelineAgeStringShort = describeAge('numberOfYearsAndMonthsShort', 'numberOfYearsShort');

/** For an account of the factor queries as for one of the credit facts. */
export const getTradelineAccountTypeDisplayName = (tradeline: {
  /**
   * This spelling is tried first. A symbol that is missing or not in the table reads as unknown.
   */
  accountTypeSymbol?: string | null;
  account_type_symbol?: string | null;
}) =>
  CREDIT_TRADELINE_ACCOUNT_TYPE_DISPLAY_NAME_BY_SYMBOL[
    tradeline.accountTypeSymbol ?? tradeline.account_type_symbol ?? ''
  ] ?? t('unknown');

/**
 * Anything but the exact symbol, a missing one included, counts as closed; that dims the text and
 * greys the generic logo.
 */
export const getIsTradelineOpen = ({ openClosedSymbol }: TradelineRecord) =>
  openClosedSymbol === CREDIT_TRADELINE_OPEN_CLOSED_SYMBOLS.OPEN;

/** A closed account is dimmed. */
export const getTradelineCellTextColor = (tradeline: TradelineRecord) =>
  getIsTradelineOpen(tradeline) ? undefined : colors['neutral-darker'];

export const getFactorDetailCellBackgroundColor = (isPriority?: boolean) =>
  isPriority ? CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR : undefined;

/**
 * A missing creditor name is replaced by an empty text, so `camelCase` is always given a string.
 */
export const getViewTradelineTrackingData = (creditFactor: CreditFactorKey, tradeline: TradelineRecord) => ({
  ...getFactorTrackingData(creditFactor),
  tradelineAcctNumber: tradeline.accountNumberLast4,
  tradelineProvider: camelCase(tradeline.creditorDisplayName ?? ''),
  tradelineType: tradeline.accountType,
  tradelinePayStatus: tradeline.payStatus,
});
