/*
 * Exposes the `articles` slice as it is stored and derives from the `requests` slice which
 * categories and queries are being fetched now. The stored values are handed back by reference.
 * The pending lists come from one factory that memoizes, so a list keeps its identity until the
 * pending requests of its action change.
 */
import { createSelector } from 'reselect';
import type { RootState } from '../state';

/** @public */
export const getArticlesById = ({ articles }: RootState) => articles.articlesById;
/** @public */
export const getArticleIdsBySlug = ({ articles }: RootState) => articles.articleIdsBySlug;
export const getArticleSearchResultsByCategorySlug = ({ articles }: RootState) =>
  articles.articleSearchResultsByCategorySlug;
export const getArticleSearchResultsByQuery = ({ articles }: RootState) => articles.articleSearchResultsByQuery;
export const getPastArticleSearchQueries = ({ articles }: RootState) => articles.pastSearchQueries;
export const getArticleSearchSuggestionsByQuery = ({ articles }: RootState) => articles.articleSearchSuggestionsByQuery;

/** What the requests under way ask for. */
const createPendingSelector = (actionName: string, argument: 'category' | 'query') =>
  createSelector(
    [({ requests }: RootState) => requests[actionName]?.pendingRequests],
    (pending = []): readonly unknown[] => pending.map((meta) => meta[argument]),
  );

/**
 * With requests for the categories "a" and "b" under way the result is ["a", "b"]; without an
 * entry for the action it is an empty list.
 */
export const getArticleCategoriesWithPendingRequests = createPendingSelector('fetchTopArticlesForCategory', 'category');
export const getArticleSearchQueriesWithPendingResultsRequests = createPendingSelector(
  'fetchArticleSearchResults',
  'query',
);
export const getArticleSearchQueriesWithPendingSuggestionsRequests = createPendingSelector(
  'fetchArticleSearchSuggestions',
  'query',
);
