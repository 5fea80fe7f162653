/*
 * Reports views of marketplace offers and clicks on them as warehouse events through
 * trackLegacyEvent. Both impression functions share trackImpression, which makes an id, sends it
 * in the impressionHeader and returns it. The interaction functions send a click under
 * elementInteractionHeader, with the ids of the offer beside it where there is one.
 */
import { getCreditScore } from 'auth-tools/selectors';
import { v4 as uuid } from 'uuid';
import { getStore } from '@/boot/getStore';
import { LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { getCreditScoreCategory } from '@/store/selectors';
import { type LegacyProps, trackLegacyEvent } from './trackLegacyEvent';

type Id = string | number;

/** What the functions here read of an offer of the marketplace. */
interface TrackedOffer {
  id?: Id;
  slug?: string | null;
}

const DETAILS_BUTTON = { interactionType: 'CLICK', elementName: 'card-details-button' };

/**
 * The header's fields land inside impressionHeader and the props beside it. An impressionHeader
 * among the props would replace the whole of it, and the returned id would then match nothing that
 * was sent.
 */
const trackImpression = (eventType: string, { id, slug }: TrackedOffer, header: object, props: LegacyProps) => {
  // Made anew for each call, so seeing the same offer twice gives two ids.
  const impressionId = uuid();
  trackLegacyEvent(eventType, {
    impressionHeader: { impressionId, productId: id, productSlug: slug, ...header },
    ...props,
  });
  return impressionId;
};

/** The member saw a credit card offer. Gives the id of the impression, which the apply link takes along. */
export const trackLegacyCCImpression = (
  offer: TrackedOffer,
  { category = 'Credit Card', productLocation = 'body', ...props }: LegacyProps = {},
) => trackImpression(LEGACY_DWH_EVENT_TYPES.CC_IMPRESSION_EVENT, offer, { productLocation, category }, props);

/** The same for any other offer. */
export const trackLegacyGenericImpression = (offer: TrackedOffer, { category, ...props }: LegacyProps) =>
  trackImpression(LEGACY_DWH_EVENT_TYPES.GENERIC_IMPRESSION_EVENT, offer, { productLocation: 'body', category }, props);

/**
 * An elementInteractionHeader in the props replaces the one built here as a whole; the two aren't
 * merged.
 */
export const trackLegacyElementInteraction = (elementName: string, props?: LegacyProps) =>
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.ELEMENT_INTERACTION_EVENT, {
    elementInteractionHeader: { interactionType: 'CLICK', elementName },
    ...props,
  });

/**
 * Two ids travel under the same name: with id 1 and marketplaceId 9, productId is 1 at the top
 * level and 9 inside impressionHeader.
 */
export const trackLegacyCCElementInteraction = (
  { id, marketplaceId }: TrackedOffer & { marketplaceId?: Id },
  { productPosition, elementType }: { productPosition?: number; elementType?: string },
) =>
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.CC_ELEMENT_INTERACTION_EVENT, {
    elementInteractionHeader: DETAILS_BUTTON,
    elementType,
    productPosition,
    productId: id,
    impressionHeader: { productId: marketplaceId },
  });

/**
 * The index is sent unchanged as productPosition, and a section "top" is sent as "top-section".
 */
interface OfferPlace {
  index: number;
  section: string;
}

/** The member opened an offer from a list. */
export const trackLegacyCCProductInteraction = (
  { id, slug, marketplaceId }: TrackedOffer & { marketplaceId?: Id },
  productCategory: string,
  { index, section }: OfferPlace,
) => {
  // Read once, so that the score and its category come from the same state.
  const state = getStore().getState();
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.CC_ELEMENT_INTERACTION_EVENT, {
    elementInteractionHeader: DETAILS_BUTTON,
    creditScoreCategory: getCreditScoreCategory(state),
    creditScore: getCreditScore(state.identity),
    productPosition: index,
    sectionPosition: `${section}-section`,
    productSlug: slug,
    productId: id,
    productCategory,
    impressionHeader: { productId: marketplaceId },
  });
};

/** The same for the marketplace's newer records, whose `id` is that of the marketplace. */
export const trackLegacyCCV2ProductInteraction = (
  { id, legacyId, slug }: TrackedOffer & { legacyId?: Id },
  productCategory: string,
  place: OfferPlace,
) => trackLegacyCCProductInteraction({ id: legacyId, marketplaceId: id, slug }, productCategory, place);
