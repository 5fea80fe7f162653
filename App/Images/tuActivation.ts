/*
 * Draws a shield, a hot-air balloon with clouds and hills, wave headers and a fade to white.
 * `BALLOON` and `HILLS` are kept as SVG text rather than as pictures, because they are used both
 * alone and inside `balloonOverHills`. There a group moves and scales them, so their own
 * coordinates have to stay as they are in the single pictures.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;
const { white, green, yellow } = colors;
const greenLight = colors['green-light'];
const greenLighter = colors['green-lighter'];
const greenLightest = colors['green-lightest'];
const SKY = '#DEEFFF';

/** A shield with a padlock. */
export const secure = picture(
  24,
  24,
  `<path fill="${greenLightest}" stroke="${green}" stroke-width="1.5" stroke-linejoin="round" d="M12 1.500l8.500 3v7c0 5-3.500 9-8.500 11-5-2-8.500-6-8.500-11v-7z"/>
  <rect x="8" y="10.500" width="8" height="6" rx="1.200" fill="${green}"/>${strokes('M9.800 10.500V9a2.200 2.200 0 0 1 4.400 0v1.500', green, 1.5)}`,
);

/**
 * Green, white and yellow shapes, each narrower than the one before, lie on top of each other,
 * which gives five stripes from three paths. The ropes come first, so that the rim above and the
 * basket below cover their ends.
 */
const BALLOON = `${strokes('M47 118l5 18M73 118l-5 18', colors['blue-dark'], 2)}
  <path fill="${greenLight}" d="M60 2c34 0 56 24 56 52 0 28-28 46-41 64H45C32 100 4 82 4 54 4 26 26 2 60 2z"/>
  <path fill="${white}" d="M60 2c22 0 34 24 34 52 0 28-17 46-24 64H50C43 100 26 82 26 54 26 26 38 2 60 2z"/>
  <path fill="${yellow}" d="M60 2c9 0 14 24 14 52 0 28-7 46-10 64h-8c-3-18-10-36-10-64C46 26 51 2 60 2z"/>
  <rect x="43" y="115" width="34" height="7" rx="3" fill="${green}"/>
  <path fill="${colors['yellow-dark']}" d="M48 138h24l-2 16a4 4 0 0 1-4 4H54a4 4 0 0 1-4-4z"/>
  <rect x="46" y="135" width="28" height="5" rx="2.500" fill="${colors['blue-dark']}"/>`;

const cloud = (x: number, y: number, scale: number) =>
  `<path fill="${white}" transform="translate(${x} ${y}) scale(${scale})" d="M14 40a14 14 0 0 1 2-28 22 22 0 0 1 40-2 16 16 0 0 1 20 8 11 11 0 0 1 0 22z"/>`;

/**
 * `height` is that of the trunk, which ends in the middle of the crown. The whole tree is 1.62
 * times as high: with y 84 and height 20 the crown's centre is at 64 and its top at 51.6.
 */
const tree = (x: number, y: number, height: number) =>
  `<ellipse cx="${x}" cy="${y - height}" rx="${height * 0.42}" ry="${height * 0.62}" fill="${green}"/>
  ${strokes(`M${x} ${y}v${-height}`, colors['green-dark'], 2)}`;

/**
 * Both hills end at 120, the height of the `hills` picture: 26 + 94 at the back and 70 + 50 in
 * front.
 */
const HILLS = `<path fill="${greenLighter}" d="M0 52C50 8 120 4 190 40s120-30 185-14v94H0z"/>
  <path fill="${greenLight}" d="M0 92c70-26 130-6 190-14s120-36 185-8v50H0z"/>${tree(62, 84, 20)}${tree(84, 82, 14)}${tree(306, 66, 18)}`;

export const balloon = picture(120, 160, BALLOON);
export const clouds = picture(340, 220, cloud(4, 30, 1.1) + cloud(246, 0, 0.8) + cloud(228, 150, 1.2));
export const hills = picture(375, 120, HILLS);

/**
 * The balloon is 120 × .72 = 86.4 wide and so has its middle near 189, close to the picture's
 * centre. The hills, moved down by 140, end exactly at 260 and hide the lower edge of the sky at
 * 240.
 */
export const balloonOverHills = picture(
  375,
  260,
  `<path fill="${SKY}" d="M0 0h375v240H0z"/>${cloud(34, 92, 0.9)}${cloud(270, 112, 0.7)}
  <g transform="translate(146 52) scale(.72)">${BALLOON}</g><g transform="translate(0 140)">${HILLS}</g>`,
);

/**
 * The edges keep a fixed distance from the bottom, so the waves have the same form at any height.
 * For 290 the back one ends at 266 on the left and 240 on the right, the front one at 220 and 180.
 * The height has to stay well above 110, which is taken off for the front wave.
 */
const waves = (height: number, back: string, front: string) =>
  picture(
    375,
    height,
    `<path fill="${back}" d="M0 0h375v${height - 50}c-60 50-120 6-190 22S60 ${height + 14} 0 ${height - 24}z"/>
    <path fill="${front}" d="M0 0h375v${height - 110}c-70-10-110 36-190 34S60 ${height - 110} 0 ${height - 70}z"/>`,
  );

export const greenWaveHeader = waves(290, greenLightest, greenLighter);
export const yellowWaveHeader = waves(170, colors['yellow-lightest'], colors['yellow-lighter']);

/** Lies over the end of a list that goes on below it. */
export const fadeToWhite = picture(
  375,
  72,
  `<defs><linearGradient id="fadeToWhite" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${white}" stop-opacity="0"/>
  <stop offset="1" stop-color="${white}"/></linearGradient></defs><rect width="375" height="72" fill="url(#fadeToWhite)"/>`,
);
