/*
 * Builds the getters for a `CreditCardOffer` by flattening its nested parts into the one object
 * that `createCardGetters` reads. The fields named after the two spreads win over fields of the
 * same name in `details` and `derivedDetails`. The last getter takes a recommendation, which wraps
 * an offer, and not the offer itself.
 */
import { readCategory } from 'play-your-cards-right/categories';
import type { ReportedCard } from 'play-your-cards-right/ranking';
import { type CardDerivedDetails, type CardDetails, createCardGetters } from '../offers/createCardGetters';
import { getPycrCategory } from './cardCategories';

/** A `CreditCardOffer`, as far as a query selected it. */
export interface CardOffer {
  id?: string;
  name?: string | null;
  institution?: { id?: string | null; name?: string | null } | null;
  details?: CardDetails | null;
  derivedDetails?: CardDerivedDetails | null;
  /**
   * The institution id found here goes before `institution.id`, which is the fallback.
   */
  originalShape?: { product?: { institution?: { id?: string } } };
}

interface RecommendedCard {
  recommendationType?: string | null;
  rewardsCreditCard?: (Pick<ReportedCard, 'rewardCategoryRates'> & { offer?: CardOffer | null }) | null;
}

/** One getter for each fact of a `CreditCardOffer`. */
export const offerGetters = {
  ...createCardGetters(({ id, name, institution, details, derivedDetails, originalShape }: CardOffer) => ({
    ...details,
    ...derivedDetails,
    marketplaceId: id,
    name,
    institutionId: originalShape?.product?.institution?.id ?? institution?.id,
    issuerName: institution?.name,
  })),
  getIssuerInfoUrl: ({ details }: CardOffer) => details?.issuerInfoUrl,
  getGreatForDetail: ({ details }: CardOffer) => details?.customDetailsList?.[0],

  /** "3% CASH ON DINING" */
  getRecommendationFlavorText: ({ recommendationType, rewardsCreditCard }: RecommendedCard) => {
    const category = getPycrCategory(recommendationType);
    const rate = readCategory(rewardsCreditCard?.rewardCategoryRates, category) ?? '';
    const rewardType = rewardsCreditCard?.offer?.details?.rewardType;
    // A rate of 3 with the type "CASH" begins with "3%", with another type with "3X".
    // `filter(Boolean)` drops a missing type, so that no double space is left: "3X ON DINING".
    return [`${rate}${rewardType === 'CASH' ? '%' : 'X'}`, rewardType, 'ON', category].filter(Boolean).join(' ');
  },
};
