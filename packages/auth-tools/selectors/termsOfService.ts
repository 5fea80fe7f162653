/*
 * Tells whether the member acknowledged the current version of each provider's terms. Type and
 * version must both match, so an older acknowledgement doesn't count, nor does a missing profile.
 */
import { CURRENT_TU_TOS_VERSION, CURRENT_YODLEE_TOS_VERSION } from '../constants';
import type { IdentityState } from '../reducers';

const hasAcknowledged = (identity: IdentityState, type: string, version: string) =>
  !!identity.profiles.terms_of_service_profile?.tos_acknowledgements?.some(
    (one) => one.type === type && one.version === version,
  );

export const getYodleeTOSAcknowledged = (identity: IdentityState) =>
  hasAcknowledged(identity, 'YODLEE', CURRENT_YODLEE_TOS_VERSION);
export const getTUTOSAcknowledged = (identity: IdentityState) =>
  hasAcknowledged(identity, 'CREDIT_SCORE', CURRENT_TU_TOS_VERSION);
