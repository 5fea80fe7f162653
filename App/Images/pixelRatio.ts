import { PixelRatio } from 'react-native';

/** The scales in which pictures from the web exist, from low to high. @public */
export const IMAGE_PIXEL_RATIOS_ORDERED = [1, 1.5, 2, 3, 4] as const;

/** The smallest scale of our pictures that is sharp on this screen. */
export const getImagePixelRatio = (): number =>
  IMAGE_PIXEL_RATIOS_ORDERED.find((ratio) => ratio >= PixelRatio.get()) ?? 4;
