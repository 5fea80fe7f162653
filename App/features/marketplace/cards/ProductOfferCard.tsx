/*
 * Draws the card that the banking, credit card and loan offers share, and turns its presses into
 * calls to their handlers. ProductOfferCard builds the analytics record and wraps the card in an
 * impression; Content, inside that wrapper, draws the parts and reads the impression's id.
 * Picture, title and details link all open the details, while the main button applies if the offer
 * has a link. The record is used twice: as the payload of the impression and as the base of the
 * attributes of an application.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { type ComponentProps, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { ImpressionContext } from '@/components/contexts';
import { useComponentLayout } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import type { TooltipOptions } from '@/components/overlays/useTooltip';
import { AppText } from '@/components/text/AppText';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { CTA_TYPES, FINISH_TYPES } from '@/constants/marketplace';
import { pascalCase } from '@/formatters';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import type { Picture } from '@/Images/picture';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getOfferMonetizableAnalyticsField, type ProductImpression } from '../marketplaceAnalytics';
import type { OfferOrigin, Origin } from '../marketplaceNavigation';
import type { ProductOffer } from '../offers/ProductOffer';
import { InlineLinkLoader } from '../public/InlineLinkLoader';
import { OfferImage } from '../public/OfferImage';
import { BestOfAwardsBanner } from './BestOfAwardsBanner';
import { OfferCardActions } from './OfferCardActions';
import { OfferCardDriversSection } from './OfferCardDriversSection';
import { OfferCardRating } from './OfferCardRating';
import type { OfferItem } from './OfferItem';
import { offerCardStyles } from './offerCardStyles';

/** From each edge of the card. */
const IMAGE_INSET = 2 * Metrics.SPACING_XL;

/** What the address of an application is made with. */
export interface ApplyPress extends Origin {
  /**
   * Undefined when no impression id is available in the context, so handlers must accept a press
   * without one.
   */
  impressionId?: string;
  additionalAttributes: Record<string, unknown>;
}

interface Props extends Omit<OfferItem, 'offer'> {
  productOffer: ProductOffer;
  productType: ProductType;
  analyticsData: {
    pressFullDetailsEntityName: string;
    productOfferCardEntityName: string;
    /** Reported as the destination of an offer that has no link. */
    fallbackApplyDestinationUrl?: string;
  };
  /**
   * Height divided by width. It must be above zero, since FittedImage also uses its inverse as an
   * aspect ratio.
   */
  imageHeightPerWidth: number;
  defaultProductCardImage?: Picture;
  driversTooltipType: TooltipOptions['type'];
  belowDriversComponent?: ReactNode;
  /**
   * Reached through a debounced press, after the interaction has been reported.
   */
  onPressFullDetails: (origin: OfferOrigin) => void;
  /** Only for an offer with a link. The button of any other opens its details. */
  onPressApply: (press: ApplyPress) => void;
  /**
   * Leaving it out hides the link. Giving it is not enough, as the link also needs the MyWallet
   * flag.
   */
  onPressAlreadyHave?: () => unknown;
}

/** An offer in a row or a list. */
export const ProductOfferCard = configureAutomationTaxonomyNode({ indexPropName: 'indexInSection' })(
  function ProductOfferCard(props: Props) {
    const { productOffer, analyticsData } = props;
    const { cta } = productOffer;
    // An empty cta link falls back just as a missing one does, which matches the truth test that
    // picks the main button's action. The context is read here, above the card's own wrapper, so
    // it yields the id of the surrounding impression, reported as the parent.
    const impression: ProductImpression = {
      section_name: props.analyticsSectionName,
      section_position: props.parentSectionIndex,
      element_position: props.indexInSection,
      marketplace_product_type: props.productType,
      marketplace_institution_id: productOffer.institutionId,
      marketplace_product_id: productOffer.productId,
      marketplace_offer_id: productOffer.marketplaceId,
      destination_url: cta?.link || analyticsData.fallbackApplyDestinationUrl,
      monetizable: cta ? getOfferMonetizableAnalyticsField(cta) : null,
      page_number: null,
      parent_impression_id: useContext(ImpressionContext)?.impressionId,
    };
    return (
      <ImpressionWrapper
        eventType="product_impression"
        entityName={analyticsData.productOfferCardEntityName}
        payload={impression}
      >
        <Content {...props} impression={impression} />
      </ImpressionWrapper>
    );
  },
);

/**
 * A separate component because useContext sees only providers above the caller: the same read in
 * ProductOfferCard would give the parent's impression and not the card's. Presses reported from
 * here therefore belong to this card.
 */
