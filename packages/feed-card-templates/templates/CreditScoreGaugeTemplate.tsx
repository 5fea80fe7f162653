/*
 * Draws a credit score summary above a footer. The summary component isn't imported but taken from
 * a shared object of external components, and the card shrinks to its footer when that component
 * or the score is missing.
 */
import { StyleSheet } from 'react-native';
import { CardBody } from '../components/CardBody';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { externalComponents } from '../externalComponents';
import { reportOnPress } from '../reportOnPress';
import { constants, customColors } from '../styles';
import type { CreditScoreGaugeTemplatePropTypes } from '../templateProps';

export function CreditScoreGaugeTemplate({ templateFields, handleCardAction }: CreditScoreGaugeTemplatePropTypes) {
  const { credit_score, credit_score_delta_7_day, primary_cta, primary_action } = templateFields;
  // Read during render, not when the module loads, so a component put there later is still found.
  const { CreditScoreReportSummary } = externalComponents;
  // The score is tested by its type and not by truthiness, so a score of 0 is still drawn. Null in
  // the optional fields is turned into undefined, so the summary sees a single form of "missing".
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      {CreditScoreReportSummary && typeof credit_score?.score === 'number' && (
        <CardBody style={styles.body}>
          <CreditScoreReportSummary
            creditScore={credit_score.score}
            creditScoreDelta={credit_score_delta_7_day ?? undefined}
            lastUpdated={credit_score.last_update_date ?? undefined}
            nextUpdate={credit_score.next_update_date ?? undefined}
            style={styles.summary}
          />
        </CardBody>
      )}
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} showTopDivider={false} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  body: { marginTop: constants.SPACING_LARGE },
  summary: { backgroundColor: customColors['chart-background'] },
});
