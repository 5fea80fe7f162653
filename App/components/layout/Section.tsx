/*
 * Stacks an optional label, an optional link and the given rows, with borders above and below as
 * asked. The label also supplies the section's node name for UI tests, so rewording it changes
 * that name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pascalCase } from '@/formatters';
import { ApplicationStyles, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Link } from '../buttons/Link';
import { SectionLabel } from '../text/SectionLabel';

interface Props {
  children?: ReactNode;
  label?: string;
  /**
   * Off by default while the bottom border is on, so stacked sections get one line between them,
   * not two.
   */
  hasTopBorder?: boolean;
  hasBottomBorder?: boolean;
  /** A link beside the label; it needs both. */
  actionLabel?: string;
  /**
   * Called without the press event.
   */
  action?: () => void;
}

/** A group of rows of a settings screen. */
export const Section = configureAutomationTaxonomyNode({
  extractNodeNameFromProps: ({ label }: Props) => `${pascalCase(label)}Section`,
})(function Section({ children, label, hasTopBorder = false, hasBottomBorder = true, actionLabel, action }: Props) {
  // The label's wrapper is drawn even without a label: with space-between, a lone link would
  // otherwise move to the left.
  return (
    <View
      style={[
        hasTopBorder && ApplicationStyles.screen.borderTop,
        hasBottomBorder && ApplicationStyles.screen.borderBottom,
      ]}
    >
      <View style={styles.heading}>
        <View style={styles.label}>{!!label && <SectionLabel label={label} />}</View>
        {action && actionLabel ? (
          <Link onPress={() => action()} style={styles.link}>
            {actionLabel}
          </Link>
        ) : null}
      </View>
      {children}
    </View>
  );
});

/**
 * The label may shrink, so a long one gives way to the link beside it.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  link: { ...Fonts.style.bodySmall, paddingTop: Metrics.SPACING_SMALL, paddingRight: Metrics.SPACING_MEDIUM },
});
