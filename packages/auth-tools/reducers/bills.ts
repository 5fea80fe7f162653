import { getBillers, getBills, getSavingsEstimate, resetSavingsEstimate } from '../actions';
import { createReducer } from '../core';

/** What the service that negotiates bills has answered. */
export interface BillsState {
  billers?: unknown;
  savingsEstimate?: { annual_savings?: number; one_time_fee?: number; annual_savings_after_fee?: number };
  currentBills?: unknown;
  [answer: string]: unknown;
}

const INITIAL_STATE: BillsState = {};

export const bills = createReducer(INITIAL_STATE, (on) => {
  on(getBillers.success, (state, reply) => ({ ...state, ...reply }));
  on(getSavingsEstimate.success, (state, savingsEstimate) => ({ ...state, savingsEstimate }));
  on(resetSavingsEstimate, (state) => ({ ...state, savingsEstimate: {} }));
  on(getBills.success, (state, currentBills) => ({ ...state, currentBills }));
});
