/*
 * Answers where a member stands with TransUnion, from two profiles and the flags, temp and
 * requests of the identity slice. The status predicates go through getStatus, which settles what
 * an unknown status means. The checks for a thin file, a deceased member and too little data build
 * on those predicates, so a flag in the profile counts only together with its status. At the end
 * two different verdicts combine them all into blocked or not.
 */
import { CreditProfileAuthStatus } from '@/graphql/generated/schema';
import * as actions from '../actions';
import type { IdentityState } from '../reducers';

export const getTuCreditReportProfile = (identity: IdentityState) => identity.profiles.tu_credit_report_profile;
export const getTuCreditReportPulledAt = (identity: IdentityState) =>
  getTuCreditReportProfile(identity)?.report_pulled_at;
export const getIsCreditReportStale = (identity: IdentityState) => !!getTuCreditReportProfile(identity)?.is_stale;

/** Where the member stands with TransUnion. */
export const getTuAuthenticationStatusProfile = (identity: IdentityState) =>
  identity.profiles.tu_authentication_status_profile;
export const getTuActivatedAt = (identity: IdentityState) => getTuAuthenticationStatusProfile(identity)?.activated_at;

/** TransUnion refused after too many attempts to prove who the member is. */
export const isRateLimited = (identity: IdentityState) => identity.flags.createTURateLimited;
export const enrollFailed = (identity: IdentityState) => identity.flags.enrollFailed === true;

/** The other e-mail address under which the member's Social Security number is enrolled already. */
export const getTUDuplicateEmail = (identity: IdentityState) => identity.temp.duplicateEmail;
export const hasTUDuplicateEmail = (identity: IdentityState) => !!getTUDuplicateEmail(identity);

/**
 * Needs an entry in identity.requests under the action's NAME; without one this throws.
 */
export const isDeactivateTUCustomerRequestPending = (identity: IdentityState) =>
  identity.requests[actions.deactivateTUCustomer.NAME].hasPendingRequests;

const KNOWN_STATUSES: readonly string[] = Object.values(CreditProfileAuthStatus);

/** Who has a score is active, if this version of the app doesn't know the status. */
const getStatus = (identity: IdentityState) => {
  const status = getTuAuthenticationStatusProfile(identity)?.status;
  const hasScore = !!getTuCreditReportProfile(identity)?.vantage_score_3;
  // A known status passes unchanged, and so does a missing one. An unknown one becomes ACTIVE
  // beside a score of 700, but stays as it is without a score, and then none of the status
  // predicates below holds.
  return status && !KNOWN_STATUSES.includes(status) && hasScore ? 'ACTIVE' : status;
};
export const isActive = (identity: IdentityState) => getStatus(identity) === 'ACTIVE';
export const isPending = (identity: IdentityState) => getStatus(identity) === 'PENDING';
export const isAuthenticated = (identity: IdentityState) => getStatus(identity) === 'AUTHENTICATED';
export const isDeactivated = (identity: IdentityState) => getStatus(identity) === 'DEACTIVATED';
export const isBlocked = (identity: IdentityState) => getStatus(identity) === 'BLOCKED';

/** TransUnion couldn't tell for certain who the member is. */
export const isThinFile = (identity: IdentityState) =>
  isPending(identity) && getTuAuthenticationStatusProfile(identity)?.has_thin_file === true;
/**
 * The reason is looked at only for a thin file, so one left on an active member's profile is
 * ignored.
 */
const isThinFileBecause = (identity: IdentityState, reason: string) =>
  isThinFile(identity) && getTuAuthenticationStatusProfile(identity)?.thin_file_reason === reason;
export const isTransunionDuplicate = (identity: IdentityState) => isThinFileBecause(identity, 'DUPLICATE');
export const isTransunionNoData = (identity: IdentityState) => isThinFileBecause(identity, 'NO_DATA');
export const isTransunionFailVerification = (identity: IdentityState) =>
  isThinFileBecause(identity, 'FAIL_VERIFICATION');
/** Also for a reason that this version of the app doesn't know. */
export const isTransunionOtherThinFile = (identity: IdentityState) =>
  isThinFile(identity) &&
  !!getTuAuthenticationStatusProfile(identity)?.thin_file_reason &&
  ![isTransunionDuplicate, isTransunionNoData, isTransunionFailVerification].some((holds) => holds(identity));

/**
 * Because of isActive, is_deceased beside a PENDING status gives false.
 */
export const isDeceased = (identity: IdentityState) =>
  isActive(identity) && getTuAuthenticationStatusProfile(identity)?.is_deceased === true;
export const notEnoughData = (identity: IdentityState) =>
  isActive(identity) && getTuAuthenticationStatusProfile(identity)?.not_enough_data === true;
/**
 * Doesn't look at the status. An empty list would count as well, being truthy.
 */
export const hasQuestions = (identity: IdentityState) => !!getTuAuthenticationStatusProfile(identity)?.questions;
/**
 * PENDING alone isn't enough: it takes questions or a thin file.
 */
export const hasUserBeenFound = (identity: IdentityState) =>
  hasQuestions(identity) || isThinFile(identity) || isActive(identity) || isDeactivated(identity);
/**
 * The wider verdict: a failed enrollment or a rate limit counts even for an active member, and a
 * thin file counts without a reason. getIsTUBlocked differs on both points.
 */
export const isTransunionBlocked = (identity: IdentityState) =>
  enrollFailed(identity) ||
  isBlocked(identity) ||
  isDeceased(identity) ||
  !!isRateLimited(identity) ||
  isThinFile(identity) ||
  notEnoughData(identity);

/** A refusal stays on record after a later attempt has succeeded. */
const wasRefused = (identity: IdentityState) =>
  !isActive(identity) && (enrollFailed(identity) || !!isRateLimited(identity));

/**
 * One match is enough, so the order doesn't change the result. A thin file without a
 * thin_file_reason matches none of the four thin file checks and doesn't block by itself.
 */
const BLOCKS = [
  wasRefused,
  isBlocked,
  isDeceased,
  notEnoughData,
  isTransunionDuplicate,
  isTransunionNoData,
  isTransunionFailVerification,
  isTransunionOtherThinFile,
];
/** TransUnion won't give this member a score. */
export const getIsTUBlocked = (identity: IdentityState) => BLOCKS.some((holds) => holds(identity));
