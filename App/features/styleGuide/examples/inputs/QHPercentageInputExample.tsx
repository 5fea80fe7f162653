/*
 * Shows a QHPercentageInput controlled by local state: what it reports through onChangeText comes
 * back as its value, starting from null for no number.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { QHPercentageInput } from '@/components/inputs/QHPercentageInput';
import { inputStyles } from './inputStyles';

export function QHPercentageInputExample() {
  const [value, setValue] = useState<number | null>(null);
  return (
    <View style={inputStyles.column}>
      <QHPercentageInput label="Placeholder" value={value} onChangeText={setValue} />
    </View>
  );
}
QHPercentageInputExample.displayName = 'QHPercentageInput';
