import { getCreditFactorHistory, getCreditProfileAlerts, getCreditProfileRecentChanges } from '../actions';
import { createReducer } from '../core';
import type { CreditScorePoint } from '../types';

/** The answers about the member's credit report, laid over one another. Kept on the device. */
export interface CreditHistoryState {
  vantage_score_3_history?: CreditScorePoint[];
  percent_utilization_history?: unknown;
  recent_changes?: unknown;
  no_changes_data?: unknown;
  alerts?: unknown;
  [factorHistory: string]: unknown;
}

const INITIAL_STATE: CreditHistoryState = {};

export const creditHistory = createReducer(INITIAL_STATE, (on) => {
  // Of a score without a past the service may send no list.
  on(getCreditFactorHistory.success, (state, history) => ({ vantage_score_3_history: [], ...state, ...history }));
  on(getCreditProfileRecentChanges.success, (state, { recent_changes, no_changes_data }) => ({
    ...state,
    recent_changes,
    no_changes_data,
  }));
  on(getCreditProfileAlerts.success, (state, alerts) => ({ ...state, ...alerts }));
});
