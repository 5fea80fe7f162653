/*
 * Draws the score on a horizontal gauge, centred in the space its parent leaves. In the empty
 * state the sample score replaces the given one, so creditScore is then ignored, and the gauge is
 * told which case it shows.
 */
import { StyleSheet, View } from 'react-native';
import { CreditScoreHorizontalGauge } from '@/components/charts/CreditScoreHorizontalGauge';
import { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import { Metrics } from '@/theme';
import { SAMPLE_CARD_DATA } from '../public/sampleCardData';

const SAMPLE = SAMPLE_CARD_DATA[CREDIT_SCORE_CARD_TYPES.GAUGE].emptyState;

export const CreditScoreBar = ({ creditScore, isEmptyState }: { creditScore: number; isEmptyState: boolean }) => (
  <View style={styles.bar}>
    <CreditScoreHorizontalGauge
      creditScore={isEmptyState ? SAMPLE.creditScore : creditScore}
      isEmptyState={isEmptyState}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { flex: 1, justifyContent: 'center', paddingHorizontal: Metrics.SPACING_MEDIUM },
});
