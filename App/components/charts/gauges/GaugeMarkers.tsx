/*
 * Places one or two scores with arrows along a row as wide as the gauge below it. Empty boxes with
 * widths in percent push each marker to its place, so the second box holds the distance between
 * the markers and not a position. The measured width of the row serves only to tell whether the
 * two scores would overlap, in which case their texts move apart while the arrows stay.
 */
import { StyleSheet, View } from 'react-native';
import { GLOBAL_ICONS } from '@/constants/icons';
import { clamp } from '@/formatters/Num';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { useComponentLayout } from '../../hooks';
import { QHImage } from '../../images/QHImage';
import { AppText } from '../../text/AppText';

const { colors } = DesignTokens;
/**
 * In points, unlike the positions, which are percentages. It is also the distance below which two
 * scores count as crowded.
 */
const MARKER_WIDTH = 50;
const ARROW_WIDTH = Metrics.icons.xs;

interface Props {
  currentCreditScore: number;
  currentMarkerPercentagePosition: number;
  projectedCreditScore?: number;
  projectedMarkerPercentagePosition?: number;
}

/**
 * A position that is NaN becomes 0, and scores outside their band stay at the ends of the gauge.
 */
const onGauge = (position: number) => clamp(position || 0, 0, 100);

/** The score above its place on a gauge. With a projected score the current one steps back. */
export function GaugeMarkers({
  currentCreditScore,
  currentMarkerPercentagePosition,
  projectedCreditScore = 0,
  projectedMarkerPercentagePosition = 0,
}: Props) {
  // Before the first layout the width is 0, so two markers start out as crowded until the row has
  // been measured.
  const [{ width } = { width: 0 }, onLayout] = useComponentLayout();

  // Both values default to 0, which stands for no projection.
  const hasProjection = Boolean(projectedCreditScore && projectedMarkerPercentagePosition);
  const current = onGauge(currentMarkerPercentagePosition);
  // A projected score below the current one gets a gap of 0 and shares its place, because a box
  // can't have a negative width.
  const gap = Math.round(Math.max(0, onGauge(projectedMarkerPercentagePosition) - current));
  // On a row of 300 points a gap of 10 percent is 30 points, less than a marker, so the texts move
  // apart.
  const isCrowded = hasProjection && (gap / 100) * width < MARKER_WIDTH;

  return (
    <View style={styles.row} onLayout={onLayout}>
      <View style={{ width: `${Math.round(current)}%` }} />
      <Marker score={currentCreditScore} textShift={isCrowded ? -2.3 : -1} isMuted={hasProjection} />
      {hasProjection && (
        <>
          <View style={{ width: `${gap}%` }} />
          <Marker score={projectedCreditScore} textShift={isCrowded ? 0.3 : -1} />
        </>
      )}
    </View>
  );
}

interface MarkerProps {
  score: number;
  /** In widths of the arrow. */
  textShift: number;
  isMuted?: boolean;
}

/**
 * The arrow is pulled left by half its width, so that its middle, not its edge, stands on the
 * position. The text moves on its own, by textShift times the arrow's width.
 */
const Marker = ({ score, textShift, isMuted }: MarkerProps) => (
  <View style={styles.marker}>
    <AppText
      maxFontSizeMultiplier={1.2}
      style={[styles.score, isMuted && styles.muted, { left: textShift * ARROW_WIDTH }]}
    >
      {score}
    </AppText>
    <QHImage source={isMuted ? GLOBAL_ICONS.downwardArrowGrey : GLOBAL_ICONS.downwardArrow} style={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // It takes no room in the row, so that what follows is measured from its position.
  marker: { width: MARKER_WIDTH, marginRight: -MARKER_WIDTH },
  score: { ...Fonts.style.bodyXs, fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'], marginBottom: 2 },
  muted: { fontWeight: Fonts.weight.regular, color: colors['neutral-darker'] },
  arrow: { width: ARROW_WIDTH, height: 8, left: -ARROW_WIDTH / 2, marginBottom: 6 },
});
