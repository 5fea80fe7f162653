/*
 * Provides the frame that the details sections share: a padded block with an optional heading, a
 * tinted variant and a dividing line. Sections don't draw lines by themselves; whoever composes
 * them places the separator, and has to avoid two in a row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title?: string;
  /**
   * Applied after the section's own style, so it can change margins or turn the block into a row.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of an offer's details, within the screen's margins. */
export const OverviewSection = configureAutomationTaxonomyNode()(function OverviewSection({
  title,
  style,
  children,
}: Props) {
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
      )}
      {children}
    </View>
  );
});

/** The same on a tinted band. */
export const HighlightsSection = (props: Props) => (
  <View style={styles.band}>
    <OverviewSection {...props} automationNodeName="HighlightsSection" />
  </View>
);

/** The line between two sections. */
export const SectionSeparator = () => <View style={styles.separator} />;

/**
 * Section and separator use the same side margin, which keeps text and lines flush. The band has
 * none, so its tint runs to the edges while the section inside it stays indented.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_XL },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  band: { backgroundColor: colors['neutral-lightest'] },
  separator: {
    height: Metrics.standardBorderWidth,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    backgroundColor: colors['neutral-lighter'],
  },
});
