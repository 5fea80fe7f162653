/*
 * Lifts the identity selectors of the auth library to the whole Redux state by passing each one
 * through `over`, which hands it `state.identity` and forwards any further arguments in order. The
 * wrappers keep no cache and return the library's result untouched, so whatever reference
 * stability a result has comes from the library. The two `makeGet…` factories go round `over` and
 * expect the identity slice itself. `getActiveAbUserId` falls back to the device id only when the
 * member id is null or undefined. The other selector modules build on these exports, so a change
 * here reaches onboarding and profile completion too.
 */
import type { IdentityState } from 'auth-tools/reducers';
import * as member from 'auth-tools/selectors';
import { getDeviceId } from '@/sdk/cookies';
import type { RootState } from '../state';
import { makeStateToIdentitySelector as over } from './makeStateToIdentitySelector';

/**
 * The member's selectors over the whole state, for flows, middlewares and other selectors. Each says what its namesake
 * in `auth-tools/selectors` says; screens read that one, with `useMember`.
 */

// Who is signed in

export const getCurrentId = over(member.getCurrentId);
export const isEntering = over(member.isEntering);
export const getEmailAddress = over(member.getEmailAddress);
export const isEmailVerified = over(member.isEmailVerified);
export const getHasPassword = over(member.getHasPassword);
/**
 * The onboarding selectors compare this result with a timestamp in milliseconds and test it for
 * null. A member whose date is null therefore doesn't count as one who joined before the cutoff.
 */
export const getUserCreatedDate = over(member.getUserCreatedDate);
export const getRoles = over(member.getRoles);
export const googleAuthRequiresPassword = over(member.googleAuthRequiresPassword);
/**
 * Follows from the member's roles: the onboarding tests get true with
 * `quillhaven/has_security_challenge` among them and false with an empty list.
 */
export const hasCompletedSecurityQuestion = over(member.hasCompletedSecurityQuestion);
/** For whom A/B tests choose a variant: the member, or the device until somebody has signed in. */
export const getActiveAbUserId = (state: RootState) => getCurrentId(state) ?? getDeviceId();

// Personal details

export const getFirstName = over(member.getFirstName);
/**
 * Onboarding accepts this or `getFirstName`, so a member who has just one of the two still counts
 * as having a first name.
 */
export const getLegalFirstName = over(member.getLegalFirstName);
export const getLastName = over(member.getLastName);
export const getFullName = over(member.getFullName);
export const getUserHasName = over(member.getUserHasName);
export const getPhoneNumber = over(member.getPhoneNumber);
export const getBirthdateFromIdentity = over(member.getBirthdateFromIdentity);
/**
 * Not interchangeable with `getBirthdateFromIdentity` above or `getBirthdate` below. Each of the
 * three wraps a different library selector, and the last belongs with what is kept while the
 * member joins.
 */
export const getGlobalBirthDate = over(member.getGlobalBirthDate);
export const getGlobalAddressLine1 = over(member.getGlobalAddressLine1);
export const getGlobalAddressLine2 = over(member.getGlobalAddressLine2);
export const getGlobalAddressCity = over(member.getGlobalAddressCity);
export const getGlobalAddressState = over(member.getGlobalAddressState);
export const getGlobalAddressZipCode = over(member.getGlobalAddressZipCode);

// What screens keep while the member joins

export const getTempIdentityData = over(member.getTempIdentityData);
export const getBirthdate = over(member.getBirthdate);
export const getAddress = over(member.getAddress);
export const getTempSMSVerificationPhoneNumber = over(member.getTempSMSVerificationPhoneNumber);
export const getSMSVerificationPhoneNumber = over(member.getSMSVerificationPhoneNumber);

// Profiles

export const getFinancialProfile = over(member.getFinancialProfile);
export const getMyQuillhavenProfile = over(member.getMyQuillhavenProfile);
/**
 * Decides which feature `getProfileCompletionData` puts first in its group. A null or undefined
 * interest is allowed for there.
 */
export const getOnboardingInterest = over(member.getOnboardingInterest);

// Credit score and report

export const getCreditScore = over(member.getCreditScore);
export const getCreditScoreBand = over(member.getCreditScoreBand);
export const getCreditScoreCategory = over(member.getCreditScoreCategory);
export const getIsPoorOrAverageCreditScore = over(member.getIsPoorOrAverageCreditScore);
export const getCreditScoreSummary = over(member.getCreditScoreSummary);
export const getCreditScoreHistory = over(member.getCreditScoreHistory);
export const getCreditScoreLastUpateAt = over(member.getCreditScoreLastUpateAt);
export const getCreditScoreNextUpateAt = over(member.getCreditScoreNextUpateAt);
export const getParsedCreditData = over(member.getParsedCreditData);
export const getTotalCreditCardUsage = over(member.getTotalCreditCardUsage);
export const getTotalCreditCardUsageValue = over(member.getTotalCreditCardUsageValue);
export const getAccounts = over(member.getAccounts);
export const getCreditReports = over(member.getCreditReports);
export const getUserInfo = over(member.getUserInfo);
export const getTUCurrentAddress = over(member.getTUCurrentAddress);
export const getAddressFromTuProfile = over(member.getAddressFromTuProfile);
/**
 * Comes from the nested `creditReport` namespace of the library, unlike the other selectors here,
 * which sit at its top level.
 */
