/*
 * Fits a banking offer to the shared ProductOfferCard by supplying its product type, analytics
 * names, logo proportions and tooltip type. The card decides which press happened: details go
 * straight to goToBankingDetails, while an application comes back here and is joined with the
 * offer for useApply.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { memo } from 'react';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { goToBankingDetails } from '../marketplaceNavigation';
import { getProductDetailsDestinationUrl } from '../public/getProductDetailsDestinationUrl';
import type { OfferItem } from './OfferItem';
import { LOGO_HEIGHT_PER_WIDTH } from './offerCardStyles';
import { ProductOfferCard } from './ProductOfferCard';
import { useApply } from './useApply';

/**
 * Built once when the module loads, so every banking card hands down the same object and the
 * fallback address is not worked out again on each render.
 */
const ANALYTICS_DATA = {
  pressFullDetailsEntityName: 'banking_carousel_see_more_details',
  productOfferCardEntityName: 'bank_account_offer',
  fallbackApplyDestinationUrl: getProductDetailsDestinationUrl(PRODUCT_TYPES.BANKING),
};

/**
 * memo compares props shallowly, so an offer changed in place would not redraw the card; a change
 * must arrive as a new object.
 */
export const BankingOfferCard = memo(function BankingOfferCard({ offer, ...place }: OfferItem) {
  const apply = useApply();
  return (
    <ProductOfferCard
      {...place}
      automationNodeName="BankingOfferCard"
      productOffer={offer}
      productType={PRODUCT_TYPES.BANKING}
      analyticsData={ANALYTICS_DATA}
      imageHeightPerWidth={LOGO_HEIGHT_PER_WIDTH}
      driversTooltipType={TOOLTIP_TYPES.BANKING_OFFER_OVERVIEW_DRIVER}
      onPressFullDetails={goToBankingDetails}
      onPressApply={({ impressionId, additionalAttributes }) => apply(offer, impressionId, additionalAttributes)}
    />
  );
});
