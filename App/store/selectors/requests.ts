/*
 * Merges the request tables that sit at several paths in the state into one, keyed by action name,
 * and answers from it which requests are pending. A path that leads to undefined adds nothing.
 * Where two tables share a key, the record from the later path replaces the earlier one whole, so
 * the order of `REQUEST_REDUCER_PATHS` matters.
 */
import type { RequestRecords } from 'auth-tools/core';
import { createSelector } from 'reselect';
import { createNamedLogger } from '@/boot/logging';
import { readPath } from '@/boot/readPath';
import { REQUEST_REDUCER_PATHS } from '@/constants/requests';
import type { RootState } from '../state';

const logger = createNamedLogger('selectors');

/** Which requests are under way, by the name of their action. */
export const getAllRequests = createSelector(
  REQUEST_REDUCER_PATHS.map((path) => (state: RootState) => readPath(state, path) as RequestRecords | undefined),
  (...tables): RequestRecords => Object.assign({}, ...tables),
);

/**
 * An unknown key gives false and logs an error, so a misspelt name doesn't pass unnoticed as a
 * request that is idle.
 */
export const isRequestPending = (state: RootState, requestKey: string) => {
  const request = getAllRequests(state)[requestKey];
  if (!request) {
    logger.error(
      `isRequestPending: No request found for requestKey ${requestKey}. Please check that (a) the key is written ` +
        'correctly and (b) REQUEST_REDUCER_PATHS includes the path to the slice where the request is stored.',
    );
  }
  return request?.hasPendingRequests ?? false;
};

/**
 * Stops at the first pending key, so unknown keys after it aren't logged. An empty list gives
 * false.
 */
export const isAnyRequestPending = (state: RootState, requestKeys: readonly string[]) =>
  requestKeys.some((requestKey) => isRequestPending(state, requestKey));

export const getNetworkRequestsPending = createSelector([getAllRequests], (requests) =>
  Object.values(requests).some(({ hasPendingRequests }) => hasPendingRequests),
);

export const getReadProfileRequestData = (state: RootState) => getAllRequests(state).readProfile;
export const isReadYodleeProfileRequestPending = (state: RootState) =>
  getReadProfileRequestData(state).pendingRequests.some(({ profileType }) => profileType === 'yodlee_profile');

export const getCachingMetadata = ({ cachingMetadata }: RootState) => cachingMetadata;
/**
 * Keeps returning the same array until the `cachingMetadata` slice is replaced.
 */
export const getAllCachedActions = createSelector([getCachingMetadata], (metadata) =>
  Object.entries(metadata).map(([actionName, actionMetadataInfos]) => ({ actionName, actionMetadataInfos })),
);
