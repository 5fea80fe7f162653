export { PhoneVerificationInput } from './PhoneVerificationInput';
export { VerificationInput } from './VerificationInput';
