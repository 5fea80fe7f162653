export { VerifyContactInfoScreen } from './contactInfo/VerifyContactInfoScreen';
export { FullSSNScreen } from './identity/FullSSNScreen';
export { LegalNameScreen } from './identity/LegalNameScreen';
export { SelectBirthdateScreen } from './identity/SelectBirthdateScreen';
export { SendSMSVerificationScreen } from './phone/SendSMSVerificationScreen';
export { VerifySMSCodeScreen } from './phone/VerifySMSCodeScreen';
export { WaitForEmailVerificationScreen } from './public/WaitForEmailVerificationScreen';
