/*
 * Holds the drawings for bills, as SVG strings built once at load. Plain line drawings go through
 * `icon` as path data, while those with several colours go through `picture` as full markup with a
 * size of their own. Path pieces used more than once are kept as constants or made by a helper.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * Two half circles of radius 9, from (21, 12) to (3, 12) and back, since a single arc that ends
 * where it starts draws nothing. Whatever is appended must open with its own `M`.
 */
const CIRCLE = 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0';
/**
 * A star with four points: each curve runs from tip to tip and bends towards the centre (x, y).
 * With 68, 50 and 13 the tips lie at y 37 and 63 and at x 55 and 81.
 */
const sparkle = (x: number, y: number, size: number, color: string) =>
  `<path fill="${color}" d="M${x} ${y - size}q0 ${size} ${size} ${size}q${-size} 0 ${-size} ${size}q0 ${-size} ${-size} ${-size}q${size} 0 ${size} ${-size}z"/>`;

export const genericBill = icon('M6 3.5h12v17l-3-2-3 2-3-2-3 2zM9.5 8.5h5M9.5 12.5h5');
export const addCircle = icon(`${CIRCLE}M12 8v8M8 12h8`);
export const recurring = icon('M4.5 11V10a3 3 0 0 1 3-3H19M16 4l3 3-3 3M19.5 13v1a3 3 0 0 1-3 3H5M8 20l-3-3 3-3');
export const categoryTag = icon('M4 4h7.5l8.5 8.5-7.5 7.5L4 11.5zM8.4 8.5h.2');
export const chainLink = icon(
  'M9.5 14.5l5-5M11 6.5l1.3-1.3a4.2 4.2 0 0 1 6.5 6.5L17.5 13M13 17.5l-1.3 1.3a4.2 4.2 0 0 1-6.5-6.5L6.5 11',
);
export const envelope = icon('M3.5 5.5h17v13h-17zM4 6.5l8 6.5 8-6.5');
export const burst = icon(
  'M12 3v4M12 17v4M3 12h4M17 12h4M5.6 5.6l2.9 2.9M15.5 15.5l2.9 2.9M18.4 5.6l-2.9 2.9M8.5 15.5l-2.9 2.9',
);

/**
 * The stand is painted after the ball to cover its lower edge.
 */
export const crystalBall = picture(
  120,
  120,
  `<circle cx="60" cy="54" r="38" fill="${colors['blue-lightest']}" stroke="${colors.blue}" stroke-width="3"/>` +
    strokes('M34 50a27 27 0 0 1 18-21', colors.white, 5) +
    `<path fill="${colors['blue-dark']}" d="M36 86q24 13 48 0l8 20a3 3 0 0 1-3 4H31a3 3 0 0 1-3-4z"/>` +
    sparkle(68, 50, 13, colors['blue-light']) +
    sparkle(52, 68, 7, colors['blue-lighter']) +
    sparkle(105, 20, 8, colors.yellow) +
    sparkle(13, 78, 6, colors.yellow),
);

/** Hand-drawn pointers of the bills explainer: down at an example, and up from the upcoming to the paid bills. */
export const explainerArrowDown = picture(
  80,
  56,
  strokes('M12 6c24-5 38 3 33 13-4 7-14 2-9-5 7-8 22 6 16 36M44 42l8 9 10-7', colors.green, 2.5),
);
export const explainerArrowUp = picture(96, 96, strokes('M34 88c30-4 46-30 26-80M55 22l5-15 14 7', colors.green, 2.5));
