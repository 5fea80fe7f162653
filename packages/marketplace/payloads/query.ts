/** Compares one field of an offer, or joins several items. */
export interface QueryItem {
  /** "offer.details.legacy_id" */
  field?: string;
  /** "eq", "in", "and" */
  type: string;
  value: unknown;
}

export const cqLeaf = (field: string, type: string, value: unknown): QueryItem => ({ field, type, value });
export const cqNode = (type: string, value: readonly QueryItem[]): QueryItem => ({ type, value });

export const LEGACY_ID_FIELD = 'offer.details.legacy_id';
export const DISPLAY_SLUG_FIELD = 'offer.product.details.display_slug';

interface WithQuery {
  query?: readonly QueryItem[];
}

const findValue = (items: unknown, field: string) =>
  Array.isArray(items) ? items.find((item: QueryItem) => item.field === field)?.value : undefined;

/** What `getCreditCardsByLegacyIdPayload` was given; nothing for a payload of another form. */
export const getCreditCardLegacyIdsFromPayload = (payload?: WithQuery): unknown =>
  findValue(payload?.query?.[0]?.value, LEGACY_ID_FIELD);

/** What `getBankingOfferBySlugPayload` was given; nothing for a payload of another form. */
export const getBankingOfferSlugFromPayload = (payload?: WithQuery): unknown =>
  findValue(payload?.query, DISPLAY_SLUG_FIELD);
