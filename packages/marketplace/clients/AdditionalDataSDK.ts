/*
 * Joins marketplace entities with the records that editors keep about them in a content service.
 * The caller hands over a promise of the marketplace reply; the ids come from the request or,
 * failing that, from the reply, and the records are fetched by them, indexed by marketplace id and
 * merged into copies of the entities. A search reply is a list under its namespace, while a lookup
 * reply is a map by id, so each has its own path. A failure of either service rejects the whole
 * result.
 */
import { readPath } from '@/boot/readPath';
import { createRestResource, qhApiRoute, type ServerRequest, wholeReply } from '@/sdk/http';
import { type ServiceConfig, serviceOf } from '@/sdk/services/serviceConfig';
import type { EntityType, ProductType } from '../entityConstants';
import type { MarketplaceEntity } from '../MarketplaceEntity';
import { getEntityType, getId, getProductType } from '../selectors/levels';
import {
  ENTITY_TYPES_CONFIG,
  ENTITY_TYPES_ORDERING,
  PRODUCT_TYPES_CONFIG,
  WP_ENTITY_PROPS_WHITELIST,
} from '../typeConfig';

/** A search answers with a list under the name of its entity type; a lookup with the entities by their ids. */
export interface MarketplaceResponse {
  data: Record<string, MarketplaceEntity[] | MarketplaceEntity>;
}

/** What the editors keep about an entity. Its facts stand in `qh_data`, or under its `type` followed by "_data". */
type ContentRecord = Record<string, unknown>;
/**
 * Keyed by the marketplace id found inside the record's facts, so that it can be asked with an
 * entity's id.
 */
type ContentIndex = Map<unknown, ContentRecord>;

/**
 * A record with `type` "offer" and no `qh_data` is read from `offer_data`. With neither present
 * the result is undefined, which spreads to nothing.
 */
const factsOf = (record: ContentRecord) => (record.qh_data ?? record[`${record.type}_data`]) as object | undefined;

/**
 * Throws on a reply that is no list, so that a broken answer isn't taken for "no records". Of two
 * records with the same id the later one wins.
 */
const toIndex = (records: unknown): ContentIndex => {
  if (!Array.isArray(records)) throw new Error('additional data response is invalid');
  const idOf = (record: ContentRecord) =>
    readPath(record.qh_data, 'marketplace_uuid') ?? readPath(record[`${record.type}_data`], 'marketplace_uuid');
  return new Map(records.map((record) => [idOf(record), record]));
};

/**
 * Gives a falsy value when a type is unknown or the product type has no content endpoint for that
 * level; callers take this as "editors write nothing here".
 */
const contentEndpointOf = (productType?: ProductType, entityType?: EntityType) =>
  productType && entityType && PRODUCT_TYPES_CONFIG[productType]?.wp?.[entityType];

/** "product" for an offer, "institution" for a product. */
const childKeyOf = (entity: MarketplaceEntity) => {
  const type = getEntityType(entity);
  // After the last level the index runs past the end of the ordering and gives undefined, which
  // ends the recursions built on this function.
  const next = type && ENTITY_TYPES_ORDERING[ENTITY_TYPES_ORDERING.indexOf(type) + 1];
  return next && (ENTITY_TYPES_CONFIG[next].singular as 'product' | 'institution');
};

/**
 * Flattens the chain from the outside in: an offer gives itself, its product and that product's
 * institution. A missing child gives an empty list.
 */
const collectNestedEntities = (entity?: MarketplaceEntity): MarketplaceEntity[] => {
  const key = entity && childKeyOf(entity);
  return entity ? [entity, ...collectNestedEntities(key && entity[key])] : [];
};

/**
 * Null marks an entity that was looked up without a record being found, as opposed to a field that
 * is absent because nothing was asked.
 */
const augment = (entity: MarketplaceEntity, index: ContentIndex): MarketplaceEntity => {
  const record = index.get(getId(entity));
  if (!record) return { ...entity, additional_data: null };
  const general = WP_ENTITY_PROPS_WHITELIST.filter((name) => name in record).map((name) => [name, record[name]]);
  // The facts are spread last, so they win over a general property of the same name.
  return { ...entity, additional_data: { ...Object.fromEntries(general), ...factsOf(record) } };
};

/** Only the levels that editors write about get `additional_data`. */
const augmentNested = (entity: MarketplaceEntity, index: ContentIndex): MarketplaceEntity => {
  // The endpoint is worked out anew at each level, because the offer may have one while its
  // product has none. Such a level is passed over, but its children are still visited.
  const own = contentEndpointOf(getProductType(entity), getEntityType(entity)) ? augment(entity, index) : entity;
  const key = childKeyOf(entity);
  const child = key && entity[key];
  return child ? { ...own, [key]: augmentNested(child, index) } : own;
};

/**
 * Builds the index once and returns a function for use on many entities. An absent entity passes
 * through unchanged.
 */
const augmenter = (records: unknown, isNested = false) => {
  const index = toIndex(records);
  return (entity: MarketplaceEntity) => entity && (isNested ? augmentNested : augment)(entity, index);
};

/**
 * Throws if the namespace holds no list, for instance when the reply has the form of a lookup.
 */
const foundIn = ({ data }: MarketplaceResponse, entityType: EntityType) => {
  const entities = data[ENTITY_TYPES_CONFIG[entityType].namespace];
  if (!Array.isArray(entities)) throw new Error(`The search brought no list of ${entityType}`);
  return entities;
};

