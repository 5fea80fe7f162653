/*
 * Pins down the texts that the formatters give, mostly at the edges where one form changes into
 * another. Many cases are tables whose results are computed while the table is built, so an
 * exception there stops the file before its tests run. Only the test of ages replaces the clock.
 */
import dayjs, { type ManipulateType } from 'dayjs';
import {
  formatAddress,
  formatCreditReportUpdatedAt,
  formatCurrency,
  formatCurrencyString,
  formatDate,
  formatFullSsn,
  formatLargeNumber,
  formatLastUpdatedDateRealTime,
  formatMonthAbbreviation,
  formatNextUpdateDays,
  formatPercent,
  formatPhoneNumber,
  formatPhoneNumberV2,
  formatPhoneNumberWithCountryCode,
  formatUTC,
  isTruthyString,
  Num,
  parsePhoneNumberWithoutCountryCode,
  pascalCase,
  recursiveSnakeCase,
  stringifyNestedProperties,
  stripCharactersForAnalytics,
  stripHtmlEntities,
} from '.';
import { transformHtmlEntities } from './transformHtmlEntities';

// With one decimal place, millions begin at 1e6 times 0.99995, which is 999,950. One less is still
// 999.949K and is cut to 999.9K.
it.each([
  [formatCurrency(1234.5), '$1,235'],
  [formatCurrency(-1234.5, true), '-$1,234.50'],
  [formatCurrency(-0.4), '$0'],
  [formatCurrency(Number.NaN), '$0'],
  [formatLargeNumber(999), '999'],
  [formatLargeNumber(12.34), '12.3'],
  [formatLargeNumber(1_500), '1.5K'],
  [formatLargeNumber(1_250), '1.3K'],
  [formatLargeNumber(2_000_000), '2M'],
  [formatLargeNumber(1_200_000, 0, 0), '1M'],
  [formatLargeNumber(999_949), '999.9K'],
  [formatLargeNumber(999_950), '1M'],
  [formatLargeNumber(999_999, 1_000_000), '999,999'],
  [formatLargeNumber(null), '0'],
  [formatCurrencyString(-2_500), '-$2.5K'],
  [formatCurrencyString(50_000, { minimum: 100_000 }), '$50,000'],
  [formatCurrencyString(-1_234.5, { shouldAbbreviate: false }), '-$1,234.50'],
  [formatCurrencyString(1_200, { shouldAddNegativeSignToValue: true }), '-$1.2K'],
  [formatCurrencyString(-1_200, { shouldAddNegativeSignToValue: true }), '$1.2K'],
  [formatCurrencyString(null), '$--'],
  [formatCurrencyString(null, { nilPlaceholder: '' }), '$0'],
  [Num.formatPercent(0.5), '50.0%'],
  [Num.formatPercent(0.12345), '12.345%'],
  [Num.formatPercent(0.456, '0%'), '46%'],
  [formatPercent(12.3), '12.30%'],
])('writes amounts: %s', (text, expected) => expect(text).toBe(expected));

// The percent sign is turned into an exponent: "12.3%" is parsed as "12.3e-2", which is 0.123. A
// lone "$" leaves an empty text and so null.
it.each([
  ['$1,234.50', 1234.5],
  ['-$5', -5],
  ['.5', 0.5],
  ['12.3%', 0.123],
  ['$', null],
  [7, 7],
])('reads %s', (text, expected) => expect(Num.value(text)).toBe(expected));

it.each([
  [formatPhoneNumber, ['(', '(5', '(555) - 1', '(555) - 123 - 4567']],
  [formatPhoneNumberWithCountryCode, ['', '+1 (5', '+1 (555) 1', '+1 (555) 123 - 4567']],
  [formatPhoneNumberV2, ['', '(5', '(555) 1', '(555) 123-4567']],
])('lays a phone number out while it is typed: %p', (format, expected) => {
  // The inputs have 0, 1, 4 and 12 digits; those after the tenth are dropped.
  expect(['', '5', '5551', '555123456789'].map(format)).toEqual(expected);
  // Formatting a finished text again must not change it, because the text already laid out comes
  // back with the next key typed. The "+1" in front must not be added twice.
  expect(format(expected[3])).toBe(expected[3]);
});

it('reads phone numbers that come with a country code', () => {
  expect(parsePhoneNumberWithoutCountryCode('15551234567')).toBe('5551234567');
  // Eleven digits remain, of which the last ten are laid out; five digits match neither length and
  // come back bare.
  expect(Num.formatPhoneNumber('+1 555 123 4567')).toBe('(555) 123-4567');
  expect(Num.formatPhoneNumber('12345')).toBe('12345');
});

