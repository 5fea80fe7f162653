import { INITIAL_STATE } from '../slices/auth';

/** The store paths with an encrypted copy, and what each becomes when that copy is no longer kept. */
export const ENCRYPTION_CONFIG = [
  { path: 'auth', clearedValue: INITIAL_STATE },
  { path: 'onboarding.local', clearedValue: {} },
] as const;