export const hasOpenMortgageAccounts = over(member.creditReport.hasOpenMortgageAccounts);
/**
 * The library calls this plain `isActive`; the longer name tells it apart from the Yodlee one
 * below. It turns the credit score feature to Activated, unless `getIsTUBlocked` holds as well.
 */
export const getIsTUActiveFromIdentity = over(member.isActive);
/**
 * Outranks `getIsTUActiveFromIdentity` where the two are combined: a member who is both active and
 * blocked is shown as Blocked. The profile completion tests bring it about with the identity flag
 * `enrollFailed`.
 */
export const getIsTUBlocked = over(member.getIsTUBlocked);
export const getSimulationsLoading = over(member.getSimulationsLoading);
export const getSimulationsRun = over(member.getSimulationsRun);
export const isSimulationLoading = over(member.isSimulationLoading);
export const hasSimulationRun = over(member.hasSimulationRun);

// Linked institutions and their accounts

export const getNumProviderAccounts = over(member.getNumProviderAccounts);
export const getNumNonLoanAccounts = over(member.getNumNonLoanAccounts);
export const hasNoAccounts = over(member.hasNoAccounts);
export const hasCashAccount = over(member.hasCashAccount);
export const hasDebtAccount = over(member.hasDebtAccount);
export const hasInvestmentAccount = over(member.hasInvestmentAccount);
export const getHasActiveAccounts = over(member.getHasActiveAccounts);
/**
 * Active here means that the library finds provider accounts, which is a different question from
 * `getHasActiveAccounts` above. Net worth and cash flow both take their status from it, so the two
 * become Activated together.
 */
export const getIsYodleeActiveFromIdentity = over(member.hasProviderAccounts);
export const getFullyActiveProviderAccounts = over(member.getFullyActiveProviderAccounts);
/**
 * Wraps the same library selector as the line above, so both give the same answer. They are still
 * two separate functions, which matters to code that compares selectors by reference or mocks one
 * of them.
 */
export const getFullyActiveProviderAccountsFromIdentity = over(member.getFullyActiveProviderAccounts);
export const getProviderAccountsWithErrors = over(member.getProviderAccountsWithErrors);
export const getProviderAccountsInMFARequired = over(member.getProviderAccountsInMFARequired);
export const getProviderAccountForAccountPure = over(member.getProviderAccountForAccountPure);
/** This one and the next are for the identity slice alone. */
export const makeGetAccountFromAccountId =
  () =>
  (identity: IdentityState, { accountId }: { accountId: string }) =>
    member.getYodleeAccountById(identity, accountId) ?? null;
/**
 * Call it once without arguments to get the selector, then call that with `state.identity` and the
 * props object. It passes the library's result on as it is, whereas the factory above turns a
 * missing account into null.
 */
export const makeGetProviderAccountFromStateId =
  () =>
  (identity: IdentityState, { providerAccountStateId }: { providerAccountStateId: string }) =>
    member.getProviderAccountByProviderAccountStateId(identity, providerAccountStateId);
export const getYodleeProviderDetails = over(member.getYodleeProviderDetails);
export const getMigratedAccountsMapping = over(member.getMigratedAccountsMapping);
export const getAllAccountNameProperties = over(member.getAllAccountNameProperties);
export const shouldPollYodleeAccount = over(member.shouldPollYodleeAccount);
export const getIsAccountLinking = over(member.getIsAccountLinking);
/**
 * A second name for the selector above, with the same answer for the same state.
 */
export const getIsAccountLinkingFromIdentity = over(member.getIsAccountLinking);
export const getShouldShowSpendingTileLinkingState = over(member.getShouldShowSpendingTileLinkingState);

// Transactions

export const getRecentTransactions = over(member.getRecentTransactions);
export const getTransactionsByMerchant = over(member.getTransactionsByMerchant);
export const getTransactionsViewGroupByDate = over(member.getTransactionsViewGroupByDate);
export const areTransactionsSyncing = over(member.areTransactionsSyncing);

// Flows that the back end defines

export const getActiveFlowId = over(member.getActiveFlowId);
export const getActiveFlowState = over(member.getActiveFlowState);
export const getActiveFlowStep = over(member.getActiveFlowStep);
export const getActiveFlowConfig = over(member.getActiveFlowConfig);
/**
 * Where a library selector takes more than the identity, the extra arguments follow the state.
 * `over` carries their types along, so leaving out a required one fails to compile.
 */
export const getFlowStateById = over(member.getFlowStateById);
export const getCurrentStepByFlowId = over(member.getCurrentStepByFlowId);
export const getFlowStoppedReason = over(member.getFlowStoppedReason);
export const getHasFlowCompleted = over(member.getHasFlowCompleted);
export const getHasFlowClosed = over(member.getHasFlowClosed);

// Somebody who isn’t signed in

export const getVisitorProfileByType = over(member.getVisitorProfileByType);
export const getVisitorProductShoppingActions = over(member.getVisitorProductShoppingActions);
export const getIsUpdatingVisitorProfile = over(member.getIsUpdatingVisitorProfile);
export const getIsRequestingVisitorProfile = over(member.getIsRequestingVisitorProfile);
export const getIsRequestingVisitorProductShoppingActions = over(member.getIsRequestingVisitorProductShoppingActions);
