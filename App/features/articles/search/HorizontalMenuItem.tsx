/*
 * Draws one choice of the menu as a pill and hands the item back when pressed, along with the id
 * of the impression around it. Which item is selected is decided by the menu.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { ImpressionContext } from '@/components/contexts';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

export interface MenuItem {
  /**
   * Identifies the choice in comparisons and events, and only the label is shown. For categories
   * it is the slug.
   */
  key: string;
  label: string;
}

interface Props {
  item: MenuItem;
  /**
   * Not used for drawing. The automation wrapper is told to take it from the props.
   */
  index: number;
  isSelected: boolean;
  onPress: (item: MenuItem, impressionId?: string) => void;
}

export const HorizontalMenuItem = configureAutomationTaxonomyNode({
  defaultBaseNodeName: 'Item',
  indexPropName: 'index',
})(function HorizontalMenuItem({ item, isSelected, onPress }: Props) {
  // Comes from the nearest wrapper, which in the menu is the item's own. A selected item is
  // disabled, so pressing it again causes no fetch and no event.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      activeOpacity={1}
      disabled={isSelected}
      hitSlop={Metrics.verticalHitSlop}
      onPress={() => onPress(item, impressionId)}
      style={[styles.pill, isSelected && styles.selectedPill]}
    >
      <SmallCapsText style={[styles.label, isSelected && styles.selectedLabel]}>{item.label}</SmallCapsText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: Metrics.SPACING_SMALL,
    paddingVertical: Metrics.SPACING_XS,
    borderRadius: 2 * Metrics.SPACING_MEDIUM,
  },
  selectedPill: { backgroundColor: colors.green },
  label: { ...Fonts.style.button, color: colors.green },
  selectedLabel: { color: colors.white },
});
