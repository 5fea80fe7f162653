/*
 * Draws a centred message of emoji, title and body above a footer with the call to action. It
 * keeps no state: the fields come in as props, and presses go out through the host's handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { AnnouncementTemplatePropTypes } from '../templateProps';

export function AnnouncementTemplate({ templateFields, handleCardAction }: AnnouncementTemplatePropTypes) {
  const { emoji, title, body, primary_cta, primary_action } = templateFields;
  // The card and its footer button share this handler, so a press on either reports the same
  // action.
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <View style={styles.message}>
        <Text style={styles.emoji}>{emoji}</Text>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.body}>{body}</Text>
      </View>
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} showTopDivider />
    </CardContainer>
  );
}

/**
 * The body has the larger type and the title the smaller, so the title reads as a line leading up
 * to the body. The margins stay even when a text is missing, as the three elements are rendered
 * regardless.
 */
const styles = StyleSheet.create({
  message: { paddingVertical: constants.SPACING_XXL, paddingHorizontal: constants.SPACING_LARGE },
  emoji: { fontSize: 40, textAlign: 'center' },
  title: { ...fontStyles.titleSmall, marginTop: constants.SPACING_XS, textAlign: 'center' },
  body: { ...fontStyles.titleXl, marginTop: constants.SPACING_SMALL, textAlign: 'center' },
});
