/*
 * Composes illustrations as SVG markup while the module loads. Small helpers each return a
 * fragment for one primitive, and a shared frame lays the fragments over a tinted disc and hands
 * the string to `picture`. SVG has no depth of its own, so the order of the arguments is the
 * stacking order: a later part covers an earlier one.
 */
import { DesignTokens } from '@/theme/designTokens';
import { icon, picture, strokes } from './picture';

const { colors } = DesignTokens;
const INK = colors['blue-dark'];

const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

/**
 * Only `rx` is written, because SVG takes a missing `ry` from it. The default corner of 0 leaves
 * the rectangle square.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, corner = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

/** A line icon of the 24-point grid on a disc. */
const badge = (x: number, y: number, lines: string, background: string, color: string) =>
  `${disc(x, y, 22, background)}<g transform="translate(${x - 12} ${y - 12})">${strokes(lines, color)}</g>`;

/**
 * The disc ends 4 units short of the top and bottom edges (90 - 86), and everything in `parts` is
 * painted over it in the order given.
 */
const scene = (background: string, ...parts: string[]) =>
  picture(220, 180, disc(110, 90, 86, background) + parts.join(''));

/** A bank, a card and investments, all tied to one phone. */
export const accountLinking = scene(
  colors['blue-lightest'],
  strokes('M52 52l30 18M170 62l-32 14M58 134l24-14', colors['blue-lighter'], 3),
  box(78, 30, 64, 120, INK, 12),
  box(83, 38, 54, 104, colors.white, 7),
  strokes('M91 74l11-11 9 6 18-17', colors.green, 3),
  ...[colors['blue-light'], colors.yellow, colors['green-light']].map(
    (color, row) => disc(95, 92 + 17 * row, 5, color) + box(105, 89 + 17 * row, 24, 6, colors['neutral-lighter'], 3),
  ),
  badge(36, 44, 'M4 9.5L12 4l8 5.5zM6.5 13v4M12 13v4M17.5 13v4M4 20.5h16', colors.blue, colors.white),
  badge(186, 56, 'M3 5.5h18v13H3zM3 10h18M7 14.5h3', colors.yellow, INK),
  badge(42, 142, 'M4 17l5-6 4 3 7-8M15.5 6H20v4.5', colors.green, colors.white),
);

/**
 * The three bars stand on one baseline: 104 + 38, 80 + 62 and 52 + 90 all make 142, just where the
 * ground stroke lies. A new height needs a new `y` as well.
 */
export const chainLinkingFinish = scene(
  colors['green-lightest'],
  box(54, 104, 28, 38, colors['green-lighter'], 5),
  box(90, 80, 28, 62, colors['green-light'], 5),
  box(126, 52, 28, 90, colors.green, 5),
  strokes('M44 143h122', INK, 3),
  badge(164, 46, 'M5 12.5l5 5 9-11', colors.yellow, INK),
  strokes('M62 58v12M56 64h12M92 36v8M88 40h8', colors['yellow-dark'], 2.5),
);

/**
 * The awning comes after the window so that it hangs over its top. Five stripes of 14 units run
 * from x 50 to 120, and even indexes are red, so both ends are red. The wheels reach down to 147,
 * where the ground line meets them.
 */
export const iceCreamTruck = scene(
  colors['yellow-lightest'],
  shape('M82 44h22L93 68z', colors['yellow-dark']),
  disc(93, 37, 12, colors['red-lighter']),
  shape('M46 66h94q9 0 13 7l14 25 9 4q6 3 6 10v20H38V74q0-8 8-8z', colors['green-lighter']),
  box(38, 116, 144, 16, colors.green),
  box(52, 82, 66, 28, colors.white, 3),
  ...[0, 1, 2, 3, 4].map((stripe) =>
    shape(`M${50 + 14 * stripe} 76h14v10a7 7 0 0 1-14 0z`, stripe % 2 ? colors['yellow-light'] : colors['red-light']),
  ),
  shape('M132 76h12l13 23h-25z', colors.white),
  ...[68, 150].map((x) => disc(x, 133, 14, INK) + disc(x, 133, 5, colors.white)),
  strokes('M28 148h166', INK, 3),
);

/**
 * Both barrels come from one template, placed 36 units either side of the middle at 110. The marks
 * in the lenses must follow them, or the white discs would hide them.
 */
export const binoculars = scene(
  colors['blue-lightest'],
  box(96, 70, 28, 24, INK, 5),
  ...[74, 146].map(
    (x) =>
      box(x - 13, 40, 26, 18, INK, 5) +
      shape(`M${x - 18} 54h36l14 56h-64z`, colors.blue) +
      disc(x, 112, 32, INK) +
      disc(x, 112, 25, colors.white),
  ),
  strokes('M60 121l9-11 8 6 11-13', colors.green, 3.5),
  box(133, 112, 7, 12, colors.yellow, 2),
  box(143, 106, 7, 18, colors['green-light'], 2),
  box(153, 99, 7, 25, colors.green, 2),
);

/**
 * The second arrow is the first turned half round the centre (12, 12): its start, 19 and 9.5, is
 * 24 minus 5 and 24 minus 14.5. Change both together.
 */
export const autorenew = icon(
  'M5 14.5A7.5 7.5 0 0 1 14 4.8M12 2.3l2.6 2.6L12 7.5M19 9.5a7.5 7.5 0 0 1-9 9.7M12 21.7l-2.6-2.6 2.6-2.6',
);
