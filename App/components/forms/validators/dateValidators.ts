/*
 * Reads dates from stored or typed text and judges them: old enough for a member, within a range,
 * a real calendar day, or near enough to today for a payment. Birthdates go through `_parseDate`
 * and `calculateAge`, typed dates through `readTypedDate`. Comparisons are made in whole days or
 * years, and age and payment checks depend on the device's clock.
 */
import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { isBlank } from './validationResult';

// Without this plugin dayjs ignores the format that `readTypedDate` hands it.
dayjs.extend(customParseFormat);

/** Also reads "03/05/2021". */
const TYPED_DATE_FORMAT = 'M/D/YYYY';
const ADULT_AGE = 18;

/** Reads "2000-02-01", with or without a time. Noon in London is that same day nearly everywhere. */
export const _parseDate = (text: unknown): Date => {
  const parts = typeof text === 'string' && /^(\d{4})-(\d{2})-(\d{2})/.exec(text);
  if (!parts) throw new Error('Invalid date');
  const [year, month, day] = parts.slice(1).map(Number);
  // Months count from 0 in `Date.UTC`, so "2000-02-01" becomes (2000, 1, 1, 12).
  return new Date(Date.UTC(year, month - 1, day, 12));
};

const readBirthdate = (text: string) => {
  try {
    return _parseDate(text);
  } catch {
    return undefined;
  }
};

export function calculateAge(birthdate: Date): number;
export function calculateAge(birthdate?: Date | null): number | undefined;
export function calculateAge(birthdate?: Date | null) {
  if (!birthdate) return undefined;
  const today = dayjs();
  const birth = dayjs(birthdate);
  // Padded to four digits, month and day compare rightly as text. On 2024-02-01 somebody born on
  // 2006-02-02 has "0201" < "0202", hence 2024 - 2006 - 1 = 17. A birthday on February 29th counts
  // from March 1st in a common year.
  const hadBirthday = today.format('MMDD') >= birth.format('MMDD');
  return today.year() - birth.year() - (hadBirthday ? 0 : 1);
}

export const getAgeFromBirthdateString = (text?: string | null) =>
  text ? calculateAge(readBirthdate(text)) : undefined;

export const validateBirthdate = (
  value?: Date | string | null,
  errorMessage: string = t('validateBirthdateErrorMessage'),
) => {
  // Text that can't be read has no age: it is invalid but not blank, so its error is shown.
  const age = value instanceof Date ? calculateAge(value) : getAgeFromBirthdateString(value);
  return { isValid: age !== undefined && age >= ADULT_AGE, isBlank: isBlank(value), errorMessage };
};

/** Both ends pass. A bound of `undefined` leaves its side open. */
export const validateDateRange = (
  minDate: DateInput,
  maxDate: DateInput,
  value?: DateInput,
  errorMessage?: string | null,
) => {
  if (isBlank(value)) return { isValid: false, isBlank: true, errorMessage: null };
  const fail = (message: string) => ({ isValid: false, isBlank: false, errorMessage: message });

  // dayjs takes `undefined` for now, so an open side passes the validity check below; `null` makes
  // an invalid date, and the whole check fails.
  const [date, min, max] = [value, minDate, maxDate].map((input) => dayjs(input));
  if (![date, min, max].every((day) => day.isValid())) return fail(t('invalidDateError'));
  // The unit 'day' leaves the time out: 23:00 on the last day still passes when `maxDate` is 9:00
  // that day.
  if (minDate && date.isBefore(min, 'day')) {
    return fail(errorMessage ?? t('dateMinimumError', { minDate: min.format(ABBREV_FULL_DATE_FORMAT) }));
  }
  if (maxDate && date.isAfter(max, 'day')) {
    return fail(errorMessage ?? t('dateMaximumError', { maxDate: max.format(ABBREV_FULL_DATE_FORMAT) }));
  }
  return { isValid: true, isBlank: false, errorMessage: null };
};

/**
 * Drops separators and leading zeros, so "02/30/2024" gives "2,30,2024". dayjs reads it as March
 * 1st, which gives "3,1,2024", and the mismatch gives it away.
 */
const numbersIn = (text: string) => (text.match(/\d+/g) ?? []).map(Number).join();

/** A day that no calendar has, like February 30th, comes back as another one. */
const readTypedDate = (text: string, formats: readonly string[]) =>
  formats
    .map((format) => ({ format, date: dayjs(text, format) }))
    .find(({ format, date }) => date.isValid() && numbersIn(date.format(format)) === numbersIn(text))?.date;

export const validateDate = (value?: string | null, formats: readonly string[] = [TYPED_DATE_FORMAT]) => ({
  isValid: !!value && !!readTypedDate(value, formats),
  errorMessage: t('validateDateErrorMessage'),
});

/** A payment counts when it was or is due within the last or the next 31 days. */
export const validatePaymentDue = (value?: string | null) => {
  const errorMessage = t('validatePaymentDueErrorMessage');
  const date = value ? readTypedDate(value, [TYPED_DATE_FORMAT, 'YYYY-MM-DD']) : undefined;
  if (!date) return { isValid: false, errorMessage };
  // Positive for a date that has passed, negative for one to come; parts of a day are dropped.
  const daysAgo = dayjs().diff(date, 'day');
  if (daysAgo >= 32) return { isValid: false, errorMessage: t('validatePaymentDueLast32ErrorMessage') };
  if (daysAgo <= -32) return { isValid: false, errorMessage: t('validatePaymentDueNext32ErrorMessage') };
  return { isValid: true, errorMessage };
};
