/*
 * Draws a centred picture with a text below it and a footer button. The card has no pressable
 * container around it, so `primary_action` runs from the footer alone, which is told to leave out
 * its top divider.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CardFooter } from '../components/CardFooter';
import { CardImage } from '../components/CardImage';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { SuccessStateTemplatePropTypes } from '../templateProps';

export function SuccessStateTemplate({ templateFields, handleCardAction }: SuccessStateTemplatePropTypes) {
  const { image, body, primary_cta, primary_action } = templateFields;
  return (
    <View>
      <View style={styles.message}>
        <CardImage image={image} style={styles.picture} />
        <Text style={styles.body}>{body}</Text>
      </View>
      <CardFooter
        primaryCta={primary_cta}
        onPressPrimaryCta={reportOnPress(handleCardAction, primary_action)}
        showTopDivider={false}
      />
    </View>
  );
}

/**
 * `body` spreads the shared text style first, so that its own `textAlign` holds even if the shared
 * style sets one.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', padding: constants.SPACING_LARGE, paddingBottom: constants.SPACING_XS },
  picture: { width: 56, height: 81 },
  body: { ...fontStyles.bodyXs, textAlign: 'center' },
});
