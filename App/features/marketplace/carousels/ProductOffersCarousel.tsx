/*
 * Renders a titled, horizontally scrolling row of offer cards, with an optional disclosure above
 * it and a last card that leads to more offers. ProductOffersCarousel owns the press handler and
 * the impression of the whole row, then hands its props on to Header and Cards. The arrow in the
 * header and the last card share that one handler. The category decides the card component and the
 * analytics names, so the row itself knows little about the kind of offer it shows.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenConfigRecord } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { ImpressionContext } from '@/components/contexts';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { MARKET_ELEMENT_TYPES } from '@/constants/marketplace';
import { forwardArrow } from '@/Images/marketplace';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { keyOfOfferItem, type OfferItem } from '../cards/OfferItem';
import { offerCardStyles } from '../cards/offerCardStyles';
import { SeeMore } from './SeeMore';

/** Milliseconds between two scroll events of a tracked list. @public */
export const ANALYTICS_SCROLLING_EVENT_THROTTLE = 1000;

const { colors } = DesignTokens;

/** What a screen says about a row of offers of any kind. */
export interface OffersRowProps {
  /**
   * Shown in the header, read out as part of the arrow's label, and passed on to the screen that
   * opens.
   */
  title?: string;
  /** Where the arrow and the last card lead. It is told the title and the category. */
  seeMoreScreen?: ScreenConfigRecord;
  categoryIdentifier?: string;
  analyticsCategory?: string;
  /**
   * Together with the position below, it places the row and the elements inside it in impression
   * payloads.
   */
  analyticsSectionName?: string;
  analyticsSectionPosition?: number;
  /** The left margin of the screen's content: the cards begin there, and scroll on to the screen's edge. */
  containerLeftOffset?: number;
  /**
   * The disclosure takes element position 0 and thereby moves the header's arrow from 0 to 1.
   */
  includeAdDisclosure?: boolean;
  includeHeaderSeeMore?: boolean;
  /** Numbers the row for UI tests. */
  indexInSection?: number;
}

interface Props extends OffersRowProps {
  /** Without them there is no row. An empty list still has its title and its last card. */
  productOffers?: readonly OfferItem[];
  /**
   * Goes into the events, and picks the word in the last card's entity name.
   */
  productType: ProductType;
  /**
   * Gets the fields of an offer item as its props, not the item as one object.
   */
  ProductOfferCardComponent: ComponentType<OfferItem>;
  seeMoreLabel?: string;
  /** Takes the place of the cards. */
  emptyStateText?: string;
  /**
   * Also the stem of other names: banking_offers_carousel gives banking_offers_carousel_swipe and
   * banking_offers_carousel_see_more_arrow.
   */
  analyticsEntityName: string;
  analyticsRecommendationType?: string;
}

/**
 * What the header and the list receive. The offers are required here, because the row has already
 * returned null without them.
 */
type PartProps = Props & { productOffers: readonly OfferItem[]; onSeeMore: () => void };

/** A titled row of offer cards that ends with a way to more of them. */
export const ProductOffersCarousel = configureAutomationTaxonomyNode({ indexPropName: 'indexInSection' })(
  function ProductOffersCarousel({ productOffers, ...row }: Props) {
    const { push } = useNavigate();
    const { productType, seeMoreScreen, categoryIdentifier, title, analyticsCategory } = row;

    // One handler for the arrow and the last card, so both share the same debounce. Without a
    // screen to open, a press does nothing and sends no event.
    const seeMore = useDebouncedPress(() => {
      if (!seeMoreScreen) return;
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.ELEMENT_INTERACTION, {
        productType,
        elementType: MARKET_ELEMENT_TYPES.SEE_MORE,
        elementValue: seeMoreScreen.route,
      });
      push(withProps(seeMoreScreen, { categoryIdentifier, title, analyticsCategory }));
    });

    // Has to come after the hooks, which React expects in the same order on each render. An empty
    // array is truthy, so it passes this line and gets a row.
    if (!productOffers) return null;
    return (
      <ImpressionWrapper
        eventType="marketplace_offers_impression"
        entityName={row.analyticsEntityName}
        payload={{
          ...placeIn(row, 0),
          additional_attributes: {
            marketplace_product_type: productType,
            marketplace_offers_count: productOffers.length,
            marketplace_offer_ids: productOffers.map(({ offer }) => offer.marketplaceId),
            recommendation_type: row.analyticsRecommendationType,
            container_type: 'carousel',
          },
        }}
        shouldFlexContainer={false}
      >
        {row.includeAdDisclosure && (
          <View>
            <AdvertiserDisclosureWithImpression
              style={styles.disclosure}
              analyticsImpressionPayload={placeIn(row, 0)}
            />
          </View>
        )}
        <Header {...row} productOffers={productOffers} onSeeMore={seeMore} />
        {row.emptyStateText ? (
          <AppText automationNodeName="EmptyStateText" style={styles.emptyState}>
            {row.emptyStateText}
          </AppText>
        ) : (
          <Cards {...row} productOffers={productOffers} onSeeMore={seeMore} />
        )}
      </ImpressionWrapper>
    );
  },
);

