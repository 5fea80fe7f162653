/*
 * Shows one score with its category, and beside it the difference from the current score once a
 * simulation has a result. Everything is derived from the two props; the panel keeps no state.
 */
import { categoryForCreditScore } from 'auth-tools/transUnion';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from 'shell/announce';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { LIVE_REGION } from '@/components/text/liveRegion';
import { CREDIT_SCORE_CATEGORIES } from '@/constants/credit';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { DeltaArrow } from '../summary/DeltaArrow';

const { colors } = DesignTokens;

interface Props {
  currentCreditScore: number;
  /** Until there is one, the current score shows in grey. */
  simulatedCreditScore?: number;
}

export function ScoreContainer({ currentCreditScore, simulatedCreditScore }: Props) {
  // `??` falls back only when there is no simulated score; label and colour follow whichever score
  // is shown.
  const score = simulatedCreditScore ?? currentCreditScore;
  const isSimulated = simulatedCreditScore !== undefined;
  const color = colors[isSimulated ? 'neutral-darkest' : 'neutral-darker'];
  const { label } = CREDIT_SCORE_CATEGORIES[categoryForCreditScore(score)];

  // Speaks only simulated scores. A second run with the same outcome is spoken again, because the
  // parent clears the score in between: 700, nothing, 700.
  useEffect(() => {
    if (isSimulated) announce(`${score} ${label}`);
  }, [isSimulated, score, label]);

  // The two outer views take equal flex, so the score stays in the middle whether or not the
  // change indicator is there.
  return (
    <View {...LIVE_REGION} style={styles.panel}>
      <View style={ApplicationStyles.flex1} />
      <View style={styles.middle}>
        <AppText automationNodeName="scoreTextView" style={[styles.score, { color }]}>
          {score}
        </AppText>
        <AppText automationNodeName="scoreLabelTextView" style={[Fonts.style.titleSmall, { color }]}>
          {label}
        </AppText>
      </View>
      <View style={ApplicationStyles.flex1}>
        {isSimulated && <ScoreChangeIndicator value={score - currentCreditScore} />}
      </View>
    </View>
  );
}

/**
 * The arrow gets the signed value and the text drops the sign: 688 against 700 gives -12 for the
 * arrow and "12" beside it. `accessible` makes the two one element for screen readers.
 */
const ScoreChangeIndicator = ({ value }: { value: number }) => (
  <View {...getLegacyAutomationLabelProps('scoreChangeIndicator')} accessible style={styles.change}>
    <DeltaArrow delta={value} />
    <AppText style={creditStyles.subtitle}>{Math.abs(value)}</AppText>
  </View>
);

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', paddingVertical: Metrics.SPACING_XXXL },
  middle: { alignItems: 'center' },
  score: { ...Fonts.style.titleXl, fontSize: 48, lineHeight: 56 },
  change: { flexDirection: 'row', alignItems: 'center', marginStart: Metrics.SPACING_SMALL },
});
