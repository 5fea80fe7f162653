import { t } from '@/i18n';
import { formatNumber } from './Num';

const UNITS = [
  ['T', 1e12],
  ['B', 1e9],
  ['M', 1e6],
  ['K', 1e3],
] as const;

const abbreviate = (value: number, places: number) => {
  // What rounds to a whole unit belongs to it: 999,960 is 1M, not 1000K.
  const roundsUpFrom = 1 - 0.0005 / 10 ** places;
  const [letter, size] = UNITS.find(([, size]) => Math.abs(value) >= size * roundsUpFrom) ?? ['', 1];
  return formatNumber(value / size, { maximumFractionDigits: places, useGrouping: false }) + letter;
};

/** "1.5K" from `minimum` on, below it "1,500". */
export const formatLargeNumber = (value?: number | null, minimum = 0, places = 1) => {
  const number = value ?? 0;
  return minimum <= number ? abbreviate(number, places) : formatNumber(number, {});
};

export const formatLargeCurrencyAmount = (value?: number | null, minimum?: number) =>
  `$${formatLargeNumber(value, minimum)}`;

interface CurrencyStringOptions {
  /** The amount from which on it is abbreviated. */
  minimum?: number;
  /** Stands for an amount that isn't there; without one that counts as 0. */
  nilPlaceholder?: string | null;
  /** For debts, which are kept as positive amounts. */
  shouldAddNegativeSignToValue?: boolean;
  /** If not, all cents show. */
  shouldAbbreviate?: boolean;
  numDecimalPlacesForAbbreviatedValues?: number;
}

/** "$1.5K" */
export const formatCurrencyString = (
  value?: number | null,
  {
    minimum = 0,
    nilPlaceholder = `$${t('noDataIndicator')}`,
    shouldAddNegativeSignToValue = false,
    shouldAbbreviate = true,
    numDecimalPlacesForAbbreviatedValues = 1,
  }: CurrencyStringOptions = {},
) => {
  if (value == null && nilPlaceholder) return nilPlaceholder;
  const amount = value ?? 0;
  const size = Math.abs(amount);
  const isNegative = amount < 0 !== shouldAddNegativeSignToValue;
  const digits = shouldAbbreviate
    ? formatLargeNumber(size, minimum, numDecimalPlacesForAbbreviatedValues)
    : formatNumber(size, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  return `${isNegative ? '-$' : '$'}${digits}`;
};
