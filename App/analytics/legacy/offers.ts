import { getCreditScore } from 'auth-tools/selectors';
import { v4 as uuid } from 'uuid';
import { LEGACY_DWH_EVENT_TYPES } from '@/constants/identity';
import { CTA_TYPES, FINISH_TYPES } from '@/constants/pipeline';
import { getDeviceId } from '@/sdk/cookies';
import { addParamsToUrl } from '@/sdk/url';
import { getStore } from '@/store/getStore';
import { browserSessionId, getPageviewId, getUrl } from './pageView';
import { type LegacyProps, trackLegacyEvent } from './trackLegacyEvent';

/** What these functions read of an offer of the marketplace. */
interface Offer {
  id?: string | number;
  slug?: string | null;
}

/** The member saw a credit card offer. Gives the id of the impression, for the apply link. */
export const trackLegacyCCImpression = (
  { id, slug }: Offer,
  { category = 'Credit Card', productLocation = 'body', ...more }: LegacyProps = {},
) => {
  const impressionId = uuid();
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.CC_IMPRESSION_EVENT, {
    impressionHeader: { impressionId, productId: id, productSlug: slug, productLocation, category },
    ...more,
  });
  return impressionId;
};

/** The same for any other offer. */
export const trackLegacyGenericImpression = ({ id, slug }: Offer, { category, ...more }: LegacyProps) => {
  const impressionId = uuid();
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.GENERIC_IMPRESSION_EVENT, {
    impressionHeader: { impressionId, productId: id, productSlug: slug, productLocation: 'body', category },
    ...more,
  });
  return impressionId;
};

export const trackLegacyElementInteraction = (elementName: string, props: LegacyProps) =>
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.ELEMENT_INTERACTION_EVENT, {
    elementInteractionHeader: { interactionType: 'CLICK', elementName },
    ...props,
  });
