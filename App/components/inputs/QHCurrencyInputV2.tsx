import { memo } from 'react';
import { Num, parseCurrency } from '@/formatters';
import { ApplicationStyles } from '@/theme';
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';

interface Props extends Omit<QHTextInputV2Props, 'value' | 'onChangeText'> {
  /** Whole dollars. The text is always made from it: the owner must give back each amount it hears. */
  value?: number | null;
  onChangeText?: (amount: number | null) => void;
}

/** A whole amount that is put in order with every digit. */
export const QHCurrencyInputV2 = memo(function QHCurrencyInputV2({ value, onChangeText, ...inputProps }: Props) {
  const edit = (text: string) => {
    const digits = parseCurrency(text);
    onChangeText?.(digits ? Number(digits) : null);
  };
  return (
    <QHTextInputV2
      trimWhitespaceOnBlur={false}
      keyboardType={ApplicationStyles.numericKeyboardType}
      maxLength={14}
      {...inputProps}
      value={value ? Num.formatCurrency(value) : null}
      onChangeText={edit}
    />
  );
});
