/*
 * Draws the icons, badges and larger pictures for net worth. The plain icons take the colour a
 * screen gives, while badges and scenes have theirs written into the SVG text. Path strings and
 * the house scene are shared between pictures, so an edit to one of them shows in several places.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;

const STAR = 'M12 4l2.4 5.1 5.6.7-4.1 3.9 1 5.6L12 16.6l-4.9 2.7 1-5.6L4 9.8l5.6-.7z';
/**
 * Used for the tintable `house` and, in fixed white, for `valuedHome`.
 */
const HOUSE = 'M4 11l8-7 8 7M6 9.5V20h12V9.5M10 20v-5.5h4V20';

export const house = icon(HOUSE);
export const star = icon(STAR);
export const refresh = icon('M19 12a7 7 0 1 1-2.3-5.2M17.5 3v4.5H13');

/**
 * Moving the 24-point lines by 8 centres them on the disc: 8 + 12 = 20. Both colours are fixed, so
 * a tint from the style changes nothing.
 */
const badge = (lines: string, background: string, color: string) =>
  picture(
    40,
    40,
    `<circle cx="20" cy="20" r="20" fill="${background}"/><g transform="translate(8 8)">${strokes(lines, color)}</g>`,
  );

export const selfReportedAccount = badge(
  'M4 7.5h16V19H4zM4 7.5L16 4v3.5M20 11.5h-4.5v3.5H20',
  colors['green-lightest'],
  colors.green,
);
export const selfReportedCard = badge('M3 5.5h18v13H3zM3 10h18M7 14.5h3', colors['blue-lightest'], colors.blue);
/** Marks a home whose value is estimated for us. */
export const valuedHome = badge(HOUSE, colors['red-dark'], colors.white);

/**
 * The large part has its corner at 7, 9 and the quarter at 9, 7; those 2 points each way make the
 * gap between them.
 */
export const breakdownPie = picture(
  16,
  16,
  `<path fill="${colors['green-lighter']}" d="M7 2a6.5 6.5 0 1 0 7 7H7z"/><path fill="${colors.green}" d="M9 0a7 7 0 0 1 7 7H9z"/>`,
);

const HOME_SCENE =
  `<circle cx="100" cy="80" r="76" fill="${colors['green-lightest']}"/>` +
  `<circle cx="38" cy="98" r="17" fill="${colors['green-lighter']}"/>${strokes('M38 100v32', colors['green-dark'], 3)}` +
  `<path fill="${colors['green-light']}" d="M122 38h12v26h-12z"/>` +
  `<path fill="${colors.white}" d="M62 74l38-32 38 32v58H62z"/>` +
  `<path fill="${colors.yellow}" d="M74 98h20v34H74z"/><path fill="${colors['blue-lighter']}" d="M106 92h20v20h-20z"/>` +
  strokes('M116 92v20M106 102h20', colors.white) +
  strokes('M62 74v58M138 74v58M20 132h160', colors['green-dark'], 3) +
  strokes('M52 81l48-41 48 41', colors.green, 7);

export const home = picture(200, 160, HOME_SCENE);
/**
 * The button is painted over the finished scene, across the right wall and the ground line, and
 * its white edge keeps it apart from them.
 */
export const homeAdd = picture(
  200,
  160,
  `${HOME_SCENE}<circle cx="152" cy="118" r="20" fill="${colors.green}" stroke="${colors.white}" stroke-width="4"/>` +
    strokes('M143 119l6 6 12-13', colors.white, 4),
);
