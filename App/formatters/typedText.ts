import type { TextInputProps } from 'react-native';

const DIGIT = /\p{Nd}/u;

/** Every script has its ten digits in a row. */
const toPlainDigit = (digit: string): string => {
  const before = String.fromCodePoint(Number(digit.codePointAt(0)) - 1);
  return DIGIT.test(before) ? String((Number(toPlainDigit(before)) + 1) % 10) : '0';
};

/**
 * What a keyboard typed, in the signs that the app and its servers read. An iPhone's makes quotes round, and its number
 * pads follow its language. A password stays as it is.
 */
export const readTypedText = (
  text: string,
  { secureTextEntry, keyboardType = 'default' }: Pick<TextInputProps, 'secureTextEntry' | 'keyboardType'> = {},
) => {
  if (secureTextEntry && keyboardType === 'default') return text;
  return text
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/٫/g, '.')
    .replace(/\p{Nd}/gu, toPlainDigit);
};

/** "$75.50" for "$75,50", as many keyboards type it. In "$1,250" the comma stays. */
export const readDecimalComma = (sum: string) => sum.replace(/,(?=\d{0,2}\s*$)/, '.');
