/*
 * Sizes for card pictures, worked out once when the module loads.
 */
import { Metrics } from '@/theme';

/** Width over height. */
export const CREDIT_CARD_IMAGE_ASPECT_RATIO = 1.6;

export const PYCR_CARD_IMAGE_WIDTH = Metrics.screenWidth - 2 * Metrics.SPACING_XXXXL;
export const PYCR_CARD_IMAGE_HEIGHT = (PYCR_CARD_IMAGE_WIDTH * 46) / 75;
