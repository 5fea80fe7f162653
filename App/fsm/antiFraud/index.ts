export { AntiFraudSmsFSM } from './AntiFraudSmsFSM';
export { AntiFraudVerificationFSM } from './AntiFraudVerificationFSM';
export { getAntiFraudConfig, getAntiFraudErrorType, getIsAntiFraudError } from './antiFraud';
