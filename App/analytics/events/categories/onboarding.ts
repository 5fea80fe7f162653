import { ONBOARDING_INTEREST_TYPES } from '@/sdk/identity';
import { event, required } from '../defineEvent';

/** What a new member wants of the app. */
export const ONBOARDING = {
  SELECT_INTEREST: event('Told us what the app is for', { interest: required(ONBOARDING_INTEREST_TYPES) }),
  SKIP_INTEREST: event('Skipped that question'),
};
