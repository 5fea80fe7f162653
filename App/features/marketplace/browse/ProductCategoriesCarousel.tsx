/*
 * Shows product categories as a horizontal strip of buttons, each leading to the screen with all
 * offers of that category. The list wraps every button in an impression that records its place,
 * and the button itself reports a tap to both analytics systems before it navigates. The target
 * screen is passed in, so the same strip serves each product type.
 */
import { StyleSheet } from 'react-native';
import type { ScreenConfigRecord } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import type { PressEvent } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { ImpressionWrapper } from '@/components/impressions';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { ProductCategory } from './productCategories';

const { colors } = DesignTokens;

interface Props {
  /**
   * Reported as the section of every button impression, with the button's index, counted from 0,
   * as its element position.
   */
  analyticsSectionName: string;
  /**
   * The identifiers serve as list keys, so no two categories may share one.
   */
  categoryData: readonly ProductCategory[];
  /** Shows all offers of a category. */
  categoryScreen: ScreenConfigRecord;
}

/**
 * Adds a subtitle above the strip and passes its props through unchanged, so it can serve as the
 * header of a list.
 */
export const ProductCategoryCarouselHeader = (props: Props) => (
  <>
    <AppText style={[styles.text, styles.subtitle]}>{t('productSeeMoreCategoryCarouselSubTitle')}</AppText>
    <ProductCategoriesCarousel {...props} />
  </>
);

/** A button for each category. @public */
export const ProductCategoriesCarousel = ({ analyticsSectionName, categoryData, categoryScreen }: Props) => (
  <VisibilityFlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
    data={categoryData}
    keyExtractor={({ categoryIdentifier }) => categoryIdentifier}
    renderItem={({ item, index }) => (
      <ImpressionWrapper
        eventType="product_l2_page_category_button_impression"
        entityName="product_l2_page_category_button"
        payload={{
          section_name: analyticsSectionName,
          section_position: 0,
          element_position: index,
          additional_attributes: item.analyticsAdditionalAttributes,
        }}
        shouldFlexContainer={false}
      >
        <CategoryButton {...item} categoryScreen={categoryScreen} />
      </ImpressionWrapper>
    )}
  />
);

/**
 * A component of its own rather than part of renderItem, because it calls hooks, and those need
 * one component instance per button.
 */
function CategoryButton({
  analyticsCategory,
  categoryIdentifier,
  title,
  categoryScreen,
}: ProductCategory & Pick<Props, 'categoryScreen'>) {
  const { push } = useNavigate();
  // The debounce covers the whole handler, so a repeated tap that it drops is neither tracked nor
  // navigated.
  const open = useDebouncedPress(({ navigationSourceImpressionId }: PressEvent) => {
    // The impression id from the press event goes along, so that the tap can be matched to the
    // impression it came from.
    trackInteraction({
      entity_name: 'product_l2_page_category_button_interacted',
      impression_id: navigationSourceImpressionId,
    });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.PRODUCT_CATEGORY.CATEGORY_SELECTED, {
      category: analyticsCategory,
    });
    // The props travel with the screen configuration. The screens in allOffersScreens.tsx take
    // only categoryIdentifier from them and look up the title again, which is why they also work
    // when opened with nothing but an identifier.
    push(withProps(categoryScreen, { analyticsCategory, categoryIdentifier, title }));
  });

  return (
    <HighlightTouchable enableAndroidEffect backgroundColor={colors.white} style={styles.button} onPress={open}>
      <AppText style={styles.text}>{title}</AppText>
    </HighlightTouchable>
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.style.body, color: colors['neutral-darkest'] },
  subtitle: { margin: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XL },
  row: { gap: Metrics.SPACING_XS, paddingHorizontal: Metrics.SPACING_MEDIUM },
  button: {
    paddingVertical: Metrics.SPACING_SMALL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.largeBorderRadius,
  },
});
