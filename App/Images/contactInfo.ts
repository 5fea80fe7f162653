/*
 * Draws the pictures for confirming contact details. A shared base is joined with one of two
 * ready-made badges, so the verified and unverified pictures differ in the badge alone.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;
const { white, blue } = colors;
const blueLighter = colors['blue-lighter'];

const DISC = `<circle cx="70" cy="70" r="68" fill="${colors['blue-lightest']}"/>`;

/**
 * The disc's centre is fixed at (106, 100) and `mark` isn't moved, so it has to be drawn around
 * that point in the picture's own coordinates.
 */
const badge = (color: string, mark: string) => `<circle cx="106" cy="100" r="17" fill="${color}"/>${mark}`;
const CHECKED = badge(colors['green-light'], strokes('M98 100l6 6 11-12', white, 4));
const OPEN = badge(colors.yellow, strokes('M106 91v10M106 108v.500', colors['blue-dark'], 4));

/** A letter on its way. */
export const sentEmail = picture(
  140,
  140,
  `${DISC}${strokes('M16 58h16M10 70h22M18 82h14', blueLighter, 4)}
  <rect x="40" y="44" width="76" height="54" rx="7" fill="${blue}"/>${strokes('M47 53l31 23 31-23', white, 4)}${CHECKED}`,
);

/**
 * The letter overlaps the phone, and a badge appended afterwards covers the letter's lower right
 * corner.
 */
const PHONE_AND_LETTER = `${DISC}<rect x="32" y="28" width="48" height="84" rx="9" fill="${colors['blue-dark']}"/>
  <rect x="36" y="33" width="40" height="74" rx="6" fill="${white}"/>${strokes('M44 46h22M44 55h14', blueLighter, 4)}
  <rect x="58" y="64" width="54" height="38" rx="6" fill="${blue}"/>${strokes('M64 71l21 15 21-15', white, 3)}`;

export const contactInfoVerified = picture(140, 140, PHONE_AND_LETTER + CHECKED);
export const contactInfoUnverified = picture(140, 140, PHONE_AND_LETTER + OPEN);
