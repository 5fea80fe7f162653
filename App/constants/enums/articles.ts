import type { ValueOf } from './ValueOf';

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

/** The fields of an article that a search asks for. */
export const SearchResultKeys = ['author_names', 'link', 'media_urls', 'published_at', 'title_sanitized'] as const;
