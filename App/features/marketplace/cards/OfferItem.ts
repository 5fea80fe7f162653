import type { ProductOffer } from '../offers/ProductOffer';

/** An offer at its place in a row or a list: the properties of its card. */
export interface OfferItem {
  offer: ProductOffer;
  analyticsSectionName?: string;
  /** Among the offers that are shown, from 0. */
  indexInSection: number;
  /** Of the row on its screen. */
  parentSectionIndex?: number;
}

interface Row {
  analyticsSectionName?: string;
  analyticsSectionPosition?: number;
}

export const toOfferItems = (offers: readonly ProductOffer[], row: Row): OfferItem[] =>
  offers.map((offer, indexInSection) => ({
    offer,
    indexInSection,
    analyticsSectionName: row.analyticsSectionName,
    parentSectionIndex: row.analyticsSectionPosition,
  }));

/** A roundup may name one product in two of its sections. */
export const keyOfOfferItem = ({ offer, indexInSection }: OfferItem) => `${offer.marketplaceId}-${indexInSection}`;
