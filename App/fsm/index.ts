export { NativeBaseFSM, NativeNavigationFSM } from './base';

/** The flows of the whole app, each loaded when it is first asked for. */
export const flows = {
  Sms: async () => (await import('./sms/SmsFSM')).SmsFSM,
  AntiFraudVerificationFSM: async () => (await import('./antiFraud')).AntiFraudVerificationFSM,
};