function Content({
  productOffer: offer,
  impression,
  onPressAlreadyHave,
  ...card
}: Props & { impression: ProductImpression }) {
  const { containerId } = useScreen();
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const hasWallet = useIsFeatureFlagEnabled(FeatureFlagNames.MyWallet);

  // Picture, title, details link and the main button of an offer without a link share this one
  // handler, and with it one debounce. The position and detailed drivers travel with the id to the
  // details.
  const openDetails = useDebouncedPress(() => {
    trackInteraction({ entity_name: card.analyticsData.pressFullDetailsEntityName, impression_id: impressionId });
    card.onPressFullDetails({
      containerId,
      impressionId,
      id: offer.marketplaceId,
      elementPosition: card.indexInSection,
      detailedDrivers: offer.detailedDrivers,
    });
  });

  // The impression record is spread first, so the fields of the press are added to it and would
  // win over a field of the same name. product_impression_id ties the application to the card that
  // was shown.
  const apply = () =>
    card.onPressApply({
      containerId,
      impressionId,
      additionalAttributes: {
        ...impression,
        finish_type: FINISH_TYPES.EXTERNAL_APPLICATION,
        product_impression_id: impressionId,
        cta_type: CTA_TYPES.APPLY_NOW_BUTTON,
      },
    });

  // The picture's label joins the details text and the offer's name with a colon; filter drops a
  // missing name, so no stray colon is left. The rating's View is drawn even when there is no
  // rating, to hold its height and keep the drivers of neighbouring cards level.
  return (
    <View style={styles.card}>
      <BestOfAwardsBanner bestOfAwards={offer.bestOfAwards} />
      <View style={styles.facts}>
        <Touchable
          automationNodeName="ImageTouchable"
          accessibilityLabel={[t('ccOverviewSeeFullDetails'), offer.displayName].filter(Boolean).join(': ')}
          enableAndroidEffect
          style={styles.picture}
          onPress={openDetails}
        >
          <FittedImage
            uri={offer.imageSource}
            placeholder={card.defaultProductCardImage}
            heightPerWidth={card.imageHeightPerWidth}
          />
        </Touchable>
        {!!offer.displayName && (
          <Touchable automationNodeName="TitleTouchable" enableAndroidEffect onPress={openDetails}>
            <AppText automationNodeName={`Offer${pascalCase(card.productType)}Name`} style={styles.name}>
              {offer.displayName}
            </AppText>
          </Touchable>
        )}
        <View style={styles.rating}>
          {offer.starRating != null && <OfferCardRating rating={offer.starRating} reviewLink={offer.reviewLink} />}
        </View>
        <OfferCardDriversSection drivers={offer.drivers} tooltipType={card.driversTooltipType} />
        {card.belowDriversComponent}
      </View>

      <View style={styles.footer}>
        <Link automationNodeName="OfferFullDetailsLink" style={offerCardStyles.link} onPress={openDetails}>
          {t('ccOverviewSeeFullDetails')}
        </Link>
        <OfferCardActions offer={offer} onApply={offer.cta?.link ? apply : openDetails} />
        {hasWallet && onPressAlreadyHave && (
          <InlineLinkLoader
            automationNodeName="QHAlreadyHave"
            style={offerCardStyles.link}
            onPress={onPressAlreadyHave}
          >
            {t('myWalletAlreadyHaveCardAction')}
          </InlineLinkLoader>
        )}
      </View>
    </View>
  );
}

interface FittedImageProps extends Pick<ComponentProps<typeof OfferImage>, 'uri' | 'placeholder'> {
  heightPerWidth: number;
}

/** As wide as its place. It has its height before it has been measured. */
function FittedImage({ heightPerWidth, ...picture }: FittedImageProps) {
  // Until the first layout the width is 0 and the image is drawn at no size, but the View around
  // it already has its height from aspectRatio, so nothing below moves when the measure arrives.
  // With heightPerWidth 0.5 and a measured width of 240, the ratio is 2 and the image is 240 by
  // 120.
  const [layout, onLayout] = useComponentLayout();
  const width = layout?.width ?? 0;
  return (
    <View style={{ aspectRatio: 1 / heightPerWidth }} onLayout={onLayout}>
      <OfferImage automationNodeName="OfferImage" {...picture} width={width} height={width * heightPerWidth} />
    </View>
  );
}

/**
 * The picture's side margin subtracts the padding that facts already adds, so the two together
 * come to IMAGE_INSET: were SPACING_XL 24 and SPACING_MEDIUM 16, the margin would be 32 and the
 * picture 48 from the edge. Changing the padding of facts means changing the subtraction too. Both
 * card and facts grow, which pushes the footer to the bottom when the card is stretched to match a
 * taller neighbour.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  facts: { flexGrow: 1, paddingHorizontal: Metrics.SPACING_MEDIUM },
  picture: {
    marginTop: Metrics.SPACING_LARGE,
    marginBottom: Metrics.SPACING_MEDIUM,
    marginHorizontal: IMAGE_INSET - Metrics.SPACING_MEDIUM,
  },
  name: { ...Fonts.style.titleSmall, color: DesignTokens.colors['neutral-darkest'] },
  rating: { minHeight: Metrics.icons.smaller, marginTop: Metrics.SPACING_XXS, marginBottom: Metrics.SPACING_MEDIUM },
  footer: { gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM },
});
