/*
 * Reads identity.temp: getTempData takes a key for readPath, the others a fixed field.
 */
import { readPath } from '@/boot/readPath';
import type { IdentityState } from '../reducers';

/** What screens keep while the member joins or proves who they are. */

export const getTempData = (identity: IdentityState, key: string) => readPath(identity.temp, key);
export const getTempIdentityData = getTempData;

/**
 * A missing basicInfo counts as empty, but one key is enough, even if its value is undefined.
 */
export const hasBasicInfo = (identity: IdentityState) => Object.keys(identity.temp.basicInfo ?? {}).length > 0;
export const getBirthdate = (identity: IdentityState) => identity.temp.birthdate;
export const getAddress = (identity: IdentityState) => identity.temp.onboardingAddress;
export const getTempSMSVerificationPhoneNumber = (identity: IdentityState) => identity.temp.smsVerificationPhoneNumber;
