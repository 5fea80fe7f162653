/*
 * Runs the fully assembled store, with all its middlewares, against a replaced network. The tests
 * cover reading back the last launch's state, requests that consist of further requests, and
 * sign-in windows that never answer.
 */
import { getHasPendingRequestsForActionNames } from 'auth-tools/selectors';
import { type HttpRequest, sendHttp } from 'shell/http';
import { storage } from 'shell/storage';
import {
  addLocalData,
  authenticateWithApple,
  authenticateWithGoogle,
  fetchLegacyCreditScoreData,
} from '@/store/actions';
import { factorySelectors } from '@/store/facts';
import { untilCalm } from '@/testing/untilCalm';
import { createStore } from './createStore';

// Only sendHttp is replaced; the rest of the module stays real, since other code builds on it.
jest.mock('shell/http', () => ({ ...jest.requireActual('shell/http'), sendHttp: jest.fn() }));

it('starts where the last launch ended', async () => {
  const first = createStore();
  await untilCalm();
  first.dispatch(addLocalData('lastSigninEmail', 'ada@quillhaven.test'));
  await untilCalm();
  expect(await storage.getItem('store/local')).toContain('ada@quillhaven.test');

  // Both stores share one storage, so the second stands for the next launch. It starts empty,
  // because createStore returns before the saved state has been read.
  const second = createStore();
  expect(second.getState().local.lastSigninEmail).toBeUndefined();
  await untilCalm();
  expect(second.getState().local.lastSigninEmail).toBe('ada@quillhaven.test');
});

it('makes requests of every kind, also those made of others', async () => {
  // Only the facts address gets facts; every other request succeeds with an empty object.
  const answer = ({ url }: HttpRequest) => ({
    data: url.endsWith('/v1/eval/facts') ? { facts: { ALL_CREDIT_FACTOR_TIPS: { balances: [] } } } : {},
  });
  jest.mocked(sendHttp).mockImplementation(async (request) => {
    const body = answer(request);
    const { url, method } = request;
    const rawRequest = { headers: {}, _responseType: 'text' as const };
    return { response: { statusCode: 200, url, method, headers: {}, body, rawRequest }, body };
  });
  const { dispatch, getState } = createStore();
  const loading = dispatch(fetchLegacyCreditScoreData(dispatch));
  expect(getState().requests.fetchLegacyCreditScoreData?.hasPendingRequests).toBe(true);
  await loading;
  expect(getState().requests.fetchLegacyCreditScoreData?.hasPendingRequests).toBe(false);
  expect(factorySelectors.getAllCreditFactorTipsFact(getState())).toEqual({ balances: [] });
});

it.each([
  ['authenticateWithGoogle', authenticateWithGoogle],
  ['authenticateWithApple', authenticateWithApple],
])('gives up on a window that never answers, as if the member had closed it: %s', async (name, signIn) => {
  jest.useFakeTimers();
  const { dispatch, getState } = createStore();
  const isEntering = () => getHasPendingRequestsForActionNames(getState().identity, [name]);
  // The catch is attached before time moves on, so the rejection is handled when it comes and its
  // error can be compared below.
  const ending = dispatch(signIn({})).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(isEntering()).toBe(true);
  // The patience is 5 minutes: after 1 the sign-in must still be pending, after 11 it must have
  // been given up.
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(isEntering()).toBe(false);
  expect(await ending).toMatchObject({ code: 'SIGN_IN_CANCELLED' });
  jest.useRealTimers();
});
