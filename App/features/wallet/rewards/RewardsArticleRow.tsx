/*
 * Wraps an article row so that its appearance is reported as an impression under the article's id,
 * while the props go on to the row unchanged.
 */
import type { ComponentProps } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import { ArticleListRow } from '@/features/articles/public/ArticleListRow';

export const RewardsArticleRow = (props: ComponentProps<typeof ArticleListRow>) => (
  <ImpressionWrapper
    eventType="content_element_impression"
    entityName="article_search_result"
    payload={{ content_id: props.articleSearchResult.id, content_source: 'wp' }}
  >
    <ArticleListRow {...props} />
  </ImpressionWrapper>
);
