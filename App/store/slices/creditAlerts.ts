/*
 * Keeps the latest credit alerts reply until the member's data is cleared.
 */
import { createReducer } from 'auth-tools/core';
import { clearMemberData } from '../actions/plain';
import { getCreditProfileAlertsForDateRange } from '../actions/requests';

/** Holds the fields of the latest reply, too. */
export interface CreditAlertsState {
  alerts: unknown[] | null;
}

const INITIAL_STATE: CreditAlertsState = { alerts: null };

export const creditAlerts = createReducer(INITIAL_STATE, (on) => {
  // Merges the reply over the state, so a field that a newer reply omits keeps its earlier value.
  on(getCreditProfileAlertsForDateRange.success, (state, reply) => ({ ...state, ...reply }));
  on(clearMemberData, () => INITIAL_STATE);
});
