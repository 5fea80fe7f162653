/*
 * Draws a centred message about a reward: an icon with a label, a text, the amount and an optional
 * explanation, above a footer. The amount is parsed and formatted by a helper that is exported as
 * well, and the card joins the result to the prefix from its data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Num } from '@/formatters';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardImage } from '../components/CardImage';
import type { ProductUnlockRewardsPropTypes } from '../records';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyleAliases, fontStyles, fontWeights } from '../styles';
import type { ProductUnlockTemplatePropTypes } from '../templateProps';

/** Whole dollars without their sign, which the card's `prefix` brings. What is no number shows nothing. @public */
export const getRewardsDisplayValue = (value: ProductUnlockRewardsPropTypes['value']) => {
  // Zero passes the test and is formatted like other amounts, where a check for truthiness would
  // have hidden it. If 25 is formatted as "$25", the result is "25", and a prefix of "Up to $"
  // makes it "Up to $25".
  const amount = Num.value(value);
  return amount === null || Number.isNaN(amount) ? '' : Num.formatCurrency(amount).replace('$', '');
};

export function ProductUnlockTemplate({ templateFields, handleCardAction }: ProductUnlockTemplatePropTypes) {
  const { icon, icon_label, body, rewards, primary_cta, primary_action } = templateFields;
  // Rewards are spread into the amount component below. Spreading null or undefined is allowed, so
  // a card without rewards renders it with no props instead of failing.
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <View style={styles.message}>
        <View style={styles.iconLine}>
          <CardImage image={icon} style={styles.icon} />
          <Text style={styles.iconLabel}>{icon_label}</Text>
        </View>
        <Text style={styles.body}>{body}</Text>
        <ProductUnlockRewardAmount {...rewards} />
      </View>
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} showTopDivider />
    </CardContainer>
  );
}

/**
 * Returns a fragment, so amount and explanation are direct children of the message view and get
 * its centring and gap. A wrapping view would take both away.
 */
const ProductUnlockRewardAmount = ({ prefix, value, explanation }: ProductUnlockRewardsPropTypes) => (
  <>
    <Text style={fontStyles.titleXl}>
      {prefix}
      {getRewardsDisplayValue(value)}
    </Text>
    {explanation ? <Text style={styles.explanation}>{explanation}</Text> : null}
  </>
);

const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    gap: constants.SPACING_SMALL,
    padding: constants.SPACING_XL,
    paddingTop: constants.SPACING_XXL,
  },
  iconLine: { flexDirection: 'row', alignItems: 'center', gap: constants.SPACING_XS },
  icon: { width: 16, height: 14 },
  iconLabel: { ...fontStyles.bodySmall, fontWeight: fontWeights.bold },
  body: { ...fontStyleAliases.cardTitle, textAlign: 'center' },
  explanation: { ...fontStyles.bodyXs, textAlign: 'center' },
});
