/*
 * Checks what a member types as text: names, addresses, phone and social security numbers, bill
 * names and passwords. Most validators pair one pattern with one message through
 * `validateWithRegex`, or its variant that also fixes the length. Their message is set even when
 * the value is valid, so `isValid` and `isBlank` decide whether it counts. The patterns are shared
 * between calls and carry no `g` flag, so `test` keeps no position from one call to the next.
 */
import { getIsDuplicateBillName } from 'auth-tools/bills';
import type { Bill } from 'auth-tools/types';
import { BILL_NAME_MAX_LENGTH } from '@/constants/bills';
import { t } from '@/i18n';
import { isBlank, validateWithRegex, validateWithRegexAndLength } from './validationResult';

type Text = string | null | undefined;

/** The three groups of digits in a social security number. */
export const SSNLength1 = 3;
export const SSNLength2 = 2;
export const SSNLength3 = 4;
export const shortZipCodeLength = 5;
/**
 * Counts the hyphen, as in "94105-1234".
 */
export const longZipCodeLength = 10;
export const phoneNumberLengthNoCountry = 10;
/**
 * Taken from a sample, so that spaces and punctuation are counted: 18 characters here, 19 with the
 * country code.
 */
export const formattedPhoneLength = '(888) - 888 - 8888'.length;
export const formattedPhoneLengthWithCountry = '+1 (888) 888 - 8888'.length;
export const TRANSACTION_PLACE_MAX_LENGTH = 200;

export const numericRegex = /^\d+$/;
/**
 * Matches an empty string as well, so callers must refuse that themselves. ".5" fits, "4."
 * doesn't.
 */
export const decimalNumberRegex = /^\d*(?:\.\d+)?$/;

const NAME = /^[a-z '.-]+$/i;
/**
 * Digits and spaces may lead, as in "29 Palms", but then a letter and at least one more character
 * must follow: "A" is too short.
 */
const CITY = /^[\d ]*[a-z][a-z\d '.,-]+$/i;
const ZIP_CODE = /^\d{5}(?:-?\d{4})?$/;
/**
 * The lookahead refuses "po box" anywhere in the text, in upper or lower case.
 */
const ADDRESS_WITHOUT_PO_BOX = /^(?!.*po box)[a-z\d /@'.,#\-\\:;]+$/i;
const BILL_NAME = /^[a-z\d !&'.,-]+$/i;

const ATOM = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const QUOTED = '".+"';
/**
 * The last part takes letters only, two or more, so "example.c" and "example.c0m" fail.
 */
const HOST = String.raw`(?:[a-z\d-]+\.)+[a-z]{2,}`;
const IP_ADDRESS = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const EMAIL = new RegExp(String.raw`^(?:${ATOM}(?:\.${ATOM})*|${QUOTED})@(?:${HOST}|${IP_ADDRESS})$`, 'i');

/** In the order of the address forms' picker. */
export const states = (
  'AL AK AZ AR CA CO CT DC DE FL GA HI IA ID IL IN KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR ' +
  'PA RI SC SD TN TX UT VT VA WA WV WI WY'
).split(' ');

export const getFirstNumbericString = (text: string) => /\d+/.exec(text)?.[0] ?? '';

/**
 * Trimmed first, so spaces around a name do no harm and a name of spaces alone is blank.
 */
export const validateName = (value?: Text) => validateWithRegex(value?.trim(), NAME, t('validateNameErrorMessage'));

/**
 * Says nothing of blankness, so an empty answer shows its error at once.
 */
export const validateSecurityAnswer = (value?: Text) => ({
  isValid: !!value?.trim(),
  errorMessage: t('validateSecurityAnswer'),
});

export const validateEmail = (value?: Text) => validateWithRegex(value, EMAIL, t('validateEmailErrorMessage'));

export const validateZipCode = (value?: Text) => validateWithRegex(value, ZIP_CODE, t('validateZipCodeErrorMessage'));

export const validateAddress = (value?: Text) =>
  validateWithRegex(value, ADDRESS_WITHOUT_PO_BOX, t('validateAddressErrorMessage'));

export const validateCity = (value?: Text) => validateWithRegex(value, CITY, t('validateCityErrorMessage'));

/**
 * Gives no message: a wrong group is only marked invalid.
 */
export const validateSSNToken = (value: Text, length: number) =>
  validateWithRegexAndLength(value, numericRegex, null, length);

export const validateShortSSN = (value?: Text) => validateSSNToken(value, SSNLength3);

/**
 * A group that isn't there is checked as `undefined`, so no tokens at all means blank and invalid.
 * One empty group makes the whole number blank, even if another is wrong.
 */
export const validateFullSsnTokens = (tokens?: readonly Text[] | null) => {
  const results = [SSNLength1, SSNLength2, SSNLength3].map((length, index) =>
    validateSSNToken(tokens?.[index], length),
  );
  return {
    isValid: results.every(({ isValid }) => isValid),
    isBlank: results.some(({ isBlank }) => isBlank),
    errorMessage: null,
  };
};

/**
 * Eleven digits with the country code, which isn't compared with any particular one. Spaces and
 * punctuation must be gone by now.
 */
export const validatePhoneNumber = (value?: Text) =>
  validateWithRegexAndLength(value, numericRegex, t('validatePhoneNumberErrorMessage'), 1 + phoneNumberLengthNoCountry);

export const validatePhoneNumberNoCountryCode = (value?: Text) =>
  validateWithRegexAndLength(value, numericRegex, t('validatePhoneNumberErrorMessage'), phoneNumberLengthNoCountry);

export const numericFieldValidator = (value?: Text) =>
  validateWithRegex(value, decimalNumberRegex, t('numericWithoutSpecialCharactersError'));

type Bills = readonly Bill[] | null | undefined;

export const validateBillName = (name: Text, id?: string, myBills?: Bills, stagedBills?: Bills) => {
  // Also narrows `name` to a string, which the length check below relies on.
  if (isBlank(name)) return { isValid: false, isBlank: true, errorMessage: null };
  if (name.length > BILL_NAME_MAX_LENGTH) {
    const errorMessage = t('billNameLengthError', { maxLength: BILL_NAME_MAX_LENGTH });
    return { isValid: false, isBlank: false, errorMessage };
  }
  // `id` says which bill the name is for, so that a bill can keep its own name.
  if (getIsDuplicateBillName({ name, id, myBills, stagedBills })) {
    return { isValid: false, isBlank: false, errorMessage: t('duplicateNameError') };
  }
  return validateWithRegex(name, BILL_NAME, t('alphanumericWithoutSpecialCharactersError'));
};

export const validateTransactionPlace = (value?: Text) => {
  if (isBlank(value)) return { isValid: false, isBlank: true, errorMessage: null };
  // Exactly the maximum still passes.
  const isValid = value.length <= TRANSACTION_PLACE_MAX_LENGTH;
  return { isValid, isBlank: false, errorMessage: isValid ? null : t('transactionPlaceLengthError') };
};

/** Which rules for a new password are met. */
export const validatePassword = (password?: Text) => ({
  minCharsSatisfied: !!password && password.length >= 8,
  uppercaseSatisfied: !!password && password !== password.toLowerCase(),
  specialCharSatisfied: !!password && /[^a-z]/i.test(password),
});
