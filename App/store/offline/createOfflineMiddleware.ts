import { outcomeOf } from 'auth-tools/core';
import { createNamedLogger } from '@/boot/logging';
import { NETWORK_STATUS } from '@/constants/network';
import type { AppMiddleware, RootState } from '../state';
import type { OfflineAction } from './reducer';

const logger = createNamedLogger('store/offline');

/** Pauses before the next try while the server can't be reached; then the change is taken back. */
const RETRY_PAUSES_MS = [1000, 5000, 15_000, 60_000, 300_000];

const canWork = ({ appStatus, identity }: RootState) =>
  appStatus.networkStatus !== NETWORK_STATUS.OFFLINE && identity.isSignedIn;

/**
 * Does the work of optimistic actions, one after the other, once the member is signed in and online. Each ends with the
 * commit or the rollback action that it brought along.
 */
export const createOfflineMiddleware =
  (doWork: (action: OfflineAction) => Promise<unknown>): AppMiddleware =>
  ({ dispatch, getState }) => {
    let job: { action: OfflineAction; failures: number; isBusy: boolean } | undefined;

    const work = async () => {
      // A damaged one, read back from the device, must not keep the others waiting.
      const action = getState().offline.outbox.find((queued) => queued?.meta?.offline);
      if (!action || !canWork(getState())) return;
      if (job?.action !== action) job = { action, failures: 0, isBusy: false };
      const current = job;
      if (current.isBusy) return;

      current.isBusy = true;
      const outcome = await doWork(action).then(
        (payload) => ({ ...action.meta.offline.commit, payload }),
        (error: unknown) => {
          // It may come too late because the session has run out. The member finds the change when they come back.
          const pause = outcomeOf(error) === 'refused' ? undefined : RETRY_PAUSES_MS[current.failures];
          return pause ? { pause } : { ...action.meta.offline.rollback, payload: error };
        },
      );
      if ('pause' in outcome) {
        current.failures += 1;
        setTimeout(() => {
          current.isBusy = false;
          workOff();
        }, outcome.pause);
        return;
      }
      // The member may have signed out meanwhile.
      if (!getState().offline.outbox.includes(action)) return;
      dispatch({ ...outcome, meta: { ...outcome.meta, endedAction: action } });
    };

    const workOff = () => {
      work().catch((error) => logger.error('Could not end the work of an action', error));
    };

    return (next) => (action) => {
      const result = next(action);
      workOff();
      return result;
    };
  };
