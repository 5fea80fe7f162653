import { useState } from 'react';
import { formatPhoneNumber, formatPhoneNumberWithCountryCode, parsePhoneNumber } from '@/formatters';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { formattedPhoneLength, formattedPhoneLengthWithCountry } from '../forms/validators';
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';
import { useErrorReport } from './useErrorReport';

const PLAIN = { format: formatPhoneNumber, length: formattedPhoneLength, whenEntered: '(' };
const WITH_COUNTRY = {
  format: formatPhoneNumberWithCountryCode,
  length: formattedPhoneLengthWithCountry,
  whenEntered: '',
};

interface Props extends Omit<QHTextInputV2Props, 'onChangeText' | 'onBlur' | 'errorMessage'> {
  /** The number to begin with. Later values are not shown. */
  value?: string | null;
  /** Gets null until the number is complete, then the number as it is shown, and its digits when the member leaves. */
  onChangeText?: (phoneNumber: string | null) => void;
  trackErrorMessage?: (report: { errorMessage: string; phoneNumber: string; value: string }) => void;
  /** "+1 (555) 123 - 4567" in place of "(555) - 123 - 4567". */
  shouldShowCountryCode?: boolean;
}

/** The ten digits of a US number; people and autofill often put the country code before them. */
const readDigits = (text: string) => {
  const digits = parsePhoneNumber(text.replace(/^\+1/, '')) ?? '';
  return digits.length === 11 && digits.startsWith('1') ? digits.slice(1) : digits;
};

/** Put in order there, it would get back at once what the member erases behind a bracket or a blank. */
const getIsChangedInside = (before: string, text: string) =>
  Math.abs(text.length - before.length) === 1 && !before.startsWith(text) && !text.startsWith(before);

/** A US phone number, put in order while it is typed at its end, and when the member leaves. */
export function QHPhoneNumberInput({
  value,
  onChangeText,
  onFocus,
  error,
  trackErrorMessage,
  shouldShowCountryCode = false,
  ...inputProps
}: Props) {
  const [layout] = useState(shouldShowCountryCode ? WITH_COUNTRY : PLAIN);
  const [phoneNumber, setPhoneNumber] = useState(value ? layout.format(readDigits(value)) : null);
  const [hasBlurred, setHasBlurred] = useState(false);
  const ordered = phoneNumber && layout.format(readDigits(phoneNumber));
  const isComplete = ordered?.length === layout.length;

  const edit = (text: string) => {
    const digits = readDigits(text);
    if (isComplete && digits.length > 10) return;
    const formatted = layout.format(digits);
    setPhoneNumber(getIsChangedInside(phoneNumber ?? '', text) ? text : formatted);
    onChangeText?.(formatted.length < layout.length ? null : formatted);
  };

  const enter = () => {
    onFocus?.();
    if (phoneNumber === null) setPhoneNumber(layout.whenEntered);
  };

  const leave = () => {
    setHasBlurred(true);
    setPhoneNumber(ordered);
    onChangeText?.(isComplete ? parsePhoneNumber(ordered) : null);
  };

  const errorMessage = phoneNumber && !isComplete ? t('validatePhoneNumberErrorMessage') : error;
  useErrorReport(errorMessage, [error], (message) =>
    trackErrorMessage?.({ errorMessage: message, phoneNumber: phoneNumber ?? '', value: phoneNumber ?? '' }),
  );

  return (
    <QHTextInputV2
      {...inputProps}
      keyboardType={ApplicationStyles.numericKeyboardType}
      autoComplete="tel"
      textContentType="telephoneNumber"
      value={phoneNumber}
      error={hasBlurred ? errorMessage : undefined}
      onChangeText={edit}
      onFocus={enter}
      onBlur={leave}
    />
  );
}
