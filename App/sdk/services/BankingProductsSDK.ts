/*
 * Posts searches for banking products to version 1 of the marketplace's offers. Both calls send
 * the filter as the body and further parameters in the address, and read the answer as an object
 * with a list of offers.
 */
import { createRestResource, listOf, path, qhApiRoute, recordOf, type ServerRequest } from '../http';
import { formatQuery, type Query } from '../url/query';
import { type ServiceConfig, serviceOf } from './serviceConfig';

const readOffers = recordOf<{ offers?: Record<string, unknown>[] }>({ offers: listOf(recordOf()) });

/** Searches savings accounts and other products of banks. */
export const BankingProductsSDK = (config: ServiceConfig & { bankingProductsBaseUrl: string }) => {
  const api = createRestResource(serviceOf(config), (address) =>
    qhApiRoute(config.bankingProductsBaseUrl, 'marketplace/offers', 1, `banking${address}`),
  );
  // An empty query is filtered out, so no bare "?" is left behind. With a = 1 and b = [2, 3],
  // "/search" becomes "/search?a=1&b=2&b=3".
  const withQuery = (address: string, query: Query) => [address, formatQuery(query)].filter(Boolean).join('?');
  return {
    search: (body: object, query: Query = {}, from?: ServerRequest) =>
      api.post(withQuery('/search', query), body, from, { read: readOffers }),
    namedQuery: (name: string, body: object = {}, query: Query = {}, from?: ServerRequest) =>
      api.post(withQuery(path`/${name}/search`, query), body, from, { read: readOffers }),
  };
};
