/*
 * Shows search results or a category's articles in one list, with six placeholder rows while there
 * are none. The rows report their impressions, and presses go up to the owner, who also does the
 * fetching.
 */
import { ImpressionWrapper } from '@/components/impressions';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { SectionLabel } from '@/components/text/SectionLabel';
import { t } from '@/i18n';
import type { ArticleSearchResult } from '@/store/articles/parseArticleSearch';
import { ArticleListRow } from '../public/ArticleListRow';
import { SkeletonArticleListRow } from '../public/SkeletonArticleListRow';

interface Props {
  articles: readonly ArticleSearchResult[];
  /**
   * Only turns the refresh spinner. Whether placeholders show depends on the articles alone.
   */
  isFetching: boolean;
  showResultsHeader: boolean;
  onRefresh: () => void;
  onPressArticle: (article: ArticleSearchResult, index?: number) => void;
}

/**
 * They have an id but no title, which is how a row is told from an article when it is drawn.
 */
const PLACEHOLDERS = Array.from({ length: 6 }, (_, index) => ({ id: `skeleton-item-${index}` }));

/** The articles, or placeholders until they arrive. While a list is fetched again, the old one stays. */
export function ArticleList({ articles, isFetching, showResultsHeader, onRefresh, onPressArticle }: Props) {
  // An empty list counts as loading even when nothing is being fetched, so the owner must show
  // something else for a search without results. Scrolling and pulling to refresh are off
  // meanwhile.
  const isLoading = articles.length === 0;
  return (
    <VisibilityFlatList<ArticleSearchResult | (typeof PLACEHOLDERS)[number]>
      data={isLoading ? PLACEHOLDERS : articles}
      keyExtractor={({ id }) => String(id)}
      scrollEnabled={!isLoading}
      keyboardShouldPersistTaps="handled"
      refreshControl={isLoading ? undefined : <RefreshControl refreshing={isFetching} onRefresh={onRefresh} />}
      ListHeaderComponent={showResultsHeader ? <SectionLabel label={t('contentSearchResultsHeader')} /> : null}
      renderItem={({ item, index }) => {
        // The header already leaves space above the first row. Without a header, that row keeps
        // its full padding.
        const smallTopPadding = showResultsHeader && index === 0;
        return 'title' in item ? (
          <ImpressionWrapper
            eventType="content_element_impression"
            entityName="article_search_result"
            payload={{ content_id: item.id, content_source: 'wp', content_type: 'post' }}
          >
            <ArticleListRow
              articleSearchResult={item}
              index={index}
              smallTopPadding={smallTopPadding}
              onPress={onPressArticle}
            />
          </ImpressionWrapper>
        ) : (
          <SkeletonArticleListRow smallTopPadding={smallTopPadding} />
        );
      }}
    />
  );
}
