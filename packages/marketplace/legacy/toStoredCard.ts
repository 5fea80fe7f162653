import { isPlainRecord } from '@/boot/readPath';
import { camelCase } from '@/formatters/letterCase';
import type { MarketplaceEntity } from '../MarketplaceEntity';
import { getCreditCardOfferApiPayload } from '../payloads/offerSearches';
import { createCard, type LegacyCard } from './createCard';

const toList = (value: unknown) => (Array.isArray(value) ? value : [value ?? null]);

/** Makes lists of the fields that the service sometimes gives as one text. Changes the card itself. @public */
export const sanitizeCreditCardOfferData = (card: LegacyCard) => {
  const { apr, card_details: details } = card;
  apr.all = toList(apr.all);
  apr.intro_message = toList(apr.intro_message);
  details.cons_bullets = toList(details.cons_bullets);
  details.pros_bullets = toList(details.pros_bullets);
  return card;
};

/** `_originalShape` becomes `originalShape`, too. */
const withCamelCaseKeys = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withCamelCaseKeys);
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [camelCase(key), withCamelCaseKeys(inner)]));
};

/** A card of the offer search as the store keeps it; nothing for an empty entity. */
export const toStoredCard = (entity: MarketplaceEntity) => {
  const card = createCard(entity, getCreditCardOfferApiPayload());
  return card && (withCamelCaseKeys(sanitizeCreditCardOfferData(card)) as { slug: string });
};
