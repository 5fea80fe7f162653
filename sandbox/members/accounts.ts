/*
 * Builds the sample members through `createMember`, each entry giving only what sets it apart:
 * roles, profiles and money, no attempts left, or an outside sign-in provider. Each call builds
 * the list anew.
 */
import { createMember, type Member } from './member';
import { createSettledMoney } from './money';

/**
 * Shared by the entries that sign in with a password; the one with an outside provider is given
 * none.
 */
export const PASSWORD = 'Quillhaven1';

/** The accounts of the README: one for each way to meet the app. */
export const seedMembers = (): Member[] => [
  createMember('sam@quillhaven.test', {
    password: PASSWORD,
    roles: [
      'quillhaven/has_security_challenge',
      'quillhaven/has_verified_phone',
      'quillhaven/has_activated_transunion',
    ],
    createdAt: '2024-02-01T10:00:00.000Z',
    verifiedAt: '2024-02-01T10:10:00.000Z',
    profiles: {
      global_profile: { firstName: 'Sam', lastName: 'Okafor' },
      onboarding_profile: { onboarding_interest: null },
    },
    money: createSettledMoney(),
  }),
  createMember('new@quillhaven.test', { password: PASSWORD }),
  createMember('locked@quillhaven.test', { password: PASSWORD, attemptsRemaining: 0 }),
  createMember('google@quillhaven.test', { authProviders: ['GOOGLE'], roles: ['quillhaven/has_security_challenge'] }),
];
