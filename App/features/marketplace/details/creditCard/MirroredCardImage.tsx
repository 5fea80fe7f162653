/*
 * Draws the card image and, if asked, a flipped copy below it that fades into white. The fade is a
 * stack of white strips, each more opaque than the one above.
 */
import { StyleSheet, View } from 'react-native';
import { inactiveCard } from '@/Images/marketplace';
import { DesignTokens } from '@/theme';
import { OfferImage } from '../../public/OfferImage';

const SIZE = { width: 295, height: 184 };
/**
 * Must stay even, as VEIL has half as many strips. At 60 there are 30, with opacities from 0.5 to
 * 0.5 + 29/58 = 1. They all differ, so they can serve as keys.
 */
const MIRROR_HEIGHT = 60;

/** From half white to white, in steps too fine to see. */
const VEIL = Array.from({ length: MIRROR_HEIGHT / 2 }, (_, step) => 0.5 + step / (MIRROR_HEIGHT - 2));

/** The card, standing on its own reflection. */
export const MirroredCardImage = ({ imageUrl, hasMirror }: { imageUrl?: string; hasMirror: boolean }) => (
  <View>
    <OfferImage automationNodeName="CardImage" uri={imageUrl} placeholder={inactiveCard} {...SIZE} />
    {hasMirror && (
      <View style={styles.mirror} aria-hidden>
        <OfferImage
          automationNodeName="MirrorCardImage"
          uri={imageUrl}
          placeholder={inactiveCard}
          style={styles.flipped}
          {...SIZE}
        />
        <View style={StyleSheet.absoluteFill}>
          {VEIL.map((opacity) => (
            <View key={opacity} style={[styles.veil, { opacity }]} />
          ))}
        </View>
      </View>
    )}
  </View>
);

/**
 * Flipping puts the card's lower edge on top, where it meets the real one; the fixed height cuts
 * off the rest.
 */
const styles = StyleSheet.create({
  mirror: { height: MIRROR_HEIGHT, overflow: 'hidden' },
  flipped: { transform: [{ scaleY: -1 }] },
  veil: { flex: 1, backgroundColor: DesignTokens.colors.white },
});
