/*
 * Judges amounts of money, rates and coordinates, and answers with a result that says whether the
 * value is valid and, for some, whether it is blank. The currency checks look at text as it is
 * typed, while the range checks want a real number and turn text down. Messages are often filled
 * in for valid values too, so they have to be read through `getErrorMessageFromValidation`.
 */
import { formatMoney } from '@/formatters/formatMoney';
import { t } from '@/i18n';
import { decimalNumberRegex } from './textValidators';
import type { ValidationResult } from './validationResult';

/** Dollars. */
export const MIN_INCOME_DOLLARS = 0;
export const MAX_INCOME_DOLLARS = 1_000_000_000_000;
/**
 * Both ends of the range pass: 1,000 is valid and 999 is not.
 */
export const MIN_PERSONAL_LOAN_AMOUNT = 1_000;
export const MAX_PERSONAL_LOAN_AMOUNT = 100_000;
export const MIN_TRANSACTION_DOLLARS = 0.01;
export const MAX_TRANSACTION_DOLLARS = 1_000_000;

type Typed = string | number | null | undefined;

/** "-$1,234.5", ".5" and, while somebody types, "12." and ".". */
const CURRENCY = /^-?\$?(?:\d[\d,]*(?:\.\d*)?|\.\d*)$/;

/**
 * An empty value is valid here; a field that must be filled in needs another check beside this
 * one.
 */
export const validateCurrencyWithNegative = (value?: string | null) => ({
  isValid: !value || CURRENCY.test(value),
  isBlank: value === '',
  errorMessage: t('invalidateAmountError'),
});

/**
 * Looking at the first character is enough, as the pattern allows a minus nowhere else: "$-5" has
 * already failed.
 */
export const validateCurrency = (value?: string | null) => {
  const result = validateCurrencyWithNegative(value);
  return { ...result, isValid: result.isValid && !value?.startsWith('-') };
};

/** `null` leaves a side open. */
export const validateValueRange = (min: number | null, max: number | null, value?: Typed): ValidationResult => {
  // Only `undefined` counts as not entered. `null` goes on to the next line and gets an error that
  // is shown.
  if (value === undefined) return { isValid: false, isBlank: true, errorMessage: null };
  if (typeof value !== 'number') return { isValid: false, isBlank: false, errorMessage: t('invalidateAmountError') };

  const isBelow = min !== null && value < min;
  const isAbove = max !== null && value > max;
  if (!isBelow && !isAbove) return { isValid: true, isBlank: false, errorMessage: null };
  return { isValid: false, isBlank: false, errorMessage: describeRange(min, max) };
};

/**
 * With both sides open nothing is out of range, so at least one bound is a number here.
 */
const describeRange = (min: number | null, max: number | null) => {
  if (max === null) return t('amountMinimumError', { amount: formatMoney(min) });
  if (min === null) return t('amountMaximumError', { amount: formatMoney(max) });
  return t('amountRangeError', { minAmount: formatMoney(min), maxAmount: formatMoney(max) });
};

export const validateIncome = (value?: Typed) => validateValueRange(MIN_INCOME_DOLLARS, MAX_INCOME_DOLLARS, value);

export const validatePersonalLoanAmount = (value?: Typed) =>
  validateValueRange(MIN_PERSONAL_LOAN_AMOUNT, MAX_PERSONAL_LOAN_AMOUNT, value);

/**
 * Only validity is taken from the range check: the message names both limits whichever was
 * crossed, and is there for a valid amount too.
 */
export const validateTransactionAmount = (value?: Typed) => ({
  isValid: validateValueRange(MIN_TRANSACTION_DOLLARS, MAX_TRANSACTION_DOLLARS, value).isValid,
  isBlank: value === undefined,
  errorMessage: t('amountRangeError', {
    minAmount: formatMoney(MIN_TRANSACTION_DOLLARS, true),
    maxAmount: formatMoney(MAX_TRANSACTION_DOLLARS),
  }),
});

/**
 * Each half catches what the other lets through: "4." is 4 as a number but fails the pattern, and
 * "" fits the pattern but counts as 0.
 */
export const validateInterestRate = (value?: Typed) => ({
  isValid: Number(value) > 0 && decimalNumberRegex.test(String(value)),
  errorMessage: t('validateRateErrorMessage'),
});

export const validateGreaterThanZero = (value: Typed, errorMessage?: string | null) => ({
  isValid: Number(value) > 0,
  errorMessage,
});

const validateNumberInRange = (value: unknown, min: number, max: number): ValidationResult => {
  // `NaN` has to be stopped here, since it is neither below nor above a bound and would pass both
  // comparisons.
  if (typeof value !== 'number' || !Number.isFinite(value)) {
    return { isValid: false, errorMessage: t('invalidNumber') };
  }
  if (value < min) return { isValid: false, errorMessage: t('invalidNumberBelowMin', { min }) };
  if (value > max) return { isValid: false, errorMessage: t('invalidNumberAboveMax', { max }) };
  return { isValid: true, errorMessage: null };
};

export const validateLatitude = (value?: unknown) => validateNumberInRange(value, -90, 90);
export const validateLongitude = (value?: unknown) => validateNumberInRange(value, -180, 180);
