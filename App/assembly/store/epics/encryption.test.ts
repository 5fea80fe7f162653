/*
 * Checks the encryption epic together with a real reducer and the native encrypted store: what
 * gets copied, what is erased, and which side wins when the two are merged. State moves through
 * action bursts of 50 ms, so the tests let things settle between steps that must not fall into one
 * burst.
 */
import { softSignout } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import { createEpicMiddleware } from 'redux-observable';
import { QHCrypto } from '@/boot/native';
import {
  addLocalOnboardingData,
  disableEncryption,
  enableEncryption,
  setPinLockEnabled,
  updatePinCode,
} from '@/store/actions/plain';
import { persistStore } from '@/store/persistence';
import type { AppMiddleware, RootState } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import { encryptionEpic } from './encryption';

/**
 * Every call is like a new launch: a fresh store, though the encrypted store and the epic's
 * module-level subscription key live on.
 */
const start = (preloaded = {}) => {
  const epics = createEpicMiddleware<Action, Action, RootState>();
  const store = createTestStore(preloaded, [epics as AppMiddleware]);
  epics.run(encryptionEpic);
  return store;
};

/**
 * Gives null for a path without a copy, which tells an erased one from an empty object.
 */
const copyOf = async (path: string) => JSON.parse((await QHCrypto.fetch(path)).value ?? 'null');

beforeEach(() => QHCrypto.eraseAll());

it('keeps an encrypted copy while encryption is on', async () => {
  const { dispatch, getState } = start();
  dispatch(addLocalOnboardingData({ securityQuestion: 'Pet?' }));
  await untilCalm();
  expect(await copyOf('onboarding.local')).toBeNull();

  dispatch(enableEncryption());
  await untilCalm();
  dispatch(updatePinCode('482913'));
  await untilCalm();
  expect(await copyOf('onboarding.local')).toEqual({ securityQuestion: 'Pet?' });
  expect(await copyOf('auth')).toMatchObject({ pinCode: '482913' });

  dispatch(disableEncryption());
  await untilCalm();
  expect(await copyOf('auth')).toBeNull();
  expect(getState().onboarding.local).toEqual({});
});

it('lets the PIN outlive the session, however often the app starts before the member signs in again', async () => {
  const first = start();
  await persistStore(first);
  first.dispatch(updatePinCode('482913'));
  first.dispatch(setPinLockEnabled(true));
  first.dispatch(enableEncryption());
  await untilCalm();

  let store = first;
  for (let launch = 0; launch < 3; launch += 1) {
    // Both actions fall into one burst, so the clearing runs after the sign-out has emptied auth.
    // The PIN must come through three such rounds, not just one.
    store.dispatch(disableEncryption());
    store.dispatch(softSignout());
    await untilCalm();
    store = start();
    await persistStore(store);
  }
  expect(store.getState().auth).toMatchObject({ pinCode: '482913', isPinLockEnabled: true });
});

it('fills from the copy only what the store lacks, by the time the copy arrives', async () => {
  // The store has 2 for the first expiry and keeps it; the PIN and the other expiry are missing
  // there and come from the copy.
  const copy = { pinCode: '482913', accessTokenMaxExpiry: 1, accessTokenInactivityExpiry: 1 };
  await QHCrypto.store('auth', { value: JSON.stringify(copy) });
  const { dispatch, getState } = start({ auth: { accessTokenMaxExpiry: 2 } });

  let answer = (_copy: Record<string, string>) => {};
  const fetching = new Promise<Record<string, string>>((resolve) => {
    answer = resolve;
  });
  // Holds back the first fetch, so that the PIN lock can be switched on while the restore is
  // waiting. The merge reads the store when the answer arrives, and so keeps that change.
  const fetch = jest.spyOn(QHCrypto, 'fetch').mockReturnValueOnce(fetching);
  dispatch(enableEncryption());
  await untilCalm();
  dispatch(setPinLockEnabled(true));
  answer({ value: JSON.stringify(copy) });
  fetch.mockRestore();
  await untilCalm();

  expect(getState().auth).toMatchObject({
    pinCode: '482913',
    accessTokenMaxExpiry: 2,
    accessTokenInactivityExpiry: 1,
    isPinLockEnabled: true,
  });
  // The save that follows the restore writes the state from before the merge; the merge is a
  // change of its own, and a later burst brings the copy up to date.
  expect(await copyOf('auth')).toEqual(getState().auth);
});
