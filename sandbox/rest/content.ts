/*
 * Serves articles from the catalogue in the shape of a content service, along with search and word
 * suggestions. Lists and single articles go through toPost and are sent as a bare body, whereas
 * the search routes use ok and echo the text searched for in its second argument. Nothing is
 * stored, and no session is needed.
 */
import { type Article, articles, findArticle, searchArticles } from '../catalog/articles';
import { ok, type Routes, refuse } from '../router';

/** An article as the site's content service tells it. */
const toPost = ({ id, slug, link, date, title, synopsis, author, picture, paragraphs }: Article) => ({
  id,
  slug,
  link,
  date,
  modified: date,
  title: { rendered_text: title },
  qh_synopsis: synopsis,
  qh_data: { article_type: 'general_answer', synopsis, advertiser_disclosure: 'show', editorial_disclaimer: 'show' },
  qh_gms_page_taxonomy: [{ qhVarName: 'vertical', value: 'Credit cards' }],
  content: {
    structured: paragraphs.map((text) => ({ type: 'Paragraph', version: '1.0.0', props: { children: [text] } })),
  },
  _embedded: {
    author: [
      { name: author.name, slug: author.slug, link: author.link, qh_user_tagline: author.tagline, avatar_urls: {} },
    ],
    'wp:featuredmedia': [{ media_details: { sizes: { 'primary-m': { source_url: picture } } } }],
  },
});

/**
 * A missing or empty category means no filter; one that no article has gives an empty list.
 */
const inCategory = (category: string | null) =>
  category ? articles.filter((article) => article.category === category) : articles;

const SUGGESTIONS = 8;

export const contentRoutes: Routes = {
  'GET /content/qh/v1/articles': ({ query }) => ({
    body: inCategory(query.get('categories[]'))
      .slice(0, Number(query.get('per_page') ?? articles.length))
      .map(toPost),
  }),
  'GET /content/qh/v1/articles/:slugOrId': ({ params }) => {
    // One route takes both forms of address, and findArticle decides which article is meant.
    const article = findArticle(params.slugOrId ?? '');
    return article ? { body: toPost(article) } : refuse(404, 'NotFoundError');
  },
  'GET /search/v2/content': ({ query }) => {
    const text = query.get('query') ?? '';
    const pages = searchArticles(text).map(({ id, author, link, picture, date, title }) => ({
      id: `post_${id}`,
      author_names: [author.name],
      link,
      media_urls: [picture],
      published_at: date,
      title_sanitized: title,
    }));
    // Without a limit the length of the list itself is used, so nothing is cut off. The same holds
    // for per_page in the article list.
    return ok({ qh_pages: pages.slice(0, Number(query.get('limit') ?? pages.length)) }, { query: text });
  },
  'GET /search/v2/suggest': ({ query }) => {
    const text = query.get('query') ?? '';
    // Titles of the matching articles are split at whatever isn't a letter, digit or underscore:
    // "Cards: best cards" gives cards, best, cards. The set leaves each word once, in order of
    // first appearance.
    const words = new Set(searchArticles(text).flatMap(({ title }) => title.toLowerCase().split(/\W+/)));
    // Typing " Ca" keeps cards and drops best. The words are already in lower case, so the typed
    // text has to be as well.
    const suggestions = [...words].filter((word) => word.startsWith(text.trim().toLowerCase()));
    return ok(
      { suggest: { suggestions: suggestions.slice(0, SUGGESTIONS).map((suggestion) => ({ suggestion })) } },
      { query: text },
    );
  },
};
