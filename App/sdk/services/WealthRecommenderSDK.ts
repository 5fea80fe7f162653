import { createRestResource, path, type ServerRequest } from '../http';
import { dataOrWholeReply, type ServiceConfig, serviceOf } from './serviceConfig';

/** Sums over the member's accounts, and what the service recommends to do with them. */
export const WealthRecommenderSDK = (config: ServiceConfig & { wealthRecommenderBaseUrl: string }) => {
  const api = createRestResource(serviceOf(config), (address) => config.wealthRecommenderBaseUrl + address, {
    dataParser: dataOrWholeReply,
  });
  const get = (address: string) => (_ignored?: unknown, params?: object) => api.get(address, params);
  const patch = (address: string) => (body: object, from?: ServerRequest) => api.patch(address, body, from);
  return {
    getAccountBalances: get('/balances/v1/identities/me/summary'),
    getAccountContributions: get('/contributions/v1/identities/me/summary'),
    getAccountProjections: get('/projections/v1/identities/me/summary'),
    getAccountTopTakeaways: get('/progresses/v1/identities/me/progresses'),
    getUser: get('/users/v1/identities/me/users'),
    /** Has the service read the member's accounts again. */
    manualRefresh: get('/users/v1/identities/me/manual_refresh'),
    updateUser: patch('/users/v1/identities/me/users'),
    updateRecommendation: (recommendation: { id: string }, from?: ServerRequest) =>
      api.patch(path`/recommendations/v1/identities/me/recommendations/${recommendation.id}`, recommendation, from),
    bulkUpdateRecommendations: patch('/recommendations/v1/identities/me/recommendations_bulk'),
  };
};
