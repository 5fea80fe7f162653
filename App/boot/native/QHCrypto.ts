/*
 * Wraps the native encrypted store so that each operation on stored records logs its outcome under
 * a key and then settles as the native call did. Hashing goes straight to the native module,
 * without a log.
 */
import { type CryptoRecord, QHCrypto as native } from 'shell/modules/QHCrypto';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('NativeModules/QHCrypto');

/** Logs how it went, never what was stored. */
const logged = async <Result>(call: Promise<Result>, success: string, failure: string, key: string) => {
  try {
    const result = await call;
    logger.log(success, key);
    return result;
  } catch (error) {
    logger.log(failure, key);
    // The failure is only logged here; the caller still has to handle it.
    throw error;
  }
};

/** The phone's encrypted store. */
export const QHCrypto = {
  store: (key: string, record: CryptoRecord) =>
    logged(native.store(key, record), 'store succeeded for', 'store error for', key),
  /** An empty record when nothing is stored. */
  fetch: (key: string) => logged(native.fetch(key), 'fetch map for', 'fetch error for', key),
  erase: (key: string) => logged(native.erase(key), 'erase success for', 'erase error for', key),
  eraseAll: () => logged(native.eraseAll(), 'erase success for', 'erase error for', 'eraseAll'),
  sha256: (text: string) => native.sha256(text),
};
