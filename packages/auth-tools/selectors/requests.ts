import type { RequestRecord } from '../core';
import type { IdentityState } from '../reducers';

export const getHasPendingRequestsForActionName = (identity: IdentityState, actionName: string) =>
  identity.requests[actionName]?.hasPendingRequests ?? false;

/** Of the requests that the identity keeps; `@/store/selectors` knows those of every slice. */
export const isRequestPending = getHasPendingRequestsForActionName;

export const getHasPendingRequestsForActionNames = (identity: IdentityState, actionNames: readonly string[]) =>
  actionNames.some((actionName) => getHasPendingRequestsForActionName(identity, actionName));

const NONE: RequestRecord['pendingRequests'] = [];
export const getPendingRequests = (identity: IdentityState, name: string) =>
  identity.requests[name]?.pendingRequests ?? NONE;

/** Google and Apple sign-in wait for the member, so they don't count. */
export const hasRequestsPending = (identity: IdentityState) => {
  const { authenticateWithGoogle: _, authenticateWithApple: __, ...others } = identity.requests;
  return Object.values(others).some(({ hasPendingRequests }) => hasPendingRequests);
};
