import { QHCrypto } from '@/boot/native';
import { storePersistor } from '@/store/persistence';

/**
 * Removes what the device keeps of the store, also the encrypted copy with the PIN. The running store stays as it is, but
 * nothing of it is saved any more: it would all be back at the next launch.
 */
export const purgePersistedStore = async () => {
  await storePersistor.pause();
  try {
    await storePersistor.purge();
    await QHCrypto.eraseAll();
  } catch (error) {
    storePersistor.resume();
    throw error;
  }
};
