/*
 * Runs the caching, retry and polling policies together in a test store and counts how often the
 * mocked `ask` is called. `start` builds a fresh store with the caching middleware first, then the
 * epics, a recorder and the middleware that makes the requests. Timers are fake, so a test can
 * stop at the edge of a pause and check the count there. Request creators register in module-level
 * maps that outlive a test, while cached entries live in the store and do not.
 */
import { ApolloError } from '@apollo/client/core';
import { signin } from 'auth-tools/actions';
import { type Action, createAsyncMiddleware, LateReplyError, type RequestOptions } from 'auth-tools/core';
import { createEpicMiddleware } from 'redux-observable';
import { rootEpic } from '@/assembly/store/epics/rootEpic';
import { createTestStore } from '@/testing/createTestStore';
import {
  clearAllRetriableActionCache,
  clearMemberData,
  expireRetriableActionCache,
  networkStatusChanged,
} from '../actions/plain';
import type { AppMiddleware } from '../state';
import { cachingMiddleware } from './caching';
import { pollingDispatch } from './polling';
import { createAndSupportRetryAction } from './registry';
import { enableRetryAction, retriableDispatch } from './retry';

const ask = jest.fn<Promise<string>, [string]>();

const getRows = createAndSupportRetryAction('getRows', (filter: string) => ({
  makeRequest: () => ask(filter),
  meta: { filter },
}));

const refusedWith = (statusCode: number) => ({ resp: { statusCode } });

const start = () => {
  const seen: Action[] = [];
  // Sits behind the caching middleware, so a request answered from the cache never reaches `seen`,
  // while the CACHE_EXPIRED actions which that middleware dispatches do.
  const watch: AppMiddleware = () => (next) => (action) => {
    seen.push(action);
    return next(action);
  };
  const epics = createEpicMiddleware<Action, Action>();
  const requests = createAsyncMiddleware({ IdentitySDK: {}, identityApp: 'app' } as unknown as RequestOptions);
  const store = createTestStore({}, [cachingMiddleware, epics as AppMiddleware, watch, requests]);
  epics.run(rootEpic as never);
  return { ...store, seen };
};

beforeEach(() => {
  // The fake clock also drives `Date.now()`, from which cache expiry and the polling time limit
  // are computed.
  jest.useFakeTimers();
  ask.mockReset();
});
afterEach(() => jest.useRealTimers());

describe('retries', () => {
  const getEagerRows = createAndSupportRetryAction('getEagerRows', (filter: string) => ({
    makeRequest: () => ask(filter),
    meta: { filter },
  }));
  enableRetryAction(getEagerRows);

  // The pause is 300 * 2 ** failures, so 300, 600 and 1200 ms after 0, 1 and 2 earlier failures.
  // The fourth failure carries `failures` 3, no longer below `retries`, and the count stays at 4.
  it('asks again after 300, 600 and 1200 ms, and each attempt keeps what the request says about itself', async () => {
    ask.mockRejectedValue(refusedWith(500));
    const { dispatch, seen } = start();
    dispatch(getEagerRows('GROCERIES')).catch(() => {});
    await jest.advanceTimersByTimeAsync(0);
    for (const [pause, attempts] of [300, 600, 1200].map((ms, index) => [ms, index + 1] as const)) {
      await jest.advanceTimersByTimeAsync(pause - 1);
      expect(ask).toHaveBeenCalledTimes(attempts);
      await jest.advanceTimersByTimeAsync(1);
      expect(ask).toHaveBeenCalledTimes(attempts + 1);
    }
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ask).toHaveBeenCalledTimes(4);
    const failures = seen.filter(({ type }) => type === getEagerRows.FAIL_TYPE);
    expect(failures.map(({ meta }) => meta)).toEqual(Array(4).fill(expect.objectContaining({ filter: 'GROCERIES' })));
  });

  // The first two are refused by `isWorthRetrying`, the third by the network status in the store.
  // The last fails with the same 500 that gets `getEagerRows` repeated, but `getRows` was never
  // given to `enableRetryAction` and carries no `retryId`.
  it.each([
    {
      name: 'a session that has ended',
      failure: refusedWith(401),
      networkStatus: 'ONLINE' as const,
      action: getEagerRows,
    },
    {
      name: 'what the GraphQL client has tried several times',
      failure: new ApolloError({ networkError: new Error('no answer') }),
      networkStatus: 'ONLINE' as const,
      action: getEagerRows,
    },
    {
      name: 'a phone that is offline',
      failure: refusedWith(0),
      networkStatus: 'OFFLINE' as const,
      action: getEagerRows,
    },
    {
      name: 'a request not meant for it',
      failure: refusedWith(500),
      networkStatus: 'ONLINE' as const,
      action: getRows,
    },
  ])('does not repeat $name', async ({ failure, networkStatus, action }) => {
    ask.mockRejectedValue(failure);
    const { dispatch } = start();
    dispatch(networkStatusChanged({ networkStatus }));
    dispatch(action('ALL')).catch(() => {});
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ask).toHaveBeenCalledTimes(1);
  });

  it('tells who asked for retries only the final outcome', async () => {
    ask.mockRejectedValueOnce(refusedWith(500)).mockResolvedValueOnce('rows').mockRejectedValue(refusedWith(503));
    const { dispatch } = start();
    const first = retriableDispatch(dispatch, getRows('ALL'));
    await jest.advanceTimersByTimeAsync(300);
    await expect(first).resolves.toBe('rows');

    // The expectation is attached before the clock moves, so the rejection has a handler when it
    // comes. 2100 ms covers all three pauses: 300 + 600 + 1200.
    const second = expect(retriableDispatch(dispatch, getRows('ALL'))).rejects.toEqual(refusedWith(503));
    await jest.advanceTimersByTimeAsync(2100);
    await second;
    expect(ask).toHaveBeenCalledTimes(2 + 4);
  });
});

