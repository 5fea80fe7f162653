/*
 * Pins down the validators by example: which values pass, which fail, and which message the member
 * then sees. Messages are compared in English and mostly through `getErrorMessageFromValidation`,
 * so `null` stands for a valid value as well as a blank one. The date tests run on a fixed clock,
 * because ages and payment dates are measured from today.
 */
import dayjs from 'dayjs';
import {
  _parseDate,
  applyValidation,
  getAgeFromBirthdateString,
  getErrorMessageFromValidation,
  type ValidationResult,
  validateAddress,
  validateBillName,
  validateBirthdate,
  validateCity,
  validateCurrency,
  validateCurrencyWithNegative,
  validateDate,
  validateDateRange,
  validateEmail,
  validateFullSsnTokens,
  validateInterestRate,
  validateLatitude,
  validateName,
  validatePassword,
  validatePaymentDue,
  validatePhoneNumber,
  validatePhoneNumberNoCountryCode,
  validatePresence,
  validateTransactionAmount,
  validateTransactionPlace,
  validateValueRange,
  validateZipCode,
} from '.';

// Each row holds a validator, then the values it must accept, then those it must refuse. Several
// refusals are near misses: "1 555123456" has the right 11 characters but one is a space, and
// "02/29/2021" has the right shape but no such day. "." and "$." are accepted because somebody may
// still be typing.
it.each<[string, (value: string) => ValidationResult, string[], string[]]>([
  ['names', validateName, ['Anne-Marie O. Neil', " D'Arcy "], ['R2', 'a,b']],
  [
    'e-mail addresses',
    validateEmail,
    ['ada.l+1@mail.example.com', '"any thing"@example.org', 'ada@[10.0.0.1]'],
    ['ada', 'ada@example', 'ada@example.c', 'ada@example.c0m', '.ada@example.com', 'a b@example.com', 'a@b@c.com'],
  ],
  ['zip codes', validateZipCode, ['94105', '941051234', '94105-1234'], ['9410', '94105-', '94105-123', '94105--1234']],
  ['addresses', validateAddress, ['1 Main St. #4', 'P.O. Box 7'], ['po box 7', '1 Main St, PO Box 7', 'Straße 1']],
  ['cities', validateCity, ['St. Paul', '29 Palms', 'Ab.'], ['A', '-Ab', 'Ab!']],
  ['phone numbers', validatePhoneNumber, ['15551234567'], ['5551234567', '1 555123456']],
  ['local phone numbers', validatePhoneNumberNoCountryCode, ['5551234567'], ['15551234567']],
  ['amounts', validateCurrency, ['$1,234.56', '12.', '.', '$.', '.5'], ['$', '1.2.3', '-5', 'a']],
  ['signed amounts', validateCurrencyWithNegative, ['-$5', '-5', '5'], ['$-5', '--5', '-']],
  ['interest rates', validateInterestRate, ['4.25', '.5'], ['0', '-1', '4.', 'abc', '']],
  ['typed dates', validateDate, ['02/29/2020', '3/5/2021'], ['02/29/2021', '13/01/2021', 'soon', '']],
])('tells right from wrong %s', (_what, validate, valid, invalid) => {
  // Comparing the leftovers with an empty list makes a failing run print the values that were
  // misjudged.
  expect(valid.filter((value) => !validate(value).isValid)).toEqual([]);
  expect(invalid.filter((value) => validate(value).isValid)).toEqual([]);
});

// A blank value and a valid one end alike here, though `validateEmail('')` is invalid and
// `validateCurrency('5')` is valid.
it('shows no error for a blank or a valid value', () => {
  expect(
    [validateEmail(''), validateEmail(), validateName('  '), validateCurrency('5')].map(getErrorMessageFromValidation),
  ).toEqual([null, null, null, null]);
  expect(getErrorMessageFromValidation(validateEmail('ada'))).toBe('Invalid email address');
  // A space and 0 are values; only '', `null` and `undefined` count as absent.
  expect(validatePresence(' ').isValid).toBe(true);
  expect(validatePresence(0).isValid).toBe(true);
});

// The results are worked out while the table is built, before a test runs. The first two rows mark
// the difference between `undefined`, which is blank and shows nothing, and `null`, which is an
// error. Values on a bound, like 5 in 1 to 5 or -90 for a latitude, must pass.
it.each([
  [validateValueRange(1, 5, undefined), null],
  [validateValueRange(1, 5, null), "Oops! Looks like that's not a valid amount."],
  [validateValueRange(1, 5, '3'), "Oops! Looks like that's not a valid amount."],
  [validateValueRange(1, null, 0), 'The amount cannot be less than $1'],
  [validateValueRange(null, 5000, 5001), 'The amount cannot be more than $5,000'],
  [validateValueRange(1, 5, 6), 'Enter an amount between $1 and $5'],
  [validateValueRange(1, 5, 5), null],
  [validateTransactionAmount(0.01), null],
  [validateTransactionAmount(null), 'Enter an amount between $0.01 and $1,000,000'],
  [validateLatitude(-90), null],
  [validateLatitude(90.5), 'Please enter a value below 90'],
  [validateLatitude('5'), "Oops! Looks like that's not a number."],
  [validateTransactionPlace('a'.repeat(200)), null],
  [validateTransactionPlace('a'.repeat(201)), 'Ah, that’s a bit long. Try something shorter.'],
])('explains what is out of range: %j', (result, message) =>
  expect(getErrorMessageFromValidation(result)).toBe(message),
);

