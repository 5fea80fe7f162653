/*
 * Reads the simulations by key; the two lists are memoized on the whole table, so a change must
 * replace that object to be noticed.
 */
import { createSelector } from 'reselect';
import type { IdentityState } from '../reducers';

/** Credit score simulations and their results: null while one runs. */

export const getCreditSimulator = (identity: IdentityState) => identity.creditSimulator;

/**
 * A score of 0 is a result; null, undefined and NaN are not.
 */
const hasResult = (score?: number | null) => score != null && !Number.isNaN(score);

/**
 * A key that was never simulated is undefined, not null, and so isn't loading.
 */
export const isSimulationLoading = (identity: IdentityState, key: string) => identity.creditSimulator[key] === null;
export const hasSimulationRun = (identity: IdentityState, key: string) => hasResult(identity.creditSimulator[key]);

/** Their keys. */
export const getSimulationsLoading = createSelector([getCreditSimulator], (results) =>
  Object.keys(results).filter((key) => results[key] === null),
);
export const getSimulationsRun = createSelector([getCreditSimulator], (results) =>
  Object.keys(results).filter((key) => hasResult(results[key])),
);
