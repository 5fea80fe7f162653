import { environment } from './environment';

/** Asks for articles of every category. */
export const LATEST_ARTICLES_CATEGORY_SLUG = 'latest';
export const DEFAULT_ARTICLE_CATEGORY_LIST_PAGE_SIZE = 30;
export const DEFAULT_ARTICLE_SEARCH_RESULTS_LIST_PAGE_SIZE = 30;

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

/** The banner of an article without a picture of its own. */
export const MOBILE_FALLBACK_IMAGE = `${environment.QH_WP_API_BASE_URL}/images/article-mosaic.png`;

/** Whether an article shows its disclosure or its disclaimer. */
export const DISPLAY_FLAGS = {
  SHOW: 'show',
  NONE: 'none',
} as const;

/** What a bill may cost to be negotiated, in dollars; both ends are allowed. */
export const MINIMUM_BILL_AMOUNT = 5;
export const MAXIMUM_BILL_AMOUNT = 100_000;

export const SEARCH_ORIGIN_TYPE = { PYCR: 'PYCR' } as const;

/** Width over height. */
export const CREDIT_CARD_IMAGE_ASPECT_RATIO = 1.6;
