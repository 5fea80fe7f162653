/*
 * Reads provider notices and the modal depth from the status activity state. The three named
 * selectors each fix one activity type and go through the general one, so they share its fallback
 * for a type with nothing recorded.
 */
import type { ProviderId } from 'auth-tools/types';
import { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import type { StatusActivityType } from '../slices/statusActivity';
import type { RootState } from '../state';

/**
 * Shared, so that a missing record gives the same reference on each call; a new array each time
 * would look like a change to whoever compares by reference.
 */
const NONE: readonly ProviderId[] = [];

/** The providers for which a notice of this kind was recorded. */
export const getProviderActivityRecord = ({ statusActivity }: RootState, activityType: StatusActivityType) =>
  statusActivity.providerActivityRecords[activityType] ?? NONE;

export const getRecordedRecentlyActivatedAccountIds = (state: RootState) =>
  getProviderActivityRecord(state, STATUS_ACTIVITY_TYPES.RECENTLY_ACTIVATED_ACCOUNT_LINKING);
export const getRecordedRecentlyDeletedAccountIds = (state: RootState) =>
  getProviderActivityRecord(state, STATUS_ACTIVITY_TYPES.RECENTLY_DELETED_PROVIDER_ACCOUNT);
export const getRecordedRecentlyRefreshedAccountIds = (state: RootState) =>
  getProviderActivityRecord(state, STATUS_ACTIVITY_TYPES.RECENTLY_REFRESHED_PROVIDER_ACCOUNT);

/**
 * Any depth from 1 up counts, so 2 stacked modals read the same as one.
 */
export const inModal = ({ statusActivity }: RootState) => statusActivity.modalDepth > 0;
