/*
 * Tells how the linking of an institution stands, from the chosen provider through login and MFA
 * to a possible error. Connections are looked up in two places: the list held by the onboarding
 * state, and the member's linked accounts through the `providerAccounts` selectors. Progress is
 * judged from pending requests together with the state of the selected connection, and the error
 * selectors join a refused request with the institution's status code.
 */
import { readNumber, readPath } from '@/boot/readPath';
import * as actions from '../actions';
import type { RequestRecord } from '../core';
import { getStateFromProviderAccount, getStatusCodeFromProviderAccount } from '../linkedAccounts/providerFields';
import type { IdentityState } from '../reducers';
import type { LoginFormState, ProviderId } from '../types';
import { getProviderAccountByProviderAccountStateId, getProviderAccountByProviderId } from './providerAccounts';

/** What can be read of the linking that is under way, or was last. */

type Maybe<Value> = Value | null | undefined;

export const getSelectedProviderId = (identity: IdentityState) => identity.yodlee.onboarding.selectedProviderId;
export const getSelectedProvider = (identity: IdentityState) => identity.yodlee.onboarding.selectedProvider;
export const getSelectedProviderAccountId = (identity: IdentityState) =>
  identity.yodlee.onboarding.selectedProviderAccountId;
export const getTopProviderType = (identity: IdentityState) => identity.yodlee.onboarding.topProviderType;
export const getShouldSkipErrorScreen = (identity: IdentityState) => identity.yodlee.onboarding.shouldSkipErrorScreen;
export const getYodleeSearchFallback = (identity: Maybe<IdentityState>) =>
  identity?.yodlee.onboarding.yodleeSearchFallback;
/**
 * The id of the full provider object goes first; the separately stored id serves while that
 * object, or its id, is missing.
 */
export const getSelectedInstitutionId = (identity: Maybe<IdentityState>) =>
  identity?.yodlee.onboarding.selectedProvider?.id || identity?.yodlee.onboarding.selectedProviderId;
export const getIsYodleeOnboardingMarkedAsComplete = (identity: IdentityState) => identity.yodlee.onboarding.isComplete;
export const getYodleeLoginFormState = (identity: IdentityState) => identity.yodlee.onboarding.loginForm;
export const getYodleeMfaFormState = (identity: IdentityState) => identity.yodlee.onboarding.mfaForm;
export const getMigratedAccountsMapping = (identity: IdentityState) => identity.yodlee.migratedAccountsMap;

/** Here ids are compared as numbers: the linking flow holds them as text. */
export const getOnboardingProviderAccountById = (identity: IdentityState, id: Maybe<ProviderId>) =>
  identity.yodlee.onboarding.providerAccounts?.find(
    (one) => Number(one.provider_account_state.provider_account_id) === Number(id),
  );
/**
 * Only the given id is converted, so the text '12' finds a `provider_id` of 12, but that field
 * itself must be a number.
 */
export const getOnboardingProviderAccountByProviderId = (identity: IdentityState, id: Maybe<ProviderId>) =>
  identity.yodlee.onboarding.providerAccounts?.find((one) => one.provider_account_state.provider_id === Number(id));

/**
 * Without a chosen id nothing is searched. The check matters because `Number(null)` is 0, which
 * would be compared like a real id.
 */
export const getSelectedProviderAccount = (identity: IdentityState) => {
  const id = getSelectedProviderAccountId(identity);
  return id ? getOnboardingProviderAccountById(identity, id) : undefined;
};
/**
 * Searches the onboarding list by institution, with the id converted to a number.
 */
export const getSelectedProviderAccountByProviderId = (identity: IdentityState) => {
  const id = getSelectedProviderId(identity);
  return id ? getOnboardingProviderAccountByProviderId(identity, id) : undefined;
};
/**
 * Searches the linked accounts and not the onboarding list, and compares ids without conversion: a
 * text id doesn't match a numeric one here, although it does in
 * `getSelectedProviderAccountByProviderId`.
 */
export const getSelectedProviderByProviderId = (identity: IdentityState) => {
  const id = getSelectedProviderId(identity);
  return id ? getProviderAccountByProviderId(identity, id) : undefined;
};

/** A member may have several connections to one institution. The institution tells only until its own id is known. */
export const getLinkedConnection = (identity: IdentityState, id: Maybe<string>, providerId: Maybe<ProviderId>) =>
  (getProviderAccountByProviderAccountStateId(identity, id) ?? getProviderAccountByProviderId(identity, providerId))
    ?.provider_account_state;

/**
 * Comes from the linked accounts by institution. `getSelectedProviderAccountStatusCode` reads the
 * onboarding connection by its own id, so the two can differ.
 */
export const getSelectedProviderStatusCode = (identity: IdentityState) =>
  getStatusCodeFromProviderAccount(getSelectedProviderByProviderId(identity));
export const getSelectedProviderAccountState = (identity: IdentityState) =>
  getStateFromProviderAccount(getSelectedProviderAccount(identity));
export const getSelectedProviderAccountStatusCode = (identity: IdentityState) =>
  getStatusCodeFromProviderAccount(getSelectedProviderAccount(identity));
