import type { ReactElement } from 'react';
import { type ColorValue, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { DesignTokens } from '@/theme/designTokens';
import { Drawing } from './Drawing';

export interface PictureProps {
  /** Height; the width follows. Without it the style says the size, or the picture has its own. */
  size?: number;
  /** For pictures of one colour. The others keep theirs. */
  color?: ColorValue;
  /** An image's style: `tintColor` and `resizeMode` mean the same here. */
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** A picture that ships with the app: a component that draws it, sharp in every size. */
export interface Picture {
  (props: PictureProps): ReactElement;
  width: number;
  height: number;
}

interface Artwork {
  width: number;
  height: number;
  shapes: string;
  ownColor: string;
}

function DrawnPicture({
  artwork,
  size,
  color,
  style,
  accessibilityLabel,
  testID,
}: PictureProps & { artwork: Artwork }) {
  const { width, height, shapes, ownColor } = artwork;
  const { tintColor, resizeMode, ...box } = StyleSheet.flatten(style) ?? {};
  const ownSize = size ? { width: (size * width) / height, height: size } : { width, height };

  return (
    <View
      style={[ownSize, box]}
      role={accessibilityLabel ? 'img' : 'presentation'}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <Drawing
        width={width}
        height={height}
        shapes={shapes}
        fit={resizeMode === 'stretch' ? 'none' : 'xMidYMid meet'}
        color={color ?? tintColor ?? ownColor}
      />
    </View>
  );
}

/** `shapes` is the inside of an SVG; what is drawn in "currentColor" takes the colour that a screen gives. */
export function picture(
  width: number,
  height: number,
  shapes: string,
  ownColor: string = DesignTokens.colors['neutral-darkest'],
): Picture {
  const artwork = { width, height, shapes, ownColor };
  return Object.assign((props: PictureProps) => <DrawnPicture {...props} artwork={artwork} />, { width, height });
}

/** A line icon on the app's 24-point grid. `solid` is the path of its filled parts. */
export function icon(lines: string, { solid, color }: { solid?: string; color?: string } = {}): Picture {
  const filled = solid ? `<path fill="currentColor" fill-rule="evenodd" d="${solid}"/>` : '';
  return picture(24, 24, strokes(lines) + filled, color);
}

/** Lines as the whole set draws them. */
export const strokes = (path: string, color = 'currentColor', width = 2) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
