import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('jat-string-utils');

/** Making a formatter is slow, and rows of lists format an amount each. @public */
export const formatters: Record<string, Intl.NumberFormat> = {};

/** @public */
export const createMoneyFormatterHashKey = (locale = 'en-US', options: Intl.NumberFormatOptions = {}) =>
  `${locale}_${JSON.stringify(options)}`;

const canonicalLocaleOf = (locale: string) => {
  try {
    return Intl.getCanonicalLocales(locale)[0];
  } catch {
    logger.warn(`Money formatter received invalid locale ${locale} -- falling back to 'en-US'`);
    return 'en-US';
  }
};

/** An iPhone's own formatter rounds a half to the even digit, others round it up. */
const round = (amount: number, { style, maximumFractionDigits = 0 }: Intl.NumberFormatOptions) => {
  const places = maximumFractionDigits + (style === 'percent' ? 2 : 0);
  // Through the text, since 1.005 times 100 is less than 100.5.
  const size = Number(`${Math.round(Number(`${Math.abs(amount)}e${places}`))}e-${places}`);
  return Number.isNaN(size) ? amount : Math.sign(amount) * size;
};

/** "$1,235"; an amount that isn't there counts as 0. */
export const formatMoney = (
  amount?: number | null,
  withCents = false,
  currency = 'USD',
  locale = 'en-US',
  extraOptions: Intl.NumberFormatOptions = {},
) => {
  const digits = withCents ? 2 : 0;
  const options: Intl.NumberFormatOptions = {
    style: 'currency',
    currency: currency || 'USD',
    maximumFractionDigits: digits,
    minimumFractionDigits: digits,
    ...extraOptions,
  };
  const key = createMoneyFormatterHashKey(locale, options);
  formatters[key] ??= new Intl.NumberFormat(canonicalLocaleOf(locale), options);
  return formatters[key].format(round(amount || 0, options));
};
