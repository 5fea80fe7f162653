import type { ValueOf } from './ValueOf';

/** Whether a member uses a feature yet. */
export const ActivationStateTypes = {
  ACTIVATED: 'Activated',
  UNACTIVATED: 'Unactivated',
} as const;
export type ActivationStateTypes = ValueOf<typeof ActivationStateTypes>;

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

/** The features behind the home screen's top numbers. */
export const profileCompletionTypes = {
  CASH_FLOW: 'cash_flow',
  CREDIT_SCORE: 'credit_score',
  NET_WORTH: 'net_worth',
  PLAY_YOUR_CARDS_RIGHT: 'play_your_cards_right',
} as const;
export type profileCompletionTypes = ValueOf<typeof profileCompletionTypes>;

export const ProfileChangeDirections = {
  UP: 'UP',
  Down: 'DOWN',
} as const;
export type ProfileChangeDirections = ValueOf<typeof ProfileChangeDirections>;

/** How a change reads: it colours the arrow beside the figure. */
export const ProfileChangeSentiments = {
  Positive: 'POSITIVE',
  Negative: 'NEGATIVE',
  Neutral: 'NEUTRAL',
} as const;
export type ProfileChangeSentiments = ValueOf<typeof ProfileChangeSentiments>;
