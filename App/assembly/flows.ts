// The flows of the whole app in one place. Features import theirs directly.
export { BaseBillsFSM } from '@/features/bills/flows/BaseBillsFSM';
export { BaseBillsHowItWorksFSM } from '@/features/bills/flows/BaseBillsHowItWorksFSM';
export { BillsharkFSM } from '@/features/bills/flows/BillsharkFSM';
export { ModalBillsFSM } from '@/features/bills/flows/ModalBillsFSM';
export { ModalBillsHowItWorksFSM } from '@/features/bills/flows/ModalBillsHowItWorksFSM';
export { OnboardingFSM as Onboarding } from '@/features/onboarding/flows/OnboardingFSM';
export { AuthFSM } from '@/features/session';
export { CreditTabTuActivationFSM } from '@/features/tuActivation/flows/CreditTabTuActivationFSM';
export { TuActivationFSM } from '@/features/tuActivation/flows/TuActivationFSM';
export { AntiFraudVerificationFSM } from '@/fsm/antiFraud';
export { NativeBaseFSM, NativeNavigationFSM } from '@/fsm/base';
export { SmsFSM as Sms } from '@/fsm/sms/SmsFSM';
