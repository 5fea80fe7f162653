/** Which way a move goes. */
export const TRANSITION_TYPES = { FORWARD: 'forward', BACK: 'back', REWIND: 'rewind' } as const;
export type TransitionType = (typeof TRANSITION_TYPES)[keyof typeof TRANSITION_TYPES];

/** The names of the flows, as logs and error messages show them. */
export const FSM_TYPES = {
  AUTH: 'Auth',
  ONBOARDING: 'Onboarding',
  INTERESTS: 'Interests',
  BASE: 'Base',
  NAVIGATION: 'Navigation',
  TU_ACTIVATION: 'TuActivation',
  CREDIT_TAB_TU_ACTIVATION: 'CreditTabTuActivation',
  ONBOARDING_TU_ACTIVATION: 'OnboardingTuActivation',
  APPSFLYER_TU_ACTIVATION: 'AppsflyerTuActivation',
  FEED_TU_ACTIVATION: 'FeedTuActivation',
  SMS: 'SMS',
  OPTIONAL_TU_SMS: 'OPTIONAL_TU_SMS',
  BILLSHARK: 'Billshark',
  UPDATE_EMAIL_FSM: 'UpdateEmailFSM',
  ACCOUNT_CHAIN_LINKING: 'AccountChainLinking',
  ACCOUNT_LINKING_PLAID: 'AccountLinkingPlaid',
  ACTIVATION_CHECKLIST: 'ActivationChecklist',
} as const;
