import type { ComponentProps } from 'react';
import { OfferImage } from '@/features/marketplace/public/OfferImage';
import { inactiveCard } from '@/Images/marketplace';
import { getCardPictureAddress, type PicturedOffer } from './getCardPictureAddress';

interface Props extends Omit<ComponentProps<typeof OfferImage>, 'uri' | 'placeholder'> {
  offer?: PicturedOffer | null;
}

/** The picture of a `CreditCardOffer`. A blank card stands there until it has arrived, or if there is none. */
export const CardPicture = ({ offer, ...image }: Props) => (
  <OfferImage automationNodeName="CardImage" {...image} uri={getCardPictureAddress(offer)} placeholder={inactiveCard} />
);
