/*
 * Runs `hasEverCompletedOnboarding` on a test store for members who joined at different times,
 * with and without `forAllMembers`, and compares both answers in one assertion.
 */
import type { Profiles } from 'auth-tools/types';
import { createTestStore } from '@/testing/createTestStore';
import { hasEverCompletedOnboarding } from './onboarding';

/**
 * Has a legal first name and no other, which is enough because the selector accepts either kind.
 */
const NAMES: Profiles = { global_profile: { legal_first_name: 'Ann', last_name: 'Reed' } };
const SECURITY_QUESTION = ['quillhaven/has_security_challenge'];

// The cutoff is local midnight on 1 January 2021, so 20:00 on the evening before falls just on the
// old side and 2 January on the new one.
it.each<[string, profiles: Profiles, createdAt: string | undefined, roles: string[], forNow: boolean, forAll: boolean]>(
  [
    ['finished today’s onboarding', { onboarding_profile: {} }, '2023-05-01', [], true, true],
    ['joined before there was one', NAMES, '2020-12-31T20:00:00', SECURITY_QUESTION, true, true],
    ['joined since and stopped on the way', NAMES, '2021-01-02', SECURITY_QUESTION, false, true],
    ['joined before, without a security question', NAMES, '2020-12-31', [], false, false],
    ['joined before, without a name', {}, '2020-12-31', SECURITY_QUESTION, false, false],
    ['joined nobody knows when', NAMES, undefined, SECURITY_QUESTION, false, true],
  ],
)('a member who %s', (_, profiles, created_at, roles, forNow, forAll) => {
  const state = createTestStore({ identity: { profiles, current: { created_at, roles } } }).getState();
  expect([hasEverCompletedOnboarding(state, false), hasEverCompletedOnboarding(state, true)]).toEqual([forNow, forAll]);
});
