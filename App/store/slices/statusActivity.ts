/*
 * Keeps which providers each kind of account notice concerns, and how many modals are open. Plain
 * actions change one of the two fields and copy the other, while either way of signing out
 * discards both.
 */
import { signout, softSignout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import type { ProviderId } from 'auth-tools/types';
import type { STATUS_ACTIVITY_TYPES } from '@/constants/activityTypes';
import type { ValueOf } from '@/constants/ValueOf';
import { clearProviderAccountActivity, dismissModal, recordProviderAccountActivity, showModal } from '../actions/plain';

export type StatusActivityType = ValueOf<typeof STATUS_ACTIVITY_TYPES>;

export interface StatusActivityState {
  /** Per kind of notice, the providers it is about. */
  providerActivityRecords: { [Type in StatusActivityType]?: ProviderId[] };
  modalDepth: number;
}

/** @public */
export const INITIAL_STATE: StatusActivityState = { providerActivityRecords: {}, modalDepth: 0 };

/** Which account-linking notices were shown or dismissed, and how many modals are open. */
export const statusActivity = createReducer(INITIAL_STATE, (on) => {
  on([softSignout, signout.success], () => INITIAL_STATE);
  on(showModal, (state) => ({ ...state, modalDepth: state.modalDepth + 1 }));
  // The floor matters after a sign-out has set the depth to 0 with a modal still open: its
  // dismissal would otherwise give -1.
  on(dismissModal, (state) => ({ ...state, modalDepth: Math.max(0, state.modalDepth - 1) }));
  // The new list replaces the old one of that kind: recording ['b'] over ['a', 'b'] leaves ['b'].
  on(recordProviderAccountActivity, (state, { activityType, providerAccountIds }) => ({
    ...state,
    providerActivityRecords: { ...state.providerActivityRecords, [activityType]: providerAccountIds },
  }));
  // Removes the providers from every kind. A kind that loses its last provider stays, with an
  // empty list.
  on(clearProviderAccountActivity, (state, { providerAccountIds }) => ({
    ...state,
    providerActivityRecords: Object.fromEntries(
      Object.entries(state.providerActivityRecords).map(([type, ids]) => [
        type,
        ids.filter((id) => !providerAccountIds.includes(id)),
      ]),
    ),
  }));
});