// Each row sits beside a limit. -5 minutes lies in the future and counts as 0, and 59 minutes are
// 0 full hours for the report but 59 minutes for the update.
it.each<[number, ManipulateType, string, string]>([
  [-5, 'minute', 'just now', 'Updated just now'],
  [59, 'minute', 'just now', 'Updated 59m ago'],
  [23, 'hour', '23h ago', 'Updated 23h ago'],
  [24, 'hour', '1d ago', 'Updated 1d ago'],
  [34, 'day', '4 weeks ago', 'Updated 34d ago'],
  [35, 'day', '1 month ago', 'Updated 35d ago'],
  [366, 'day', '1y ago', 'Updated 1y ago'],
])('says how long ago %d %s is', (count, unit, reportAge, lastUpdate) => {
  // In a month without a change of the clocks.
  jest.useFakeTimers({ now: new Date(2023, 6, 20, 12) });
  // Taken after the clock is frozen, so that the formatters measure from the very same moment.
  const date = dayjs().subtract(count, unit).toDate();
  expect(formatCreditReportUpdatedAt(date)).toBe(reportAge);
  expect(formatLastUpdatedDateRealTime(date)).toBe(lastUpdate);
  jest.useRealTimers();
});

it('writes dates as the calendar has them', () => {
  // dayjs reads a date without a time as local midnight, so the day holds in every time zone.
  expect(formatDate('2021-03-03')).toBe('March 3rd, 2021');
  expect(formatMonthAbbreviation('2021-03-01')).toBe('MAR');
  const midnight = new Date('2021-03-01T00:00:00Z');
  // West of Greenwich this moment still falls on February 28. `formatUTC` cuts off the "Z", so the
  // UTC clock time is read as if it were local and the day stays March 1.
  expect(formatUTC(midnight, 'MMM d, yyyy')).toBe('Mar 1, 2021');
  expect(formatUTC(midnight, "MMM ''yy")).toBe("Mar '21");
  expect(formatUTC(midnight, 'yyyy-MM-dd')).toBe('2021-03-01');
  expect(formatNextUpdateDays(0)).toBe('Next update soon');
  // NaN is a number to `typeof`, so it needs its own check to give null.
  expect(formatNextUpdateDays(Number.NaN)).toBeNull();
});

it('prepares names and texts for analytics', () => {
  expect(['Creditor type', '30 Delinq', 'RESTAURANTS', 'credit_cards', ''].map(pascalCase)).toEqual([
    'CreditorType',
    '30Delinq',
    'Restaurants',
    'CreditCards',
    '',
  ]);
  const date = new Date();
  // The Date must pass through whole: taken apart into entries, it would lose its value.
  expect(recursiveSnakeCase({ formName: [{ isValid: null }], sentAt: date })).toEqual({
    form_name: [{ is_valid: null }],
    sent_at: date,
  });
  // Only lists and records become JSON; a plain text gets no quotes around it.
  expect(stringifyNestedProperties({ a: { b: 1 }, c: [1], d: 'x' })).toEqual({ a: '{"b":1}', c: '[1]', d: 'x' });
  // Entities are decoded first, so "&eacute;" becomes a letter outside ASCII and is then dropped.
  // The emoji lies above U+FFFF, where the pattern doesn't reach.
  expect(stripHtmlEntities('Caf&eacute; &amp; “bar” 🎉')).toBe('Caf & bar 🎉');
  // The spaces on both sides of the "@" stay, hence two at the end.
  expect(stripCharactersForAnalytics('It\'s "A&B" (+1) @ é#')).toBe('Its A&B (+1)  ');
});

// Case and punctuation are ignored for the words true and false, so "false" in quotes is false,
// although as JSON it would be a text that counts as true. The boolean `true` fails because only
// texts are accepted.
it.each([
  [['true', 'TRUE', 'true!', '_true_', '1', '{}'], true],
  [['false', '"false"', 'yes', '0', 'null', '', true], false],
])('takes %j for %s', (values, expected) => {
  expect(values.map(isTruthyString)).toEqual(values.map(() => expected));
});

it('joins the parts of an address and of a social security number', () => {
  expect(formatAddress('IL', 'SPRINGFIELD', '123 ', '62701', 'main street')).toBe(
    '123 Main Street, Springfield, IL 62701',
  );
  // A part that is missing or empty takes its comma and space with it.
  expect(formatAddress('IL', null, '', '62701')).toBe('IL 62701');
  // The arrow keeps `map` from passing its index as the separator. Eight digits don't match and
  // stay as they are.
  expect(['123456789', '123-45-6789', '12345678'].map((text) => formatFullSsn(text))).toEqual([
    '123-45-6789',
    '123-45-6789',
    '12345678',
  ]);
});

it('decodes HTML entities', () => {
  expect(transformHtmlEntities('AT&amp;T&reg; &#39;n&#x27; more')).toBe("AT&T® 'n' more");
  expect(transformHtmlEntities(null)).toBeNull();
});
