import { simulateVantageScore } from '../actions';
import { createReducer } from '../core';

/** What the credit score might become, by simulation: null while it runs, 0 when it failed. */
export type CreditSimulatorState = Record<string, number | null>;

const INITIAL_STATE: CreditSimulatorState = {};

export const creditSimulator = createReducer(INITIAL_STATE, (on) => {
  on(simulateVantageScore.start, (state, _, { key }) => ({ ...state, [key]: null }));
  on(simulateVantageScore.success, (state, score) => ({ ...state, ...score }));
  on(simulateVantageScore.fail, (state, score) => ({ ...state, ...score }));
});