it.each([
  ['retried', retriableDispatch],
  ['polled', pollingDispatch],
])('a request that would be %s ends when its member has left', async (_, send) => {
  const { dispatch } = start();
  dispatch(signin.success({ payload: { identity: { id: 'ann', profiles: {} } } }));
  // The member leaves while the request is under way. The reply itself succeeds, yet the promise
  // must reject and no further attempt may follow: both dispatchers treat REQUEST_DROPPED as an
  // end.
  ask.mockImplementation(async () => dispatch(clearMemberData()).type);
  await expect(send(dispatch, getRows('ALL'))).rejects.toBeInstanceOf(LateReplyError);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(1);
});

describe('polling', () => {
  it('asks every 5 seconds until the reply is complete', async () => {
    ask.mockResolvedValueOnce('working').mockResolvedValueOnce('working').mockResolvedValue('done');
    const { dispatch } = start();
    const outcome = pollingDispatch(dispatch, getRows('ALL'), { isComplete: (reply) => reply === 'done' });
    // Requests go out at 0, 5000 and 10,000 ms, so there is one just before the second is due, and
    // the next 5001 ms bring the other two.
    await jest.advanceTimersByTimeAsync(4999);
    expect(ask).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(5001);
    await expect(outcome).resolves.toBe('done');
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ask).toHaveBeenCalledTimes(3);
  });

  // `isComplete` keeps its default, which accepts nothing. With a limit of 12,000 ms, the reply at
  // 10 s is still within it and schedules a request for 15 s; that reply is past the limit and
  // ends the run, hence 4 requests.
  it.each([
    { name: 'the first failure', reply: () => Promise.reject(refusedWith(500)), overrides: {}, requests: 1 },
    { name: 'the time limit', reply: async () => 'working', overrides: { timeout: 12_000 }, requests: 4 },
  ])('ends with $name', async ({ reply, overrides, requests }) => {
    ask.mockImplementation(reply);
    const { dispatch } = start();
    const outcome = expect(pollingDispatch(dispatch, getRows('ALL'), overrides)).rejects.toBeTruthy();
    await jest.advanceTimersByTimeAsync(60_000);
    await outcome;
    expect(ask).toHaveBeenCalledTimes(requests);
  });
});

describe('cached results', () => {
  let isStored = true;
  const getCachedRows = createAndSupportRetryAction('getCachedRows', (filter: string) => ({
    makeRequest: () => ask(filter),
  })).configureCaching({ cacheTTL: 1000, extractCacheKey: ([filter]) => filter, isCachedDataValid: () => isStored });

  beforeEach(() => {
    isStored = true;
    ask.mockResolvedValue('rows');
  });

  it('makes a request again only when its result is stale, gone or not wanted', async () => {
    const { dispatch, seen } = start();
    const requestsOf = async (action = getCachedRows('A')) => {
      // `mockClear` forgets the calls but keeps the reply set in `beforeEach`; `mockReset` would
      // drop both.
      ask.mockClear();
      await dispatch(action);
      return ask.mock.calls.length;
    };
    expect(await requestsOf()).toBe(1);
    expect(await requestsOf()).toBe(0);
    expect(await requestsOf(getCachedRows('B'))).toBe(1);
    expect(await requestsOf(getCachedRows('A').caching({ ignoreCache: true }))).toBe(1);

    // An entry is still fresh at exactly its expiration, so with a `cacheTTL` of 1000 a wait of
    // 1000 ms would not be enough.
    await jest.advanceTimersByTimeAsync(1001);
    expect(await requestsOf()).toBe(1);
    expect(seen).toContainEqual(expect.objectContaining({ type: 'CACHE_EXPIRED_getCachedRows' }));

    dispatch(expireRetriableActionCache('getCachedRows'));
    expect(await requestsOf()).toBe(1);

    isStored = false;
    expect(await requestsOf()).toBe(1);
  });

  it('forgets every result when told to, and never keeps a failure', async () => {
    const { dispatch, getState, seen } = start();
    await dispatch(getCachedRows('A'));
    // Queued only after A was fetched, or A would take the rejection. B's failure skips the step
    // that records an entry, so one remains.
    ask.mockRejectedValueOnce(refusedWith(500));
    await expect(dispatch(getCachedRows('B'))).rejects.toEqual(refusedWith(500));
    expect(getState().cachingMetadata.getCachedRows).toHaveLength(1);

    // The middleware dispatches a CACHE_EXPIRED action for each entry before it passes this one
    // on, because afterwards the metadata is empty and nothing would be left to announce.
    dispatch(clearAllRetriableActionCache());
    expect(getState().cachingMetadata).toEqual({});
    expect(seen).toContainEqual(
      expect.objectContaining({
        type: 'CACHE_EXPIRED_getCachedRows',
        payload: { metadataInfo: expect.objectContaining({ cacheKey: 'A' }) },
      }),
    );
  });
});
