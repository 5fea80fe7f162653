/** The records that the overviews and details of offers draw. */

export interface ProductTooltip {
  title: string;
  text?: string | null;
}

/** A label over a value. */
export interface ProductOverviewInfo {
  label: string;
  value?: string | number | null;
  /** Small, right after the value. */
  descriptor?: string;
  tooltip?: ProductTooltip;
  /** The field that the row was made of; analytics asks. */
  fieldType?: string;
}

export interface ProductAnnotation {
  label: string;
  /** Of the material icons. */
  icon: 'lock' | 'info' | 'verified-user';
  tooltip?: ProductTooltip;
}

/** The line above the button that applies. */
export interface OfferDetailsHeader {
  label: string;
  value: string;
  tooltip?: ProductTooltip;
}

/** The service may leave out anything about an offer. */
export interface ProductOfferDetails {
  id?: number | string;
  imageUrl?: string;
  offerVersionId?: number | string | null;
  slug?: string | null;
  title?: string | null;
  rating?: number | null;
  highlights: ProductOverviewInfo[];
  fees: (ProductOverviewInfo & { field?: string })[];
  /** What is good to know. */
  details?: readonly string[] | null;
  applyLink?: string | null;
  bonusDetails?: string | null;
  annotation?: ProductAnnotation;
  ctaFooter: string;
  ctaHeader?: OfferDetailsHeader | null;
  applyPhone?: string | null;
  bestOfAwards?: readonly Award[] | null;
}

export interface CreditCardOfferDetails extends ProductOfferDetails {
  marketplaceId?: string;
  consBullets?: readonly string[] | null;
  prosBullets?: readonly string[] | null;
  issuerName?: string | null;
  termsAndFeesLink?: string | null;
  badgeDescription?: string;
  /** From 0 to 1. */
  approvalOdds?: number | null;
  maxFico?: number | null;
  minFico?: number | null;
  relatedProductIds?: readonly number[] | null;
  isMonetizing?: boolean | null;
  issuerInfoUrl?: string | null;
}

export interface Award {
  year: number;
  category?: string | null;
}

/** One of the few figures that sell an offer. */
export interface PlacementDriver {
  label?: string | null;
  value?: string | null;
  valueTooltip?: string | null;
  /** A unit or a condition. */
  description?: string | null;
}
