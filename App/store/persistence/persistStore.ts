import { createAction } from 'auth-tools/core';
import { onAppStateChange } from 'shell/appState';
import { readWhenUnlocked } from 'shell/readWhenUnlocked';
import { createNamedLogger } from '@/boot/logging';
import { isRecord } from '@/boot/readPath';
import type { AppStore, RootState } from '../state';
import { migrateStoredState, type StoredState } from './migrations';
import { placeOf, savedPartOf, savedSlices, storedNames } from './savedSlices';

const logger = createNamedLogger('store/persistence');

export const REHYDRATE = 'persist/REHYDRATE';

/** The state of the last launch has been read back. Comes once per launch, also when there was nothing to read. */
export const rehydrate = createAction<StoredState>(REHYDRATE);

const SAVE_DELAY_MS = 100;

/** Reads the saved state back into the store, and saves what changes from then on. */
export const persistStore = async (store: AppStore) => {
  const texts = new Map<string, string>();
  const stored: StoredState = {};
  await Promise.all(
    storedNames.map(async (name) => {
      try {
        const text = await readWhenUnlocked(placeOf(name).read);
        if (!text) return;
        const value: unknown = JSON.parse(text);
        if (!isRecord(value)) throw new Error('Not a record');
        stored[name] = value;
        texts.set(name, text);
      } catch (error) {
        logger.error(`Could not read "${name}" back`, error);
      }
    }),
  );

  saveChanges(store, texts);
  store.dispatch(rehydrate(migrateStoredState(stored)));
};

let isPaused = false;
let underWay: Promise<unknown> = Promise.resolve();

/** `texts` is what the device holds. */
const saveChanges = (store: AppStore, texts: Map<string, string>) => {
  /** What a full phone refuses is tried again at the next change. */
  let saved: Partial<RootState> = {};
  let isScheduled = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const saveSlice = async (state: RootState, name: (typeof savedSlices)[number]) => {
    try {
      const text = JSON.stringify(savedPartOf(state, name));
      // The encrypted store is erased when a session ends, and with it what was saved of `auth`.
      if (name === 'auth' || text !== texts.get(name)) {
        await placeOf(name).write(text);
        texts.set(name, text);
      }
      saved = { ...saved, [name]: state[name] };
    } catch (error) {
      logger.error(`Could not save "${name}"`, error);
    }
  };

  const save = async () => {
    timer = undefined;
    if (isPaused) {
      isScheduled = false;
      return;
    }
    const state = store.getState();
    const changed = savedSlices.filter((name) => state[name] !== saved[name]);
    underWay = Promise.all(changed.map((name) => saveSlice(state, name)));
    await underWay;
    isScheduled = false;
    // Writing takes time, in which more may have changed.
    if (store.getState() !== state) schedule();
  };

  const schedule = () => {
    if (isScheduled) return;
    isScheduled = true;
    timer = setTimeout(save, SAVE_DELAY_MS);
  };
  store.subscribe(schedule);

  // Who leaves the app may close it for good: what waits is saved at once.
  onAppStateChange((appState) => {
    if (appState === 'active' || !timer) return;
    clearTimeout(timer);
    save();
  });
};

export const storePersistor = {
  /** Nothing is saved from now on. Resolves when a save that was under way has ended. */
  pause: async () => {
    isPaused = true;
    await underWay;
  },
  resume: () => {
    isPaused = false;
  },
  /** Removes the saved state from the device; the running store stays as it is. */
  purge: async () => {
    await Promise.all(storedNames.map((name) => placeOf(name).erase()));
  },
};
