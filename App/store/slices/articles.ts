/*
 * Stores fetched articles once by id, with a slug index beside them, and keeps search results and
 * suggestions under the category or query that asked for them. Successful replies fill these maps.
 * Clearing a cached search removes both its results and its place among the past queries, and
 * clearing the member's data empties everything.
 */
import { createReducer } from 'auth-tools/core';
import { clearMemberData } from '../actions/plain';
import {
  fetchArticleSearchResults,
  fetchArticleSearchSuggestions,
  fetchTopArticlesForCategory,
} from '../actions/requests';
import type { Article } from '../articles/parseArticle';
import { type ArticleSearchResult, parseArticleSearchResult } from '../articles/parseArticleSearch';

export interface ArticlesState {
  articlesById: Record<number, Article>;
  articleIdsBySlug: Record<string, number>;
  articleSearchSuggestionsByQuery: Record<string, { title: string }[]>;
  articleSearchResultsByCategorySlug: Record<string, ArticleSearchResult[]>;
  articleSearchResultsByQuery: Record<string, ArticleSearchResult[]>;
  /** Those that found something, latest first. */
  pastSearchQueries: string[];
}

const INITIAL_STATE: ArticlesState = {
  articlesById: {},
  articleIdsBySlug: {},
  articleSearchSuggestionsByQuery: {},
  articleSearchResultsByCategorySlug: {},
  articleSearchResultsByQuery: {},
  pastSearchQueries: [],
};

/** Articles by category, and what searches for them found. */
export const articles = createReducer(INITIAL_STATE, (on) => {
  // Articles and slugs are merged into what is there, so an article found in two categories is
  // stored once, as last fetched. The category's own list is replaced, and it alone keeps the
  // order of the reply.
  on(fetchTopArticlesForCategory.success, (state, { category, articles: fetched }) => ({
    ...state,
    articlesById: { ...state.articlesById, ...Object.fromEntries(fetched.map((one) => [one.id, one])) },
    articleIdsBySlug: { ...state.articleIdsBySlug, ...Object.fromEntries(fetched.map((one) => [one.slug, one.id])) },
    articleSearchResultsByCategorySlug: {
      ...state.articleSearchResultsByCategorySlug,
      [category]: fetched.map(parseArticleSearchResult),
    },
  }));
  // An empty result is stored too, but doesn't touch the past queries. Filtering before prepending
  // keeps them free of duplicates: 'rates' after ['cards', 'rates'] gives ['rates', 'cards'].
  on(fetchArticleSearchResults.success, (state, { query, articleSearchResults }) => ({
    ...state,
    articleSearchResultsByQuery: { ...state.articleSearchResultsByQuery, [query]: articleSearchResults },
    pastSearchQueries: articleSearchResults.length
      ? [query, ...state.pastSearchQueries.filter((past) => past !== query)]
      : state.pastSearchQueries,
  }));
  on(fetchArticleSearchResults.clearCachedResult, (state, { metadataInfo }) => {
    // The cache key has to be the query itself, since the results are stored under that text; a
    // key of another form would match nothing.
    const query = String(metadataInfo.cacheKey);
    const { [query]: _, ...articleSearchResultsByQuery } = state.articleSearchResultsByQuery;
    return {
      ...state,
      articleSearchResultsByQuery,
      pastSearchQueries: state.pastSearchQueries.filter((past) => past !== query),
    };
  });
  on(fetchArticleSearchSuggestions.success, (state, { query, articleSearchSuggestions }) => ({
    ...state,
    articleSearchSuggestionsByQuery: {
      ...state.articleSearchSuggestionsByQuery,
      [query]: articleSearchSuggestions,
    },
  }));
  on(clearMemberData, () => INITIAL_STATE);
});
