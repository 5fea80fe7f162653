/*
 * Makes logos for institutions, either from a name or from a generic line drawing. A name yields
 * initials and a background colour, both computed from its letters alone, so the same name gives
 * the same logo without anything being stored.
 */
import { DesignTokens } from '@/theme/designTokens';
import { type Picture, picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * The position in this list decides the colour, so adding, removing or reordering entries
 * recolours institutions.
 */
const BACKGROUNDS = [
  colors['blue-dark'],
  colors['green-dark'],
  colors.blue,
  colors['red-dark'],
  colors.green,
  colors['neutral-darker'],
];

/** "Bank of America" is "BA", "Chase" is "C". */
export function initialsOf(name: string): string {
  // Only a lowercase "of" is dropped, and a name without letters or digits gives an empty string.
  return name
    .split(/[^\p{L}\p{N}]+/u)
    .filter((word) => word && word !== 'of')
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');
}

const backgroundOf = (name: string) => {
  // "Chase" adds up to 484, and 484 % 6 is 4, the green.
  const sum = Array.from(name).reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return BACKGROUNDS[sum % BACKGROUNDS.length];
};

const badge = (name: string) =>
  `<rect width="40" height="40" rx="8" fill="${backgroundOf(name)}"/>` +
  `<text x="20" y="26" text-anchor="middle" font-family="sans-serif" font-size="17" font-weight="700" fill="${colors.white}">${initialsOf(name)}</text>`;

/** The mark of an institution without a logo of its own: its initials on a colour that stays the same. */
export const initialsLogo = (name: string): Picture => picture(40, 40, badge(name));

/** The same with the name beside it. */
export function nameLogo(name: string): Picture {
  // The text starts at 48 and keeps 8 units after it; 11 per character is an estimate, so "Chase"
  // gets 111.
  const width = 56 + name.length * 11;
  return picture(
    width,
    40,
    `${badge(name)}<text x="48" y="26" font-family="sans-serif" font-size="16" font-weight="600" fill="${colors['neutral-darkest']}">${name}</text>`,
  );
}

/**
 * The shift by 8 centres the 24-unit drawing on the tile of 40.
 */
const generic = (shape: string, background: string, color: string) =>
  picture(
    40,
    40,
    `<rect width="40" height="40" rx="8" fill="${background}"/><g transform="translate(8 8)">${strokes(shape, color)}</g>`,
  );

const BANK = 'M4 9.5L12 4l8 5.5zM6.5 13v4M12 13v4M17.5 13v4M4 20.5h16';

export const genericBank = generic(BANK, colors['blue-lightest'], colors.blue);
export const genericBankGrey = generic(BANK, colors['neutral-lightest'], colors['neutral-dark']);
export const genericCreditCard = generic('M3 5.5h18v13H3zM3 10h18M7 14.5h3', colors['blue-lightest'], colors.blue);
export const genericInvestment = generic(
  'M4 17l5-6 4 3 7-8M15.5 6H20v4.5M4 20.5h16',
  colors['green-lightest'],
  colors.green,
);
export const genericLoan = generic(
  'M3 7h18v10H3zM14.5 12a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0',
  colors['yellow-lightest'],
  colors['yellow-dark'],
);
