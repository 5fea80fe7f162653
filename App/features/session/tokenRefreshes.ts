/** So many would mean that no token lasts. */
const MAX_REFRESHES = 15;

/** For as long, a service that still refuses the member has a fault of its own. */
const SETTLED_MS = 60_000;

/** Since the last clean-up of this launch, whoever was signed in. */
let count = 0;
let refreshedAt = 0;

/** To be called once the service has renewed it: its silence says nothing of the token. */
export const onInvalidAccessTokenDetected = () => {
  count += 1;
  refreshedAt = Date.now();
};

export const onUserSignOut = () => {
  count = 0;
  refreshedAt = 0;
};

export const wasJustRefreshed = () => Date.now() - refreshedAt < SETTLED_MS;

export const accessTokenRefreshAttemptsExceeded = () => count >= MAX_REFRESHES;
