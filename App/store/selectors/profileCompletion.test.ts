/*
 * Builds states from identity profiles and flags alone, and checks the status of each main
 * feature, the analytics summary made from those statuses, and the order in which features are
 * listed.
 */
import type { Profiles } from 'auth-tools/types';
import { createTestStore } from '@/testing/createTestStore';
import {
  getAnalyticsEnrollmentData,
  getAreAllProfilesUnactivated,
  getProfileCompletionData,
  getProfileCompletionStatuses,
} from './profileCompletion';

const stateWith = (profiles: Profiles, flags = {}) => createTestStore({ identity: { profiles, flags } }).getState();

const ACTIVE: Profiles = { tu_authentication_status_profile: { status: 'ACTIVE' } };
/**
 * One provider account is enough to activate net worth and cash flow together, since both read the
 * same selector.
 */
const LINKED: Profiles = { yodlee_profile: { provider_accounts: [{ provider_account_state: { id: 'portal' } }] } };

it('knows how far the member has got with net worth, cash flow and credit score', () => {
  expect(getProfileCompletionStatuses(stateWith({}))).toEqual(['Unactivated', 'Unactivated', 'Unactivated']);
  expect(getAreAllProfilesUnactivated(stateWith({}))).toBe(true);
  expect(getProfileCompletionStatuses(stateWith(LINKED))).toEqual(['Activated', 'Activated', 'Unactivated']);
  // Index 2 is credit score, because the statuses come in the order net worth, cash flow, credit
  // score.
  expect(getProfileCompletionStatuses(stateWith({}, { enrollFailed: true }))[2]).toBe('Blocked');
  expect(getAnalyticsEnrollmentData(stateWith(ACTIVE))).toEqual({
    credit_score_enrollment_status: 'enrolled',
    net_worth_enrollment_status: 'unenrolled',
    cash_flow_enrollment_status: 'unenrolled',
    enrollment_count: 1,
  });
});

it('puts first what the member came for', () => {
  const typesOf = (onboarding_interest: string) =>
    getProfileCompletionData(stateWith({ onboarding_profile: { onboarding_interest } })).Unactivated?.map(
      ({ profileType }) => profileType,
    );
  expect(typesOf('CREDIT_SCORE')).toEqual(['CreditScore', 'NetWorth', 'CashFlow']);
  // This interest matches none of the three features, so they keep their usual order.
  expect(typesOf('REWARDS')).toEqual(['NetWorth', 'CashFlow', 'CreditScore']);
});
