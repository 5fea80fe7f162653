/*
 * Describes the reading of articles along two paths, the search screen and the content packs, and
 * lists the reasons for falling back to a web page. ArticleErrorReason serves both as the values
 * that code can name and as the list that the "reason" field accepts, so a new reason is added in
 * one place; "as const" keeps its values as literal types instead of plain strings. A pressed row
 * comes from a search or from a category, which is why searchQuery and the category fields are
 * optional: a search for "rent" can send the query and no category.
 */
import { event, optional, required } from '../defineEvent';

/** Why an article was not shown by the app itself. */
export const ArticleErrorReason = {
  NetworkError: 'INTERNAL_SERVER_ERROR',
  InvalidProps: 'INVALID_PROPS',
  RenderError: 'RENDER_ERROR',
  UnsupportedArticle: 'UNSUPPORTED_ARTICLE',
  UnsupportedArticleType: 'UNSUPPORTED_ARTICLE_TYPE',
  UnsupportedComponent: 'UNSUPPORTED_COMPONENT',
} as const;

/**
 * Places an article within its pack, the same way for pressing and for seeing it, so that both
 * events can be matched field by field. COMPLETED concerns the pack and not one article, so it
 * writes out contentPackId and numArticles itself; rename either here and it has to be renamed
 * there too, or the steps of a pack no longer line up.
 */
const article = {
  contentPackId: required('string'),
  articleSlug: required('string'),
  articleIndex: required('number'),
  numArticles: required('number'),
};

/** Articles and their search. */
export const CONTENT = {
  TAP_ARTICLE: event('Opened an article from the tips beside credit card offers', { articleUrl: required('string') }),
  SEARCH_SCREEN: {
    VIEWED_PAGE: event('Opened the article search', { initialCategorySlug: optional('string') }),
    CHANGED_CATEGORY: event('Chose another category; with its place among all of them', {
      previousCategorySlug: required('string'),
      categorySlug: required('string'),
      categoryIndex: required('number'),
      categoryCount: required('number'),
    }),
    PRESSED_ARTICLE_ROW: event('Opened an article from a search (with its query) or from a category', {
      articleId: required('number'),
      articleSlug: optional('string'),
      articleUrl: required('string'),
      articleIndex: required('number'),
      articleCount: required('number'),
      searchQuery: optional('string'),
      categorySlug: optional('string'),
      categoryIndex: optional('number'),
      categoryCount: optional('number'),
    }),
    REFRESHED_LIST: event('Pulled down the list of a search or of a category', {
      searchQuery: optional('string'),
      categorySlug: optional('string'),
      categoryIndex: optional('number'),
      categoryCount: optional('number'),
    }),
    SEARCHED_QUERY: event('Searched for something typed', { searchQuery: required('string') }),
  },
  ARTICLE_SCREEN: {
    FELL_BACK_TO_WEBVIEW: event('An article was shown as a web page, and why', {
      articleId: optional('number'),
      articleSlug: optional('string'),
      articleUrl: optional('string'),
      reason: required(ArticleErrorReason),
      reasonDetail: optional('string'),
    }),
  },
  CONTENT_PACK: {
    PRESSED_ARTICLE: event('Opened an article of a pack', article),
    VIEWED_ARTICLE: event('Saw an article of a pack', article),
    COMPLETED: event('Has seen all articles of a pack', {
      contentPackId: required('string'),
      numArticles: required('number'),
    }),
  },
};
