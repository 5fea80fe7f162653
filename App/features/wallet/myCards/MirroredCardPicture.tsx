/*
 * Draws a card picture and, for an active offer, a second upside-down copy beneath it under a
 * white gradient. Both copies share SIZE, so the reflection lines up with the card. It is hidden
 * from screen readers, which would otherwise meet the same picture twice.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { DesignTokens } from '@/theme';
import { CardPicture } from '../CardPicture';
import { PYCR_CARD_IMAGE_HEIGHT, PYCR_CARD_IMAGE_WIDTH } from '../cardImageSize';
import { CARD_STATUS_ACTIVE, type PicturedOffer } from '../getCardPictureAddress';

const { white } = DesignTokens.colors;
/**
 * Less than the flipped picture needs: the container cuts off the rest, leaving the strip nearest
 * the card's lower edge.
 */
const REFLECTION_HEIGHT = 60;
const SIZE = { width: PYCR_CARD_IMAGE_WIDTH, height: PYCR_CARD_IMAGE_HEIGHT };

/** A card on polished ground. One that is no longer offered has no reflection. */
export const MirroredCardPicture = ({ offer }: { offer: PicturedOffer }) => (
  <View style={styles.container}>
    <CardPicture offer={offer} {...SIZE} />
    {offer.status === CARD_STATUS_ACTIVE && (
      <View aria-hidden style={styles.reflection}>
        <CardPicture offer={offer} {...SIZE} style={styles.upsideDown} />
        <Fade />
      </View>
    )}
  </View>
);

/**
 * Covers the reflection with white that is half opaque at the top and solid at the bottom, so 30
 * of the 60 points down it is 75% opaque.
 */
function Fade() {
  // Every drawing of a page shares its ids.
  const id = `fade-${useId()}`;
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset="0%" stopColor={white} stopOpacity={0.5} />
          <Stop offset="100%" stopColor={white} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  reflection: { height: REFLECTION_HEIGHT, overflow: 'hidden' },
  upsideDown: { transform: [{ scaleY: -1 }] },
});
