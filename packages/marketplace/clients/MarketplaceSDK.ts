/*
 * Sends searches, lookups by id and autocomplete queries to the marketplace service. The
 * named-query and by-ids methods only shape a payload and then go through `getMarketplaceData`,
 * which sends the request and, if asked, has the editors' data merged in. Whether a request is a
 * search or a lookup hangs on both types being given. Failing to get the editors' data doesn't
 * fail the call: it is logged and the plain marketplace reply is returned.
 */
import { getLogger } from '@/boot/logging';
import { readText } from '@/boot/readPath';
import { apiConfig } from '@/sdk/apiConfig';
import { createRestResource, qhApiRoute, recordOf, wholeReply } from '@/sdk/http';
import { type ServiceConfig, serviceOf } from '@/sdk/services/serviceConfig';
import type { EntityType, ProductType } from '../entityConstants';
import { cqLeaf, type QueryItem } from '../payloads/query';
import { ENTITY_TYPES_CONFIG, PRODUCT_TYPES_CONFIG } from '../typeConfig';
import { type AdditionalDataRequest, AdditionalDataSDK, type MarketplaceResponse } from './AdditionalDataSDK';

const { deployable, version } = apiConfig._meta;
const logger = getLogger(`${deployable || '@quillhaven/qh-api-sdk/marketplace'}-v${version}`);

/** With both types a search; without, a lookup by ids whose query is the payload. */
interface Request extends AdditionalDataRequest {
  payload?: object;
  includeAdditionalData?: boolean;
}

interface RequestByIds extends Omit<Request, 'payload' | 'additionalDataIds'> {
  ids: readonly string[];
  additionalQueryParams?: readonly QueryItem[];
  fields?: readonly string[];
  parameters?: object;
}

interface AutocompleteRequest {
  query: string;
  productType: ProductType;
  maxResults?: number;
  namedQueryName?: string;
  searchKeys?: readonly string[];
  sourceFields?: readonly string[];
  sortKeys?: readonly string[];
  isFuzzy?: boolean;
}

/**
 * Returns `never`, so it can stand to the right of `??` without widening the type of the result.
 */
const refuse = (problem: string, choices: readonly string[]): never => {
  throw new Error(`${problem} for getMarketplaceEntities(). Please use one of the following: ${choices.join(', ')}`);
};

const configOf = (entityType: EntityType) =>
  ENTITY_TYPES_CONFIG[entityType] ??
  refuse(`\`${entityType}\` is not a valid entityType`, Object.keys(ENTITY_TYPES_CONFIG));

/**
 * A product type without an endpoint is refused like an unknown one, though the choices in the
 * message are the configured product types.
 */
const endpointOf = (productType: ProductType) =>
  PRODUCT_TYPES_CONFIG[productType]?.marketplace.endpoint ??
  refuse(`\`${productType}\` is not a valid productType`, Object.keys(PRODUCT_TYPES_CONFIG));

