import { formatPercent as formatRatio, value } from './Num';

export * from './dates';
export * from './money';
export { clamp, formatCurrency, formatNumber, Num } from './Num';
export * from './phoneNumbers';
export * from './texts';

/** 12.3 is "12.30%". `Num.formatPercent` takes a ratio. */
export const formatPercent = (percentage?: number | null) =>
  percentage == null ? percentage : formatRatio(percentage / 100, '0.00%');

export const valueCurrencyParser = value;