it('wants a name of its own for each bill', () => {
  const bills = [{ id: '1', name: 'Rent' }];
  const explain = (name: string, id?: string) => getErrorMessageFromValidation(validateBillName(name, id, bills, null));
  // The first keeps the name of its own bill, the second differs in case from bill 1, and the
  // third has exactly the 50 characters allowed.
  expect([explain('Rent', '1'), explain('rent', '2'), explain('a'.repeat(50))]).toEqual([null, null, null]);
  expect(explain('Rent', '2')).toBe("That name's taken. Try something else.");
  // This name breaks two rules, and the length is reported because it is checked before the
  // characters.
  expect(explain('é'.repeat(51))).toBe("Enter a name that's less than 50 characters");
  expect(explain('Café')).toBe("Use letters, numbers and ! & ' , - . only");
});

describe('dates', () => {
  // Half past midnight, local time, on February 1st 2024: early enough to catch an age that would
  // change only later in the day.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 1, 1, 0, 30) }));
  afterEach(() => jest.useRealTimers());

  it('counts a birthday from its first minute', () => {
    expect(getAgeFromBirthdateString('2006-02-01')).toBe(18);
    // The time and zone in the text are ignored; only February 2nd is read, one day short of 18.
    expect(getAgeFromBirthdateString('2006-02-02T23:00:00Z')).toBe(17);
    expect(getAgeFromBirthdateString('02/01/2006')).toBeUndefined();
    expect(validateBirthdate('2006-02-01').isValid).toBe(true);
    // A `Date` skips the parsing of text and is judged by its local day.
    expect(validateBirthdate(new Date(2006, 1, 2)).isValid).toBe(false);
  });

  it('takes a birthdate that it cannot read for invalid', () => {
    expect(() => _parseDate('02/01/2006')).toThrow('Invalid date');
    // Text that can't be read must not pass for blank, or the member would see no error.
    expect(validateBirthdate('02/01/2006')).toMatchObject({ isValid: false, isBlank: false });
    expect(validateBirthdate('')).toMatchObject({ isValid: false, isBlank: true });
  });

  it('compares whole days', () => {
    // The upper bound is at 9:00 on purpose: 23:00 on that day must still pass.
    const explain = (value: string | Date) =>
      getErrorMessageFromValidation(validateDateRange('2024-02-01', new Date(2024, 1, 10, 9), value));
    expect([explain('2024-02-01'), explain(new Date(2024, 1, 10, 23))]).toEqual([null, null]);
    expect(explain('2024-01-31')).toBe('Please choose a date on or after Feb 1, 2024');
    expect(explain('2024-02-11')).toBe('Please choose a date on or before Feb 10, 2024');
    expect(explain('someday')).toBe('Please input a valid date');
    // `null` is an invalid bound, whereas `undefined` in the next line leaves the side open.
    expect(validateDateRange(null, undefined, '2024-02-01').errorMessage).toBe('Please input a valid date');
    expect(validateDateRange(undefined, undefined, '1999-02-01').isValid).toBe(true);
  });

  it('takes payments due within about a month', () => {
    // Written with leading zeros, which the validator's 'M/D/YYYY' reads too.
    const explain = (days: number) =>
      getErrorMessageFromValidation(validatePaymentDue(dayjs().add(days, 'day').format('MM/DD/YYYY')));
    expect([explain(-31), explain(0), explain(31)]).toEqual([null, null, null]);
    expect(explain(-32)).toBe('Please enter a date within the last 32 days');
    // A typed date means its midnight and the clock stands at 00:30, so 33 days ahead leaves 32
    // whole days, the first number refused.
    expect(explain(33)).toBe('Please enter a date within the next 32 days');
    expect(validatePaymentDue('02/30/2024').errorMessage).toBe('Please enter a valid date (MM/DD/YYYY)');
  });
});

it('names the rules that a password meets', () => {
  // Relies on the order of the keys in `validatePassword`: length, uppercase, special character.
  const rulesMetBy = (password: string) => Object.values(validatePassword(password));
  expect(rulesMetBy('abcdefgh')).toEqual([true, false, false]);
  expect(rulesMetBy('Abcdefg1')).toEqual([true, true, true]);
  // A digit satisfies the special character rule, since anything but a letter from a to z does,
  // and it has no uppercase form.
  expect(rulesMetBy('1')).toEqual([false, false, true]);
  expect(rulesMetBy('')).toEqual([false, false, false]);
});

it('wants all three groups of a social security number', () => {
  expect(validateFullSsnTokens()).toMatchObject({ isValid: false, isBlank: true });
  expect(validateFullSsnTokens(['123', '45', '6789'])).toMatchObject({ isValid: true, isBlank: false });
  // "4x" has the right length, so it is the digits that fail; the group is filled in, hence not
  // blank.
  expect(validateFullSsnTokens(['123', '4x', '6789'])).toMatchObject({ isValid: false, isBlank: false });
});

it('stops at the first failure', () => {
  // Stands second in the list and must stay uncalled once `validatePresence` has refused the empty
  // text.
  const later = jest.fn();
  expect(applyValidation([validatePresence, later], '')).toMatchObject({ isValid: false });
  expect(later).not.toHaveBeenCalled();
  // With no validators there is nothing to fail, so even an empty value passes.
  expect(applyValidation([], '')).toEqual({ isValid: true });
});
