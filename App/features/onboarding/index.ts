export { OnboardingFSM } from './OnboardingFSM';
