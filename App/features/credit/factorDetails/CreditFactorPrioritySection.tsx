/*
 * Frames the priority part of a factor: a tinted block with an optional label, a title and
 * whatever rows the caller passes as children. It reads nothing of the items themselves, which
 * lets inquiries and accounts share the same frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import type { ItemSection } from '../shared/factorRecords';
import { CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR } from '../shared/factorSections';

const { colors } = DesignTokens;

interface Props {
  /**
   * Only the label and title are used here; the caller draws this section's items and must pass
   * them as children.
   */
  prioritySection: ItemSection;
  children: ReactNode;
}

/** The accounts or inquiries that matter most to a factor right now. */
export const CreditFactorPrioritySection = ({ prioritySection: { label, title }, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      {label ? (
        <SmallCapsText automationNodeName="Label" style={styles.label}>
          {label}
        </SmallCapsText>
      ) : null}
      <AppText automationNodeName="Title" accessibilityRole="header" style={creditStyles.title}>
        {title}
      </AppText>
    </View>
    {children}
  </View>
);

/**
 * The flex-start alignment keeps the label's background as wide as its text instead of stretching
 * it across the block, and the hidden overflow clips that background to the rounded corners.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: Metrics.SPACING_XS, backgroundColor: CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR },
  heading: {
    alignItems: 'flex-start',
    gap: Metrics.SPACING_XS,
    padding: Metrics.SPACING_MEDIUM,
    paddingBottom: Metrics.SPACING_XS,
  },
  label: {
    ...Fonts.style.titleXs,
    paddingHorizontal: Metrics.SPACING_SMALL,
    paddingVertical: Metrics.SPACING_XXS,
    borderRadius: Metrics.SPACING_SMALL,
    overflow: 'hidden',
    color: colors['blue-dark'],
    backgroundColor: colors['blue-lighter'],
  },
});
