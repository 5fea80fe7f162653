/*
 * Draws a card with an icon, a title, an optional subtitle and a chevron, which calls onPress when
 * pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { Ionicons } from '@/components/images/Ionicons';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  /**
   * An empty one is turned to false before drawing, since React Native doesn't allow a bare string
   * outside a text.
   */
  subtitle?: string;
  /**
   * Drawn as it is, so the caller sets its size and colour.
   */
  Icon: ReactNode;
  onPress: () => void;
}

/**
 * The texts take the room between icon and chevron, so a long title wraps and the chevron stays at
 * the edge.
 */
export const BaseManualSelectionCell = ({ title, subtitle, Icon, onPress }: Props) => (
  <Touchable onPress={useDebouncedPress(onPress)} style={styles.card}>
    {Icon}
    <View style={ApplicationStyles.flex1}>
      <AppText style={Fonts.style.body}>{title}</AppText>
      {!!subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
    </View>
    <Ionicons name="chevron-forward" size={Metrics.icons.smaller} color={colors['neutral-light']} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.screen.border,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.largeBorderRadius,
  },
  subtitle: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
