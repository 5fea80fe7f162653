/*
 * Shows a QHPhoneNumberInput with the value it reports printed above it. The value is held as a
 * string or null, and String makes the initial null visible as "null".
 */
import { useState } from 'react';
import { View } from 'react-native';
import { QHPhoneNumberInput } from '@/components/inputs/QHPhoneNumberInput';
import { AppText } from '@/components/text/AppText';
import { inputStyles } from './inputStyles';

export function QHPhoneNumberInputExample() {
  const [value, setValue] = useState<string | null>(null);
  return (
    <View style={inputStyles.column}>
      <AppText style={inputStyles.text}>Phone: {String(value)}</AppText>
      <QHPhoneNumberInput label="Please help" value={value} onChangeText={setValue} />
    </View>
  );
}
QHPhoneNumberInputExample.displayName = 'QHPhoneNumberInput';
