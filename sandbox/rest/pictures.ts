import { drawCard, drawWordmark } from '../catalog/offerPictures';
import { createRandom } from '../random';
import { type Handler, type Reply, type Routes, refuse } from '../router';

const text = (x: number, y: number, size: number, content: string) =>
  `<text x="${x}" y="${y}" font-family="sans-serif" font-size="${size}" font-weight="600" fill="#fff">${content}</text>`;

const SHAPES: Record<string, (title: string, hue: number) => string> = {
  cards: drawCard,
  wordmarks: drawWordmark,
  logos: (title, hue) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
<rect width="96" height="96" rx="20" fill="hsl(${hue},50%,40%)"/>${text(32, 65, 48, title.slice(0, 1))}</svg>`,
  articles: (_, hue) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360">
<rect width="640" height="360" fill="hsl(${hue},45%,85%)"/><circle cx="490" cy="110" r="60" fill="hsl(${hue},60%,70%)"/>
<path d="M0 360 L210 150 L360 290 L450 210 L640 360 Z" fill="hsl(${hue},35%,45%)"/></svg>`,
};

/** "harbor-cash-back" as "Harbor Cash Back". */
const titleOf = (slug: string) =>
  slug
    .split('-')
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1))
    .join(' ');

/** Every name has a picture: its colour follows from the name. */
const draw = (kind: string, slug: string): Reply => {
  const shape = SHAPES[kind];
  if (!shape) return refuse(404, 'NotFoundError');
  return { contentType: 'image/svg+xml', body: shape(titleOf(slug), createRandom(slug).between(0, 359)) };
};

const drawPicture: Handler = ({ path }) => {
  const [, kind = '', slug = ''] = /\/pictures\/(\w+)\/([\w-]+)\.(?:svg|png)$/.exec(path) ?? [];
  return draw(kind, slug);
};

export const pictureRoutes: Routes = {
  'GET /pictures/*': drawPicture,
  'GET /content/images/:name': ({ params }) => draw('articles', params.name),
  // Browsers draw the original, so there is nothing to convert.
  'GET /api/svg-to-png/*': drawPicture,
};
