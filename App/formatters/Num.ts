import { formatMoney } from './formatMoney';
import { formatPhoneNumberV2, parsePhoneNumber } from './phoneNumbers';

/** `formatMoney` keeps the formats it made: making one is slow. */
export const formatNumber = (value: number, options: Intl.NumberFormatOptions) =>
  formatMoney(value, false, 'USD', 'en-US', { style: 'decimal', ...options });

const PERCENT_FORMATS = {
  '0%': { maximumFractionDigits: 0 },
  '0.00%': { minimumFractionDigits: 2, maximumFractionDigits: 2 },
  '0.0[00]%': { minimumFractionDigits: 1, maximumFractionDigits: 3 },
} as const satisfies Record<string, Intl.NumberFormatOptions>;

export const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

/** "$1,235", or "$1,234.50" with cents. What isn't a number counts as 0. */
export const formatCurrency = (amount?: number | null, includeCents = false) => {
  const text = formatMoney(amount, includeCents);
  return /[1-9]/.test(text) ? text : text.replace('-', '');
};

/** 0.5 is "50.0%"; digits in brackets show only when they aren't zero. */
export const formatPercent = (ratio?: number | null, pattern: keyof typeof PERCENT_FORMATS = '0.0[00]%') =>
  formatNumber(ratio || 0, { style: 'percent', useGrouping: false, ...PERCENT_FORMATS[pattern] });

/** Reads "-$1,234.50" and "12.5%" (0.125). A text without a number gives null. */
export const value = (text?: string | number | null) => {
  if (typeof text === 'number') return text;
  const number = Number.parseFloat((text ?? '').replace(/[$,\s]/g, '').replace('%', 'e-2'));
  return Number.isFinite(number) ? number : null;
};

/** "(555) 123-4567", with or without the country code in front; fewer digits stay as they are. @public */
export const formatPhoneNumber = (text: unknown) => {
  const digits = (typeof text === 'string' && parsePhoneNumber(text)) || '';
  if (digits.length !== 10 && digits.length !== 11) return digits;
  return formatPhoneNumberV2(digits.slice(-10));
};

/** Its name in `Num`. */
export const constrain = clamp;

export const Num = { constrain, formatCurrency, formatPercent, value, formatPhoneNumber };

export const compareNumberAscending = (a: number, b: number) => a - b;
/** @public */
export const compareNumberDescending = (a: number, b: number) => b - a;
