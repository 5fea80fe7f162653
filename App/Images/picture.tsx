import type { ReactElement } from 'react';
import { type ColorValue, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { DesignTokens } from '@/components/theme/designTokens';
import { Drawing } from './Drawing';

export interface PictureProps {
  /** Height; the width follows. Without it the style says the size, or the picture has its own. */
  size?: number;
  /** For pictures of one colour. The others keep theirs. */
  color?: ColorValue;
  /** An image's style: `tintColor` and `resizeMode` mean the same here. */
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
}

/** A picture that ships with the app: a component that draws it sharp in every size. */
export interface Picture {
  (props: PictureProps): ReactElement;
  width: number;
  height: number;
}

const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', stretch: 'none' } as const;

/** `shapes` is the inside of an SVG; what is drawn in "currentColor" takes the colour that a screen gives. */
export function picture(width: number, height: number, shapes: string, ownColor?: string): Picture {
  function DrawnPicture({ size, color, style, accessibilityLabel }: PictureProps) {
    const { tintColor, resizeMode, ...box } = StyleSheet.flatten(style) ?? {};
    const ownSize = size ? { width: (size * width) / height, height: size } : { width, height };
    const fit = resizeMode === 'cover' || resizeMode === 'stretch' ? resizeMode : 'contain';

    return (
      <View
        style={[ownSize, box]}
        accessible={accessibilityLabel !== undefined}
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
      >
        <Drawing
          width={width}
          height={height}
          shapes={shapes}
          fit={FITS[fit]}
          color={color ?? tintColor ?? ownColor ?? DesignTokens.colors['neutral-darkest']}
        />
      </View>
    );
  }

  return Object.assign(DrawnPicture, { width, height });
}

/** A line icon on the app's 24-point grid. `solid` holds the path of its filled parts. */
export function icon(lines: string, { solid = '', color }: { solid?: string; color?: string } = {}): Picture {
  const stroke = 'fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';
  const filled = solid && `<path fill="currentColor" d="${solid}"/>`;
  return picture(24, 24, `<path ${stroke} d="${lines}"/>${filled}`, color);
}
