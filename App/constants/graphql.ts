/** Messages and codes of failed GraphQL requests. */
export const APOLLO_ERROR_MESSAGES = {
  INTERNAL_SERVER_ERROR: 'INTERNAL_SERVER_ERROR',
  NO_RESPONSE: 'NO_RESPONSE',
  UNAUTHENTICATED: 'UNAUTHENTICATED',
  REQUEST_TIMED_OUT: 'REQUEST_TIMED_OUT',
  NO_CONNECTION: 'NO_CONNECTION',
} as const;

export const APOLLO_OBJECT_TYPES = {
  EXPERIMENT: 'Experiment',
  RAW_IDENTITY_PROFILE: 'RawIdentityProfile',
  TRANSACTION: 'Transaction',
  VARIANT: 'Variant',
} as const;

/** The field that identifies a cached object, for the types that don't leave it to the client. */
export const APOLLO_OBJECT_ID_KEYS = {
  Experiment: 'experimentId',
  Transaction: 'id',
  Variant: 'variantId',
} as const;

export const APOLLO_FETCH_POLICY = {
  CACHE_AND_NETWORK: 'cache-and-network',
  CACHE_FIRST: 'cache-first',
  CACHE_ONLY: 'cache-only',
  NETWORK_ONLY: 'network-only',
  NO_CACHE: 'no-cache',
} as const;

/**
 * For a watch that asks the server again whenever its variables change, such as each day. With the client's own next policy
 * it would be content with what the cache has for them.
 */
export const ASK_WHEN_VARIABLES_CHANGE = { nextFetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST } as const;

export const APOLLO_ERROR_POLICY = {
  NONE: 'none',
  IGNORE: 'ignore',
  ALL: 'all',
} as const;

export const ONE_HOUR_CACHE_TTL_MS = 60 * 60 * 1000;

/** A week and an hour. */
export const DEFAULT_STARTUP_DATA_CACHE_TTL_MS = 7 * 24 * ONE_HOUR_CACHE_TTL_MS + ONE_HOUR_CACHE_TTL_MS;

/** Local data: when the signed-in start-up data was last fetched. */
export const STARTUP_QUERY_LAST_FETCHED_TS_KEY = 'startupQueryResultLastFetchedTimestamp';
/** Local data: whether the cached start-up data must be fetched anew. */
export const STARTUP_QUERY_IS_INVALID_KEY = 'startupQueryResultIsInvalid';
/** Local data: whether requests can carry a CSRF token. */
export const CLIENT_CSRF_INITIALIZED = 'clientCsrfInitialized';
