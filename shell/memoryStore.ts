import type { SecureStore } from './secureStorage';

/** Forgets everything when the process ends: better than a secret in the clear. */
export const createMemoryStore = (): SecureStore => {
  const entries = new Map<string, string>();
  return {
    get: async (key) => entries.get(key),
    set: async (key, value) => {
      entries.set(key, value);
    },
    remove: async (key) => {
      entries.delete(key);
    },
    clear: async () => entries.clear(),
  };
};
