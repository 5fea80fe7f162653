import type { IdentityState } from '../reducers';
import { enrollFailed, isRateLimited } from './creditScore';

export const getTuCreditReportProfile = (identity: IdentityState) => identity.profiles.tu_credit_report_profile;
export const getTuCreditReportPulledAt = (identity: IdentityState) =>
  getTuCreditReportProfile(identity)?.report_pulled_at;
export const getIsCreditReportStale = (identity: IdentityState) => !!getTuCreditReportProfile(identity)?.is_stale;

/** Where the member stands with TransUnion. */
export const getTuAuthenticationStatusProfile = (identity: IdentityState) =>
  identity.profiles.tu_authentication_status_profile;
export const getTuActivatedAt = (identity: IdentityState) => getTuAuthenticationStatusProfile(identity)?.activated_at;
export const isDeactivateTUCustomerRequestPending = (identity: IdentityState) =>
  identity.requests.deactivateTUCustomer.hasPendingRequests;

const getStatus = (identity: IdentityState) => getTuAuthenticationStatusProfile(identity)?.status;
export const isActive = (identity: IdentityState) => getStatus(identity) === 'ACTIVE';
export const isPending = (identity: IdentityState) => getStatus(identity) === 'PENDING';
export const isAuthenticated = (identity: IdentityState) => getStatus(identity) === 'AUTHENTICATED';
export const isDeactivated = (identity: IdentityState) => getStatus(identity) === 'DEACTIVATED';
export const isBlocked = (identity: IdentityState) => getStatus(identity) === 'BLOCKED';

/** TransUnion couldn't tell for certain who the member is. */
export const isThinFile = (identity: IdentityState) =>
  isPending(identity) && getTuAuthenticationStatusProfile(identity)?.has_thin_file === true;
const isThinFileBecause = (identity: IdentityState, reason: string) =>
  isThinFile(identity) && getTuAuthenticationStatusProfile(identity)?.thin_file_reason === reason;
export const isTransunionDuplicate = (identity: IdentityState) => isThinFileBecause(identity, 'DUPLICATE');
export const isTransunionNoData = (identity: IdentityState) => isThinFileBecause(identity, 'NO_DATA');
export const isTransunionFailVerification = (identity: IdentityState) =>
  isThinFileBecause(identity, 'FAIL_VERIFICATION');
export const isTransunionOtherThinFile = (identity: IdentityState) => isThinFileBecause(identity, 'OTHER');

export const isDeceased = (identity: IdentityState) =>
  isActive(identity) && getTuAuthenticationStatusProfile(identity)?.is_deceased === true;
export const notEnoughData = (identity: IdentityState) =>
  isActive(identity) && getTuAuthenticationStatusProfile(identity)?.not_enough_data === true;
export const hasQuestions = (identity: IdentityState) => !!getTuAuthenticationStatusProfile(identity)?.questions;
export const hasUserBeenFound = (identity: IdentityState) =>
  hasQuestions(identity) || isThinFile(identity) || isActive(identity) || isDeactivated(identity);
export const isTransunionBlocked = (identity: IdentityState) =>
  enrollFailed(identity) ||
  isBlocked(identity) ||
  isDeceased(identity) ||
  !!isRateLimited(identity) ||
  isThinFile(identity) ||
  notEnoughData(identity);
