import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Body } from '@/components/text/Body';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

interface Props<Selection> {
  selection: Selection;
  title: string;
  isSelected: boolean;
  index: number;
  onPress: (selection: Selection) => void;
}

export const FinancialAccountSelectionRadioCell = <Selection,>({
  selection,
  title,
  isSelected,
  index,
  onPress,
}: Props<Selection>) => (
  <Touchable
    automationNodeName={`FinancialAccountSelectionRadioCell${index}`}
    accessibilityRole="radio"
    aria-checked={isSelected}
    style={styles.row}
    onPress={() => onPress(selection)}
  >
    <View style={styles.ring}>{isSelected && <View style={styles.dot} />}</View>
    <Body color="neutral-darkest" style={ApplicationStyles.flex1}>
      {title}
    </Body>
  </Touchable>
);

const { green } = DesignTokens.colors;
const RING = Metrics.icons.small;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderWidth: 2,
    borderRadius: RING / 2,
    borderColor: green,
  },
  dot: { width: RING / 2, height: RING / 2, borderRadius: RING / 4, backgroundColor: green },
});
