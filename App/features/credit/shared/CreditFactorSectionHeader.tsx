/*
 * Draws the title above a section and marks it as a header for screen readers.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Metrics } from '@/theme';
import { creditStyles } from './creditStyles';

interface Props {
  automationNodeName: string;
  children: string;
  hasSmallMarginTop?: boolean;
  hasSmallMarginBottom?: boolean;
}

/**
 * The flags are taken out of the props so that they don't reach AppText. Later styles win: with a
 * small top margin alone, the top falls from XXXL to MEDIUM and the other sides stay at MEDIUM.
 */
export const CreditFactorSectionHeader = ({ hasSmallMarginTop, hasSmallMarginBottom, ...props }: Props) => (
  <AppText
    {...props}
    accessibilityRole="header"
    style={[
      creditStyles.title,
      styles.header,
      hasSmallMarginTop && styles.smallTop,
      hasSmallMarginBottom && styles.smallBottom,
    ]}
  />
);

const styles = StyleSheet.create({
  header: { margin: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XXXL },
  smallTop: { marginTop: Metrics.SPACING_MEDIUM },
  smallBottom: { marginBottom: Metrics.SPACING_XXS },
});
