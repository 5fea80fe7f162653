/*
 * Draws a coloured bar with a label under it, as one piece of a row that its parent lays out. It
 * sets no width, so it fills what the parent gives it. Only the outermost bands get round corners,
 * by their name and not by their place in the row.
 */
import { StyleSheet, View } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { AppText } from '../../text/AppText';
import type { ScoreBand } from './scoreBands';

interface Props {
  label: string | number;
  color: string;
  creditBucket: ScoreBand;
  /**
   * Has no effect unless shouldHighlight is set too.
   */
  isInactive?: boolean;
  /** Inactive sections step back. */
  shouldHighlight?: boolean;
}

/** One band of a gauge, over its lowest score. */
export const GaugeSection = ({ label, color, creditBucket, isInactive, shouldHighlight }: Props) => (
  <View>
    <View
      style={[
        styles.bar,
        { backgroundColor: color },
        creditBucket === 'poor' && styles.first,
        creditBucket === 'excellent' && styles.last,
        shouldHighlight && isInactive && styles.faint,
      ]}
    />
    {/* The narrowest section has room for no larger ones. */}
    <AppText automationNodeName={`${label}GaugeSection`} maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </AppText>
  </View>
);

const radius = Metrics.standardBorderRadius;

/**
 * A faint bar is 6 high with a margin of 1 above and below. That makes 8, like a full bar, so the
 * labels stay on one line.
 */
const styles = StyleSheet.create({
  bar: { height: 8 },
  first: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  last: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  faint: { height: 6, marginVertical: 1, opacity: 0.3 },
  label: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'], marginTop: Metrics.SPACING_XXS },
});
