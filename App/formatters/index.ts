/*
 * Ways to write an amount:
 *
 *   formatCurrency             "$1,235"     the usual one; `true` adds the cents
 *   formatCurrencyString       "-$1.5K"     where room is short, and for debts, which are kept as positive amounts
 *   formatLargeCurrencyAmount  "$1.5K"      the same in one call, for what is never negative
 *   formatMoney                "€1,235"     another currency; the others are made of it
 *   Num.formatCurrency                      is `formatCurrency`
 */
import { formatPercent as formatRatio, value } from './Num';

export * from './dates';
export * from './money';
export { clamp, constrain, formatCurrency, formatNumber, Num } from './Num';
export * from './phoneNumbers';
export * from './texts';
export * from './typedText';

/** 12.3 is "12.30%". `Num.formatPercent` takes a ratio. */
export const formatPercent = (percentage?: number | null) =>
  percentage == null ? percentage : formatRatio(percentage / 100, '0.00%');

export const valueCurrencyParser = value;
