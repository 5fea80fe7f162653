/*
 * Draws pictures as SVG on request, so none of them has to be stored. The path yields a kind and a
 * slug: the kind picks a drawing function from SHAPES, while the slug supplies the title and seeds
 * the random hue.
 */
import { drawArticle } from '../catalog/articlePictures';
import { drawCard, drawWordmark } from '../catalog/offerPictures';
import { createRandom } from '../random';
import { type Handler, type Reply, type Routes, refuse } from '../router';

const text = (x: number, y: number, size: number, content: string) =>
  `<text x="${x}" y="${y}" font-family="sans-serif" font-size="${size}" font-weight="600" fill="#fff">${content}</text>`;

const SHAPES: Record<string, (title: string, hue: number, slug: string) => string> = {
  cards: drawCard,
  wordmarks: drawWordmark,
  logos: (title, hue) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
<rect width="96" height="96" rx="20" fill="hsl(${hue},50%,40%)"/>${text(32, 65, 48, title.slice(0, 1))}</svg>`,
  articles: (_, hue, slug) => drawArticle(slug, hue),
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
  return { contentType: 'image/svg+xml', body: shape(titleOf(slug), createRandom(slug).between(0, 359), slug) };
};

const drawPicture: Handler = ({ path }) => {
  // A path that doesn't match leaves both parts empty, and as no shape has an empty name, draw
  // answers 404. From /pictures/logos/new-leaf-bank.png come "logos" and "new-leaf-bank"; the
  // ending is not kept, since the answer is SVG either way.
  const [, kind = '', slug = ''] = /\/pictures\/(\w+)\/([\w-]+)\.(?:svg|png)$/.exec(path) ?? [];
  return draw(kind, slug);
};

export const pictureRoutes: Routes = {
  'GET /pictures/*': drawPicture,
  'GET /content/images/:name': ({ params }) => draw('articles', params.name),
  // Browsers draw the original, so there is nothing to convert.
  'GET /api/svg-to-png/*': drawPicture,
};
