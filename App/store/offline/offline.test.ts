/*
 * Sends optimistic `rename` actions through the offline middleware and watches how each one ends.
 * An action waits in the outbox, `save` does its work, and a commit or rollback then takes it out.
 * Fake timers hold the clock still, so a test moves it by 0 ms to let promises settle and by more
 * to reach a retry or a delayed save. Storage outlives a single store, which lets one test
 * relaunch the app and makes a purge necessary between tests.
 */
import { createOptimisticAction, LateReplyError, type RequestOptions } from 'auth-tools/core';
import { createEffect } from '@/assembly/store/createEffect';
import { createTestStore } from '@/testing/createTestStore';
import { clearMemberData, networkStatusChanged } from '../actions/plain';
import { persistStore, rehydrate, storePersistor } from '../persistence';
import type { AppMiddleware, RootState } from '../state';
import { createOfflineMiddleware, type OfflineAction } from '.';

const save = jest.fn<Promise<string>, [OfflineAction]>();
/**
 * Each part travels in the action: `effect` is what `save` gets to see, while `commit` and
 * `rollback` become the meta of the action that ends the work.
 */
const rename = createOptimisticAction(
  'rename',
  (name: string) => ({ effect: { name }, commit: { name }, rollback: { oldName: 'Ada' } }),
  async () => {},
);

/**
 * `watch` stands behind the offline middleware, and what that middleware dispatches runs through
 * the whole chain, so `seen` holds the commits and rollbacks too.
 */
const start = (isSignedIn = true, doWork: (action: OfflineAction) => Promise<unknown> = save) => {
  const seen: object[] = [];
  const watch: AppMiddleware = () => (next) => (action) => {
    seen.push(action);
    return next(action);
  };
  const identity = { isSignedIn, current: { id: 'a1' } } as RootState['identity'];
  return { ...createTestStore({ identity }, [createOfflineMiddleware(doWork), watch]), seen };
};

beforeEach(async () => {
  await storePersistor.purge();
  // The reset also drops replies that were queued but not used.
  save.mockReset().mockResolvedValue('saved');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const noAnswer = { networkError: new Error('The connection broke') };
const ROLLBACK = expect.objectContaining({
  type: 'ROLLBACK_rename',
  meta: expect.objectContaining({ oldName: 'Ada' }),
});

it('does the work of one action after the other, and commits each', async () => {
  const { dispatch, getState, seen } = start();
  dispatch(rename('Bea'));
  dispatch(rename('Cleo'));
  // The second dispatch finds the first action still at the head of the outbox and its job busy,
  // so it starts nothing. The commit of the first then passes through the middleware and sets off
  // the second.
  expect(save).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(0);
  expect(save.mock.calls.map(([{ meta }]) => meta.offline.effect)).toEqual([{ name: 'Bea' }, { name: 'Cleo' }]);
  expect(seen).toContainEqual(
    expect.objectContaining({
      type: 'COMMIT_rename',
      payload: 'saved',
      meta: expect.objectContaining({ name: 'Cleo' }),
    }),
  );
  expect(getState().offline.outbox).toEqual([]);
});

it('takes the change back at once when the server refuses it, and after a while when there is no answer', async () => {
  const { dispatch, getState, seen } = start();
  save.mockRejectedValueOnce({ resp: { statusCode: 422 }, data: { error: { type: 'ValidationError' } } });
  dispatch(rename('Bea'));
  await jest.advanceTimersByTimeAsync(0);
  expect(seen).toContainEqual(ROLLBACK);

  // Emptied in place, because `watch` keeps writing to this same array.
  seen.length = 0;
  save.mockReset().mockRejectedValue(noAnswer);
  dispatch(rename('Cleo'));
  // The first try fails at once and the second comes after the first pause of 1000 ms, which makes
  // two calls.
  await jest.advanceTimersByTimeAsync(1000);
  expect(save).toHaveBeenCalledTimes(2);
  expect(getState().offline.outbox).toHaveLength(1);
  // Further tries follow at 6, 21, 81 and 381 seconds. When the sixth try fails no pause is left,
  // so the rollback comes well within these ten minutes.
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(seen).toContainEqual(ROLLBACK);
  expect(getState().offline.outbox).toEqual([]);
});

it('keeps what was under way when the session ran out, for the member who comes back', async () => {
  const { dispatch, getState, seen } = start();
  // A late reply doesn't count as a refusal, so the action stays queued and is tried again after
  // 1000 ms.
  save.mockRejectedValueOnce({ networkError: new LateReplyError() });
  dispatch(rename('Bea'));
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().offline.outbox).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(seen).toContainEqual(expect.objectContaining({ type: 'COMMIT_rename' }));
});

it('takes back an action for which there is nothing to do', async () => {
  const { dispatch, seen } = start(true, createEffect({} as RequestOptions));
  dispatch(rename('Bea'));
  await jest.advanceTimersByTimeAsync(0);
  // No time has passed, so the failure was taken for a refusal; otherwise a first pause of 1000 ms
  // would come before the rollback.
  expect(seen).toContainEqual(ROLLBACK);
});

it('waits while the phone is offline, also over a restart', async () => {
  const { dispatch, seen: _, ...store } = start();
  // Started first and awaited later: the clock has to move in between, or a timer needed by the
  // reading would never fire.
  const reading = persistStore({ dispatch, ...store });
  await jest.advanceTimersByTimeAsync(0);
  await reading;
  dispatch(networkStatusChanged({ networkStatus: 'OFFLINE' }));
  dispatch(rename('Bea'));
  // Longer than the 100 ms by which a save is delayed, so the outbox reaches the device before the
  // relaunch.
  await jest.advanceTimersByTimeAsync(200);
  expect(save).not.toHaveBeenCalled();

  const relaunched = start(true);
  const rereading = persistStore(relaunched);
  await jest.advanceTimersByTimeAsync(0);
  await rereading;
  await jest.advanceTimersByTimeAsync(0);
  // The first store is still offline, so this one call comes from the relaunched store.
  expect(save).toHaveBeenCalledTimes(1);
  expect(relaunched.seen).toContainEqual(expect.objectContaining({ type: 'COMMIT_rename' }));
});

it('does the work behind an action that was damaged on the device', async () => {
  const { dispatch } = start();
  // The search for the next action skips the null entry, which would otherwise block the outbox
  // for good.
  dispatch(rehydrate({ offline: { outbox: [null, rename('Bea')] } }));
  await jest.advanceTimersByTimeAsync(0);
  expect(save).toHaveBeenCalledTimes(1);
});

it("never does a former member's work, nor ends it in the next one's store", async () => {
  const signedOut = start(false);
  signedOut.dispatch(rename('Bea'));
  // No waiting is needed: the middleware calls `save` within the dispatch when it may work.
  expect(save).not.toHaveBeenCalled();

  const { dispatch, getState, seen } = start();
  dispatch(rename('Bea'));
  // Empties the outbox while `save` is under way. When the reply comes, the action is no longer
  // queued, so no outcome is dispatched.
  dispatch(clearMemberData());
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().offline.outbox).toEqual([]);
  expect(seen).not.toContainEqual(expect.objectContaining({ type: 'COMMIT_rename' }));
});
