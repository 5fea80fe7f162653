/*
 * Specializes CardTextInput for dollars, whole numbers and percentages by giving each a keyboard,
 * a parser and, where needed, a format. Props set after the spread win over the caller's.
 */
import { useState } from 'react';
import { isAndroid } from 'shell/platform';
import { Num } from '@/formatters';
import { CardTextInput, type CardTextInputProps, type InputValue } from './CardTextInput';

/**
 * The stored value may be typed as a string, so it is made a number before formatting.
 */
const formatDollars = (amount: InputValue) => Num.formatCurrency(Num.value(amount));
/**
 * Accepts a comma as the decimal sign: "12,5" becomes "12.5". "12." passes so that typing can go
 * on, and empty text so that the field can be cleared; ".5" and "1.2.3" are refused.
 */
const parsePercentage = (typed: string) => {
  const text = typed.replace(',', '.');
  return /^(\d+\.?\d*)?$/.test(text) ? text : null;
};

/** Holds a number, shows whole dollars. */
export const CardCurrencyInput = (props: CardTextInputProps) => (
  <CardTextInput
    {...props}
    keyboardType="numeric"
    returnKeyType="done"
    formatValue={formatDollars}
    parseFormattedValue={Num.value}
  />
);

/**
 * The undefined after the spread removes a caller's onFocusCard, so this field doesn't report its
 * focus.
 */
export const CardNumberInput = (props: CardTextInputProps) => (
  <CardTextInput
    {...props}
    keyboardType="number-pad"
    returnKeyType="done"
    parseFormattedValue={Num.value}
    onFocusCard={undefined}
  />
);

/** Holds the text as typed. The percent sign shows while the member isn't typing. */
export function CardPercentageInput(props: CardTextInputProps) {
  // During typing the sign must be gone, or it would come back in the edited text and
  // parsePercentage would refuse the edit. Tracking this takes over onFocusCard and onBlur, so a
  // caller's own handlers aren't called.
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <CardTextInput
      {...props}
      keyboardType={isAndroid ? 'numeric' : 'decimal-pad'}
      returnKeyType="done"
      formatValue={(text) => (hasFocus ? String(text) : `${text}%`)}
      parseFormattedValue={parsePercentage}
      onFocusCard={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    />
  );
}
