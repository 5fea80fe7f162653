import type { RootState } from '@/store/state';

/** What is kept of somebody who isn't signed in. */
const getVisitorData = (state: RootState) => state.identity.visitorData;

export const getVisitorProfileByType = (state: RootState, profileType: string) =>
  getVisitorData(state).profiles[profileType];
export const getVisitorProductShoppingActions = (state: RootState) => getVisitorData(state).productShoppingActions;
export const getIsUpdatingVisitorProfile = (state: RootState) =>
  getVisitorData(state).requests.updateVisitorProfile.hasPendingRequests;
export const getIsRequestingVisitorProfile = (state: RootState) =>
  getVisitorData(state).requests.readVisitorProfile.hasPendingRequests;
export const getIsRequestingVisitorProductShoppingActions = (state: RootState) =>
  getVisitorData(state).requests.readVisitorProductShoppingActions.hasPendingRequests;
