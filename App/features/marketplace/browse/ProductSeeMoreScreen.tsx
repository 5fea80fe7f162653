/*
 * Lists the categories of one product type, with a strip of buttons as the list header and one
 * offers carousel per category below. The caller runs the query and passes its state, the
 * categories and the carousel component. The carousels get only an identifier and names, not
 * offers, so they rely on the query having filled the cache.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig, type ScreenConfigRecord } from 'shell/navigation';
import { LoadableScreen } from '@/components/LoadableScreen';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { ApplicationStyles, Metrics } from '@/theme';
import type { OffersRowProps } from '../carousels/ProductOffersCarousel';
import { ProductCategoryCarouselHeader } from './ProductCategoriesCarousel';
import type { ProductCategory } from './productCategories';

/** Two rows: the list counts a header and a footer with each. */
const FIRST_CELLS = 6;

interface Props {
  title: string;
  productType: ProductType;
  /** Brings the offers of all categories into the cache. */
  query: { loading: boolean; refetch: () => unknown };
  /** It has, of one category at least. */
  hasOffers: boolean;
  /**
   * Sets the order of both the buttons and the rows. It should keep its identity between renders,
   * as the sections are rebuilt whenever it is a new array.
   */
  categoryData: readonly ProductCategory[];
  categoryScreen: ScreenConfigRecord;
  ProductOffersCarouselComponent: ComponentType<OffersRowProps>;
  /** Stays in place above the list. */
  children?: ReactNode;
}

/** The categories of a product type: first as buttons, then each as a row of offers. */
export function ProductSeeMoreScreen({
  title,
  productType,
  query: { loading, refetch },
  hasOffers,
  categoryData,
  categoryScreen,
  ProductOffersCarouselComponent: Carousel,
  children,
}: Props) {
  // The header reports under this name alone. A row puts its category in front, so 'best_of_month'
  // gives a name starting with 'best_of_month_'.
  const pageName = `${productType}_l2_page`;
  // Each category becomes a section with a single item. The item carries its position because the
  // row needs it for analytics and to tell whether it is the first.
  const sections = useMemo(
    () =>
      categoryData.map((category, position) => ({ key: category.categoryIdentifier, data: [{ category, position }] })),
    [categoryData],
  );

  // The children sit outside the list, so they don't scroll, but inside the loadable screen, so
  // they appear only along with the content. Only the row at position 0 carries the ad disclosure,
  // which keeps it from repeating in every row.
  return (
    <ScreenConfig topBar={{ title }} style={ApplicationStyles.screen.mainContainer}>
      <LoadableScreen isLoading={loading} shouldRenderContent={hasOffers} handleRefresh={refetch} enableRefreshControl>
        {children}
        <RefreshableSectionList
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          stickySectionHeadersEnabled={false}
          initialNumToRender={FIRST_CELLS}
          ListHeaderComponent={
            <ProductCategoryCarouselHeader
              analyticsSectionName={pageName}
              categoryData={categoryData}
              categoryScreen={categoryScreen}
            />
          }
          sections={sections}
          renderItem={({ item: { category, position } }) => (
            <View style={styles.row}>
              <Carousel
                title={category.title}
                categoryIdentifier={category.categoryIdentifier}
                seeMoreScreen={categoryScreen}
                analyticsCategory={category.analyticsCategory}
                analyticsSectionName={`${category.analyticsCategory}_${pageName}`}
                analyticsSectionPosition={position}
                indexInSection={position}
                containerLeftOffset={Metrics.SPACING_MEDIUM}
                includeHeaderSeeMore
                includeAdDisclosure={position === 0}
              />
            </View>
          )}
        />
      </LoadableScreen>
    </ScreenConfig>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Metrics.SPACING_XL },
  row: { marginTop: Metrics.SPACING_XXXL, marginStart: Metrics.SPACING_MEDIUM },
});
