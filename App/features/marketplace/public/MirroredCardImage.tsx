/*
 * Draws a card picture and, if allowed, a flipped copy below it that fades into white. Both
 * pictures get the same address and size, so the reflection always matches the card. The copy is
 * decoration and is hidden from screen readers.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { inactiveCard } from '@/Images/marketplace';
import { DesignTokens } from '@/theme';
import { OfferImage } from './OfferImage';

const { white } = DesignTokens.colors;

interface Props {
  uri?: string;
  width: number;
  height: number;
  /** Some cards may not be shown upside down. */
  hasMirror: boolean;
}

/** A card, standing on its own reflection. */
export const MirroredCardImage = ({ hasMirror, ...image }: Props) => (
  <View style={styles.container}>
    <OfferImage automationNodeName="CardImage" placeholder={inactiveCard} {...image} />
    {hasMirror && (
      <View aria-hidden style={styles.mirror}>
        <OfferImage
          automationNodeName="MirrorCardImage"
          placeholder={inactiveCard}
          style={styles.upsideDown}
          {...image}
        />
        <Fade />
      </View>
    )}
  </View>
);

/**
 * White from half opaque at the top to solid at the bottom, laid over the flipped picture. It
 * blends in only on a white background.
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

/**
 * The flip turns the picture about its own middle, so the card's lower edge comes to the top. Of a
 * card 200 high, the mirror shows the lowest 60 and clips the rest.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  mirror: { height: 60, overflow: 'hidden' },
  upsideDown: { transform: [{ scaleY: -1 }] },
});