export const getPreviousSelectedProviderAccountState = (identity: IdentityState) =>
  getSelectedProviderAccount(identity)?.provider_account_state.previous_state;

export const getYodleeProviderDetails = (identity: IdentityState, providerId: ProviderId) =>
  identity.yodlee.providers[providerId];
export const getSelectedProviderDetails = (identity: IdentityState) =>
  identity.yodlee.providers[getSelectedProviderId(identity) ?? ''];
export const getSelectedProviderAuthType = (identity: IdentityState) =>
  getSelectedProviderDetails(identity)?.provider_details?.authType;

/**
 * Whether a running request of the given action passes the test. The action must have an entry in
 * `requests`; an entry with no pending requests gives false.
 */
const isPending = (
  identity: IdentityState,
  actionName: string,
  test: (request: RequestRecord['pendingRequests'][number]) => boolean,
) => identity.requests[actionName].pendingRequests.some(test);

export const getIsFetchingSelectedProviderDetails = (identity: IdentityState) =>
  isPending(
    identity,
    actions.getProviderDetails.NAME,
    ({ providerId }) => providerId === getSelectedProviderId(identity),
  );

/**
 * Lets a caller ask once: the answer turns falsy as soon as the request is pending and stays so
 * when the details have arrived. With no provider chosen the result is the missing id itself, so
 * test it for truth and don't compare it with false.
 */
export const getShouldFetchProviderDetails = (identity: IdentityState) =>
  getSelectedProviderId(identity) &&
  !getSelectedProviderDetails(identity) &&
  !getIsFetchingSelectedProviderDetails(identity);

/**
 * Ids are compared as text because one side may be a number and the other a string: 123 and '123'
 * match. The connection's own state keeps this true after the request has ended, while the
 * institution is still working on the login.
 */
export const getIsLoggingIntoSelectedProvider = (identity: IdentityState) =>
  isPending(
    identity,
    actions.loginToProvider.NAME,
    ({ providerId }) => String(providerId ?? '') === String(getSelectedProviderId(identity) ?? ''),
  ) || getSelectedProviderAccountState(identity) === 'LOGIN_IN_PROGRESS';

/**
 * As with the login, either the pending request or the connection's state is enough. The ids are
 * compared without conversion here.
 */
export const getIsAttemptingMFA = (identity: IdentityState) =>
  isPending(
    identity,
    actions.attemptProviderMFA.NAME,
    ({ providerAccountId }) => providerAccountId === getSelectedProviderAccountId(identity),
  ) || getSelectedProviderAccountState(identity) === 'MFA_IN_PROGRESS';

/**
 * The id may be the connection's state id or its provider account id, as a delete request can
 * carry both. The comparison is strict, so '12' doesn't match a numeric 12.
 */
export const isProviderAccountDeleting = (identity: IdentityState, id: string | number) =>
  isPending(
    identity,
    actions.deleteProviderAccount.NAME,
    ({ providerAccountStateId, providerAccountId }) => providerAccountStateId === id || providerAccountId === id,
  );

/** What the member typed, as the login and MFA requests send it. */
export const getYodleeFieldsArrayFromFormState = (answers: LoginFormState) =>
  Object.entries(answers)
    .map(([id, value]) => ({ value, id }))
    .sort((one, other) => (one.id < other.id ? -1 : 1));

/** Why a linking failed: a request that was refused, the institution's own answer, or both. */
export interface YodleeErrorState {
  asyncError?: { action?: string; error?: unknown } | null;
  yodleeError?: { statusCode?: string | null };
}

export const getYodleeOnboardingErrorState = (identity: IdentityState): YodleeErrorState | null => {
  const { lastAsyncError: asyncError } = identity.yodlee.onboarding;
  // The institution's error doesn't replace that of the request: both are returned, and
  // `asyncError` may be empty then.
  if (getSelectedProviderAccountState(identity) === 'ERROR') {
    return { yodleeError: { statusCode: getSelectedProviderAccountStatusCode(identity) }, asyncError };
  }
  // Without an error state only a refused request counts; null means that there is nothing to
  // show.
  return asyncError ? { asyncError } : null;
};

/**
 * A status code of the connection, held as text. The numbers 400 and 422 below are read from the
 * response to a request instead.
 */
const WRONG_LOGIN = '402';

/** The member can mend it by typing again, so it shows on the login form itself. */
export const getIsYodleeLoginError = ({ asyncError, yodleeError }: YodleeErrorState) =>
  yodleeError?.statusCode === WRONG_LOGIN ||
  [400, 422].includes(readNumber(asyncError, 'error.resp.statusCode') ?? 0) ||
  readPath(asyncError, 'error.resp.body.error.type') === 'TooManyRequestsError';
export const getShouldShowYodleeErrorInline = getIsYodleeLoginError;

/**
 * Looks only at the status code of the selected connection. A login request that was refused
 * outright isn't seen here, but is by `getIsYodleeLoginError`.
 */
export const getIsLoginFailed = (identity: IdentityState) =>
  getSelectedProviderAccountStatusCode(identity) === WRONG_LOGIN;
