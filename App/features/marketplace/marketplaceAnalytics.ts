import type { ProductType } from 'marketplace/entityConstants';
import { MonetizableEnum } from '@/constants/marketplace';
import { type EntityPlacementCta, EntityPlacementCtaTypeEnum } from '@/graphql/generated/schema';

/** What an offer reports when it is seen. Its application takes the same along. */
export type ProductImpression = {
  section_name?: string;
  section_position?: number;
  element_position?: number | null;
  marketplace_product_type: ProductType;
  marketplace_institution_id?: string | null;
  marketplace_product_id?: string | null;
  marketplace_offer_id?: string;
  destination_url?: string;
  monetizable: MonetizableEnum | null;
  page_number?: number | null;
  parent_impression_id?: string;
};

export const getOfferMonetizableAnalyticsField = (cta?: Pick<EntityPlacementCta, 'link' | 'type'> | null) => {
  if (!cta?.link) return MonetizableEnum.No;
  if (cta.type === EntityPlacementCtaTypeEnum.ApplyNow) return MonetizableEnum.YesAssumed;
  return cta.type === EntityPlacementCtaTypeEnum.Prequal ? MonetizableEnum.NoBecauseOfDetails : MonetizableEnum.No;
};

interface DetailedOffer {
  id?: string;
  institutionId?: string | null;
  applyLink?: string | null;
}

/** For an offer that is shown in full. `position` is that of the card from which the member came. */
export const getDetailsImpression = (
  productType: ProductType,
  { id, institutionId, applyLink }: DetailedOffer,
  position?: number | null,
): ProductImpression => ({
  destination_url: applyLink ?? undefined,
  element_position: position,
  marketplace_institution_id: institutionId,
  marketplace_offer_id: id,
  marketplace_product_type: productType,
  monetizable: applyLink ? MonetizableEnum.YesAssumed : MonetizableEnum.No,
  section_name: 'native_market_see_details',
});
