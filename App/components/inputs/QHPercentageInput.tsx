/*
 * Turns typed text into a percentage number and reports it with each edit. While typing, the text
 * holds only digits and points; on leaving, it is parsed once more and rewritten with its sign.
 */
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';
import { type NumberInputRef, useNumberText } from './useNumberText';

interface Props extends Omit<QHTextInputV2Props, 'value' | 'onChangeText' | 'onBlur' | 'ref'> {
  /** 12.5 for "12.5%". */
  value?: number | null;
  onChangeText?: (percentage: number | null) => void;
  onBlur?: (percentage: number | null, text: string) => void;
  ref?: NumberInputRef;
}

const format = (value?: number | null) => (value == null ? '' : `${value}%`);

const parse = (text: string) => {
  // `parseFloat` stops at the sign, so "12.5%" gives 12.5; an empty text gives NaN and so null.
  const percentage = Number.parseFloat(text);
  return Number.isNaN(percentage) ? null : percentage;
};

/** A percentage. The sign comes when the member leaves the field. */
export function QHPercentageInput({ value, onChangeText, onBlur, ref, ...inputProps }: Props) {
  const { input, text, setText } = useNumberText({ value, format, parse, ref });

  const edit = (typed: string) => {
    // "12,5%" becomes "12.5". A minus is dropped too.
    const digits = typed.replace(',', '.').replace(/[^\d.]/g, '');
    setText(digits);
    onChangeText?.(parse(digits));
  };
  const leave = () => {
    onBlur?.(parse(text), text);
    setText(format(parse(text)));
  };
  return (
    <QHTextInputV2 keyboardType="numeric" {...inputProps} ref={input} value={text} onChangeText={edit} onBlur={leave} />
  );
}
