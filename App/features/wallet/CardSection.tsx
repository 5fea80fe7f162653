/*
 * Stacks an optional heading and its children with even gaps, and by default draws a line on top
 * to part them from what comes before. `isLarge` widens the gaps and enlarges the heading
 * together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

interface Props {
  title?: string;
  children: ReactNode;
  /** With room for headings inside. */
  isLarge?: boolean;
  /**
   * Turn it off where no line should part this section from what is above, such as for the first
   * one.
   */
  hasRule?: boolean;
}

/** A part of what there is to know about a card. */
export const CardSection = ({ title, children, isLarge = false, hasRule = true }: Props) => (
  <View style={[styles.section, isLarge && styles.largeSection, hasRule && ApplicationStyles.screen.borderTop]}>
    {title && (
      <AppText accessibilityRole="header" style={[styles.title, isLarge && Fonts.style.title]}>
        {title}
      </AppText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: Metrics.SPACING_XS,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_MEDIUM,
  },
  largeSection: { gap: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.titleSmall, color: DesignTokens.colors['neutral-darkest'] },
});
