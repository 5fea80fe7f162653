/*
 * Turns the replies of the article search and of its suggestions into the shapes of the articles
 * slice, each together with the query that the reply itself names in `meta`.
 */
import type { ArticleSearchResult, ArticleSearchSuggestion } from '../slices/articles';

interface SearchHit {
  /** Ends with an underscore and the article's number. */
  id: string;
  title_sanitized: string;
  link: string;
  author_names?: string[];
  media_urls?: string[];
  published_at: string;
}

export interface ArticleSearchReply {
  data: { qh_pages?: SearchHit[] };
  meta: { query: string };
}

export interface ArticleSuggestionsReply {
  data: { suggest: { suggestions?: { suggestion: string }[] } };
  meta: { query: string };
}

/**
 * The number is what follows the last underscore: `blog_7_345` gives 345. Of several authors or
 * pictures the first counts, and without one the field is undefined.
 */
const parseHit = (hit: SearchHit): ArticleSearchResult => ({
  id: Number(hit.id.split('_').at(-1)),
  slug: '',
  title: hit.title_sanitized,
  url: hit.link,
  authorName: hit.author_names?.[0],
  bannerUrl: hit.media_urls?.[0],
  publishedDate: hit.published_at,
});

export const parseFetchArticleSearchResultsResponse = ({ data, meta }: ArticleSearchReply) => ({
  query: meta.query,
  articleSearchResults: (data.qh_pages ?? []).map(parseHit),
});

/**
 * Without `suggestions` the list is empty, but `data.suggest` itself has to be there.
 */
export const parseFetchArticleSearchSuggestionsResponse = ({ data, meta }: ArticleSuggestionsReply) => ({
  query: meta.query,
  articleSearchSuggestions: (data.suggest.suggestions ?? []).map(
    ({ suggestion }): ArticleSearchSuggestion => ({ title: suggestion }),
  ),
});
