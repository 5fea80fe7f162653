/*
 * Brings articles from two sources into one shape for lists: parsed posts, and raw hits of the
 * search service. The search reply is unpacked hit by hit, and suggestions have a parser of their
 * own. Both reply parsers pass the query on, so a result can be matched to what was asked.
 */
import type { Article } from './parseArticle';

/** What article lists show, whether it came from a category or from a search. */
export interface ArticleSearchResult {
  id: number;
  /** Empty when found by a search. */
  slug: string;
  title: string;
  url: string;
  authorName?: string;
  /**
   * Undefined when the article or hit has no picture.
   */
  bannerUrl?: string;
  publishedDate: string;
}

interface SearchHit {
  /** Ends with an underscore and the article's number. */
  id: string;
  title_sanitized: string;
  link: string;
  author_names?: string[];
  media_urls?: string[];
  published_at: string;
}

export interface SearchReply {
  /**
   * May be missing from a reply, which is read as no hits.
   */
  data: { qh_pages?: SearchHit[] };
  meta: { query: string };
}

export interface SuggestionsReply {
  data: { suggest: { suggestions?: { suggestion: string }[] } };
  meta: { query: string };
}

export const parseArticleSearchResult = (article: Article): ArticleSearchResult => ({
  id: article.id,
  slug: article.slug,
  title: article.title,
  url: article.url,
  authorName: article.author?.name,
  bannerUrl: article.bannerUrl,
  publishedDate: article.date.publishedDate,
});

/**
 * Takes the number from the end of the id: qh_post_1234 splits into qh, post and 1234, giving
 * 1234. An id that does not end in a number gives NaN. Of several authors or pictures the first is
 * used.
 */
const parseArticleSearchResultFromRawHit = (hit: SearchHit): ArticleSearchResult => ({
  id: Number(hit.id.split('_').at(-1)),
  slug: '',
  title: hit.title_sanitized,
  url: hit.link,
  authorName: hit.author_names?.[0],
  bannerUrl: hit.media_urls?.[0],
  publishedDate: hit.published_at,
});

export const parseFetchArticleSearchResultsResponse = ({ data, meta }: SearchReply) => ({
  query: meta.query,
  articleSearchResults: (data.qh_pages ?? []).map(parseArticleSearchResultFromRawHit),
});

/**
 * Wraps each suggestion in an object with a title. A missing list becomes an empty one.
 */
export const parseFetchArticleSearchSuggestionsResponse = ({ data, meta }: SuggestionsReply) => ({
  query: meta.query,
  articleSearchSuggestions: (data.suggest.suggestions ?? []).map(({ suggestion }) => ({ title: suggestion })),
});
