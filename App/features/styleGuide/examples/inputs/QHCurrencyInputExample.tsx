/*
 * Shows two QHCurrencyInputs, one for whole amounts and one with cents, each under a line with the
 * raw value it last reported.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { QHCurrencyInput } from '@/components/inputs/QHCurrencyInput';
import { AppText } from '@/components/text/AppText';
import { inputStyles } from './inputStyles';

export function QHCurrencyInputExample() {
  // Each input has a state of its own, so typing in one leaves the other alone. Null stands for no
  // amount, and String prints it as "null".
  const [value, setValue] = useState<number | null>(null);
  const [valueIncludeCents, setValueIncludeCents] = useState<number | null>(null);
  return (
    <View style={inputStyles.column}>
      <AppText style={inputStyles.text}>Value: {String(value)}</AppText>
      <QHCurrencyInput label="Rounds to whole numbers" value={value} onChangeText={(amount) => setValue(amount)} />
      <AppText style={inputStyles.text}>Value: {String(valueIncludeCents)}</AppText>
      <QHCurrencyInput
        label="Includes cents"
        includeCents
        value={valueIncludeCents}
        onChangeText={(amount) => setValueIncludeCents(amount)}
      />
    </View>
  );
}
QHCurrencyInputExample.displayName = 'QHCurrencyInput';
