/*
 * Draws the name of each font family in that family, below a line without any fontFamily for
 * comparison. The names also serve as React keys and so must differ.
 */
import { Text, View } from 'react-native';
import { Metrics } from '@/theme';

const FAMILIES = ['System', 'HelveticaNeue-Bold', 'HelveticaNeue-Italic'];

/** What the phone makes of a font family's name. */
export const TypeExample = () => (
  <View style={{ padding: Metrics.SPACING_MEDIUM }}>
    <Text>Default</Text>
    {FAMILIES.map((fontFamily) => (
      <Text key={fontFamily} style={{ fontFamily }}>
        {fontFamily}
      </Text>
    ))}
  </View>
);
TypeExample.displayName = 'Font types';
