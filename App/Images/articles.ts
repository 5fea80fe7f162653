/*
 * Builds a single empty-state picture from theme colours when the module loads. Its parts overlap
 * on purpose: the lens is filled with white to blot out the lines of the page beneath it, so its
 * handle and face have to come last.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

/** A glass over a page on which there is nothing to find. */
export const noArticles = picture(
  114,
  109,
  `<circle cx="54" cy="55" r="54" fill="${colors['blue-lightest']}"/>
  <rect x="26" y="20" width="52" height="68" rx="6" fill="${colors.white}"/>
  ${strokes('M36 34h32M36 45h20M36 56h14M36 67h10', colors['blue-lighter'], 4)}
  <circle cx="70" cy="60" r="20" fill="${colors.white}" stroke="${colors['blue-dark']}" stroke-width="5"/>
  ${strokes('M85 75l17 18', colors.yellow, 9)}${strokes('M64 56h.1M76 56h.1', colors['blue-dark'], 5)}${strokes('M64 68c3-4 9-4 12 0', colors['blue-dark'], 3.5)}`,
);
