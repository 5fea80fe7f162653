import { createReducer } from 'auth-tools/core';
import { clearMemberData } from '../actions/plain';
import {
  fetchArticleSearchResults,
  fetchArticleSearchSuggestions,
  fetchTopArticlesForCategory,
} from '../actions/requests';

/** The fields of a content article that lists show; the store keeps whatever else came with it. */
export interface Article {
  id: number;
  slug: string;
  title: string;
  url: string;
  bannerUrl?: string;
  author?: { name?: string };
  date: { publishedDate: string };
}

/** What article lists show, whether it came from a category or from a search. */
export interface ArticleSearchResult {
  id: number;
  /** Empty when found by a search. */
  slug: string;
  title: string;
  url: string;
  authorName?: string;
  bannerUrl?: string;
  publishedDate: string;
}

export interface ArticleSearchSuggestion {
  title: string;
}

export interface ArticlesState {
  articlesById: Record<number, Article>;
  articleIdsBySlug: Record<string, number>;
  articleSearchSuggestionsByQuery: Record<string, ArticleSearchSuggestion[]>;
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

export const parseArticleSearchResult = (article: Article): ArticleSearchResult => ({
  id: article.id,
  slug: article.slug,
  title: article.title,
  url: article.url,
  authorName: article.author?.name,
  bannerUrl: article.bannerUrl,
  publishedDate: article.date.publishedDate,
});

/** Articles by category, and what searches for them found. */
export const articles = createReducer(INITIAL_STATE, (on) => {
  on(fetchTopArticlesForCategory.success, (state, { category, articles: fetched }) => ({
    ...state,
    articlesById: { ...state.articlesById, ...Object.fromEntries(fetched.map((one) => [one.id, one])) },
    articleIdsBySlug: { ...state.articleIdsBySlug, ...Object.fromEntries(fetched.map((one) => [one.slug, one.id])) },
    articleSearchResultsByCategorySlug: {
      ...state.articleSearchResultsByCategorySlug,
      [category]: fetched.map(parseArticleSearchResult),
    },
  }));
  on(fetchArticleSearchResults.success, (state, { query, articleSearchResults }) => ({
    ...state,
    articleSearchResultsByQuery: { ...state.articleSearchResultsByQuery, [query]: articleSearchResults },
    pastSearchQueries: articleSearchResults.length
      ? [query, ...state.pastSearchQueries.filter((past) => past !== query)]
      : state.pastSearchQueries,
  }));
  on(fetchArticleSearchResults.clearCachedResult, (state, { metadataInfo }) => {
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
