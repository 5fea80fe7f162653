import { QHTransUnion as native } from 'shell/modules/QHTransUnion';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('NativeModules/TransUnionModule');

/** A phone without the credit bureau's module throws at the call itself; a rejection is the caller's to handle. */
export const QHTransUnion = {
  /** Brings the id of a new trust session. */
  initializeSession(): Promise<string | undefined> {
    try {
      return native.initializeSession();
    } catch (error) {
      logger.log('session initialization error:', error);
      return Promise.resolve(undefined);
    }
  },
  addDetail(sessionId: string, detail: string): Promise<void> {
    try {
      return native.addDetail(sessionId, detail);
    } catch (error) {
      logger.log('adding detail error:', error);
      return Promise.resolve();
    }
  },
};
