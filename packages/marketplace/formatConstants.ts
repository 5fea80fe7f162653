import { selfNamed } from '@/constants/selfNamed';

/** @public */
export const BANKING_CD_TERM_LENGTHS = { ONE_YEAR: 'oneYear', THREE_YEAR: 'threeYear', FIVE_YEAR: 'fiveYear' } as const;

/** @public */
export const FORMATS = {
  CURRENCY: 'currency',
  CURRENCY_FRACTIONAL: 'currency-fractional',
  CURRENCY_WITH_CENTS: 'currency-with-cents',
  DECIMAL: 'decimal',
  NUMBER: 'number',
  PERCENT: 'percent',
  PERCENT_WITH_DECIMAL: 'percent-with-decimal',
  STRING: 'string',
  UNFORMATTED: 'unformatted',
} as const;

/** @public */
export const MORTGAGES_CANONICAL_DRIVERS = selfNamed('COVERAGE_AREA', 'CREDIT_SCORE', 'DOWN_PAYMENT', 'LTV');

/** @public */
export const VALUE_SIZES = { LARGE: 'large', MEDIUM: 'medium', SMALL: 'small' } as const;
