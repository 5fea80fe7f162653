import { isAndroid } from 'shell/platform';
import { storage } from 'shell/storage';
import { QHCrypto } from '@/boot/native';
import type { RootState } from '../state';

const SAVED_SLICES = [
  'push',
  'local',
  'auth',
  'appActivity',
  'offline',
  'cachingMetadata',
  'identity',
  'articles',
  'stateSubscriptions',
  'devMenu',
] as const satisfies (keyof RootState)[];

/** Slices of earlier versions of the app: nothing is saved under these names, but migrations read them. */
const FORMER_SLICES = ['featureFlags', 'ab', 'offers', 'clo', 'antiFraud', 'content'] as const;

/** What survives a restart. Android leaves the articles out. */
export const savedSlices = SAVED_SLICES.filter((name) => name !== 'articles' || !isAndroid);

type SliceName = (typeof SAVED_SLICES | typeof FORMER_SLICES)[number];

export const storedNames: readonly SliceName[] = [...savedSlices, ...FORMER_SLICES];

/** What is saved of a slice. Of the signed-in member that is little: the rest is fetched at each launch. */
export const savedPartOf = (state: RootState, name: (typeof SAVED_SLICES)[number]) => {
  if (name !== 'identity') return state[name];
  const { creditHistory, current } = state.identity;
  return { creditHistory, current: { id: current.id } };
};

/** Where the text of a slice stands: `auth` holds the PIN, and so is never written in the clear. */
export const placeOf = (name: SliceName) => {
  const key = `store/${name}`;
  return name === 'auth'
    ? {
        read: async () => (await QHCrypto.fetch(key)).value,
        write: (value: string) => QHCrypto.store(key, { value }),
        erase: () => QHCrypto.erase(key),
      }
    : {
        read: () => storage.getItem(key),
        write: (value: string) => storage.setItem(key, value),
        erase: () => storage.removeItem(key),
      };
};
