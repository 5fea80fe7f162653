/*
 * Draws a small set of pictures as SVG text when the module loads and serves them by name. The
 * helpers build on each other: coin and card give fragments, onDisc puts shapes on a round ground,
 * and svg wraps them into a whole picture. A request only looks up finished text.
 */
import { type Routes, refuse } from '../router';

/**
 * The view box has the size of the picture, so one unit in the shapes is one pixel at natural
 * size.
 */
const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${shapes}</svg>`;

/**
 * The circle touches the edges of the 96 by 96 square. It comes first because SVG paints in order,
 * and later shapes must lie on top.
 */
const onDisc = (color: string, shapes: string) =>
  svg(96, 96, `<circle cx="48" cy="48" r="48" fill="${color}"/>${shapes}`);

/**
 * A fragment without an svg element of its own. The radius of 4.5 is half the height of 9, which
 * makes the ends fully round.
 */
const coin = (x: number, y: number) =>
  `<rect x="${x}" y="${y}" width="32" height="9" rx="4.5" fill="#FFC764" stroke="#EFA92E" stroke-width="2"/>`;

/**
 * The card is turned about its own upper left corner and then moved to x and y. With the two
 * swapped, the angle would also shift where it lands. A negative angle tilts it to the left.
 */
const card = (x: number, y: number, angle: number, color: string) =>
  `<g transform="translate(${x} ${y}) rotate(${angle})"><rect width="96" height="60" rx="7" fill="${color}"/>
<rect x="11" y="18" width="17" height="13" rx="3" fill="#FFC764"/><rect x="11" y="43" width="44" height="4" rx="2" fill="#fff" opacity=".6"/></g>`;

/**
 * Two piles, one of two coins and one of five. Each step of y is 9, the height of a coin, so the
 * coins sit directly on one another, drawn from the bottom up.
 */
const coins = onDisc('#FFF7EA', [coin(19, 61), coin(19, 52), ...[61, 52, 43, 34, 25].map((y) => coin(45, y))].join(''));
const house = onDisc(
  '#E3FAF2',
  '<path d="M28 47h40v26H28z" fill="#fff"/><path d="M20 49l28-26 28 26z" fill="#008254"/><path d="M43 57h11v16H43z" fill="#FFC764"/>',
);
const plant = onDisc(
  '#E3FAF2',
  '<path d="M48 60V38" stroke="#006642" stroke-width="3"/><path d="M48 46Q28 48 27 28q20-1 21 18zM48 41q0-20 21-20 0 21-21 20z" fill="#40AD87"/><path d="M34 58h28l-4 20H38z" fill="#EFA92E"/>',
);
const check = onDisc(
  '#E3FAF2',
  '<path d="M29 50l13 13 25-28" fill="none" stroke="#008254" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>',
);

/**
 * Several names may share one picture, as house and save_for_a_home do.
 */
const PICTURES = new Map(
  Object.entries({
    coins,
    house,
    plant,
    check,
    wallet: svg(
      200,
      126,
      `<rect width="200" height="126" fill="#02427E"/>${card(48, 84, -14, '#9DCDFA')}${card(100, 60, 8, '#4B99E6')}`,
    ),
    'new-card': svg(
      200,
      126,
      `<rect width="200" height="126" fill="#006642"/><circle cx="150" cy="120" r="66" fill="#008254"/>${card(88, 72, -10, '#81D6B8')}`,
    ),
    // The app knows the pictures of goals by name.
    save_for_anything: coins,
    save_for_a_home: house,
    investing_for_retirement: plant,
    reduce_debt: onDisc(
      '#EEF7FF',
      '<path d="M16 70l24-44 16 26 8-11 16 29z" fill="#02427E"/><path d="M40 26l9 15-9-3-8 3z" fill="#fff"/>',
    ),
    emergency_fund: onDisc(
      '#EEF7FF',
      '<path d="M48 48v21a6 6 0 0 1-12 0" fill="none" stroke="#02427E" stroke-width="3"/><path d="M20 50a28 28 0 0 1 56 0z" fill="#4B99E6"/>',
    ),
    build_credit: onDisc(
      '#FFE8E8',
      '<path d="M26 50h21v21H26z" fill="#FF9090"/><path d="M49 50h21v21H49z" fill="#4B99E6"/><path d="M38 27h21v21H38z" fill="#FFC764"/>',
    ),
  }),
);

export const feedPictureRoutes: Routes = {
  'GET /api/images/*': ({ path }) => {
    // Takes the name from the end of the path: /api/images/wallet_2.png gives wallet. The lazy
    // match leaves _2 to the optional group; a greedy one would keep it in the name. The extension
    // is required but doesn't matter, since the reply is SVG in each case. Without a match the
    // empty name finds nothing and ends in the 404.
    const body = PICTURES.get(/([\w-]+?)(?:_2)?\.\w+$/.exec(path)?.[1] ?? '');
    return body ? { contentType: 'image/svg+xml', body } : refuse(404, 'NotFoundError');
  },
};
