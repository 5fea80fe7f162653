/*
 * Launches stores one after the other on the same storage, as restarts of the app would, and
 * checks what is read back and what is written. Each launch reads the saved slices, dispatches
 * `rehydrate` once and saves later changes after a short delay. A test therefore waits with
 * `untilCalm` between a change and a look at the storage. The PIN goes to an encrypted place, so
 * it must not turn up among the plain entries.
 */
import { storage } from 'shell/storage';
import { QHCrypto } from '@/boot/native';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import { addLocalData, setPinLockEnabled, updatePinCode } from '../actions/plain';
import type { AppMiddleware } from '../state';
import { persistStore, REHYDRATE, storePersistor } from '.';

/**
 * Resolves after `rehydrate` was dispatched, so the state is already restored. `seen` then lists
 * the types of the actions that the launch itself caused.
 */
const launch = async () => {
  const seen: string[] = [];
  const watch: AppMiddleware = () => (next) => (action) => {
    seen.push(action.type);
    return next(action);
  };
  const store = createTestStore({}, [watch]);
  await persistStore(store);
  return { store, seen };
};

const everythingInTheClear = async () => JSON.stringify(await storage.multiGet(await storage.getAllKeys()));

beforeEach(() => storePersistor.purge());

it('brings back what it held at the last launch, the PIN included, and keeps the PIN out of plain storage', async () => {
  const { store } = await launch();
  store.dispatch(updatePinCode('482913'));
  store.dispatch(setPinLockEnabled(true));
  store.dispatch(addLocalData('lastSigninEmail', 'ada@quillhaven.test'));
  // The save starts 100 ms after the first change, so the storage would still lack these values
  // now.
  await untilCalm();

  const inTheClear = await everythingInTheClear();
  expect(inTheClear).toContain('ada@quillhaven.test');
  expect(inTheClear).not.toContain('482913');

  const { store: relaunched, seen } = await launch();
  expect(seen).toEqual([REHYDRATE]);
  expect(relaunched.getState().auth).toMatchObject({ pinCode: '482913', isPinLockEnabled: true });
  expect(relaunched.getState().local.lastSigninEmail).toBe('ada@quillhaven.test');
});

it('saves little of the signed-in member', async () => {
  const store = createTestStore({
    identity: { current: { id: 'a1', email: 'ada@quillhaven.test' }, isSignedIn: true },
  });
  await persistStore(store);
  // No change is needed for a save: `persistStore` subscribes before it dispatches `rehydrate`,
  // and that action schedules the first one.
  await untilCalm();
  const { store: relaunched } = await launch();
  expect(relaunched.getState().identity).toMatchObject({ current: { id: 'a1' }, isSignedIn: false });
  expect(await everythingInTheClear()).not.toContain('ada@quillhaven.test');
});

it('launches whatever the storage holds or refuses', async () => {
  await storage.setItem('store/push', '{"deviceToken": "token"}');
  // Cut off before the closing brace, so parsing throws and the slice keeps its initial state.
  await storage.setItem('store/appActivity', '{"appLaunches": 4');
  // Valid JSON but not a record, so it is refused after parsing.
  await storage.setItem('store/devMenu', 'null');
  // This one is a record and gets as far as the store, where its fields of the wrong kind must
  // give way to empty records.
  await storage.setItem('store/identity', '{"current": null, "creditHistory": []}');
  // Fields are judged one by one: the address is kept, while the text "yes" is no boolean and
  // becomes false.
  await storage.setItem('store/local', '{"lastSigninEmail": "ada@quillhaven.test", "biometricAppLockEnabled": "yes"}');
  // The first to be read is `push`, which is read again.
  jest.mocked(storage.getItem).mockRejectedValueOnce(new Error('disk'));
  // Fails at each try, unlike the single failure above, so the PIN stays null and the launch must
  // go on without it.
  const fetch = jest.spyOn(QHCrypto, 'fetch').mockRejectedValue(new Error('disk'));
  const { store, seen } = await launch();
  fetch.mockRestore();
  expect(seen).toEqual([REHYDRATE]);
  expect(store.getState()).toMatchObject({
    push: { deviceToken: 'token' },
    auth: { pinCode: null },
    appActivity: { appLaunches: 0 },
    devMenu: { refreshTimeoutOverridden: false },
    identity: { current: {}, creditHistory: {} },
    local: { lastSigninEmail: 'ada@quillhaven.test', biometricAppLockEnabled: false },
  });
});

it('saves later what a full phone refuses', async () => {
  const { store } = await launch();
  // Lets the save that follows the launch finish first, or one of its writes could use up the
  // refusal meant for `local`.
  await untilCalm();
  jest.mocked(storage.setItem).mockRejectedValueOnce(new Error('full'));
  store.dispatch(addLocalData('lastSigninEmail', 'ada@quillhaven.test'));
  await untilCalm();
  expect(await everythingInTheClear()).not.toContain('ada@quillhaven.test');
  // Changes `auth`, not `local`. As `local` was never noted as saved, it still counts as changed
  // and is written along with it.
  store.dispatch(setPinLockEnabled(true));
  await untilCalm();
  expect(await everythingInTheClear()).toContain('ada@quillhaven.test');
});

it('saves nothing more once it is paused', async () => {
  const { store } = await launch();
  store.dispatch(addLocalData('lastSigninEmail', 'ada@quillhaven.test'));
  await untilCalm();
  // Pausing waits for a save under way. Were the purge to come first, such a save could write its
  // slices back afterwards.
  await storePersistor.pause();
  await storePersistor.purge();
  store.dispatch(addLocalData('biometricAppLockEnabled', true));
  await untilCalm();
  expect(await everythingInTheClear()).not.toContain('store/');

  // The pause is held by the module, not by the store, so without this it would last into later
  // tests.
  storePersistor.resume();
  store.dispatch(addLocalData('lastSigninEmail', 'mia@quillhaven.test'));
  await untilCalm();
  expect(await everythingInTheClear()).toContain('mia@quillhaven.test');
});
