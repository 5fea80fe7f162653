/*
 * Gives states as earlier versions stored them to `migrateStoredState` and checks the result. A
 * state without a version counts as version 0, so both migrations run on it. The platform is
 * switched per case, since it decides which list of e-mail addresses counts.
 */
import { migrateStoredState, type StoredState } from './migrations';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable whose name
 * starts with `mock`.
 */
const mockPlatform = { isAndroid: false };
jest.mock('shell/platform', () =>
  Object.defineProperty({ ...jest.requireActual('shell/platform') }, 'isAndroid', {
    // A getter, so that the migration sees the platform of the current case and not the one at
    // import.
    get: () => mockPlatform.isAndroid,
  }),
);

const OLD_KEY = 'dismissed-ios-biometric-verification-priming';
const KEY = 'dismissed-biometric-verification-priming';

it.each<{ name: string; isAndroid: boolean; stored: StoredState; enabled: boolean; record?: string }>([
  { name: 'nothing stored', isAndroid: false, stored: {}, enabled: false },
  {
    name: "the lock of Android's list, on Android",
    isAndroid: true,
    stored: { local: { lastSigninEmail: 'a', biometricAppLockEnabled: false, androidFingerprintEnabledEmails: ['a'] } },
    enabled: true,
  },
  {
    name: "the lock of Android's list, on iOS",
    isAndroid: false,
    stored: { local: { lastSigninEmail: 'a', androidFingerprintEnabledEmails: ['a'] } },
    enabled: false,
  },
  {
    name: 'a record under the old key',
    isAndroid: false,
    stored: { appActivity: { activityRecords: { [OLD_KEY]: 'old' } } },
    enabled: false,
    record: 'old',
  },
  {
    name: 'records under both keys',
    isAndroid: false,
    stored: { appActivity: { activityRecords: { [OLD_KEY]: 'old', [KEY]: 'new' } } },
    enabled: false,
    record: 'new',
  },
])('brings the biometric lock up to date: $name', ({ isAndroid, stored, enabled, record }) => {
  mockPlatform.isAndroid = isAndroid;
  const migrated = migrateStoredState(stored);
  // On Android the listed address turns a stored `false` into `true`; on iOS the same list is
  // ignored.
  expect(migrated.local?.biometricAppLockEnabled).toBe(enabled);
  expect(migrated.local).not.toHaveProperty('androidFingerprintEnabledEmails');
  // Without a record the key holds undefined, which `toEqual` treats like a missing key.
  expect(migrated.appActivity?.activityRecords).toEqual({ [KEY]: record });
  expect(migrated.app).toEqual({ version: 5 });
  // The version isn't saved: the next launch migrates the result again.
  expect(migrateStoredState({ ...migrated, app: {} })).toEqual(migrated);
});

it('renames the content packs that were viewed', () => {
  expect(migrateStoredState({ content: { viewedContentPackArticles: [1], other: 2 } }).content).toEqual({
    viewedContentPackItems: [1],
    other: 2,
  });
});
