/*
 * Gives out a new random id for each trust session and reports the details added to one. No list
 * of sessions is kept, so `addDetail` takes any id.
 */
import { v4 as uuid } from 'uuid';
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

interface QHTransUnionModule {
  /** Brings the id of a new trust session. */
  initializeSession(): Promise<string>;
  addDetail(sessionId: string, detail: string): Promise<void>;
}

export const QHTransUnion = nativeModule<QHTransUnionModule>('QHTransUnion', {
  initializeSession: async () => uuid(),
  async addDetail(...values) {
    report('QHTransUnion.addDetail', ...values);
  },
});
