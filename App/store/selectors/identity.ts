import type { IdentityState } from 'auth-tools/reducers';
import * as member from 'auth-tools/selectors';
import {
  CREDIT_SCORE_MAX,
  CREDIT_SCORE_MIN,
  getCreditScoreStatus,
  type ParsedCreditData,
  parseTUData,
} from 'auth-tools/transUnion';
import dayjs from 'dayjs';
import { createSelector } from 'reselect';
import { readPath, readText } from '@/boot/errors/readPath';
import {
  CREDIT_SCORE_CATEGORIES,
  CREDIT_SCORE_CATEGORY_ORDER,
  type CreditScoreCategoryName,
  MAX_CREDIT_SCORE_CATEGORY,
  MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MIN_CREDIT_SCORE_CATEGORY,
  MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MORTGAGE_CREDIT_SCORE_BAND_RANGES,
} from '@/constants/credit';
import { camelCaseKeys } from './camelCaseKeys';
import * as report from './creditReport';

/**
 * What the store knows of the member. These selectors take the identity slice; the index has most of them over the
 * whole state.
 */

export {
  getDateOfBirth as getBirthdateFromIdentity,
  getEmail as getEmailAddress,
  getFirstName,
  getIdentityId,
  getIdentityId as getCurrentId,
  getLastName,
  getLegalFirstName,
  getProviderAccountsNeedingMfa as getProviderAccountsInMFARequired,
  getTuCreditReportProfile,
  isEmailVerified,
  isSignedIn as getIsSignedIn,
  isTransunionBlocked as getIsTUBlocked,
} from 'auth-tools/selectors';
export { hasOpenMortgageAccounts } from './creditReport';

export const getHasPassword = (identity: IdentityState) => identity.current.has_password ?? false;
export const getRoles = (identity: IdentityState) => identity.current.roles ?? 'No roles';
/** In milliseconds since the epoch. */
export const getUserCreatedDate = ({ current }: IdentityState) =>
  current.created_at ? dayjs(current.created_at).valueOf() : null;

export const getProfiles = (identity: IdentityState) => identity.profiles;
export const getPhoneNumber = (identity: IdentityState) => member.getPhoneNumber(identity) ?? '';
export const getUserHasName = (identity: IdentityState) =>
  !!member.getFirstName(identity) && !!member.getLastName(identity);
export const getGlobalBirthDate = (identity: IdentityState) => member.getDateOfBirth(identity) ?? '';
export const getGlobalAddressLine1 = (identity: IdentityState) =>
  member.getMailingAddress(identity)?.address_line_1 ?? '';
export const getGlobalAddressLine2 = (identity: IdentityState) =>
  member.getMailingAddress(identity)?.address_line_2 ?? '';
export const getGlobalAddressCity = (identity: IdentityState) => member.getMailingAddress(identity)?.city ?? '';
export const getGlobalAddressState = (identity: IdentityState) => member.getMailingAddress(identity)?.state ?? '';
export const getGlobalAddressZipCode = (identity: IdentityState) => member.getMailingAddress(identity)?.zip_code ?? '';

// What screens keep while the member joins or proves who they are

export const getTempData = (identity: IdentityState, key: string) => readPath(identity.temp, key);
export const getBirthdate = (identity: IdentityState) => getTempData(identity, 'birthdate');
export const getAddress = (identity: IdentityState) => getTempData(identity, 'onboardingAddress');
export const getTempSMSVerificationPhoneNumber = (identity: IdentityState) =>
  readText(identity.temp, 'smsVerificationPhoneNumber');
export const getSMSVerificationPhoneNumber = (identity: IdentityState) => identity.smsVerification.mobileNumber;
