/*
 * Holds the names of features and the states a member can have in them. The groups spell the same
 * feature differently, cash flow being 'CASH_FLOW', 'CashFlow' or 'cash_flow', so a value from one
 * group never equals its counterpart in another.
 */
import type { ValueOf } from './ValueOf';

export const ACTIVATABLE_FEATURES = {
  BILLSHARK: 'BILLSHARK',
  CASH_FLOW: 'CASH_FLOW',
  CLO: 'CLO',
  NET_WORTH: 'NET_WORTH',
  RECOMMENDED_GUIDANCE: 'RECOMMENDED_GUIDANCE',
  CARDS: 'CARDS',
  SPENDING: 'SPENDING',
  TRANSUNION: 'TRANSUNION',
  YODLEE: 'YODLEE',
} as const;

/**
 * Lowercasing the key would give 'credit_score', which doesn't match this value.
 */
export const LOWERCASE_FEATURE_STRINGS = { CREDIT_SCORE: 'creditscore' } as const;

export const DEFAULT_FEATURE_ACTIVATION_STATES = {
  UNACTIVATED: 'Unactivated',
  ACTIVATED: 'Activated',
  BLOCKED: 'Blocked',
} as const;

/** Whether a member uses a feature yet. */
export const ActivationStateTypes = {
  ACTIVATED: 'Activated',
  UNACTIVATED: 'Unactivated',
} as const;
export type ActivationStateTypes = ValueOf<typeof ActivationStateTypes>;

/**
 * Adds a third state to the pair above. A plain activation state fits this type, but not the
 * reverse: 'Blocked' has to be handled first.
 */
export const ActivationWithBlockStateTypes = {
  ACTIVATED: 'Activated',
  UNACTIVATED: 'Unactivated',
  BLOCKED: 'Blocked',
} as const;
export type ActivationWithBlockStateTypes = ValueOf<typeof ActivationWithBlockStateTypes>;

/** The same, as the home screen reports it. */
export const FeatureEnrollmentStatus = {
  Enrolled: 'enrolled',
  Unenrolled: 'unenrolled',
} as const;
export type FeatureEnrollmentStatus = ValueOf<typeof FeatureEnrollmentStatus>;

/**
 * The lookup below is partial: the interest 'REWARDS' gives 'Rewards', while one such as
 * 'NET_WORTH' gives undefined, so callers need a fallback.
 */
export const PROFILE_COMPLETION_TYPES = {
  CASH_FLOW: 'CashFlow',
  CREDIT_SCORE: 'CreditScore',
  NET_WORTH: 'NetWorth',
  REWARDS: 'Rewards',
} as const;

/** The feature to complete first, by what the member came for. */
export const PROFILE_COMPLETION_TYPES_BY_INTEREST: Partial<Record<string, ValueOf<typeof PROFILE_COMPLETION_TYPES>>> = {
  REWARDS: PROFILE_COMPLETION_TYPES.REWARDS,
  CREDIT_SCORE: PROFILE_COMPLETION_TYPES.CREDIT_SCORE,
};

/** The features behind the home screen's top numbers. */
export const profileCompletionTypes = {
  CASH_FLOW: 'cash_flow',
  CREDIT_SCORE: 'credit_score',
  NET_WORTH: 'net_worth',
  PLAY_YOUR_CARDS_RIGHT: 'play_your_cards_right',
} as const;
export type profileCompletionTypes = ValueOf<typeof profileCompletionTypes>;
