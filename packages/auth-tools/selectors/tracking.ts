/*
 * Gives the tracking part of the identity slice whole or one field at a time. Nothing is converted
 * or defaulted, so a field reaches the caller just as the reducer holds it, even when it is
 * undefined.
 */
import type { IdentityState } from '../reducers';

/** How the member signed in and got on with TransUnion. */
export const getTrackingState = (identity: IdentityState) => identity.tracking;
export const getTrackingAuthTypeUsed = (identity: IdentityState) => identity.tracking.authTypeUsed;
export const getTrackingLastTUAuthenticateResult = (identity: IdentityState) =>
  identity.tracking.lastTUAuthenticateResult;
export const getTrackingHasTUCustomerCreated = (identity: IdentityState) => identity.tracking.tuCustomerCreated;
export const getTrackingCreditPurpose = (identity: IdentityState) => identity.tracking.creditPurpose;
export const getTrackingTUVerificationType = (identity: IdentityState) => identity.tracking.tuVerificationType;
