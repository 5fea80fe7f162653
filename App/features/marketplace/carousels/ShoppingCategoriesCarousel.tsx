/*
 * Shows a horizontally scrolling row of product categories, each a tile that leads to its part of
 * the marketplace. The tiles are a fixed table built once when the module loads, so nothing is
 * fetched here. The component adds to each entry the row's place on the screen and the tile's
 * index, and ShoppingTile does the drawing, the navigation and its own tracking. Swipes are
 * reported here, for the row as a whole.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionContext } from '@/components/contexts';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import type { Picture } from '@/Images/picture';
import * as spots from '@/Images/spots';
import { type TextKey, t } from '@/i18n';
import { Metrics } from '@/theme';
import {
  goToAutoInsurance,
  goToAutoLoans,
  goToBankAccounts,
  goToCreditCards,
  goToInvestmentAccounts,
  goToLifeInsurance,
  goToMortgages,
  goToPersonalLoans,
  goToStudentLoans,
} from '../marketplaceNavigation';
import { type ShoppingCategory, type ShoppingPlace, ShoppingTile } from './ShoppingTile';

/** @public */
export const MARKET_TILE_IMAGES = {
  autoInsurance: spots.autoInsurance,
  autoLoans: spots.autoLoans,
  bankAccounts: spots.bankAccounts,
  creditCards: spots.creditCards,
  investmentAccounts: spots.investmentAccounts,
  lifeInsurance: spots.lifeInsurance,
  loans: spots.loans,
  mortgages: spots.mortgages,
  studentLoans: spots.studentLoans,
} as const;

/**
 * Translates the title at the moment of the call. As TILES is built at module load, the
 * translations must be ready by then, and the tiles keep the text they got.
 */
const tile = (type: string, title: TextKey, imageSource: Picture, onPress: ShoppingCategory['onPress']) => ({
  type,
  title: t(title),
  imageSource,
  onPress,
});

/**
 * The order is the order on screen, and it also sets the element_position in analytics: mortgages
 * is reported as 3, and moving it changes that number. Each type must be unique, because it is the
 * list key, and it goes into the events, so renaming one changes what is reported. A type and its
 * picture needn't share a name, as online_brokers shows.
 */
const TILES = [
  tile('credit_cards', 'shoppingCarouselTileCreditCards', MARKET_TILE_IMAGES.creditCards, goToCreditCards),
  tile('personal_loans', 'shoppingCarouselTilePersonalLoans', MARKET_TILE_IMAGES.loans, goToPersonalLoans),
  tile('banking', 'shoppingCarouselTileBankAccounts', MARKET_TILE_IMAGES.bankAccounts, goToBankAccounts),
  tile('mortgages', 'shoppingCarouselTileMortgages', MARKET_TILE_IMAGES.mortgages, goToMortgages),
  tile('student_loans', 'shoppingCarouselTileStudentLoans', MARKET_TILE_IMAGES.studentLoans, goToStudentLoans),
  tile('auto_loans', 'shoppingCarouselTileAutoLoans', MARKET_TILE_IMAGES.autoLoans, goToAutoLoans),
  tile(
    'online_brokers',
    'shoppingCarouselTileOnlineBrokers',
    MARKET_TILE_IMAGES.investmentAccounts,
    goToInvestmentAccounts,
  ),
  tile('auto_insurance', 'shoppingCarouselTileAutoInsurance', MARKET_TILE_IMAGES.autoInsurance, goToAutoInsurance),
  tile('life_insurance', 'shoppingCarouselTileLifeInsurance', MARKET_TILE_IMAGES.lifeInsurance, goToLifeInsurance),
];

/**
 * The place is spread into each tile unchanged. The index comes last, from the list, so it can't
 * be overridden by an earlier spread.
 */
export function ShoppingCategoriesCarousel(place: ShoppingPlace) {
  // Read outside the tiles, so that a swipe belongs to the impression around the carousel and not
  // to that of one tile.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  return (
    <VisibilityFlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      data={TILES}
      keyExtractor={({ type }) => type}
      renderItem={({ item, index }) => <ShoppingTile {...item} {...place} index={index} />}
      onScrollBeginDrag={() =>
        trackInteraction({
          entity_name: 'shopping_category_carousel_swipe',
          impression_id: impressionId,
          action: 'browse',
          interaction_type: 'swipe',
        })
      }
    />
  );
}

/**
 * The side padding belongs to the scrolled content, so the first tile starts indented, but tiles
 * can still scroll to the edge of the list.
 */
const styles = StyleSheet.create({ row: { gap: Metrics.SPACING_SMALL, paddingHorizontal: Metrics.SPACING_MEDIUM } });
