import type { ProductOfferFieldsFragment } from '@/graphql/generated/operations';
import type { EntityPlacementCta } from '@/graphql/generated/schema';
import type { Award, PlacementDriver, ProductOverviewInfo } from './offerShapes';

/** An offer of any kind as its card shows it. The cache makes it of what the marketplace's queries brought. */
export interface ProductOffer {
  marketplaceId: string;
  institutionId: string | null;
  productId: string | null;
  displayName: string | null;
  imageSource: string | null;
  starRating: number | null;
  reviewLink: string | null;
  cta: EntityPlacementCta | null;
  drivers: readonly PlacementDriver[] | null;
  bestOfAwards?: readonly Award[] | null;
  /** What a certificate of deposit yields by term. */
  detailedDrivers?: ProductOverviewInfo[] | null;
  federallyInsuredAnnotation?: string | null;
  // Of credit cards.
  approvalLikelihood?: number | null;
  minFico?: number | null;
  maxFico?: number | null;
  phoneNumber?: string | null;
  offer?: { _walletCard?: { _addedInSession?: boolean | null } | null } | null;
}

/** The local schema calls some of the fields JSON. They are the cache's own work, so their shapes are known. */
export const asProductOffers = (entities: readonly ProductOfferFieldsFragment[] | undefined) =>
  entities as readonly ProductOffer[] | undefined;

/** A card that the member has just claimed keeps its place, so that they can take it back. */
export const isStillOnOffer = ({ offer }: ProductOffer) =>
  !offer?._walletCard || offer._walletCard._addedInSession === true;
