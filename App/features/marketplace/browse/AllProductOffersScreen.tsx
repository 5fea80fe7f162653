/*
 * Lays out the offers of one category as a vertical list of cards, whatever the product type. The
 * caller supplies the offers, the loading state, the refresh function and the card component, and
 * this screen fetches nothing itself. The offers become items that carry their analytics section,
 * and each item is spread into the card. Whether productOffers is absent or merely empty decides
 * what the member sees.
 */
import type { ProductType } from 'marketplace/entityConstants';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { PageImpression } from '@/navigation/PageImpression';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { keyOfOfferItem, type OfferItem, toOfferItems } from '../cards/OfferItem';
import { offerCardStyles } from '../cards/offerCardStyles';
import type { ProductOffer } from '../offers/ProductOffer';
import type { ProductCategory } from './productCategories';

interface Props {
  productType: ProductType;
  /** A link may name one that the app doesn't know. */
  category?: ProductCategory;
  isLoading: boolean;
  /** Absent while they are loading, and if that failed. */
  productOffers?: readonly ProductOffer[];
  refresh: () => unknown;
  /**
   * Receives an offer item as its props, so every product type can bring its own card without a
   * change to the list.
   */
  ProductOfferCardComponent: ComponentType<OfferItem>;
  emptyStateText?: string;
}

/** Every offer of one category, one under the other. */
export function AllProductOffersScreen({
  productType,
  category,
  isLoading,
  productOffers,
  refresh,
  ProductOfferCardComponent: Card,
  emptyStateText,
}: Props) {
  // For a category 'best_of_month' the name starts with 'best_of_month_', and without a category
  // with 'unknown_'. The page impression uses this name, while the cards and the disclosure use
  // the longer one with '_page'.
  const entityName = `${category?.analyticsCategory ?? 'unknown'}_${productType}_l3`;
  const sectionName = `${entityName}_page`;
  // Absent offers are treated as none here, so the list code needs no check of its own.
  const items = toOfferItems(productOffers ?? [], { analyticsSectionName: sectionName, analyticsSectionPosition: 0 });

  // Shown only above at least one offer, as an empty list has nothing to disclose.
  const disclosure = (
    <AdvertiserDisclosureWithImpression
      style={styles.disclosure}
      analyticsImpressionPayload={{ section_name: sectionName, section_position: 0, element_position: 1 }}
    />
  );

  // An empty array counts as content and leads to the empty state, if there is a text for it. Only
  // undefined makes shouldRenderContent false. Refreshing on mount is off because the caller's own
  // queries already decide whether to fetch.
  return (
    <ScreenConfig topBar={{ title: category?.title }} style={ApplicationStyles.screen.mainContainer}>
      <LoadableScreen
        isLoading={isLoading}
        shouldRenderContent={!!productOffers}
        handleRefresh={refresh}
        refreshOnMount={false}
      >
        <PageImpression entityName={entityName}>
          <VisibilityFlatList
            contentContainerStyle={styles.list}
            showsVerticalScrollIndicator={false}
            initialNumToRender={3}
            ListHeaderComponent={items.length > 0 ? disclosure : null}
            ListEmptyComponent={emptyStateText ? <AppText style={styles.emptyState}>{emptyStateText}</AppText> : null}
            data={items}
            keyExtractor={keyOfOfferItem}
            renderItem={({ item }) => (
              <View style={[offerCardStyles.surface, styles.row]}>
                <Card {...item} />
              </View>
            )}
          />
        </PageImpression>
      </LoadableScreen>
    </ScreenConfig>
  );
}

const styles = StyleSheet.create({
  list: { padding: Metrics.SPACING_MEDIUM },
  disclosure: { alignItems: 'flex-start', marginBottom: Metrics.SPACING_SMALL },
  row: { marginBottom: Metrics.SPACING_XL },
  emptyState: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'] },
});
