/*
 * Draws a small centred picture with a text below it. It takes no action handler and uses a plain
 * view instead of the card container, so it can't be pressed and has to set the container's test
 * id itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CardImage } from '../components/CardImage';
import { constants, fontStyles } from '../styles';
import type { EmptyStateTemplatePropTypes } from '../templateProps';
import { TEST_IDS } from '../testIds';

export const EmptyStateTemplate = ({ templateFields: { image, body } }: EmptyStateTemplatePropTypes) => (
  <View testID={TEST_IDS.cardContainer} style={styles.card}>
    <CardImage image={image} style={styles.picture} />
    <Text style={styles.body}>{body}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: constants.SPACING_SMALL, padding: constants.SPACING_XL },
  picture: { width: 147, height: 81 },
  body: { ...fontStyles.bodyXs, textAlign: 'center' },
});
