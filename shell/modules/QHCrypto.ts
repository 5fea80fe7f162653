import { nativeModule } from '../nativeModule';
import { secureStorage } from '../secureStorage';
import { sha256 } from '../sha256';

/** Values are texts, as the phone's own store takes nothing else. */
export type CryptoRecord = Record<string, string>;

interface QHCryptoModule {
  store(key: string, record: CryptoRecord): Promise<void>;
  /** An empty record when nothing is stored. Rejects while the phone is locked and can't read. */
  fetch(key: string): Promise<CryptoRecord>;
  erase(key: string): Promise<void>;
  eraseAll(): Promise<void>;
  /** In hexadecimal. */
  sha256(text: string): Promise<string>;
}

const storage = secureStorage('QHCrypto');

export const QHCrypto = nativeModule<QHCryptoModule>('QHCrypto', {
  async store(key, record) {
    const notText = Object.keys(record).find((name) => typeof record[name] !== 'string');
    if (notText) throw new TypeError(`"${notText}" is not a text`);
    await storage.set(key, JSON.stringify(record));
  },
  async fetch(key) {
    const stored = await storage.get(key);
    return stored ? JSON.parse(stored) : {};
  },
  erase: (key) => storage.remove(key),
  eraseAll: () => storage.clear(),
  sha256,
});
