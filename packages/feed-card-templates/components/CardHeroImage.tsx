/*
 * Draws a card's large picture, with a spinner over it until loading ends and an optional caption
 * in the lower right corner.
 */
import { memo, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { DesignTokens } from '@/theme';
import type { ImagePropType } from '../records';
import { constants, fontStyles } from '../styles';
import { CardImage } from './CardImage';

interface Props {
  image: ImagePropType;
  /**
   * The frame has this height from the start, so the content below doesn't move when the picture
   * arrives or fails.
   */
  imageHeight?: number;
  caption?: string;
}

/**
 * memo compares props shallowly, so a render is skipped only while `image` is the same object.
 */
export const CardHeroImage = memo(function CardHeroImage({ image, imageHeight = 160, caption }: Props) {
  // Without an address CardImage draws nothing and never calls onLoadEnd, so a start at true would
  // leave the spinner up for good.
  const [isLoading, setLoading] = useState(!!image.url);
  return (
    <View style={[styles.frame, { height: imageHeight }]}>
      <CardImage image={image} resizeMode="cover" style={styles.picture} onLoadEnd={() => setLoading(false)} />
      {isLoading && <ActivityIndicator aria-hidden style={StyleSheet.absoluteFill} />}
      {caption ? <Text style={styles.caption}>{caption.toUpperCase()}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  // All that shows if the picture can't be had.
  frame: { backgroundColor: DesignTokens.colors['neutral-lightest'] },
  picture: { flex: 1 },
  caption: {
    ...fontStyles.bodyXs,
    position: 'absolute',
    right: constants.SPACING_XS,
    bottom: constants.SPACING_XS,
    paddingHorizontal: constants.SPACING_XS,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
