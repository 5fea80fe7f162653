/*
 * Draws a card with the score, a status word, a sentence of comment and a gauge. The status word
 * and the gauge follow from the number, the comment from the category, so the two props have to
 * agree. The gauge shows no marker and highlights the active tier instead.
 */
import { StyleSheet, View } from 'react-native';
import { CreditScoreHorizontalGauge } from '@/components/charts/CreditScoreHorizontalGauge';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { getCreditScoreStatus } from '@/features/credit/public/getCreditScoreStatus';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { SCORE_TEXTS, type ScoreCategory } from './scoreTexts';

interface Props {
  creditScore: number;
  /**
   * Must be the category of `creditScore`, which isn't checked here: 694 with `poor` would show
   * the status of 694 above the comment for a poor score. `MomentOfDelightScreen` derives it from
   * the same number.
   */
  creditScoreCategory: ScoreCategory;
}

/** The score on a card, which lies over the screen's picture. */
export const CreditScoreBanner = ({ creditScore, creditScoreCategory }: Props) => (
  <View style={styles.card}>
    <View style={styles.score}>
      <Title size="XL">{creditScore}</Title>
      <Title size="LG">{getCreditScoreStatus(creditScore)}</Title>
    </View>
    <Body color="neutral-darker" style={styles.comment}>
      {t(SCORE_TEXTS[creditScoreCategory].comment)}
    </Body>
    <CreditScoreHorizontalGauge creditScore={creditScore} shouldShowMarker={false} shouldHighlightActiveTier />
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.raisedViewLessOpacity,
    marginTop: 2 * Metrics.SPACING_XXXXL,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    justifyContent: 'center',
    minHeight: 190,
    padding: Metrics.SPACING_LARGE,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: DesignTokens.colors.white,
  },
  score: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Metrics.SPACING_XS },
  comment: { marginBottom: Metrics.SPACING_MEDIUM },
});
