import { PERMISSIONS } from '@/constants/permissions';
import { getIsBiometricAppLockEnabled, getPendingPermission } from '@/store/selectors';
import type { RootState } from '@/store/state';

/** While the phone asks for the member's face or finger, the answer is taken to be yes. */
export const areBiometricsOn = (state: RootState) =>
  getIsBiometricAppLockEnabled(state) || getPendingPermission(state) === PERMISSIONS.BIOMETRIC_VERIFICATION;
