/*
 * Puts together the offer searches for cards and bank accounts from the shared builder and small
 * query items. Several functions return the builder, so callers can add further steps, while
 * others return the finished payload. The shape of a query matters beyond the search itself,
 * because the readers in `query` find ids and slugs by their place in it.
 */
import { createOfferPayload } from './createOfferPayload';
import { OFFER_API_FIELD_NAMES_WITH_APPROVAL_LIKELIHOOD } from './offerApiFieldNames';
import { cqLeaf, cqNode, DISPLAY_SLUG_FIELD, LEGACY_ID_FIELD, type QueryItem } from './query';

type LegacyId = string | number;

const search = (limit: number, ...query: QueryItem[]) => {
  const builder = createOfferPayload();
  for (const item of query) builder.addComplexQuery(item);
  // Replaces the builder's default limit of 3, which would cut off longer lists of ids.
  builder.setPagination(0, limit);
  return builder;
};

const areActive = (...fields: string[]) => fields.map((field) => cqLeaf(`offer.${field}`, 'eq', 'ACTIVE'));

export const getPayloadForSingleCardWithSlug = (slug: string) => search(1, cqLeaf('offer.details.slug', 'eq', slug));

/** @public */
export const getPayloadForSingleCardWithLegacyID = (id: LegacyId) =>
  search(1, cqLeaf(LEGACY_ID_FIELD, 'eq', Number(id)));

/** @public */
export const getPayloadForCardsByLegacyId = (ids: readonly LegacyId[]) =>
  ids.length === 1
    ? getPayloadForSingleCardWithLegacyID(ids[0])
    : search(ids.length, cqLeaf(LEGACY_ID_FIELD, 'in', ids.map(Number)));

/** @public */
export const getPayloadForAllCardsByInstitution = (name: string) =>
  search(100, cqLeaf('offer.product.institution.name', 'eq', name));

/** @public */
export const getTipsForSingleCardByLegacyId = (id: LegacyId) => {
  const builder = createOfferPayload();
  builder.addQueryParam(LEGACY_ID_FIELD, 'eq', id);
  builder.addFields([LEGACY_ID_FIELD, 'offer.details.content_tips', 'offer.details.related_content']);
  return builder;
};

export const getCreditCardsByLegacyIdPayload = (ids: readonly LegacyId[], creditScore?: number) => {
  // All conditions sit in one "and" item, where `getCreditCardLegacyIdsFromPayload` looks for the
  // ids.
  const builder = search(
    ids.length,
    cqNode('and', [
      cqLeaf(LEGACY_ID_FIELD, 'in', ids),
      ...areActive('status', 'product.status', 'product.institution.status'),
      cqLeaf('offer.details.is_shown_on_tool', 'eq', true),
    ]),
  );
  if (creditScore) builder.setFicoScore(creditScore);
  builder.addFields(OFFER_API_FIELD_NAMES_WITH_APPROVAL_LIKELIHOOD);
  return builder.getJSON();
};

export const getBankingOfferBySlugPayload = (slug: string) => {
  const active = areActive('status', 'details.display_status', 'product.status', 'product.institution.status');
  // Here the conditions stay side by side at the top level, where `getBankingOfferSlugFromPayload`
  // expects the slug. The member's parameters and the field list are left out.
  const { query, sort, pagination } = search(1, cqLeaf(DISPLAY_SLUG_FIELD, 'eq', slug), ...active).getJSON();
  return { query, sort, pagination };
};

export const getCreditCardOfferApiPayload = (creditScore?: number, totalDebt?: number) => {
  const builder = createOfferPayload();
  // A missing score or a 0 leaves the builder's 750 and an empty field list.
  if (creditScore) {
    builder.addFields(OFFER_API_FIELD_NAMES_WITH_APPROVAL_LIKELIHOOD);
    builder.setFicoScore(creditScore);
  }
  if (totalDebt) builder.setTotalDebt(totalDebt);
  return builder;
};
