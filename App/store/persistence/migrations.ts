import { isAndroid } from 'shell/platform';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';

/** What was read back from the device, by slice name. An earlier version of the app may have written it. */
export type StoredState = Record<string, Record<string, unknown>>;

const OLD_BIOMETRIC_PRIMING_KEY = 'dismissed-ios-biometric-verification-priming';
const BIOMETRIC_PRIMING_KEY = APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING;

/** The biometric lock used to be a list of e-mail addresses per platform, and its priming an iOS matter. @public */
export const migrateBiometricAppLockEnabled = (state: StoredState): StoredState => {
  const { iosBiometricVerificationEnabledEmails, androidFingerprintEnabledEmails, ...local } = state.local ?? {};
  const emails = isAndroid ? androidFingerprintEnabledEmails : iosBiometricVerificationEnabledEmails;
  const wasEnabled = Array.isArray(emails) && emails.includes(local.lastSigninEmail);

  const { [OLD_BIOMETRIC_PRIMING_KEY]: oldRecord, ...activityRecords } = (state.appActivity?.activityRecords ??
    {}) as Record<string, unknown>;
  return {
    ...state,
    local: { ...local, biometricAppLockEnabled: local.biometricAppLockEnabled || wasEnabled },
    appActivity: {
      ...state.appActivity,
      activityRecords: {
        ...activityRecords,
        [BIOMETRIC_PRIMING_KEY]: activityRecords[BIOMETRIC_PRIMING_KEY] || oldRecord,
      },
    },
  };
};

/** @public */
export const migrateViewedContentPackArticles = (state: StoredState): StoredState => {
  const { viewedContentPackArticles, ...content } = state.content ?? {};
  return viewedContentPackArticles
    ? { ...state, content: { ...content, viewedContentPackItems: viewedContentPackArticles } }
    : state;
};

const MIGRATIONS = [
  { version: 4, migrate: migrateBiometricAppLockEnabled },
  { version: 5, migrate: migrateViewedContentPackArticles },
];
const LATEST_VERSION = 5;

/** Brings what was read back up to date. Its version isn't saved, so each migration must bear its own result. */
export const migrateStoredState = (stored: StoredState): StoredState => {
  const storedVersion = Number.parseInt(String(stored.app?.version), 10) || 0;
  const migrated = MIGRATIONS.filter(({ version }) => version > storedVersion).reduce(
    (state, { migrate }) => migrate(state),
    stored,
  );
  return { ...migrated, app: { ...migrated.app, version: LATEST_VERSION } };
};
