/*
 * Runs the middleware alone, with a mocked `dispatch` and prepared states, and counts what it
 * dispatches. An action is tried between a state before and a state after it, as a fetch may
 * depend on the action's type or on what changed between the two.
 */
import * as actions from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import type { RootState } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { fetchCashFlowTopTakeaways } from './actions';
import { cashFlowMiddleware } from './cashFlowMiddleware';

/**
 * An empty list stands for takeaways that were fetched, null for none fetched yet. Everything else
 * comes from a fresh store.
 */
const makeState = (topTakeaways: [] | null, transactionsOutdated = false): RootState => {
  const state = createTestStore().getState();
  const { identity } = state;
  const transactions = { ...identity.yodlee.transactions, transactionsOutdated };
  return {
    ...state,
    cashFlow: { ...state.cashFlow, topTakeaways },
    identity: { ...identity, yodlee: { ...identity.yodlee, transactions } },
  };
};

const countFetches = (action: Action, before: RootState, after = before) => {
  const dispatch = jest.fn();
  // The first read gives the state before the action and later reads the state after it, in the
  // order in which the middleware asks.
  const getState = jest.fn().mockReturnValueOnce(before).mockReturnValue(after);
  cashFlowMiddleware({ dispatch, getState })(jest.fn())(action);
  return dispatch.mock.calls.length;
};

const make = (type: string, meta = {}): Action => ({ type, payload: undefined, meta });

it.each([
  [make(actions.editTransaction.SUCCESS_TYPE), 1],
  [make(actions.editTransaction.FAIL_TYPE), 0],
  [make(actions.createTransactionTag.SUCCESS_TYPE, { tag: 'ignored' }), 1],
  [make(actions.createTransactionTag.SUCCESS_TYPE, { tag: 'keep_an_eye' }), 0],
  [make(actions.updateProfileOptimistic.COMMIT_TYPE, { profileType: 'financial_profile' }), 1],
  [make(actions.updateProfile.SUCCESS_TYPE, { profileType: 'global_profile' }), 0],
])('after %j fetches the takeaways %d times, and never while none are held', (action, count) => {
  expect(countFetches(action, makeState([]))).toBe(count);
  expect(countFetches(action, makeState(null))).toBe(0);
});

it('fetches once when the transactions become outdated, and not again for its own fetch', () => {
  const outdated = makeState([], true);
  // The type means nothing to the middleware, so only the flag's rise from false to true can cause
  // this fetch. In the next line the flag is up on both sides.
  expect(countFetches(make('A page arrived'), makeState([]), outdated)).toBe(1);
  expect(countFetches(make(fetchCashFlowTopTakeaways.SUCCESS_TYPE), outdated)).toBe(0);
});
