/** How long a request may run. */
export const REQUEST_TIMEOUT_MS = 10_000;
/** After the first attempt. */
export const REQUEST_MAX_RETRIES = 3;
/** Each further retry waits longer than the one before. */
export const REQUEST_RETRY_INITIAL_DELAY_MS = 300;

/** Where the store keeps its pending requests. A later path wins. */
export const REQUEST_REDUCER_PATHS = [
  'requests',
  'identity.requests',
  'clo.requests',
  'wealthRecommender.requests',
  'netWorth.requests',
  'cashFlow.requests',
] as const;
