/*
 * Answers marketplace searches by building the full offer list of a vertical and cutting one page
 * out of it. The vertical in the path picks the builder from OFFERS, and the builders bring their
 * different catalogues into one shape with wrapped details.
 */
import { toSnakeCase } from '../casing';
import { bankingOffers } from '../catalog/bankingOffers';
import { toLegacyCardOffer } from '../catalog/creditCardOffers';
import { creditCards } from '../catalog/creditCards';
import type { Member } from '../members/member';
import { type Json, ok } from '../router';
import { type MemberHandler, memberRoutes } from './guards';

/** The search wraps each fact of an offer in a record of its own. */
const wrap = (facts: object): Json =>
  Object.fromEntries(Object.entries(toSnakeCase(facts) as Json).map(([name, value]) => [name, { value }]));

const OFFERS: Record<string, (member: Member) => object[]> = {
  credit_cards: (member) =>
    creditCards.map((card) => {
      // Both detail objects are kept out of the spread, as they go back in wrapped and under
      // snake_case names.
      const { details, derivedDetails, ...offer } = toLegacyCardOffer(card, member);
      return { ...offer, product_type: 'credit_cards', details: wrap(details), derived_details: wrap(derivedDetails) };
    }),
  // The best rate comes first: it is the only order that is ever asked for.
  banking: () =>
    [...bankingOffers]
      .sort((a, b) => b.apy - a.apy)
      .map(({ id, name, kind, apy, displayApy, applyLink, product }) => ({
        id,
        name,
        product_type: 'banking',
        status: 'ACTIVE',
        details: wrap({ apy, displayApy, applyLink }),
        product: { ...product, details: wrap({ subProductType: kind }) },
      })),
};

const search: MemberHandler = (member, { params, body }) => {
  const { offset = 0, limit } = (body.pagination ?? {}) as { offset?: number; limit?: number };
  // An unknown vertical gives an empty list, not an error.
  const offers = OFFERS[params.vertical ?? '']?.(member) ?? [];
  // Without a limit the end is undefined and the page runs to the last offer. Offset 10 with limit
  // 5 gives indexes 10 to 14.
  return ok({ offers: offers.slice(offset, limit && offset + limit) });
};

export const marketplaceSearchRoutes = memberRoutes('/api/marketplace/offers/v1', {
  'POST /:vertical/search': search,
  'POST /:vertical/:query/search': search,
});
