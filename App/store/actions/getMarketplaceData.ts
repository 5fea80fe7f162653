/*
 * Fetches marketplace entities, by a named query or by the payload's own query items, and hands
 * them on with the category under which they are filed. Credit cards are first converted by
 * `toStoredCard`; other products pass unchanged. `describe` adds to the request's meta what sets
 * it apart.
 */
import type { EntityType, ProductType } from 'marketplace/entityConstants';
import type { MarketplaceEntity } from 'marketplace/MarketplaceEntity';
import {
  getBankingOfferSlugFromPayload,
  getCreditCardLegacyIdsFromPayload,
  type QueryItem,
} from 'marketplace/payloads/query';
import { createAndSupportRetryAction } from '../requestPolicies/registry';

interface Search {
  query?: readonly QueryItem[];
  /** Under which the store files what was found. */
  category?: string;
}

/** What tells this request from others of its product type. */
const describe = (productType: ProductType, namedQuery: string | null | undefined, payload: Search) => {
  if (productType === 'credit_cards')
    return namedQuery ? { namedQuery } : { legacyIds: getCreditCardLegacyIdsFromPayload(payload) };
  // Other product types fall through to undefined, which adds nothing when it is spread into
  // `meta`.
  if (productType === 'banking') return namedQuery ? { namedQuery } : { slug: getBankingOfferSlugFromPayload(payload) };
};

export const getMarketplaceData = createAndSupportRetryAction(
  'getMarketplaceData',
  (entityType: EntityType, productType: ProductType, namedQuery: string | null | undefined, payload: Search) => ({
    makeRequest: async (_state, { loadMarketplaceSDK }) => {
      const [sdk, { toStoredCard }] = await Promise.all([
        loadMarketplaceSDK(),
        import('marketplace/legacy/toStoredCard'),
      ]);
      const search = { entityType, productType, payload };
      const { data } = await (namedQuery
        ? sdk.getMarketplaceDataByNamedQuery({ ...search, namedQuery })
        : sdk.getMarketplaceData(search));
      // Accepts a list, a single entity or nothing: [a, b] stays [a, b], a becomes [a], and a
      // missing entry becomes [].
      const entities = [data[entityType] ?? []].flat();
      // A card for which `toStoredCard` gives null or undefined is dropped.
      const found: (MarketplaceEntity | { slug: string })[] =
        productType === 'credit_cards' ? entities.flatMap((entity) => toStoredCard(entity) ?? []) : entities;
      return {
        entityType,
        productType,
        data: { ...data, [entityType]: found } as Record<EntityType, typeof found>,
        requestCategory: payload.category,
      };
    },
    meta: { entityType, productType, ...describe(productType, namedQuery, payload) },
  }),
);
