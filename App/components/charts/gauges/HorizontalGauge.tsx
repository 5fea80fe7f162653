/*
 * Draws a row of sections, one for each tier it is given, with an optional marker for the score
 * above them. Widths and the marker position arrive ready in percent of the whole row, so the two
 * agree only if the caller derives them from the same scale.
 */
import { StyleSheet, View } from 'react-native';
import { DesignTokens } from '@/theme';
import { GaugeMarkers } from './GaugeMarkers';
import { GaugeSection } from './GaugeSection';
import { HORIZONTAL_GAUGE_SECTION_COLORS, type ScoreBand } from './scoreBands';

/**
 * Emptying the gauge greys the bars only; the marker has its own switch.
 */
export interface GaugeOptions {
  /** All grey, for a member without a score. */
  isEmptyState?: boolean;
  /**
   * Fades each section whose tier isn't the member's creditBucket.
   */
  shouldHighlightActiveTier?: boolean;
  shouldShowMarker?: boolean;
}

interface Props extends GaugeOptions {
  /**
   * Each tier may occur once, as it is the key of its section.
   */
  sections: readonly { label: string | number; tier: ScoreBand; widthPercentage: number }[];
  creditGaugeData: { markerPosition: number; creditScore: number; creditBucket: ScoreBand };
}

export const HorizontalGauge = ({
  sections,
  creditGaugeData: { markerPosition, creditScore, creditBucket },
  isEmptyState = false,
  shouldHighlightActiveTier = false,
  shouldShowMarker = true,
}: Props) => (
  <View>
    {shouldShowMarker && (
      <GaugeMarkers currentCreditScore={creditScore} currentMarkerPercentagePosition={markerPosition} />
    )}
    <View style={styles.row}>
      {sections.map(({ label, tier, widthPercentage }) => (
        <View key={tier} style={[styles.section, { width: `${widthPercentage}%` }]}>
          <GaugeSection
            label={label}
            creditBucket={tier}
            color={isEmptyState ? DesignTokens.colors['neutral-light'] : HORIZONTAL_GAUGE_SECTION_COLORS[tier]}
            shouldHighlight={shouldHighlightActiveTier}
            isInactive={tier !== creditBucket}
          />
        </View>
      ))}
    </View>
  </View>
);

/**
 * The padding lies inside the section's width, so it parts the bars without shifting them against
 * the marker.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  section: { paddingRight: 1 },
});
