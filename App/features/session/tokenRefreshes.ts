/** So many would mean that no token lasts. */
const MAX_REFRESHES = 15;

/** Since the last clean-up of this launch, whoever was signed in. */
let count = 0;

/** To be called once the service has renewed it: its silence says nothing of the token. */
export const onInvalidAccessTokenDetected = () => {
  count += 1;
};

export const onUserSignOut = () => {
  count = 0;
};

export const accessTokenRefreshAttemptsExceeded = () => count >= MAX_REFRESHES;
