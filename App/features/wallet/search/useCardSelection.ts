import { useState } from 'react';
import { SEARCH_FORM, trackCardChoice } from '../trackCardChoice';
import type { CardOffer } from './CardOffer';

/** What the member has picked or, with false, put back: by legacy id, the latest last. */
type Choices = ReadonlyMap<number, CardOffer | false>;

/**
 * The cards that the member says they hold: those they reported before, as far as they haven't put them back, and those
 * they have picked. The reported ones may arrive at any time.
 */
export const useCardSelection = (reportedOffers: readonly CardOffer[]) => {
  const [choices, setChoices] = useState<Choices>(new Map());

  const kept = reportedOffers.filter(({ details }) => details?.legacyId && !choices.has(details.legacyId));
  const cards = [
    ...kept.sort((a, b) => Number(a.details?.legacyId) - Number(b.details?.legacyId)),
    ...[...choices.values()].filter((card) => card !== false),
  ];
  const isSelected = ({ details }: CardOffer) => cards.some((card) => card.details?.legacyId === details?.legacyId);

  const toggle = (offer: CardOffer) => {
    const legacyId = offer.details?.legacyId;
    if (legacyId === undefined) return;
    const isPicked = !isSelected(offer);
    trackCardChoice({
      formName: SEARCH_FORM,
      name: offer.name,
      offerId: offer.id,
      institutionId: offer.institution?.id,
      productId: offer.product?.id,
      isSelected: isPicked,
      isHeld: false,
    });
    setChoices((before) => {
      const others = [...before].filter(([id]) => id !== legacyId);
      return new Map([...others, [legacyId, isPicked && offer]]);
    });
  };

  return { cards, isSelected, toggle, isEmpty: cards.length === 0 && choices.size === 0 };
};
