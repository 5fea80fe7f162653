import { getDeviceId } from '@/sdk/cookies';
import type { RootState } from '../state';
import * as identity from './identity';
import { makeStateToIdentitySelector as over } from './makeStateToIdentitySelector';

/** The selectors of the identity slice that screens use, over the whole state. */

export const getCurrentId = over(identity.getCurrentId);
/** For whom A/B tests choose a variant: the member, or the device until somebody has signed in. */
export const getActiveAbUserId = (state: RootState) => getCurrentId(state) ?? getDeviceId();
export const getEmailAddress = over(identity.getEmailAddress);
export const isEmailVerified = over(identity.isEmailVerified);
export const getHasPassword = over(identity.getHasPassword);
export const getUserCreatedDate = over(identity.getUserCreatedDate);
export const getRoles = over(identity.getRoles);

export const getUserHasName = over(identity.getUserHasName);
export const getFirstName = over(identity.getFirstName);
export const getLegalFirstName = over(identity.getLegalFirstName);
export const getLastName = over(identity.getLastName);
export const getFullName = over((slice) => `${identity.getFirstName(slice)} ${identity.getLastName(slice)}`);
export const getPhoneNumber = over(identity.getPhoneNumber);
export const getBirthdateFromIdentity = over(identity.getBirthdateFromIdentity);
export const getGlobalBirthDate = over(identity.getGlobalBirthDate);
export const getGlobalAddressLine1 = over(identity.getGlobalAddressLine1);
export const getGlobalAddressLine2 = over(identity.getGlobalAddressLine2);
export const getGlobalAddressCity = over(identity.getGlobalAddressCity);
export const getGlobalAddressState = over(identity.getGlobalAddressState);
export const getGlobalAddressZipCode = over(identity.getGlobalAddressZipCode);

export const getTempIdentityData = over(identity.getTempData);
export const getBirthdate = over(identity.getBirthdate);
export const getAddress = over(identity.getAddress);
export const getTempSMSVerificationPhoneNumber = over(identity.getTempSMSVerificationPhoneNumber);
export const getSMSVerificationPhoneNumber = over(identity.getSMSVerificationPhoneNumber);

export const getCreditScoreSummary = over(identity.getCreditScoreSummary);
export const getCreditScoreHistory = over(identity.getCreditScoreHistory);
export const getCreditScoreLastUpateAt = over(identity.getCreditScoreLastUpateAt);
export const getCreditScoreNextUpateAt = over(identity.getCreditScoreNextUpateAt);
export const getSimulationsLoading = over(identity.getSimulationsLoading);
export const getSimulationsRun = over(identity.getSimulationsRun);
export const isSimulationLoading = over(identity.isSimulationLoading);
export const hasSimulationRun = over(identity.hasSimulationRun);

export const getUserInfo = over(identity.getUserInfo);
export const getParsedCreditData = over(identity.getParsedCreditData);
export const getAccounts = over(identity.getAccounts);
export const getCreditReports = over(identity.getCreditReports);
export const hasOpenMortgageAccounts = over(identity.hasOpenMortgageAccounts);
