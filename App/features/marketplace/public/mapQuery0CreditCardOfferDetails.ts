/*
 * Copies a card offer into the flat record that the details of a card are drawn from. Apart from
 * the slug, each field is read through `offerGetters`, so the rules for a single fact live there
 * and not here.
 */
import type { CreditCardOfferDetails } from '../offers/offerShapes';
import { type CardOffer, offerGetters } from './offerGetters';

/** A `CreditCardOffer` as the details of a card show it. Its `id` is the legacy one. */
export const mapQuery0CreditCardOfferDetails = (offer?: CardOffer | null): CreditCardOfferDetails | null => {
  if (!offer) return null;
  // The optional `annotation`, `ctaHeader`, `bonusDetails` and `bestOfAwards` are not filled, so
  // readers of this record find them undefined. Being optional, they cause no type error when left
  // out, and neither would a new optional field.
  return {
    id: offerGetters.getLegacyId(offer),
    marketplaceId: offerGetters.getMarketplaceId(offer),
    offerVersionId: offerGetters.getVersionId(offer),
    slug: offer.details?.slug,
    imageUrl: offerGetters.getImageUrl(offer),
    title: offerGetters.getCardName(offer),
    issuerName: offerGetters.getIssuerName(offer),
    rating: offerGetters.getRating(offer),
    termsAndFeesLink: offerGetters.getTermsAndFeesLink(offer),
    details: offerGetters.getMarketingBullets(offer),
    highlights: offerGetters.getDetailHighlights(offer),
    fees: offerGetters.getDetailsFee(offer),
    badgeDescription: offerGetters.getGreatForDetail(offer),
    ctaFooter: offerGetters.getCTAFooter(offer),
    approvalOdds: offerGetters.getApprovalOdds(offer),
    maxFico: offerGetters.getMaxFico(offer),
    minFico: offerGetters.getMinFico(offer),
    applyLink: offerGetters.getApplyLink(offer),
    prosBullets: offerGetters.getProsBullets(offer),
    consBullets: offerGetters.getConsBullets(offer),
    relatedProductIds: offerGetters.getRelatedProductIds(offer),
    applyPhone: offerGetters.getApplyPhone(offer),
    isMonetizing: offerGetters.getIsMonetizing(offer),
    issuerInfoUrl: offerGetters.getIssuerInfoUrl(offer),
  };
};
