import { attemptProviderMFA, loginToProvider } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import { watchActions } from 'auth-tools/core';
import {
  getProviderAccountByProviderId,
  getShouldShowYodleeErrorInline,
  getStateFromProviderAccount,
  getStatusCodeFromProviderAccount,
  type YodleeErrorState,
} from 'auth-tools/selectors';
import type { ProviderAccount } from 'auth-tools/types';
import { showErrorToast } from '@/components/toasts';
import { t } from '@/i18n';
import { clearGlobalLoaderOverride, dismissGlobalLoader } from '@/store/actions/plain';
import { getActiveYodleeFlow } from '@/store/selectors/activeFlow';
import { handleStateChangesForAllProviderAccounts, trackYodleeError } from './providerAccountEvents';

/** The screens on which the member waits for the institution's answer. */
const WAITING_STATES = ['LOGIN_CREDENTIALS', 'MFA_VERIFICATION'];

const findError = (action: Action, before?: ProviderAccount, after?: ProviderAccount): YodleeErrorState | undefined => {
  const yodleeError = { statusCode: getStatusCodeFromProviderAccount(after) };
  if (action.type === loginToProvider.FAIL_TYPE || action.type === attemptProviderMFA.FAIL_TYPE) {
    return { asyncError: { error: action.payload }, yodleeError };
  }
  const hasFailedNow =
    getStateFromProviderAccount(after) === 'ERROR' && getStateFromProviderAccount(before) !== 'ERROR';
  return hasFailedNow ? { yodleeError } : undefined;
};

/** Moves the linking of an institution through Yodlee on when the institution has answered. */
export const yodleeLoginStateMiddleware = watchActions(({ action, before, after, dispatch }) => {
  const flow = getActiveYodleeFlow(after);
  if (!flow) return;

  const isWaiting = WAITING_STATES.includes(flow.getCurrentState().name);
  handleStateChangesForAllProviderAccounts(after, before, dispatch);
  if (!isWaiting) return;

  if (action.type === dismissGlobalLoader.getType()) {
    flow.$loadInBackground();
    return;
  }

  const providerId = Number(flow.data.marketplaceInstitution?.externalId);
  const accountBefore = getProviderAccountByProviderId(before.identity, providerId);
  const account = getProviderAccountByProviderId(after.identity, providerId);
  const error = findError(action, accountBefore, account);
  if (error && getShouldShowYodleeErrorInline(error)) {
    trackYodleeError(error);
    dispatch(clearGlobalLoaderOverride());
    showErrorToast(t('yodleeInlineLoginErrorMessage'));
  } else if (error) {
    flow.$showError();
  } else if (getStateFromProviderAccount(account) !== getStateFromProviderAccount(accountBefore)) {
    flow.$performNextTransition();
  }
});
