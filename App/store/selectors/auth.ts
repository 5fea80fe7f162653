import type { RootState } from '../state';

export const isPinLockEnabled = ({ auth }: RootState) => auth.isPinLockEnabled;
export const getPinCode = ({ auth }: RootState) => auth.pinCode || '';
export const hasPinCode = (state: RootState) => getPinCode(state) !== '';

/** A token in its last hour counts as expired: it is renewed before it can fail. */
const MARGIN_MS = 60 * 60 * 1000;

export const hasValidAccessToken = ({ auth }: RootState) =>
  [auth.accessTokenMaxExpiry, auth.accessTokenInactivityExpiry].every(
    (expiry) => !!expiry && Date.now() < expiry - MARGIN_MS,
  );
