import type { RootState } from '../state';
import {
  getFirstName,
  getLastName,
  getLegalFirstName,
  getUserCreatedDate,
  hasCompletedSecurityQuestion,
} from './member';

/** @public */
export const hasCompletedNameAndSecQuestionOnboarding = (state: RootState) =>
  !!(getFirstName(state) || getLegalFirstName(state)) && !!getLastName(state) && hasCompletedSecurityQuestion(state);

/** @public */
export const hasCompletedModernOnboarding = ({ identity }: RootState) => !!identity.profiles.onboarding_profile;

/** Members who joined before this day never got the profile that today's onboarding ends with. */
const MODERN_SINCE = new Date(2021, 0, 1).getTime();

/** `forAllMembers` lets a name and a security question count for newer members too. */
export const hasEverCompletedOnboarding = (state: RootState, forAllMembers = false) => {
  if (hasCompletedModernOnboarding(state)) return true;
  const createdAt = getUserCreatedDate(state);
  const isOldMember = createdAt !== null && createdAt < MODERN_SINCE;
  return (forAllMembers || isOldMember) && hasCompletedNameAndSecQuestionOnboarding(state);
};
