/*
 * Reads the member's personal details from the global profile, which may not be there yet. Names,
 * phone and address fields fall back to a string, so forms and texts can use them directly, while
 * marital status, birthday and the address objects stay undefined when missing.
 */
import type { IdentityState } from '../reducers';
import { dateToAge } from './ages';

/** Name, birthday, phone and address, as the member gave them. */

export const getGlobalProfile = (identity: IdentityState) => identity.profiles.global_profile;

export const getFirstName = (identity: IdentityState) => getGlobalProfile(identity)?.first_name ?? '';
export const getLegalFirstName = (identity: IdentityState) => getGlobalProfile(identity)?.legal_first_name ?? '';
export const getLastName = (identity: IdentityState) => getGlobalProfile(identity)?.last_name ?? '';
export const getFullName = (identity: IdentityState) => `${getFirstName(identity)} ${getLastName(identity)}`;
/**
 * Both parts are required; a first name alone isn't enough.
 */
export const getUserHasName = (identity: IdentityState) => !!getFirstName(identity) && !!getLastName(identity);

export const getPhoneNumber = (identity: IdentityState) => getGlobalProfile(identity)?.phone_number ?? '';
export const getMaritalStatus = (identity: IdentityState) => getGlobalProfile(identity)?.marital_status;
/**
 * Only the exact value 'married' counts, so an unknown status reads as not married.
 */
export const getIsMarried = (identity: IdentityState) => getMaritalStatus(identity) === 'married';

export const getDateOfBirth = (identity: IdentityState) => getGlobalProfile(identity)?.date_of_birth;
export const getBirthdateFromIdentity = getDateOfBirth;
/**
 * For callers that need a string; `getDateOfBirth` lets a missing date through.
 */
export const getGlobalBirthDate = (identity: IdentityState) => getDateOfBirth(identity) ?? '';
export const getAge = (identity: IdentityState) => dateToAge(getDateOfBirth(identity));

export const getMailingAddress = (identity: IdentityState) => getGlobalProfile(identity)?.mailing_address;
export const getPreviousAddress = (identity: IdentityState) => getGlobalProfile(identity)?.previous_address;

/**
 * Makes a selector for one field of the mailing address. A missing profile, address or field all
 * end in the same fallback.
 */
const addressField =
  (field: 'address_line_1' | 'address_line_2' | 'city' | 'state' | 'zip_code') => (identity: IdentityState) =>
    getMailingAddress(identity)?.[field] ?? '';
export const getGlobalAddressLine1 = addressField('address_line_1');
export const getGlobalAddressLine2 = addressField('address_line_2');
export const getGlobalAddressCity = addressField('city');
export const getGlobalAddressState = addressField('state');
export const getGlobalAddressZipCode = addressField('zip_code');
