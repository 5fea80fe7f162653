import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionContext } from '@/components/contexts';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { MARKET_TILE_IMAGES as IMAGES } from '@/constants/images';
import type { Picture } from '@/Images/picture';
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

const tile = (type: string, title: TextKey, imageSource: Picture, onPress: ShoppingCategory['onPress']) => ({
  type,
  title: t(title),
  imageSource,
  onPress,
});

const TILES = [
  tile('credit_cards', 'shoppingCarouselTileCreditCards', IMAGES.creditCards, goToCreditCards),
  tile('personal_loans', 'shoppingCarouselTilePersonalLoans', IMAGES.loans, goToPersonalLoans),
  tile('banking', 'shoppingCarouselTileBankAccounts', IMAGES.bankAccounts, goToBankAccounts),
  tile('mortgages', 'shoppingCarouselTileMortgages', IMAGES.mortgages, goToMortgages),
  tile('student_loans', 'shoppingCarouselTileStudentLoans', IMAGES.studentLoans, goToStudentLoans),
  tile('auto_loans', 'shoppingCarouselTileAutoLoans', IMAGES.autoLoans, goToAutoLoans),
  tile('online_brokers', 'shoppingCarouselTileOnlineBrokers', IMAGES.investmentAccounts, goToInvestmentAccounts),
  tile('auto_insurance', 'shoppingCarouselTileAutoInsurance', IMAGES.autoInsurance, goToAutoInsurance),
  tile('life_insurance', 'shoppingCarouselTileLifeInsurance', IMAGES.lifeInsurance, goToLifeInsurance),
];

export function ShoppingCategoriesCarousel(place: ShoppingPlace) {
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

const styles = StyleSheet.create({ row: { gap: Metrics.SPACING_SMALL, paddingHorizontal: Metrics.SPACING_MEDIUM } });
