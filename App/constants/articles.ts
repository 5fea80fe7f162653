import type { ValueOf } from './ValueOf';

/** Asks for articles of every category. */
export const LATEST_ARTICLES_CATEGORY_SLUG = 'latest';

/** The first is selected when the search opens. */
export const DEFAULT_ARTICLE_CATEGORY_CONFIGS = [
  { slug: LATEST_ARTICLES_CATEGORY_SLUG, title: 'Latest' },
  { slug: 'banking', title: 'Banking' },
  { slug: 'credit-cards', title: 'Credit Cards' },
  { slug: 'credit-score', title: 'Credit Score' },
  { slug: 'paying-off-debt', title: 'Debt' },
  { slug: 'insurance', title: 'Insurance' },
  { slug: 'investing', title: 'Investing' },
  { slug: 'homeownership', title: 'Home Ownership' },
  { slug: 'money', title: 'Money' },
  { slug: 'mortgages', title: 'Mortgages' },
  { slug: 'loans', title: 'Loans' },
  { slug: 'taxes', title: 'Taxes' },
  { slug: 'travel', title: 'Travel' },
] as const;

export const ArticleType = {
  GeneralAnswer: 'general_answer',
  Legacy: 'legacy',
  Lifestyle: 'lifestyle',
  Listicle: 'listicle',
  Resource: 'resource',
  StepByStep: 'step_by_step',
  Unknown: 'unknown',
} as const;
export type ArticleType = ValueOf<typeof ArticleType>;

/** Whether an article shows its disclosure or its disclaimer. */
export const DISPLAY_FLAGS = {
  SHOW: 'show',
  NONE: 'none',
} as const;

/** The fields of an article that a search asks for. */
export const SearchResultKeys = ['author_names', 'link', 'media_urls', 'published_at', 'title_sanitized'] as const;
