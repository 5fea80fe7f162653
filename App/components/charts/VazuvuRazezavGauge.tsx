/*
 * Draws two neighbouring halves of a score gauge, with one marker for the current score and, if
 * there is one, a second for the projected score. Each score first gets a band from its bucket
 * name. The two bands then decide which sections stand left and right, and that side decides where
 * on the row each marker goes. GaugeMarkers and the row of sections must use the same widths, or
 * the arrows would point beside their bars.
 */
import { StyleSheet, View } from 'react-native';
import { CREDIT_SCORE_CATEGORIES } from '@/constants/credit';
import { GaugeMarkers } from './gauges/GaugeMarkers';
import { GaugeSection } from './gauges/GaugeSection';
import {
  getCreditScoreTierPercentage,
  getScoreBand,
  HORIZONTAL_GAUGE_SECTION_COLORS,
  type ScoreBand,
} from './gauges/scoreBands';

export interface CreditScoreChangeInfo {
  currentScore?: number | null;
  projectedScore?: number | null;
  currentBucket?: string | null;
  projectedBucket?: string | null;
}

/**
 * In percent of the row. Two sections take 98, so the right one begins at 51: a score halfway into
 * its band lies at 24.5 on the left and at 75.5 on the right.
 */
const SECTION_WIDTH = 49;

/** What the gauge shows when the score stays in its band. */
const SECTIONS_AROUND: Record<ScoreBand, [ScoreBand, ScoreBand]> = {
  poor: ['poor', 'average'],
  average: ['average', 'good'],
  good: ['good', 'excellent'],
  excellent: ['good', 'excellent'],
};

/** In percent of the gauge. @public */
export const getGaugeMarkerPosition = (score: number, band: ScoreBand, isInRightSection: boolean) =>
  SECTION_WIDTH * getCreditScoreTierPercentage(band, score) + (isInRightSection ? 100 - SECTION_WIDTH : 0);

/** Two bands, with the score of today and the one within reach. */
export function VazuvuRazezavGauge({ creditScoreChangeInfo: info }: { creditScoreChangeInfo: CreditScoreChangeInfo }) {
  // A missing score becomes 0, and GaugeMarkers draws no second marker for a projected score of 0.
  const currentScore = info.currentScore ?? 0;
  const projectedScore = info.projectedScore ?? 0;
  // A missing bucket goes in as 'poor'. The score decides only when a name is given that matches
  // no band.
  const current = getScoreBand(info.currentBucket ?? 'poor', currentScore);
  const projected = getScoreBand(info.projectedBucket ?? 'poor', projectedScore);
  // Different bands stand as current, then projected. When both scores share a band, both markers
  // fall into the same section: two scores in 'good' give good and excellent, with both markers on
  // the left.
  const [left, right] = current === projected ? SECTIONS_AROUND[current] : [current, projected];

  return (
    <View>
      <GaugeMarkers
        currentCreditScore={currentScore}
        currentMarkerPercentagePosition={getGaugeMarkerPosition(currentScore, current, current === right)}
        projectedCreditScore={projectedScore}
        projectedMarkerPercentagePosition={getGaugeMarkerPosition(projectedScore, projected, projected === right)}
      />
      <View style={styles.row}>
        {[left, right].map((band) => (
          <View key={band} style={styles.section}>
            <GaugeSection
              creditBucket={band}
              color={HORIZONTAL_GAUGE_SECTION_COLORS[band]}
              label={CREDIT_SCORE_CATEGORIES[band].min}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The 2 percent that the sections leave free go between them, which getGaugeMarkerPosition relies
 * on for the right section.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  section: { width: `${SECTION_WIDTH}%` },
});
