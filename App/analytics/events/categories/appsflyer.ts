import { ONBOARDING_INTEREST_TYPES } from '@/sdk/identity';
import { event, optional, required } from '../defineEvent';

/** Onboarding that a campaign chose for the member. */
export const APPSFLYER = {
  CUSTOM_ONBOARDING_PATH: {
    START: event('Began the onboarding that a campaign chose for the member', {
      campaign: optional('string'),
      onboardingInterest: required(ONBOARDING_INTEREST_TYPES),
    }),
  },
};
