/*
 * Makes the calls that read a member's balances, contributions, projections and progress, and that
 * change the user and the recommendations. Every address names the member as `me`, so no call
 * takes an identity. The reads made by `get` and the change to the user share one reader; the
 * refresh and the changes to recommendations go without it.
 */
import { createRestResource, path, recordOf, type ServerRequest } from '../http';
import { dataOrWholeReply, type ServiceConfig, serviceOf } from './serviceConfig';

/** The service wraps each record in an `item`. */
const read = recordOf<{ item?: Record<string, unknown> }>({ item: recordOf() });

/** Sums over the member's accounts, and what the service recommends to do with them. */
export const WealthRecommenderSDK = (config: ServiceConfig & { wealthRecommenderBaseUrl: string }) => {
  // The base URL is joined to the address as it stands, so it has to end without a slash: each
  // address below begins with one.
  const api = createRestResource(serviceOf(config), (address) => config.wealthRecommenderBaseUrl + address, {
    dataParser: dataOrWholeReply,
  });
  // Parameters come second. An object given as the first argument is dropped, and the request goes
  // out without it.
  const get = (address: string) => (_ignored?: unknown, params?: object) =>
    api.get(address, params, undefined, { read });
  return {
    getAccountBalances: get('/balances/v1/identities/me/summary'),
    getAccountContributions: get('/contributions/v1/identities/me/summary'),
    getAccountProjections: get('/projections/v1/identities/me/summary'),
    getAccountTopTakeaways: get('/progresses/v1/identities/me/progresses'),
    getUser: get('/users/v1/identities/me/users'),
    /** Has the service read the member's accounts again. */
    manualRefresh: (_ignored?: unknown, params?: object) => api.get('/users/v1/identities/me/manual_refresh', params),
    updateUser: (changes: object, from?: ServerRequest) =>
      api.patch('/users/v1/identities/me/users', changes, from, { read }),
    // The id goes into the address and also stays in the body, since the whole recommendation is
    // sent.
    updateRecommendation: (recommendation: { id: string }, from?: ServerRequest) =>
      api.patch(path`/recommendations/v1/identities/me/recommendations/${recommendation.id}`, recommendation, from),
    bulkUpdateRecommendations: (changes: object, from?: ServerRequest) =>
      api.patch('/recommendations/v1/identities/me/recommendations_bulk', changes, from),
  };
};
