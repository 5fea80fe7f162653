/*
 * Draws its children on a row surface shaped like a chip. Selection and presses are left to that
 * surface; the pill adds the border, the padding, the paleness of a disabled chip and a shadow
 * taken from the caller's style.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { RowSurface } from '../cells/RowSurface';

interface Props extends Pick<ComponentProps<typeof RowSurface>, 'onPress' | 'isSelected'> {
  children?: ReactNode;
  /** As wide as its parent in a column, as high in a row. */
  shouldStretch?: boolean;
  /** Only its shadow counts. */
  dropshadowStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the surface as a property of its own, not through the style.
   */
  backgroundColor?: string;
  disabled?: boolean;
  hideBorder?: boolean;
}

/**
 * Keeps the shadow, `elevation` and `zIndex` of a style and drops the rest: of `{ padding: 8,
 * elevation: 2 }` only the elevation arrives. Flattening first makes nested lists work, and `??
 * {}` covers a style that flattens to nothing.
 */
const pickShadow = (style: StyleProp<ViewStyle>): ViewStyle => {
  const { elevation, boxShadow, shadowColor, shadowOpacity, shadowRadius, shadowOffset, zIndex } =
    StyleSheet.flatten(style) ?? {};
  return { elevation, boxShadow, shadowColor, shadowOpacity, shadowRadius, shadowOffset, zIndex };
};

/** A rounded chip. */
export const Pill = configureAutomationTaxonomyNode()(function Pill({
  children,
  onPress,
  isSelected,
  shouldStretch = false,
  dropshadowStyle,
  backgroundColor,
  disabled = false,
  hideBorder = false,
}: Props) {
  // Later styles win, so `borderless` must follow `pill` to set the border's width to 0.
  return (
    <RowSurface
      onPress={onPress}
      isSelected={isSelected}
      disabled={disabled}
      hitSlop={Metrics.verticalHitSlop}
      backgroundColor={backgroundColor}
      style={[
        styles.pill,
        hideBorder && styles.borderless,
        shouldStretch && styles.stretched,
        dropshadowStyle && pickShadow(dropshadowStyle),
        disabled && styles.disabled,
      ]}
    >
      {children}
    </RowSurface>
  );
});

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    paddingHorizontal: Metrics.SPACING_SMALL,
    paddingVertical: 6,
    borderWidth: Metrics.hairlineBorderWidth,
    borderColor: DesignTokens.colors['neutral-lighter'],
    borderRadius: 16,
  },
  borderless: { borderWidth: 0 },
  stretched: { alignSelf: 'stretch' },
  disabled: { opacity: Metrics.disabledOpacity },
});
