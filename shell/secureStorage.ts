import { createMemoryStore } from './memoryStore';

/** Texts that only the app can read. */
export interface SecureStore {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Removes this area only. */
  clear(): Promise<void>;
}

/** A phone keeps its secrets in native modules of its own; what stands in for them has only memory. */
export const secureStorage = (_area: string): SecureStore => createMemoryStore();
