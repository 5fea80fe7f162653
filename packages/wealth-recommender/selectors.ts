import type { RootState } from '@/store/state';

export const getHasPendingRequestsForActionName = ({ wealthRecommender }: RootState, actionName: string) =>
  wealthRecommender.requests[actionName]?.hasPendingRequests ?? false;

/** Nothing until the recommender has said who the member is. */
export const getUser = ({ wealthRecommender: { user } }: RootState) => (user.id ? user : undefined);
