import { MonetizableEnum } from '@/constants/marketplace';
import type { CreditCardOfferDetails } from '../offers/offerShapes';

/** For the older shape of a card, which says itself whether we earn something by it. */
export const getMonetizationEnumValue = (offer?: Pick<CreditCardOfferDetails, 'applyLink' | 'isMonetizing'> | null) =>
  offer?.applyLink && offer.isMonetizing === true ? MonetizableEnum.YesAssumed : MonetizableEnum.No;
