/*
 * Draws a bar as one view inside another, the inner one as wide as the given share of the outer,
 * and tells screen readers the same value as a whole number from 0 to 100.
 */
import { memo } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

export interface ProgressBarProps {
  /** In per cent. */
  progress: number;
  /**
   * The colour of the whole track, which shows to the right of the filled part.
   */
  unfilledColor?: ColorValue;
  filledColor?: ColorValue;
  barHeight?: number;
  /** What it measures, for screen readers. */
  accessibilityLabel?: string;
}

export const ProgressBar = memo(function ProgressBar({
  progress = 0,
  unfilledColor = colors['blue-lightest'],
  filledColor = colors['blue-lighter'],
  barHeight = Metrics.SPACING_XXS,
  accessibilityLabel = t('progress'),
}: ProgressBarProps) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      style={[styles.track, { height: barHeight, backgroundColor: unfilledColor }]}
    >
      <View
        style={[
          styles.fill,
          progress === 100 && styles.full,
          { width: `${progress}%`, height: barHeight, backgroundColor: filledColor },
        ]}
      />
    </View>
  );
});

/**
 * The track doesn't clip its content, so the fill rounds its own corners: the left ones at any
 * value, the right ones only at exactly 100. At 60 its right end is straight.
 */
const RADIUS = Metrics.smallBorderRadius;

const styles = StyleSheet.create({
  track: { width: '100%', borderRadius: RADIUS },
  fill: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  full: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
