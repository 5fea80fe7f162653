/*
 * Joins the search field, the category menu and the article list. A query or a category goes into
 * local state and straight to `fetchArticles`, and `useArticleList` hands back what to show for
 * the pair. A query takes precedence: while there is one, the menu is gone and events carry the
 * query instead of the category. Suggestions and past queries come from the store and are passed
 * on to the search field.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { readNumber } from '@/boot/readPath';
import { useDebouncedCallback, useOnce } from '@/components/hooks';
import { LoadFailure } from '@/components/LoadableScreen/LoadFailure';
import { useFeatureFlagData } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { fetchArticleSearchSuggestions } from '@/store/actions/requests';
import type { ArticleSearchResult } from '@/store/articles/parseArticleSearch';
import {
  getArticleSearchQueriesWithPendingSuggestionsRequests,
  getArticleSearchSuggestionsByQuery,
  getPastArticleSearchQueries,
} from '@/store/selectors/articles';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';
import { ArticleList } from './ArticleList';
import { getCategoryConfigs, getHorizontalMenuItems } from './articleCategories';
import { HorizontalMenu } from './HorizontalMenu';
import type { MenuItem } from './HorizontalMenuItem';
import { NoArticles } from './NoArticles';
import { SearchableScreen } from './SearchableScreen';
import { useArticleList } from './useArticleList';

const { SEARCH_SCREEN } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CONTENT;
/**
 * Impressions of the menu and its items carry the same name as the presses and swipes on them, so
 * that they speak of one entity.
 */
const ENTITY_NAME = 'content_search_category';
const MENU_ITEM_IMPRESSION = { entityName: ENTITY_NAME, eventType: 'category_picker_item_impression' };
/** One swipe through the menu, however often the member lifts the finger. */
const SWIPE_PAUSE_MS = 500;