/** Searches offers, products and institutions. A wrong argument throws at the call, before anything is sent. */
export const MarketplaceSDK = (config: ServiceConfig & { marketplaceBaseUrl: string; wpApiBaseUrl?: string }) => {
  if (!config) throw new Error('A config object is required to initialize MarketplaceSDK');
  if (!config.marketplaceBaseUrl) throw new Error('config.marketplaceBaseUrl is required to initialize MarketplaceSDK');
  const service = serviceOf(config);
  // The namespace is part of the route, so each one gets a resource of its own over the shared
  // `service`.
  const api = (name: string) =>
    createRestResource(service, (path) => qhApiRoute(config.marketplaceBaseUrl, name, 1, path), {
      dataParser: wholeReply,
    });

  const send = ({ entityType, productType, payload, serverRequest: from }: Request) => {
    // On a server the referer of the incoming request is passed on, with `x-originating-url` as
    // the second choice. Without a server request no headers are set here.
    const options = {
      read: recordOf<MarketplaceResponse>(),
      headers: from && { Referer: from.get('Referer') || from.get('x-originating-url') || '' },
    };
    // One missing type is enough to make this a lookup, and the payload then travels as the query
    // of a GET.
    if (!entityType || !productType) return api('entities').get('by_id/', payload, from, options);

    const { namespace, supportedProductTypes } = configOf(entityType);
    const endpoint = endpointOf(productType);
    // An entity type that lists no supported product types accepts each configured one.
    if (supportedProductTypes && !supportedProductTypes.includes(productType)) {
      refuse(`Fetching \`${entityType}\` is not supported for \`${productType}\``, supportedProductTypes);
    }
    return api(namespace).post(`${endpoint}/search`, payload, from, options);
  };

  const getMarketplaceData = (request: Request) => {
    if (!request.includeAdditionalData && !request.includeNestedAdditionalData) return send(request);
    // Built before `send`, so that a missing `wpApiBaseUrl` throws before the marketplace is
    // asked.
    const content = AdditionalDataSDK({ ...config, ServiceSDK: service });
    const fetchMarketplaceData = send(request);
    // The promise is kept in a variable so that the fallback can return the reply already under
    // way instead of asking again. If the marketplace request itself failed, returning it rejects
    // with that same error, so the caller still sees it.
    return content.getMarketplaceDataWithAdditionalData({ ...request, fetchMarketplaceData }).catch((error) => {
      logger.error('MarketplaceSDK: Failed to fetch additional data', readText(error, 'message'));
      return fetchMarketplaceData;
    });
  };

  return {
    getMarketplaceData,

    /** Runs a query that the service keeps. */
    getMarketplaceDataByNamedQuery({
      namedQuery,
      payload,
      ...request
    }: Omit<Request, 'additionalDataIds'> & { namedQuery: string }) {
      if (!namedQuery) throw new Error(`\`${namedQuery}\` named query is not valid.`);
      // `named_query` comes last and so overrides a key of that name in the payload.
      return getMarketplaceData({ ...request, payload: { ...payload, named_query: namedQuery } });
    },

    getMarketplaceDataByIds({
      ids,
      additionalQueryParams = [],
      fields = [],
      parameters = {},
      ...request
    }: RequestByIds) {
      const { entityType, productType } = request;
      // For a search the ids become a condition on the entity's own id: products "a" and "b" give
      // `product.id` in ["a", "b"] with a limit of 2, so one page can hold them both. Further
      // query items are added after it. For a lookup the payload is just `ids: "a,b"`, and
      // `fields`, `parameters` and the further items are not sent.
      const payload =
        entityType && productType
          ? {
              fields,
              pagination: { offset: 0, limit: ids.length },
              parameters,
              query: [cqLeaf(`${configOf(entityType).singular}.id`, 'in', ids), ...additionalQueryParams],
            }
          : { ids: ids.join(',') };
      // The ids are known here, so the editors' data can be asked for at the same time as the
      // entities, unless nested data is wanted.
      return getMarketplaceData({ ...request, payload, additionalDataIds: ids });
    },

    getAutocompleteData({
      query,
      productType,
      searchKeys = [],
      sourceFields = [],
      sortKeys = [],
      ...options
    }: AutocompleteRequest) {
      if (!query) throw new Error('query is required.');
      // Autocomplete goes through the offers namespace whatever the product type, which only picks
      // the endpoint within it. Lists travel joined by commas, and the limit is 10 unless
      // `maxResults` is given.
      return api(ENTITY_TYPES_CONFIG.offers.namespace).get(`${endpointOf(productType)}/autocomplete`, {
        query,
        named_query: options.namedQueryName,
        query_fields: searchKeys.join(','),
        source_fields: sourceFields.join(','),
        sort: sortKeys.join(','),
        limit: options.maxResults ?? 10,
        is_fuzzy: options.isFuzzy ?? false,
      });
    },
  };
};
