/*
 * Lets a member type a dollar amount freely while its owner hears a number or null. Each edit gets
 * its sign completed, is read through the decimal comma hook, checked and parsed, but the field
 * keeps the text as typed. Leaving the field runs the same check and parse, and only then swaps
 * the text for the formatted amount. The displayed error and the error report come from that same
 * check, so they agree with what was parsed.
 */
import { isAndroid } from 'shell/platform';
import { Num } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { validateCurrency, validateCurrencyWithNegative } from '../forms/validators';
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';
import { useDecimalComma } from './useDecimalComma';
import { useErrorReport } from './useErrorReport';
import { type NumberInputRef, useNumberText } from './useNumberText';

/**
 * Below `Number.MAX_SAFE_INTEGER`, so whole dollars up to here stay exact.
 */
const MAX_VALUE = 999_999_999_999_999;
/** The beginning of a negative amount. */
const MINUS = '-$';

interface Props extends Omit<QHTextInputV2Props, 'value' | 'onChangeText' | 'onBlur' | 'errorMessage' | 'ref'> {
  /** Dollars. */
  value?: number | null;
  /** Gets null while the text is no amount, and then also the text and a message. */
  onChangeText?: (amount: number | null, text?: string, errorText?: string) => void;
  onBlur?: (amount: number | null, text: string) => void;
  /** Otherwise the amount is rounded to whole dollars. */
  includeCents?: boolean;
  allowNegative?: boolean;
  /** The minus sign comes by itself, as for a debt. */
  shouldPrefillNegative?: boolean;
  maxValue?: number;
  trackErrorMessage?: (report: { errorMessage: string; formattedValue: string; value: number | null }) => void;
  ref?: NumberInputRef;
}

/** An amount of money. It stays as the member types it and is put in order when the member leaves the field. */
export function QHCurrencyInput({
  value,
  onChangeText,
  onBlur,
  includeCents = false,
  allowNegative = false,
  shouldPrefillNegative = false,
  maxValue = MAX_VALUE,
  error,
  trackErrorMessage,
  ref,
  ...inputProps
}: Props) {
  const format = (amount?: number | null) => (amount == null ? '' : Num.formatCurrency(amount, includeCents));
  const validate = allowNegative ? validateCurrencyWithNegative : validateCurrency;
  const findError = (text: string) => {
    // A bare sign is the start of an amount, not a mistake: it shows no error, though `parse`
    // still gives null for it.
    if (!text || text === MINUS) return undefined;
    if (!validate(text).isValid) return t('invalidateAmountError');
    if ((Num.value(text) ?? 0) > maxValue) return t('amountMaximumError', { amount: Num.formatCurrency(maxValue) });
    return undefined;
  };
  const parse = (text: string) => {
    if (!text || text === MINUS || findError(text)) return null;
    const amount = Num.value(text) ?? 0;
    // An amount of 12.346 becomes 12.35 with cents and 12 without.
    return includeCents ? Math.round(amount * 100) / 100 : Math.round(amount);
  };
  const { input, text: formattedValue, setText: setFormattedValue } = useNumberText({ value, format, parse, ref });
  const [shownSum, readSum, forgetComma] = useDecimalComma(formattedValue);

  // Typing "5" into the empty field gives "$5", or "-$5" with a prefilled minus. Erasing the "$"
  // of "-$" leaves "-", which must clear the field; otherwise the next rule would put "-$" back
  // and the member could never empty it.
  const completeSign = (typed: string) => {
    if (typed === '$' || typed === MINUS || (typed === '-' && formattedValue === MINUS)) return '';
    if (typed === '-' && allowNegative) return MINUS;
    return typed.length === 1 ? (allowNegative && shouldPrefillNegative ? MINUS : '$') + typed : typed;
  };

  const edit = (typed: string) => {
    const text = completeSign(typed);
    const sum = readSum(text);
    setFormattedValue(text);
    if (findError(sum)) onChangeText?.(null, text, t('invalidateAmountError'));
    else onChangeText?.(parse(sum));
  };

  // `onBlur` is called before `onChangeText`. A faulty text stays as typed so that the member can
  // correct it, and the comma is forgotten only once the formatted text has replaced it.
  const leave = (trimmed: string | undefined, typed: string) => {
    const text = trimmed ?? typed;
    const sum = readSum(text);
    const amount = parse(sum);
    onBlur?.(amount, text);
    if (findError(sum)) return onChangeText?.(null, text);
    onChangeText?.(amount);
    setFormattedValue(format(amount));
    forgetComma();
  };

  // The field's own complaint goes before the one its owner passes in.
  const errorMessage = findError(shownSum) ?? error;
  useErrorReport(errorMessage, [error, maxValue], (message) =>
    trackErrorMessage?.({ errorMessage: message, formattedValue, value: parse(shownSum) }),
  );

  return (
    <QHTextInputV2
      {...inputProps}
      ref={input}
      keyboardType={getKeyboardType(allowNegative, includeCents)}
      value={formattedValue}
      error={errorMessage}
      onChangeText={edit}
      onBlur={leave}
    />
  );
}

const getKeyboardType = (allowNegative: boolean, includeCents: boolean) => {
  // React Native has this keyboard on iOS only, so Android falls through to the numeric ones.
  if (allowNegative && !isAndroid) return 'numbers-and-punctuation';
  return includeCents ? 'numeric' : ApplicationStyles.numericKeyboardType;
};
