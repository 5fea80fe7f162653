/*
 * Builds marketplace pictures from SVG text that `picture` and `icon` turn into components. The
 * theme's colours are written into that text once, when the module loads. The two awards share
 * `rosette`, which draws ribbons, medal and ring and lays the caller's mark on top.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * Drawn on the 24-point grid, so it serves both as an icon's filled part and as the mark on a
 * medal.
 */
const STAR = 'M12 3l2.7 5.7 6.3.8-4.6 4.3 1.2 6.2-5.6-3-5.6 3 1.2-6.2L3 9.5l6.3-.8z';

/** Stands for a card whose own picture isn't there. */
export const inactiveCard = picture(
  320,
  202,
  `<rect width="320" height="202" rx="14" fill="${colors['neutral-lighter']}"/>
<g fill="${colors['neutral-lightest']}"><rect x="26" y="72" width="46" height="34" rx="6"/><rect x="26" y="160" width="130" height="12" rx="6"/><circle cx="274" cy="164" r="16"/></g>`,
);

/**
 * Green is no more than the default here: the star is filled with "currentColor", so a `color` or
 * `tintColor` from the screen replaces it.
 */
export const star = icon('', { solid: STAR, color: colors.green });
export const forwardArrow = icon('M4 12h16M14 6l6 6-6 6', { color: colors.blue });

/** Ends a row of offers. */
export const seeMore = picture(
  96,
  96,
  `<circle cx="48" cy="48" r="48" fill="${colors['blue-lightest']}"/>${strokes('M31 48h34M52 35l13 13-13 13', colors.blue, 3.5)}`,
);

/** A medal on two ribbons, with a mark of the 24-point grid in it. */
const rosette = (medal: string, ribbons: string, mark: string) =>
  picture(
    35,
    42,
    `<path fill="${ribbons}" d="M9 24l-4 15 6.5-2.5 4 5.5 2-9 2 9 4-5.5L30 39l-4-15z"/><circle cx="17.5" cy="16" r="15" fill="${medal}"/>
<circle cx="17.5" cy="16" r="12" fill="none" stroke="${ribbons}"/><g transform="translate(8.5 7) scale(.75)">${mark}</g>`,
  );

/**
 * The mark's centre, 12 and 12, lands on the medal's: 8.5 + 12 × .75 = 17.5 and 7 + 12 × .75 = 16.
 */
export const bestOfAward = rosette(colors.green, colors['green-lighter'], `<path fill="${colors.white}" d="${STAR}"/>`);
export const blueRibbon = rosette(
  colors.blue,
  colors['blue-lighter'],
  strokes('M5 12.5l4.5 4.5L19 7.5', colors.white, 3),
);

export const walletWithCards = picture(
  40,
  40,
  `<rect x="8" y="6" width="22" height="14" rx="2" fill="${colors['blue-light']}" transform="rotate(-12 19 13)"/>
<rect x="11" y="9" width="22" height="14" rx="2" fill="${colors.yellow}"/><rect x="4" y="14" width="32" height="21" rx="4" fill="${colors.green}"/>
<rect x="25" y="20.5" width="13" height="8" rx="3" fill="${colors['green-lighter']}"/><circle cx="29.5" cy="24.5" r="1.6" fill="${colors['green-dark']}"/>`,
);
