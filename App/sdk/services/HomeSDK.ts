/*
 * Sends home and mortgage data to the home service. The methods differ only in their path: each is
 * made by one helper and posts the body as the caller gives it.
 */
import { createRestResource, type ServerRequest } from '../http';
import { dataOrWholeReply, type ServiceConfig, serviceOf } from './serviceConfig';

/** What homes are worth, and what the home service knows of the member's home and mortgage. */
export const HomeSDK = (config: ServiceConfig & { homeBaseUrl: string }) => {
  // Joined without a separator, so each path must begin with a slash and the base must not end
  // with one.
  const api = createRestResource(serviceOf(config), (path) => config.homeBaseUrl + path, {
    dataParser: dataOrWholeReply,
  });
  const post = (path: string) => (body: object, from?: ServerRequest) => api.post(path, body, from);
  return {
    getHomeValue: post('/v2/home/value'),
    updateHomeAddress: post('/profiles/v1/home-address'),
    updateMortgageProfile: post('/profiles/v1/mortgage-profile'),
    updateMortgageShoppingProfile: post('/profiles/v1/mortgage-shopping-profile'),
    updateMortgageOfferProfile: post('/profiles/v1/mortgage-offer-profile'),
    updateMortgageShoppingProfileV2: post('/profiles/v2/mortgage-shopping-profile'),
  };
};