/** The site's articles, by category or by what the member searches for. */
export function ContentSearchScreen({ initialCategorySlug }: { initialCategorySlug?: string }) {
  const flagData = useFeatureFlagData('ContentSearch');
  // Read once, so that a flag arriving later can't reorder the menu under the member or shift the
  // indexes in the events. The page size below is read from the flag at each render.
  const categoryConfigs = useOnce(() => getCategoryConfigs(flagData));
  const menuItems = useMemo(
    () => getHorizontalMenuItems(categoryConfigs, initialCategorySlug),
    [categoryConfigs, initialCategorySlug],
  );
  // An empty slug counts as none. The first category is then selected, which needs at least one in
  // the configuration.
  const [categorySlug, setCategorySlug] = useState(initialCategorySlug || categoryConfigs[0].slug);
  const [searchQuery, setSearchQuery] = useState('');
  const { articles, isFetching, isUnknown, fetchArticles } = useArticleList(
    { searchQuery, categorySlug },
    readNumber(flagData, 'category_list_page_size'),
  );

  const dispatch = useAppDispatch();
  const pastSearchQueries = useSelector(getPastArticleSearchQueries);
  const suggestionsByQuery = useSelector(getArticleSearchSuggestionsByQuery);
  const pendingSuggestions = useSelector(getArticleSearchQueriesWithPendingSuggestionsRequests);

  // The second of five categories gives index 1 and count 5. A slug outside the configuration
  // gives index -1.
  const getCategoryTrackingProps = (slug: string) => ({
    categorySlug: slug,
    categoryIndex: categoryConfigs.findIndex((one) => one.slug === slug),
    categoryCount: categoryConfigs.length,
  });
  const getTrackingProps = () => (searchQuery ? { searchQuery } : getCategoryTrackingProps(categorySlug));

  const handleChangeSearchQuery = (query: string) => {
    setSearchQuery(query);
    // Clearing the search brings the menu and the chosen category back. It starts no fetch here
    // and isn't tracked as a search.
    if (!query) return;
    // The new query is passed along because `searchQuery` keeps its old value until the next
    // render.
    fetchArticles({ searchQuery: query, categorySlug });
    trackLegacyAmplitudeEvent(SEARCH_SCREEN.SEARCHED_QUERY, { searchQuery: query });
  };
  const handleChangeCategory = ({ key }: MenuItem, impressionId?: string) => {
    setCategorySlug(key);
    // `categorySlug` is still the one from this render, hence the previous category, although the
    // new one has been set above.
    trackLegacyAmplitudeEvent(SEARCH_SCREEN.CHANGED_CATEGORY, {
      previousCategorySlug: categorySlug,
      ...getCategoryTrackingProps(key),
    });
    if (impressionId) trackInteraction({ entity_name: ENTITY_NAME, impression_id: impressionId });
    fetchArticles({ searchQuery: '', categorySlug: key });
  };
  // Each drag starts the wait again: drags at 0, 300 and 600 ms give one event, at about 1100 ms.
  const handleOnScroll = useDebouncedCallback((impressionId?: string) => {
    trackInteraction({
      entity_name: ENTITY_NAME,
      action: 'browse',
      interaction_type: 'swipe',
      impression_id: impressionId,
    });
  }, SWIPE_PAUSE_MS);
  // Serves both pulling the list and retrying after a failure, so a retry is tracked as a refresh
  // too. Only this fetch passes `true`, since it asks again for the query and category already on
  // screen.
  const handleUserInitiatedRefresh = () => {
    trackLegacyAmplitudeEvent(SEARCH_SCREEN.REFRESHED_LIST, getTrackingProps());
    fetchArticles({ searchQuery, categorySlug }, true);
  };
  // Only reports the press, with the row's place among the articles now listed. During a search
  // the query goes along, otherwise the category with its index and count.
  const handlePressArticleSearchResult = ({ id, slug, url }: ArticleSearchResult, index?: number) =>
    trackLegacyAmplitudeEvent(SEARCH_SCREEN.PRESSED_ARTICLE_ROW, {
      articleId: id,
      articleSlug: slug,
      articleUrl: url,
      articleIndex: index,
      articleCount: articles.length,
      ...getTrackingProps(),
    });

  // The order of the cases matters. Articles at hand win, so a failed refresh leaves the old list
  // in place, and a fetch without articles shows the list's placeholders. Only when both are
  // missing does `isUnknown` tell a failure, which offers a retry, from a search that found
  // nothing. The list's key changes with the query or category, so each one gets a new list that
  // starts at the top.
  return (
    <SearchableScreen
      onChangeSearchQuery={handleChangeSearchQuery}
      searchPlaceholderText={t('contentSearchScreenSearchBarPlaceholderText')}
      fetchSuggestions={(text) => dispatch(fetchArticleSearchSuggestions(text))}
      isFetchingSuggestionsForQuery={(text) => pendingSuggestions.includes(text)}
      suggestionsByQuery={suggestionsByQuery}
      pastSearchQueries={pastSearchQueries}
      formNameAnalytics="content_search_form"
    >
      {searchQuery ? (
        <View style={styles.separator} />
      ) : (
        <HorizontalMenu
          items={menuItems}
          selectedItem={{ key: categorySlug }}
          onPressMenuItem={handleChangeCategory}
          onScrollBeginDrag={handleOnScroll}
          horizontalMenuImpressionData={{
            entityName: ENTITY_NAME,
            eventType: 'category_picker_impression',
            payload: {
              additional_attributes: {
                categories_available_list: categoryConfigs.map(({ slug }) => slug),
                category_selected: categorySlug,
              },
            },
          }}
          horizontalMenuItemImpressionData={MENU_ITEM_IMPRESSION}
        />
      )}
      {articles.length > 0 || isFetching ? (
        <PageImpression payload={{ additional_attributes: { category_slug: categorySlug } }}>
          <ArticleList
            key={searchQuery || categorySlug}
            articles={articles}
            isFetching={isFetching}
            showResultsHeader={!!searchQuery}
            onRefresh={handleUserInitiatedRefresh}
            onPressArticle={handlePressArticleSearchResult}
          />
        </PageImpression>
      ) : isUnknown ? (
        <LoadFailure onRetry={handleUserInitiatedRefresh} />
      ) : (
        <NoArticles />
      )}
    </SearchableScreen>
  );
}

const styles = StyleSheet.create({
  separator: { ...ApplicationStyles.screen.borderBottom, height: Metrics.SPACING_XS },
});
