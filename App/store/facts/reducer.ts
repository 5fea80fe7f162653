import { createReducer } from 'auth-tools/core';
import { combineReducers } from 'redux';
import type { FactReply } from '@/sdk/services';
import { evaluateFacts } from './evaluateFacts';
import { FACT_KEYS } from './factKeys';

export interface FactoryState {
  /** As the service sent them. */
  facts: Record<string, unknown>;
  /** How many evaluations of a fact are under way; no record once the last has ended. */
  pendingFacts: Record<string, { pendingRequests: number } | undefined>;
  errors: Record<string, string>;
}

export const INITIAL_STATE: FactoryState = {
  facts: {},
  pendingFacts: Object.fromEntries(Object.values(FACT_KEYS).map((key) => [key, { pendingRequests: 0 }])),
  errors: {},
};

const countPending = (state: FactoryState['pendingFacts'], keys: readonly string[], step: 1 | -1) => {
  const counted = keys.map((key) => {
    // The same member may be back before an answer from before the sign-out, which emptied the counts.
    const pendingRequests = Math.max(0, (state[key]?.pendingRequests ?? 0) + step);
    return [key, pendingRequests ? { pendingRequests } : undefined] as const;
  });
  return { ...state, ...Object.fromEntries(counted) };
};

const errorsOf = (failure: unknown) => (failure as FactReply | undefined)?.errors;

export const factoryReducer = combineReducers({
  facts: createReducer(INITIAL_STATE.facts, (on) => {
    on(evaluateFacts.success, (state, { facts }) => ({ ...state, ...facts }));
  }),
  pendingFacts: createReducer(INITIAL_STATE.pendingFacts, (on) => {
    on(evaluateFacts.start, (state, _, { facts }) => countPending(state, facts, 1));
    on([evaluateFacts.success, evaluateFacts.fail], (state, _, { facts }) => countPending(state, facts, -1));
  }),
  errors: createReducer(INITIAL_STATE.errors, (on) => {
    on(evaluateFacts.success, (state, { errors }) => ({ ...state, ...errors }));
    on(evaluateFacts.fail, (state, failure) => ({ ...state, ...errorsOf(failure) }));
  }),
});
