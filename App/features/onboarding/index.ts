export { getIdentityRegistrationProfiles } from './data';
export { OnboardingFSM } from './OnboardingFSM';
