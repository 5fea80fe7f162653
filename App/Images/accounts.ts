import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

/** In place of the logo of an account that the member has hidden: an eye, struck through. */
export const hiddenAccount = picture(
  56,
  56,
  `<circle cx="28" cy="28" r="28" fill="${colors['neutral-lightest']}"/>
  ${strokes('M14 28c7-12 21-12 28 0-7 12-21 12-28 0zM24 28a4 4 0 1 0 8 0 4 4 0 1 0-8 0M17 16l22 24', colors['neutral-darker'], 2.5)}`,
);
