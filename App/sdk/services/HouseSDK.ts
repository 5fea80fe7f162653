import { createRestResource } from '../http';
import { type ServiceConfig, serviceOf } from './serviceConfig';

/** The house service, of which the app uses no call yet. */
export const HouseSDK = (config: ServiceConfig & { houseBaseUrl: string }) =>
  createRestResource(serviceOf(config), (path) => config.houseBaseUrl + path);
