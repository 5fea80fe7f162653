/*
 * Runs `evaluateFacts` through a test store with the middlewares of the fact store, and reads the
 * outcome back through the selectors. A single mock, `evaluateFactsV1`, stands for the service, so
 * a test queues its reply before the dispatch that uses it it up. Dispatching counts a fact as
 * pending at once; the promise that it returns settles when the evaluation has ended, with its
 * facts, errors and counts in the state.
 */
import { softSignout } from 'auth-tools/actions';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createTestStore } from '@/testing/createTestStore';
import type { RootState } from '../state';
import {
  cannedReplyMiddleware,
  createFactoryMiddleware,
  FACTORY_CONSTANTS,
  factErrorMiddleware,
  factoryActions,
  factorySelectors,
} from '.';
import { CANNED_REPLIES } from './cannedReplyMiddleware';

jest.mock('@/analytics/legacy', () => ({ trackLegacyAmplitudeEvent: jest.fn() }));

const { evaluateFacts } = factoryActions;
const { getFact, getPendingRequestCountForFact, getHasPendingRequestsForFact } = factorySelectors;
const { DEBT_SUMMARY, HOME_ADDRESS } = FACTORY_CONSTANTS.FACT_KEYS;

/**
 * Shared by all the tests. Replies queued with a `Once` method are handed out in the order of the
 * calls.
 */
const evaluateFactsV1 = jest.fn();

const start = () => {
  const identity = { isSignedIn: true, current: { id: 'a1' } } as RootState['identity'];
  return createTestStore({ identity }, [
    cannedReplyMiddleware,
    createFactoryMiddleware({ FactorySDK: { evaluateFactsV1 } as never }),
    factErrorMiddleware,
  ]);
};

it('counts the evaluations of a fact, and merges what they bring', async () => {
  const { dispatch, getState } = start();
  expect(getHasPendingRequestsForFact(getState(), DEBT_SUMMARY)).toBe(false);
  evaluateFactsV1.mockResolvedValueOnce({ facts: { DEBT_SUMMARY: { total_debt_amount: 5 } } });
  evaluateFactsV1.mockRejectedValueOnce({ errors: { HOME_ADDRESS: 'no home' } });

  // `countPending` takes the count from before the action for each key, so a repeated key adds 1,
  // not 2: 0 becomes 1 here, and 1 becomes 2 with the next dispatch.
  const first = dispatch(evaluateFacts([DEBT_SUMMARY, DEBT_SUMMARY]));
  const second = dispatch(evaluateFacts([DEBT_SUMMARY, HOME_ADDRESS]));
  expect(getPendingRequestCountForFact(getState(), DEBT_SUMMARY)).toBe(2);
  await first;
  await expect(second).rejects.toBeTruthy();

  // Undefined and not 0: one evaluation succeeded and one failed, which took the count from 2 to 1
  // to 0, and a count of 0 is stored as no record.
  expect(getPendingRequestCountForFact(getState(), DEBT_SUMMARY)).toBeUndefined();
  expect(getFact(getState(), DEBT_SUMMARY)).toEqual({ total_debt_amount: 5 });
  expect(getFact(getState(), HOME_ADDRESS)).toBeNull();
  expect(getState().factory.errors).toEqual({ HOME_ADDRESS: 'no home' });
});

it('reports each fact that could not be told', async () => {
  // A reply that succeeds may still carry errors for single facts.
  evaluateFactsV1.mockResolvedValueOnce({ facts: {}, errors: { HOME_ADDRESS: 'no home' } });
  await start().dispatch(evaluateFacts([HOME_ADDRESS]));
  expect(jest.mocked(trackLegacyAmplitudeEvent).mock.calls).toEqual([
    [LEGACY_AMPLITUDE_EVENT_CONFIGS.FACT_EVALUATION_ERROR, { factName: 'HOME_ADDRESS', errorMessage: 'no home' }],
  ]);
});

it('drops facts that arrive after their member has signed out, and still waits for those of the next', async () => {
  const { dispatch, getState } = start();
  evaluateFactsV1.mockResolvedValueOnce({ facts: { DEBT_SUMMARY: { total_debt_amount: 5 } } });
  const late = dispatch(evaluateFacts([DEBT_SUMMARY]));
  dispatch(softSignout());
  expect(getHasPendingRequestsForFact(getState(), DEBT_SUMMARY)).toBe(false);
  // This promise never settles, which keeps the next member's evaluation under way until the end
  // of the test.
  evaluateFactsV1.mockReturnValueOnce(new Promise(() => {}));
  dispatch(evaluateFacts([DEBT_SUMMARY]));
  await expect(late).rejects.toBeTruthy();
  expect(getFact(getState(), DEBT_SUMMARY)).toBeNull();
  // Had the late answer been counted, 1 would have gone down to 0 and been stored as undefined.
  expect(getPendingRequestCountForFact(getState(), DEBT_SUMMARY)).toBe(1);
});

it('waits no longer for facts when the reply is empty', async () => {
  const { dispatch, getState } = start();
  evaluateFactsV1.mockResolvedValueOnce(null);
  await expect(dispatch(evaluateFacts([DEBT_SUMMARY]))).rejects.toBeTruthy();
  expect(getHasPendingRequestsForFact(getState(), DEBT_SUMMARY)).toBe(false);
});

it('gives a canned reply in place of the service', async () => {
  CANNED_REPLIES.byFactKey.DEBT_SUMMARY = { facts: { DEBT_SUMMARY: 'canned' } };
  // Forgets the calls of earlier tests, so that the last expectation speaks of this dispatch
  // alone.
  evaluateFactsV1.mockClear();
  const { dispatch, getState } = start();
  await dispatch(evaluateFacts([DEBT_SUMMARY]));
  // `CANNED_REPLIES` is shared by the whole module, so the entry goes before an expectation can
  // fail.
  delete CANNED_REPLIES.byFactKey.DEBT_SUMMARY;
  expect(getFact(getState(), DEBT_SUMMARY)).toBe('canned');
  expect(evaluateFactsV1).not.toHaveBeenCalled();
});
