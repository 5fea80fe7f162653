import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useMount } from '@/components/hooks';
import { fetchArticleSearchResults, fetchTopArticlesForCategory } from '@/store/actions/requests';
import type { ArticleSearchResult } from '@/store/articles/parseArticleSearch';
import {
  getArticleCategoriesWithPendingRequests,
  getArticleSearchQueriesWithPendingResultsRequests,
  getArticleSearchResultsByCategorySlug,
  getArticleSearchResultsByQuery,
} from '@/store/selectors/articles';
import { useAppDispatch } from '@/store/useAppDispatch';

/** @public */
export const DEFAULT_ARTICLE_CATEGORY_LIST_PAGE_SIZE = 30;
/** @public */
export const DEFAULT_ARTICLE_SEARCH_RESULTS_LIST_PAGE_SIZE = 30;

/** What a search has found; without a query, the articles of a category. */
interface ArticleListSource {
  searchQuery: string;
  categorySlug: string;
}

const NONE: readonly ArticleSearchResult[] = [];

/** The articles that the store holds for the source. A reply for another one changes nothing here. */
export const useArticleList = (source: ArticleListSource, pageSize?: number) => {
  const { searchQuery, categorySlug } = source;
  const dispatch = useAppDispatch();
  const byCategory = useSelector(getArticleSearchResultsByCategorySlug);
  const byQuery = useSelector(getArticleSearchResultsByQuery);
  const pendingCategories = useSelector(getArticleCategoriesWithPendingRequests);
  const pendingQueries = useSelector(getArticleSearchQueriesWithPendingResultsRequests);

  /** Asks the server only if the store has no fresh list, or if the member wants it. */
  const fetchArticles = ({ searchQuery: query, categorySlug: category }: ArticleListSource, ignoreCache = false) => {
    const request = query
      ? fetchArticleSearchResults({ query, pageSize: pageSize ?? DEFAULT_ARTICLE_SEARCH_RESULTS_LIST_PAGE_SIZE })
      : fetchTopArticlesForCategory({ category, pageSize: pageSize ?? DEFAULT_ARTICLE_CATEGORY_LIST_PAGE_SIZE });
    dispatch(request.caching({ ignoreCache }));
  };

  // The first request hasn't begun when the screen is first drawn, and that is no empty list.
  const [isStarting, setStarting] = useState(true);
  useMount(() => {
    fetchArticles(source);
    setStarting(false);
  });

  const [lists, key, pending] = searchQuery
    ? [byQuery, searchQuery, pendingQueries]
    : [byCategory, categorySlug, pendingCategories];
  return {
    articles: Object.hasOwn(lists, key) ? lists[key] : NONE,
    isFetching: isStarting || pending.includes(key),
    /** No answer has ever come; one that finds nothing is an empty list. */
    isUnknown: !Object.hasOwn(lists, key),
    fetchArticles,
  };
};
