import { getBillers, getBills, getSavingsEstimate, resetSavingsEstimate } from '../actions';
import { createReducer } from '../core';
import type { Biller, SavingsEstimate } from '../types';

/** What the service that negotiates bills has answered. */
export interface BillsState {
  billers?: Biller[];
  savingsEstimate?: SavingsEstimate;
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
