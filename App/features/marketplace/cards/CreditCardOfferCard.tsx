/*
 * Draws a credit card offer and lets the member say that they already hold the card. It fits the
 * offer to ProductOfferCard, adds the approval odds below the drivers, and takes the claim state
 * for this marketplaceId from useWalletClaim. Calling claim from the card's link leads to
 * isJustClaimed, which lays the overlay over the card; the overlay's link calls undo.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { memo } from 'react';
import { View } from 'react-native';
import { INERT } from 'shell/hidden';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { inactiveCard } from '@/Images/marketplace';
import { ApplicationStyles } from '@/theme';
import { goToCreditCardDetails } from '../marketplaceNavigation';
import { getProductDetailsDestinationUrl } from '../public/getProductDetailsDestinationUrl';
import { ApprovalOddsSection } from './ApprovalOddsSection';
import { MyWalletCreditCardOverlay } from './MyWalletCreditCardOverlay';
import type { OfferItem } from './OfferItem';
import { CARD_HEIGHT_PER_WIDTH } from './offerCardStyles';
import { ProductOfferCard } from './ProductOfferCard';
import { useApply } from './useApply';
import { useWalletClaim } from './useWalletClaim';

const ANALYTICS_DATA = {
  pressFullDetailsEntityName: 'credit_cards_carousel_see_more_details',
  productOfferCardEntityName: 'credit_card_offer',
  fallbackApplyDestinationUrl: getProductDetailsDestinationUrl(PRODUCT_TYPES.CREDIT_CARDS),
};

export const CreditCardOfferCard = memo(function CreditCardOfferCard({ offer, ...place }: OfferItem) {
  const apply = useApply();
  // isEligible decides whether the card is given a claim handler at all, and ProductOfferCard
  // leaves the link out without one. isJustClaimed decides whether the overlay is drawn.
  const { isEligible, isJustClaimed, claim, undo } = useWalletClaim(offer.marketplaceId);
  // The flag's hook stands to the left of &&, so it runs on every render. With the operands
  // swapped it would be skipped whenever isJustClaimed is false, which breaks the order of hooks.
  const isCovered = useIsFeatureFlagEnabled(FeatureFlagNames.MyWallet) && isJustClaimed;

  // The card stays mounted under the overlay, so the place keeps its size and undo brings back the
  // same card. INERT goes on the inner View alone: the overlay is its sibling, and its undo link
  // must stay usable. When isCovered is false, spreading it adds no props.
  return (
    <View style={ApplicationStyles.flexGrow1}>
      <View style={ApplicationStyles.flexGrow1} {...(isCovered && INERT)}>
        <ProductOfferCard
          {...place}
          automationNodeName="CreditCardOfferCard"
          productOffer={offer}
          productType={PRODUCT_TYPES.CREDIT_CARDS}
          analyticsData={ANALYTICS_DATA}
          imageHeightPerWidth={CARD_HEIGHT_PER_WIDTH}
          defaultProductCardImage={inactiveCard}
          driversTooltipType={TOOLTIP_TYPES.CREDIT_CARD_OFFER_OVERVIEW_DRIVER}
          belowDriversComponent={<ApprovalOddsSection offer={offer} />}
          onPressFullDetails={goToCreditCardDetails}
          onPressApply={({ impressionId, additionalAttributes }) => apply(offer, impressionId, additionalAttributes)}
          onPressAlreadyHave={isEligible ? claim : undefined}
        />
      </View>
      {isCovered && (
        <MyWalletCreditCardOverlay
          offerName={offer.displayName}
          onUndo={undo}
          analyticsSectionName={place.analyticsSectionName}
          analyticsSectionPosition={place.parentSectionIndex}
          analyticsElementPosition={place.indexInSection}
        />
      )}
    </View>
  );
});
