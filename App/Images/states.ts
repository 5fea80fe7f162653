/*
 * Draws a sad cloud with a warning mark; its eyes are lines a tenth of a point long, which round
 * ends turn into dots as wide as the stroke.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;
const { white, yellow } = colors;
const blueDark = colors['blue-dark'];

/**
 * Goes first, under the rest, and leaves 2 points free at the edges.
 */
const DISC = `<circle cx="80" cy="80" r="78" fill="${colors['blue-lightest']}"/>`;

/** A cloud that nothing comes from. */
export const cloudTrouble = picture(
  160,
  160,
  `${DISC}<path fill="${white}" stroke="${blueDark}" stroke-width="7" stroke-linejoin="round" d="M52 108a22 22 0 0 1-2-44 32 32 0 0 1 61-5 25 25 0 0 1-1 49z"/>
  ${strokes('M64 84h.1M96 84h.1', blueDark, 7)}${strokes('M72 97c4-4 12-4 16 0', blueDark, 4)}
  <circle cx="116" cy="110" r="16" fill="${yellow}"/>${strokes('M116 102v8M116 117h.1', blueDark, 4)}`,
);
