/*
 * Draws an icon from one of two kinds of source: a picture, which goes to React Native's `Image`,
 * or a component that draws itself from a size and a color. `BackArrow` and `Cross` are drawings
 * of the second kind, made of plain views.
 */
import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { IconProps, ImageSource } from '../types';

interface Props {
  source: ImageSource;
  /** Height; a picture file gets this width too. */
  size: number;
  color?: ColorValue;
  width?: number;
}

/**
 * A bundled picture is a number. A `memo` component is an object too, but has no `uri`, so it
 * counts as a drawing.
 */
const isFile = (source: ImageSource): source is ImageSourcePropType =>
  typeof source === 'number' || Array.isArray(source) || (typeof source === 'object' && 'uri' in source);

export function Icon({ source, size, color, width = size }: Props) {
  if (isFile(source)) {
    return <Image source={source} style={{ width, height: size }} resizeMode="contain" tintColor={color} />;
  }
  const Drawing = source;
  return <Drawing size={size} color={color} />;
}

/**
 * Two borders of a square meet in its bottom left corner; turned by 45 degrees, that corner points
 * left.
 */
export const BackArrow = ({ size, color }: IconProps) => (
  <View style={[styles.box, { width: size, height: size }]}>
    <View style={[styles.arrow, { borderColor: color }]} />
  </View>
);

export const Cross = ({ size, color }: IconProps) => (
  <View style={[styles.box, { width: size, height: size }]}>
    <View style={[styles.stroke, { backgroundColor: color, transform: [{ rotate: '45deg' }] }]} />
    <View style={[styles.stroke, { backgroundColor: color, transform: [{ rotate: '-45deg' }] }]} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  arrow: {
    width: 12,
    height: 12,
    marginLeft: 5,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
  stroke: { position: 'absolute', width: 18, height: 2, borderRadius: 1 },
});
