/*
 * Draws the headers of the home and notifications screens, and a money tree in two colourings.
 * Small functions return pieces of SVG text, which are joined in painting order: what comes later
 * covers what came before. Both headers end in `shore`, whose white hides the lower edge of sky
 * and hills. The member home scene is laid out for a width of 390 and moved to the right in a
 * wider picture.
 */
import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';

const { colors } = DesignTokens;

/**
 * Sky and hills stop at 260, while the curve of `shore` comes down to about 254 at its lowest, so
 * white covers their end. A new height has to keep that order, or a strip without colour shows.
 */
export const HEADER_HEIGHT = 270;
/**
 * Fills the sky in `haven`. A background that should run on from the picture without a seam needs
 * this same value.
 */
export const HOME_SKY = '#F1FCF8';
export const NOTIFICATIONS_SKY = '#CDE3FB';

/**
 * The scale works on the shape before the move, so x and y stay in the picture's own points
 * whatever the scale.
 */
const cloud = (x: number, y: number, scale = 1) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" fill="${colors.white}" d="M0 14a7 7 0 0 1 7-7 11 11 0 0 1 20-2 8 8 0 0 1 12 4 5 5 0 0 1 0 10H5a5 5 0 0 1-5-5z"/>`;

/** Stands on x and y. */
const tree = (x: number, y: number, height: number, color: string) =>
  `<ellipse cx="${x}" cy="${y - 0.62 * height}" rx="${0.26 * height}" ry="${0.38 * height}" fill="${color}"/>` +
  strokes(`M${x} ${y}v${-0.55 * height}`, colors['green-dark'], 1.6);

/**
 * The walls reach 2 points below y. In `haven` the nearer hill is painted after the house and
 * covers its foot, so it stands in the grass.
 */
const house = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><path fill="${colors.white}" d="M0-20h34V2H0z"/>` +
  `<path fill="${colors['blue-dark']}" d="M24-36h5v12h-5z"/><path fill="${colors.blue}" d="M-5-19l22-18 22 18z"/>` +
  `<path fill="${colors.yellow}" d="M6-12h8V2H6z"/><path fill="${colors['blue-lighter']}" d="M20-13h8v8h-8z"/></g>`;

/** Where the picture gives way to the white page. */
const shore = (width: number) =>
  `<path fill="${colors.white}" d="M0 232Q${width / 2} 280 ${width} 222V${HEADER_HEIGHT + 1}H0z"/>`;

/** Morning over a haven in the hills. The left stays calm, for the greeting. */
const haven = (width: number) =>
  picture(
    width,
    HEADER_HEIGHT,
    `<rect width="${width}" height="260" fill="${HOME_SKY}"/>` +
      `<g transform="translate(${width - 390})">` +
      `<circle cx="338" cy="78" r="42" fill="${colors['yellow-lightest']}"/><circle cx="338" cy="78" r="27" fill="${colors['yellow-lighter']}"/>` +
      cloud(262, 52, 0.9) +
      cloud(120, 54, 0.6) +
      `<path fill="#D2F3E6" d="M-400 170C-200 110-60 116 60 132S220 118 270 104S350 92 390 100V260H-400z"/>` +
      tree(286, 118, 26, colors['green-lighter']) +
      house(314, 117) +
      `<path fill="#B3E8D4" d="M-400 200C-200 180 40 176 150 152S280 110 390 118V260H-400z"/>` +
      tree(364, 124, 42, colors['green-light']) +
      tree(380, 128, 30, colors.green) +
      '</g>' +
      shore(width),
  );

/**
 * At 390 the scene moves by 0, at 780 by 390. The hills start at -400, which the wide picture
 * moves to -10, still past the left edge; a width above 790 would bare the sky beside them.
 */
export const memberHomeHeaderIllustration = haven(390);
export const memberHomeHeaderIllustrationTablet = haven(780);

export const notificationsHeaderIllustration = picture(
  390,
  HEADER_HEIGHT,
  `<rect width="390" height="260" fill="${NOTIFICATIONS_SKY}"/>` +
    cloud(286, 22, 1.3) +
    cloud(70, 36, 0.7) +
    `<path fill="${colors['blue-lightest']}" d="M0 170Q110 120 220 160T390 140V260H0z"/>` +
    shore(390),
);

/**
 * One colour for each part that differs between the two trees. All are required, so a part added
 * here doesn't compile until both trees give it a colour.
 */
interface TreeColors {
  disc: string;
  leaf: string;
  darkLeaf: string;
  stem: string;
  coin: string;
  rim: string;
  pot: string;
}

/**
 * Both trees come from the same shapes, so a change of form reaches the two alike.
 */
const drawMoneyTree = ({ disc, leaf, darkLeaf, stem, coin, rim, pot }: TreeColors) => {
  // A leaf grows 25 points to the right from its foot and is then turned about that foot,
  // clockwise for positive angles: -48 points up and to the right, 188 to the left.
  const drawLeaf = (x: number, y: number, angle: number, color: string) =>
    `<path transform="translate(${x} ${y}) rotate(${angle})" fill="${color}" d="M0 0Q10-11 25 0Q10 11 0 0z"/>`;
  // The scale takes the rim and the sign along: at 0.9 the radius of 10 becomes 9 and the rim gets
  // thinner too.
  const drawCoin = (x: number, y: number, scale: number) =>
    `<g transform="translate(${x} ${y}) scale(${scale})"><circle r="10" fill="${coin}" stroke="${rim}" stroke-width="1.6"/>` +
    `${strokes('M2.8-3c-1.6-2-5.6-1.2-5.6 1 0 2.8 5.6 1.2 5.6 4 0 2.2-4 3-5.6 1M0-6v12', colors.white, 1.5)}</g>`;
  // The stem runs down to 76 and the pot begins at 75, so the pot has to come last to hide the
  // stem's end.
  return picture(
    104,
    100,
    `<circle cx="52" cy="52" r="46" fill="${disc}"/>` +
      strokes('M52 76V26M52 60Q34 56 27 42M52 52Q70 50 77 34', stem, 2.5) +
      drawLeaf(52, 70, -22, darkLeaf) +
      drawLeaf(50, 68, 188, leaf) +
      drawLeaf(52, 46, -128, darkLeaf) +
      drawLeaf(52, 42, -48, leaf) +
      drawCoin(52, 16, 1.15) +
      drawCoin(23, 36, 0.9) +
      drawCoin(81, 30, 0.9) +
      `<path fill="${pot}" d="M37 75h30v7h-2.5l-2.5 16H42l-2.5-16H37z"/>`,
  );
};

export const moneyTree = drawMoneyTree({
  disc: colors['green-lightest'],
  leaf: colors['green-light'],
  darkLeaf: colors.green,
  stem: colors['green-dark'],
  coin: colors.yellow,
  rim: colors['yellow-dark'],
  pot: colors['blue-dark'],
});

/**
 * The sign on the coins stays white in this version too, since `drawCoin` doesn't take its colour
 * from `TreeColors`.
 */
export const moneyTreeUnactivated = drawMoneyTree({
  disc: colors['neutral-lightest'],
  leaf: colors['neutral-lighter'],
  darkLeaf: colors['neutral-light'],
  stem: colors['neutral-light'],
  coin: colors['neutral-lighter'],
  rim: colors['neutral-light'],
  pot: colors['neutral-light'],
});
