export interface SecureStore {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Removes this area only. */
  clear(): Promise<void>;
}

/**
 * Texts that only the app can read. Each area has keys of its own. Without a phone's key store behind it, it forgets
 * everything when the process ends: better than a secret in the clear.
 */
export const secureStorage = (_area: string): SecureStore => {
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