/**
 * Builds the analytics address of something in the row. The row and its disclosure both use
 * position 0, and the arrow comes after the disclosure if there is one.
 */
const placeIn = (row: OffersRowProps, position: number) => ({
  section_name: row.analyticsSectionName,
  section_position: row.analyticsSectionPosition,
  element_position: position,
});

/**
 * The title has flex 1 and so pushes the arrow to the end of the line. The arrow has an impression
 * of its own, nested in that of the row.
 */
const Header = ({ title, onSeeMore, ...row }: PartProps) => (
  <View style={styles.header}>
    <AppText automationNodeName="HeaderTitle" accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
    {row.includeHeaderSeeMore && (
      <ImpressionWrapper
        eventType="element_impression"
        entityName={`${row.analyticsEntityName}_see_more_arrow`}
        payload={placeIn(row, row.includeAdDisclosure ? 1 : 0)}
        shouldFlexContainer={false}
      >
        <Touchable
          automationNodeName="HeaderSeeMore"
          accessibilityLabel={`${row.seeMoreLabel ?? t('marketSeeMoreResultsLabel')}: ${title}`}
          hitSlop={Metrics.defaultHitSlop}
          onPress={onSeeMore}
        >
          <QHImage automationNodeName="HeaderSeeMoreImage" source={forwardArrow} />
        </Touchable>
      </ImpressionWrapper>
    )}
  </View>
);

/**
 * Stands in the list's data for the last card and serves as its key. The literal type lets a
 * comparison with === tell it from an offer item, so that TypeScript knows which of the two it
 * has.
 */
const SEE_ALL = 'see_all' as const;

/**
 * Partial, because a type without an entry gets the general word: credit_cards gives
 * see_more_cards, while a type not listed gives see_more_offers.
 */
const OFFER_WORDS: Partial<Record<ProductType, string>> = {
  credit_cards: 'cards',
  personal_loans: 'loans',
  banking: 'accounts',
};

/**
 * The list is pulled towards the start by containerLeftOffset and its content is padded by the
 * same amount. With an offset of 16, the first card stays where it was, but cards scrolled past it
 * remain visible for those 16 points. The two values must stay equal, or the cards no longer line
 * up with the title.
 */
function Cards({ productOffers, ProductOfferCardComponent, containerLeftOffset = 0, onSeeMore, ...row }: PartProps) {
  // Read here, below the row's ImpressionWrapper, so that a context provided inside the wrapper
  // can be seen. The same call in ProductOffersCarousel would look above the wrapper.
  const impressionId = useContext(ImpressionContext)?.impressionId;

  // Its position equals the number of offers: three offers fill the indexes 0 to 2, and this card
  // is at 3. An empty list puts it at 0.
  const lastCard = (
    <ImpressionWrapper
      eventType="element_impression"
      entityName={`see_more_${OFFER_WORDS[row.productType] ?? 'offers'}`}
      payload={{ element_position: productOffers.length, section_name: row.analyticsSectionName }}
    >
      <SeeMore overrideText={row.seeMoreLabel} onPress={onSeeMore} />
    </ImpressionWrapper>
  );

  // A cell takes up 0.8 of the screen's width, so two cells are enough for the first render to
  // fill the view. Each cell draws the surface around its content, so the offer cards and the last
  // card get the same frame.
  return (
    <VisibilityFlatList<OfferItem | typeof SEE_ALL>
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={ANALYTICS_SCROLLING_EVENT_THROTTLE}
      initialNumToRender={2}
      style={{ marginStart: -containerLeftOffset }}
      contentContainerStyle={[styles.cards, { paddingStart: containerLeftOffset }]}
      data={[...productOffers, SEE_ALL]}
      keyExtractor={(item) => (item === SEE_ALL ? item : keyOfOfferItem(item))}
      renderItem={({ item }) => (
        <View style={[offerCardStyles.surface, styles.cell]}>
          {item === SEE_ALL ? lastCard : <ProductOfferCardComponent {...item} />}
        </View>
      )}
      onScrollBeginDrag={() =>
        trackInteraction({
          entity_name: `${row.analyticsEntityName}_swipe`,
          impression_id: impressionId,
          action: 'browse',
          interaction_type: 'swipe',
        })
      }
    />
  );
}

/**
 * The cell is narrower than the screen so that the next card shows at the edge: on a screen 400
 * wide it measures 320, which leaves 80 for margins and the beginning of the next one.
 */
const styles = StyleSheet.create({
  disclosure: { alignItems: 'flex-start', marginBottom: Metrics.SPACING_XXS, backgroundColor: colors.transparent },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    marginEnd: Metrics.SPACING_MEDIUM,
  },
  title: { ...Fonts.style.title, flex: 1, color: colors['neutral-darkest'] },
  emptyState: {
    ...Fonts.style.body,
    marginVertical: Metrics.SPACING_SMALL,
    marginEnd: Metrics.SPACING_MEDIUM,
    color: colors['neutral-darker'],
  },
  /** With room for the shadows. */
  cards: { paddingVertical: Metrics.SPACING_SMALL },
  cell: { width: 0.8 * Metrics.screenWidth, marginEnd: Metrics.SPACING_MEDIUM },
});
