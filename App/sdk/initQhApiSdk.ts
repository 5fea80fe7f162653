/*
 * Wires one HTTP client into a ServiceSDK and builds the identity, DIY and A/B clients on that
 * same service. The exported function also carries the identity service's word lists as IDENTITY_
 * properties, so callers can read them without making any client.
 */
import { createNewHttpClient, type HttpClient, type HttpClientConfig, ServiceSDK } from './http';
import { type IdentityConfig, IdentitySDK } from './identity';
import { AbSDK, DiyServicesSDK } from './visitor';

interface ApiSdkConfig extends HttpClientConfig, IdentityConfig {
  httpClient?: HttpClient;
  /**
   * A given service is used as it is and isn't joined to httpClient. Passing it alone still makes
   * a new HTTP client, and that one is returned, so pass the service's own client along if the two
   * must match.
   */
  ServiceSDK?: ServiceSDK;
  diyServicesBaseUrl?: string;
  cookieDomain?: string;
  abUrl?: string;
  abExperimentList?: readonly string[];
  abExperimentsAtPath?: Record<string, readonly string[]>;
}

const createApiSdk = (config: ApiSdkConfig) => {
  // Returned unchanged beside the clients, so callers can read back the settings in use.
  const { cookieDomain, identityBaseUrl, abUrl, abExperimentList, abExperimentsAtPath } = config;
  const httpClient = config.httpClient ?? createNewHttpClient(config);
  // httpClient comes after the spread so that the client resolved above replaces the config's own
  // entry, which may be undefined. In the other order the service could lose it.
  const service = config.ServiceSDK ?? ServiceSDK({ ...config, httpClient });
  return {
    httpClient,
    ServiceSDK: service,
    IdentitySDK: IdentitySDK(service, config),
    DiyServicesSDK: DiyServicesSDK(service, config.diyServicesBaseUrl),
    AbSDK: AbSDK(service, abUrl, abExperimentList, abExperimentsAtPath),
    cookieDomain,
    identityBaseUrl,
    abUrl,
    abExperimentList,
    abExperimentsAtPath,
  };
};

/** Makes the HTTP client and the clients built on it. Sends nothing. */
export const initQhApiSdk = Object.assign(createApiSdk, {
  IDENTITY_APPS: IdentitySDK.APPS,
  IDENTITY_PROFILES: IdentitySDK.PROFILES,
  IDENTITY_PASSWORD_RESET_URLS: IdentitySDK.PASSWORD_RESET_URLS,
  IDENTITY_EMAIL_VERIFICATION_URLS: IdentitySDK.EMAIL_VERIFICATION_URLS,
  IDENTITY_GOAL_SUBTYPES: IdentitySDK.GOAL_SUBTYPES,
  IDENTITY_GOAL_TYPES: IdentitySDK.GOAL_TYPES,
  IDENTITY_TOS_ACKNOWLEDGEMENT_TYPE: IdentitySDK.TOS_ACKNOWLEDGEMENT_TYPE,
  IDENTITY_TOS_ACKNOWLEDGEMENT_SOURCE: IdentitySDK.TOS_ACKNOWLEDGEMENT_SOURCE,
  IDENTITY_ONBOARDING_TYPES: IdentitySDK.ONBOARDING_TYPES,
  IDENTITY_ONBOARDING_INTEREST_TYPES: IdentitySDK.ONBOARDING_INTEREST_TYPES,
  IDENTITY_CURRENT_SAVING_PATTERN_TYPES: IdentitySDK.CURRENT_SAVING_PATTERN_TYPES,
  IDENTITY_CURRENT_SPENDING_PATTERN_TYPES: IdentitySDK.CURRENT_SPENDING_PATTERN_TYPES,
  IDENTITY_DEBT_TYPES: IdentitySDK.DEBT_TYPES,
  IDENTITY_SAVING_TYPES: IdentitySDK.SAVING_TYPES,
  IDENTITY_SELF_REPORTED_CREDIT_SCORE_RANGES: IdentitySDK.SELF_REPORTED_CREDIT_SCORE_RANGES,
  IDENTITY_TRANSACTION_BASE_TYPES: IdentitySDK.TRANSACTION_BASE_TYPES,
  IDENTITY_TRANSACTION_SLICES: IdentitySDK.TRANSACTION_SLICES,
  IDENTITY_TRANSACTION_TAGS: IdentitySDK.TRANSACTION_TAGS,
  IDENTITY_PRODUCT_SHOPPING_EVENT_NAMES: IdentitySDK.PRODUCT_SHOPPING_EVENT_NAMES,
  IDENTITY_PRODUCT_SHOPPING_ACTION_NAMES: IdentitySDK.PRODUCT_SHOPPING_ACTION_NAMES,
});