/**
 * Replaces just the list under the entity type's namespace, in a copy. Other keys of the reply and
 * of `data` stay as they were.
 */
const augmentMarketplaceSearchResponseWithAdditionalData = (search: {
  marketplaceResponse: MarketplaceResponse;
  additionalDataResponse: unknown;
  entityType: EntityType;
  includeNestedAdditionalData?: boolean;
}): MarketplaceResponse => {
  const { marketplaceResponse: response, entityType } = search;
  const entities = foundIn(response, entityType).map(
    augmenter(search.additionalDataResponse, search.includeNestedAdditionalData),
  );
  return { ...response, data: { ...response.data, [ENTITY_TYPES_CONFIG[entityType].namespace]: entities } };
};

export interface AdditionalDataRequest {
  entityType?: EntityType;
  productType?: ProductType;
  /** Known beforehand, they let both services be asked at once. */
  additionalDataIds?: readonly string[];
  /** Also for the product and the institution inside each entity. */
  includeNestedAdditionalData?: boolean;
  serverRequest?: ServerRequest;
}

/** Adds to marketplace entities what the site's editors wrote about them. */
export const AdditionalDataSDK = (config: ServiceConfig & { wpApiBaseUrl?: string }) => {
  if (!config) throw new Error('A config object is required to initialize AdditionalDataSDK');
  const { wpApiBaseUrl } = config;
  if (!wpApiBaseUrl) throw new Error('config.wpApiBaseUrl is required to initialize AdditionalDataSDK');
  const api = createRestResource(serviceOf(config), (endpoint) => qhApiRoute(wpApiBaseUrl, 'qh', 1, `${endpoint}/`), {
    dataParser: wholeReply,
  });

  // Without an endpoint nothing is sent and the empty list stands for "no records". `per_page`
  // equals the number of ids, so that one page has room for a record of each.
  const fetchRecords = async (endpoint: string | undefined, ids: readonly unknown[], from?: ServerRequest) =>
    endpoint ? api.get(endpoint, { marketplace_uuid: ids.join(','), per_page: ids.length }, from) : [];

  /** One request for each kind of entity. */
  const fetchRecordsOfAll = async (entities: MarketplaceEntity[], request: AdditionalDataRequest) => {
    // Groups the ids by endpoint. Entities without one gather under the key undefined, for which
    // `fetchRecords` sends nothing. Two offers with their products thus need at most two requests,
    // not four.
    const idsByEndpoint = new Map<string | undefined, unknown[]>();
    for (const entity of request.includeNestedAdditionalData ? entities.flatMap(collectNestedEntities) : entities) {
      const endpoint = contentEndpointOf(getProductType(entity), getEntityType(entity));
      idsByEndpoint.set(endpoint, [...(idsByEndpoint.get(endpoint) ?? []), getId(entity)]);
    }
    const lists = await Promise.all(
      [...idsByEndpoint].map(([endpoint, ids]) => fetchRecords(endpoint, ids, request.serverRequest)),
    );
    // Passing each list through an index checks its form and drops repeated records, which can
    // come back when several offers share a product.
    return lists.flatMap((records) => [...toIndex(records).values()]);
  };

  // The kinds of the entities are known only from the reply, so the content request has to wait
  // for it. The ids stay the keys of the result.
  const augmentLookup = async (response: MarketplaceResponse, request: AdditionalDataRequest) => {
    const found = Object.entries(response.data as Record<string, MarketplaceEntity>);
    const records = await fetchRecordsOfAll(
      found.map(([, entity]) => entity),
      request,
    );
    const withRecord = augmenter(records, request.includeNestedAdditionalData);
    return { ...response, data: Object.fromEntries(found.map(([id, entity]) => [id, withRecord(entity)])) };
  };

  const getMarketplaceDataWithAdditionalData = async ({
    fetchMarketplaceData,
    ...request
  }: AdditionalDataRequest & { fetchMarketplaceData: Promise<MarketplaceResponse> }): Promise<MarketplaceResponse> => {
    const { entityType, productType, additionalDataIds, includeNestedAdditionalData, serverRequest } = request;
    if (!entityType || !productType) return augmentLookup(await fetchMarketplaceData, request);

    // Nested ids stand only in the marketplace reply, so this path waits for it even if
    // `additionalDataIds` are given. Otherwise known ids let the content request start right away,
    // and an empty list of them counts as unknown.
    const findRecords = async () => {
      if (includeNestedAdditionalData)
        return fetchRecordsOfAll(foundIn(await fetchMarketplaceData, entityType), request);
      const ids = additionalDataIds?.length
        ? additionalDataIds
        : foundIn(await fetchMarketplaceData, entityType).map(getId);
      return fetchRecords(contentEndpointOf(productType, entityType), ids, serverRequest);
    };
    // `findRecords` may await the same promise as well; that sends no second marketplace request,
    // since a promise settles once and keeps its value.
    const [marketplaceResponse, additionalDataResponse] = await Promise.all([fetchMarketplaceData, findRecords()]);
    return augmentMarketplaceSearchResponseWithAdditionalData({
      marketplaceResponse,
      additionalDataResponse,
      entityType,
      includeNestedAdditionalData,
    });
  };

  return { getMarketplaceDataWithAdditionalData, augmentMarketplaceSearchResponseWithAdditionalData };
};
