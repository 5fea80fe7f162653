import type { IdentityState } from '../reducers';

export const getHasPendingRequestsForActionName = (identity: IdentityState, actionName: string) =>
  identity.requests[actionName]?.hasPendingRequests ?? false;

export const getHasPendingRequestsForActionNames = (identity: IdentityState, actionNames: readonly string[]) =>
  actionNames.some((actionName) => getHasPendingRequestsForActionName(identity, actionName));
