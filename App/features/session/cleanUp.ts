import { initClientCSRF } from 'auth-tools/actions';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { STARTUP_QUERY_LAST_FETCHED_TS_KEY } from '@/constants/graphql';
import { getApolloClient } from '@/graphql/client';
import {
  disableBiometricAppLock,
  removeLocalData,
  resetAppActivityRecord,
  setGlobalLoaderOverride,
} from '@/store/actions';
import { QHAppLock } from '@/store/appLock';
import { GoogleSignin } from './googleSignin';

const logger = createNamedLogger('fsm/auth/data');

/** Before a member has to sign in: after that, biometric unlock is offered anew. */
export const resetAppLockState = async () => {
  const { dispatch } = getStore();
  await QHAppLock.clearAppLockState();
  dispatch(disableBiometricAppLock());
  dispatch(resetAppActivityRecord(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
};

/** Wipes what this device knows of a session. Whatever fails, for want of a network say, the rest is done. */
export const resetAllAuthData = async () => {
  const { dispatch } = getStore();
  const steps: (() => unknown)[] = [
    () => dispatch(setGlobalLoaderOverride(true)),
    () => QHAppLock.clearAppLockState(),
    () => Navigation.toast.dismissAll(),
    () => dispatch(disableBiometricAppLock()),
    () => dispatch(removeLocalData(STARTUP_QUERY_LAST_FETCHED_TS_KEY)),
    () => getApolloClient().clearStore(),
    () => dispatch(initClientCSRF()),
    () => GoogleSignin.signOut(),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      logger.error('A step of the clean-up failed', error);
    }
  }
};
