/*
 * Draws a small arrow for a change in score, with icon, label and node name all chosen by the sign
 * of the change.
 */
import { StyleSheet } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { Metrics } from '@/theme';

/** Green for a score that rose, red for one that fell. */
export function DeltaArrow({ delta }: { delta: number }) {
  // An unchanged score gets no arrow, and its end margin goes with it.
  if (delta === 0) return null;
  const isUp = delta > 0;
  return (
    <QHImage
      automationNodeName={isUp ? 'upArrow' : 'downArrow'}
      accessibilityLabel={t(isUp ? 'changeUp' : 'changeDown')}
      source={isUp ? GLOBAL_ICONS.upArrowGreen : GLOBAL_ICONS.downArrowRed}
      style={styles.arrow}
    />
  );
}

const styles = StyleSheet.create({
  arrow: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, marginEnd: Metrics.SPACING_XXS },
});
