import { type ImageStyle, type ImageURISource, PixelRatio, type StyleProp, StyleSheet } from 'react-native';
import { apiConfig } from '@/sdk/apiConfig';

interface ConvertOptions {
  /** The address of the SVG. */
  src: string;
  /** In pixels of the screen. */
  width?: number;
  height?: number;
  fit?: 'inside' | 'outside';
}

/** Where our image service hands out an SVG as a PNG: phones draw no SVG from the web. @public */
export const getImageConvertUrl = ({ src, ...settings }: ConvertOptions): string => {
  const list = Object.entries(settings).map(([name, value]) => `${name}=${value}`);
  return `${apiConfig.API.BASE_URLS.SVG_TO_PNG}/${list.join(',')}/${src}`;
};

export interface ImageAddress extends ImageURISource {
  /** How an SVG fills its size. */
  fit?: ConvertOptions['fit'];
}

/** The address of an SVG becomes that of a PNG, as sharp as its place on the screen needs. */
export const convertSvg = (source: ImageAddress, style: StyleProp<ImageStyle>): ImageAddress => {
  if (!source.uri?.toLowerCase().endsWith('svg')) return source;
  // A list of styles says nothing: the service then gives the picture's own size.
  const { width, height } = (!Array.isArray(style) && StyleSheet.flatten(style)) || {};
  return {
    ...source,
    uri: getImageConvertUrl({
      src: source.uri,
      ...toPixels('width', source.width ?? width),
      ...toPixels('height', source.height ?? height),
      ...(source.fit && { fit: source.fit }),
    }),
  };
};

const toPixels = (name: 'width' | 'height', size: unknown) =>
  typeof size === 'number' ? { [name]: PixelRatio.getPixelSizeForLayoutSize(size) } : {};
