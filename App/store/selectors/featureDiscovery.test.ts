/*
 * Checks which page about a new feature is chosen for a member, and when it is shown at all. Each
 * case writes its pages into the test flags, builds a store from partial slices and asks the
 * selectors about its state. The flags aren't passed with the slices, so they have to be written
 * before the selector runs.
 */
import type { Profiles } from 'auth-tools/types';
import { createTestStore } from '@/testing/createTestStore';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { getHighestPriorityFeatureDiscoveryFeature, shouldShowFeatureDiscovery } from './featureDiscovery';

const NEW: Profiles = {};
const WITH_SCORE: Profiles = { tu_authentication_status_profile: { status: 'ACTIVE' } };
/**
 * All accounts sit in one provider account, with the ids "0", "1" and so on, so the cases vary the
 * number of accounts and not of institutions.
 */
const withAccounts = (count: number): Profiles => ({
  yodlee_profile: {
    provider_accounts: [
      {
        accounts: Array.from({ length: count }, (_, id) => ({ id: `${id}` })),
        provider_account_state: { id: 'portal' },
      },
    ],
  },
});

/**
 * A page is eligible only if its version equals APP_VERSION, so the default has to match the
 * version that the tests run as.
 */
const page = (featureName: string, priority?: number, featureActivationCritera?: object, appVersion = '9.15.0') => ({
  featureName,
  priority,
  featureActivationCritera,
  appVersion,
});

// In the first two cases 'all' ranks at 10 ** 3 + 5 = 1005 and 'score' at 10 ** 4 + 0 = 10000. The
// page with a criterion therefore wins for a member who meets it, and is filtered out before the
// ranking for one who doesn't.
it.each<[string, pages: object[], profiles: Profiles, chosen: string | undefined]>([
  ['the one that asks for more', [page('all', 5), page('score', 0, { CREDIT_SCORE: true })], WITH_SCORE, 'score'],
  ['not one that asks too much', [page('all', 5), page('score', 0, { CREDIT_SCORE: true })], NEW, 'all'],
  ['the first of two equals', [page('first', 1), page('second', 1)], NEW, 'first'],
  ['the higher priority', [page('low'), page('high', 1)], NEW, 'high'],
  ['none of another version', [page('old', 1, undefined, '9.14.0')], NEW, undefined],
  ['one account is not accounts', [page('accounts', 0, { FINANCIAL_ACCOUNTS: true })], withAccounts(1), undefined],
  ['two accounts are', [page('accounts', 0, { FINANCIAL_ACCOUNTS: true })], withAccounts(2), 'accounts'],
  ['what nobody has may be ruled out', [page('no offers', 0, { CLO: false })], NEW, 'no offers'],
  ['an unknown criterion fits nobody', [page('rewards', 0, { REWARDS: true })], NEW, undefined],
  ['a criterion without a value asks nothing', [page('any', 0, { REWARDS: null })], NEW, 'any'],
])('chooses a page about a new feature: %s', (_, featureDiscoveryConfigs, profiles, chosen) => {
  writeTestFlags({ FeatureDiscovery: { featureDiscoveryConfigs } });
  const state = createTestStore({ identity: { profiles } }).getState();
  expect(getHighestPriorityFeatureDiscoveryFeature(state)?.featureName).toBe(chosen);
});

it('shows it once, after an upgrade, to members who were signed in', () => {
  writeTestFlags({ FeatureDiscovery: { featureDiscoveryConfigs: [page('all')] } });
  const isShown = (...slices: Parameters<typeof createTestStore>) =>
    shouldShowFeatureDiscovery(createTestStore(...slices).getState());
  const appActivity = { isFirstAppLaunchPostUpgrade: true };
  // This call meets all the conditions; each one after it breaks a single condition.
  expect(isShown({ appActivity })).toBe(true);
  expect(isShown()).toBe(false);
  expect(isShown({ appActivity, appStatus: { didUserSeePresentationScreen: true } })).toBe(false);
  expect(isShown({ appActivity, onboarding: { local: { featureDiscoveryCompleted: true } } })).toBe(false);
  writeTestFlags({});
  expect(isShown({ appActivity })).toBe(false);
});
