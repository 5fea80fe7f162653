/*
 * Counts launches and sign-ins, remembers the app version last launched, and keeps one dated
 * record per activity type. A launch compares the stored version with the running one before it
 * overwrites it. Sign-out leaves the counters and the version alone but drops the records, except
 * two that concern prompts of the device.
 */
import { signout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import { compareVersionStrings } from '@/boot/appVersion';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { APP_VERSION } from '@/constants/environment';
import type { ValueOf } from '@/constants/ValueOf';
import {
  appLaunched,
  eraseAppActivity,
  recordAppActivity,
  resetAppActivityRecord,
  tuSMSVerificationCompleted,
  tuSMSVerificationRequired,
} from '../actions/plain';
import { ONBOARDING_SIGN_IN_ACTIONS } from '../actions/signInActions';

export type AppActivityType = ValueOf<typeof APP_ACTIVITY_TYPES>;

interface AppActivityRecord {
  /** When it was recorded, in milliseconds since the epoch. */
  lastTimestamp: number;
  [option: string]: unknown;
}

export interface AppActivityState {
  appLaunches: number;
  appSessions: number;
  lastAppVersionUsed?: string;
  isFirstAppLaunchPostUpgrade?: boolean;
  tuSMSVerificationRequired: boolean;
  activityRecords: { [Type in AppActivityType]?: AppActivityRecord };
}

const INITIAL_STATE: AppActivityState = {
  appLaunches: 0,
  appSessions: 0,
  tuSMSVerificationRequired: false,
  activityRecords: {},
};

/**
 * Only a strictly newer running version counts, so the same version or a downgrade gives false.
 * With no stored version, 5 earlier launches give true and 0 give false, which is a first install.
 */
const isFirstLaunchOfNewerVersion = ({ appLaunches, lastAppVersionUsed }: AppActivityState) =>
  // The app counted its launches before it remembered its version.
  lastAppVersionUsed ? compareVersionStrings(APP_VERSION, lastAppVersionUsed) === 1 : appLaunches > 0;

/**
 * Copies the other records instead of deleting in place, so the previous state stays intact. A
 * type without a record is no error.
 */
const withoutRecord = (state: AppActivityState, { activityType }: { activityType: AppActivityType }) => {
  const { [activityType]: _, ...activityRecords } = state.activityRecords;
  return { ...state, activityRecords };
};

/** Counters and dated records of what was done in the app on this device. */
export const appActivity = createReducer(INITIAL_STATE, (on) => {
  // The upgrade check gets the state from before this launch. With the raised count, a first
  // install would read 1 > 0 and pass for an upgrade.
  on(appLaunched, (state) => ({
    ...state,
    appLaunches: state.appLaunches + 1,
    lastAppVersionUsed: APP_VERSION,
    isFirstAppLaunchPostUpgrade: isFirstLaunchOfNewerVersion(state),
  }));
  on(ONBOARDING_SIGN_IN_ACTIONS, (state) => ({ ...state, appSessions: state.appSessions + 1 }));
  on(tuSMSVerificationRequired, (state) => ({ ...state, tuSMSVerificationRequired: true }));
  on(tuSMSVerificationCompleted, (state) => ({ ...state, tuSMSVerificationRequired: false }));
  // Replaces the whole record of this type, so options from an earlier one don't linger. The
  // options are spread last: a lastTimestamp among them would win over the current time.
  on(recordAppActivity, (state, { activityType, activityOptions }) => ({
    ...state,
    activityRecords: {
      ...state.activityRecords,
      [activityType]: { lastTimestamp: Date.now(), ...activityOptions },
    },
  }));
  on([resetAppActivityRecord, eraseAppActivity], withoutRecord);
  on(signout.success, (state) => {
    const { DISMISSED_PUSH_NOTIFICATION_PRIMING, DISMISSED_LOCATION_PROMPT } = APP_ACTIVITY_TYPES;
    // Yields a pair only for a type that has a record, so an absent one doesn't become a key
    // holding undefined.
    const kept = [DISMISSED_PUSH_NOTIFICATION_PRIMING, DISMISSED_LOCATION_PROMPT].flatMap((type) => {
      const record = state.activityRecords[type];
      return record ? [[type, record] as const] : [];
    });
    return { ...state, tuSMSVerificationRequired: false, activityRecords: Object.fromEntries(kept) };
  });
});
