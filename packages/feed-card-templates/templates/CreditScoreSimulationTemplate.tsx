/*
 * Draws a title with a tooltip, a simulated credit score change and a footer. The change is a row
 * with a description and a highlighted amount, and it is left out when the card has no result. The
 * tooltip has an action of its own, apart from the one shared by the card and its footer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DesignTokens } from '@/theme';
import { formatCreditScoreSimulationAmount } from '../cardFormatters';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardTitleWithTooltipHeader } from '../components/CardTitle';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { CreditScoreSimulationTemplatePropTypes } from '../templateProps';

const { colors } = DesignTokens;

export function CreditScoreSimulationTemplate({
  templateFields,
  handleCardAction,
}: CreditScoreSimulationTemplatePropTypes) {
  // The tooltip relies on additional information alone. The basic card's fallback to legal
  // information doesn't exist here.
  const {
    title,
    additional_information: information,
    credit_score_simulation_result: result,
    primary_cta,
    primary_action,
  } = templateFields;
  // A result without an amount is shown as a change of 0, so the row never has a description
  // without its badge.
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <CardTitleWithTooltipHeader
        title={title}
        tooltipTitle={information?.title}
        tooltipDetailsText={information?.details_text}
        onPressTooltip={reportOnPress(handleCardAction, information?.action)}
      />
      {result && (
        <View style={styles.result}>
          <Text style={styles.description}>{result.description}</Text>
          <Text style={styles.badge}>{formatCreditScoreSimulationAmount(result.amount ?? 0)}</Text>
        </View>
      )}
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} />
    </CardContainer>
  );
}

/**
 * The description takes the free width and wraps there, which keeps the badge at its natural size
 * on the right.
 */
const styles = StyleSheet.create({
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constants.SPACING_MEDIUM,
    marginHorizontal: constants.SPACING_LARGE,
    marginBottom: constants.SPACING_XL,
  },
  description: { ...fontStyles.bodySmall, flex: 1 },
  badge: {
    ...fontStyles.titleXs,
    padding: constants.SPACING_XS,
    color: colors['green-dark'],
    backgroundColor: colors['green-lightest'],
  },
});
