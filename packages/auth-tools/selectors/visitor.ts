/*
 * Reads what the identity slice keeps under visitorData: profiles by type, shopping actions and
 * whether requests are running. Everything goes through getVisitorData. The requests here are a
 * record of their own inside visitorData, keyed by an action's NAME, and separate from
 * identity.requests.
 */
import * as actions from '../actions';
import type { IdentityState } from '../reducers';

/** What is kept of somebody who isn't signed in. */
const getVisitorData = (identity: IdentityState) => identity.visitorData;

export const getVisitorProfileByType = (identity: IdentityState, profileType: string) =>
  getVisitorData(identity).profiles[profileType];
export const getVisitorProductShoppingActions = (identity: IdentityState) =>
  getVisitorData(identity).productShoppingActions;
export const getIsUpdatingVisitorProfile = (identity: IdentityState) =>
  getVisitorData(identity).requests[actions.updateVisitorProfile.NAME].hasPendingRequests;
export const getIsRequestingVisitorProfile = (identity: IdentityState) =>
  getVisitorData(identity).requests[actions.readVisitorProfile.NAME].hasPendingRequests;
export const getIsRequestingVisitorProductShoppingActions = (identity: IdentityState) =>
  getVisitorData(identity).requests[actions.readVisitorProductShoppingActions.NAME].hasPendingRequests;
