import { withScheme } from '@/formatters/withScheme';

/** The card is still offered. */
export const CARD_STATUS_ACTIVE = 'ACTIVE';

export interface PicturedOffer {
  status?: string | null;
  details?: { imageSourceLarge?: string | null } | null;
}

/** Where the picture of a `CreditCardOffer` is. A card that is no longer offered has none. */
export const getCardPictureAddress = (offer?: PicturedOffer | null) =>
  offer?.status === CARD_STATUS_ACTIVE ? withScheme(offer.details?.imageSourceLarge) : undefined;
