import { dataOf, type HttpClientConfig, ServiceSDK } from '../http';

/** A client that isn't given the app's `ServiceSDK` makes its own, by the same settings. */
export interface ServiceConfig extends HttpClientConfig {
  ServiceSDK?: ServiceSDK;
}

export const serviceOf = (config: ServiceConfig) => config.ServiceSDK ?? ServiceSDK(config);

/** For services that don't always wrap their answer. */
export const dataOrWholeReply = (body: unknown) => dataOf(body) ?? body;
