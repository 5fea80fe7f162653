/*
 * Fits a personal loan offer to the shared ProductOfferCard and handles its application press.
 * Details go straight to goToPersonalLoansDetails. An application passes through applyForLoan,
 * which may report one more event before it hands the offer and the card's analytics to useApply.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { memo } from 'react';
import { trackInteraction } from '@/analytics/trackInteraction';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { EntityPlacementCtaTypeEnum } from '@/graphql/generated/schema';
import { goToPersonalLoansDetails } from '../marketplaceNavigation';
import { getProductDetailsDestinationUrl } from '../public/getProductDetailsDestinationUrl';
import type { OfferItem } from './OfferItem';
import { LOGO_HEIGHT_PER_WIDTH } from './offerCardStyles';
import { type ApplyPress, ProductOfferCard } from './ProductOfferCard';
import { useApply } from './useApply';

const ANALYTICS_DATA = {
  pressFullDetailsEntityName: 'personal_loans_carousel_see_more_details',
  productOfferCardEntityName: 'personal_loan_offer',
  fallbackApplyDestinationUrl: getProductDetailsDestinationUrl(PRODUCT_TYPES.PERSONAL_LOANS),
};

export const PersonalLoansOfferCard = memo(function PersonalLoansOfferCard({ offer, ...place }: OfferItem) {
  const apply = useApply();

  // Only a Prequal offer reports the extra event, but all types go on to apply. The card calls
  // this only for an offer with a link, so a Prequal offer without one opens its details and
  // reports no such event.
  const applyForLoan = ({ impressionId, additionalAttributes }: ApplyPress) => {
    if (offer.cta?.type === EntityPlacementCtaTypeEnum.Prequal)
      trackInteraction({ entity_name: 'personal_loans_see_my_rates', impression_id: impressionId });
    apply(offer, impressionId, additionalAttributes);
  };

  return (
    <ProductOfferCard
      {...place}
      automationNodeName="PersonalLoansOfferCard"
      productOffer={offer}
      productType={PRODUCT_TYPES.PERSONAL_LOANS}
      analyticsData={ANALYTICS_DATA}
      imageHeightPerWidth={LOGO_HEIGHT_PER_WIDTH}
      driversTooltipType={TOOLTIP_TYPES.PERSONAL_LOAN_OFFER_OVERVIEW_DRIVER}
      onPressFullDetails={goToPersonalLoansDetails}
      onPressApply={applyForLoan}
    />
  );
});
