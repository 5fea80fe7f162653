/*
 * Builds two square drawings from vector markup, coloured from the design tokens when the module
 * loads. Later shapes are painted over earlier ones, so their order matters: the padlock's body
 * covers the ends of its shackle.
 */
import { picture, strokes } from '@/Images/picture';
import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;
const { white, blue } = colors;
const blueDark = colors['blue-dark'];
const greenLight = colors['green-light'];

/**
 * Comes first in both drawings, as the ground under the rest. It reaches from 2 to 118 in a box of
 * 120.
 */
const DISC = `<circle cx="60" cy="60" r="58" fill="${colors['blue-lightest']}"/>`;

/** A face within the corners of a camera's frame. */
export const faceUnlock = picture(
  120,
  120,
  `${DISC}${strokes('M30 46V38a8 8 0 0 1 8-8h8M74 30h8a8 8 0 0 1 8 8v8M90 74v8a8 8 0 0 1-8 8h-8M46 90h-8a8 8 0 0 1-8-8v-8', greenLight, 5)}
  ${strokes('M48 50v6M72 50v6M61 50v14h-4M47 73c7 7 19 7 26 0', blueDark, 5)}`,
);

/** A padlock that wants a finger. */
export const padlock = picture(
  120,
  120,
  `${DISC}${strokes('M43 54V42a17 17 0 0 1 34 0v12', blueDark, 7)}
  <rect x="32" y="52" width="56" height="44" rx="8" fill="${blue}"/>
  ${strokes('M50 78v-4a10 10 0 0 1 20 0v4M56.500 82v-8a3.500 3.500 0 0 1 7 0v8', white, 3)}
  <circle cx="88" cy="92" r="13" fill="${greenLight}"/>${strokes('M82 92l4.500 4.500 8-9', white, 3.5)}`,
);
