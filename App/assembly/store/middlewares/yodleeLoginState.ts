import { attemptProviderMFA, loginToProvider } from 'auth-tools/actions';
import { type Action, outcomeOf, watchActions } from 'auth-tools/core';
import { getLinkedConnection, getShouldShowYodleeErrorInline, type YodleeErrorState } from 'auth-tools/selectors';
import type { ProviderAccountStateRecord } from 'auth-tools/types';
import { readNumber } from '@/boot/readPath';
import { showErrorToast } from '@/components/toasts';
import { HTTP_STATUS_CODES } from '@/constants/http';
import { getActiveYodleeFlow } from '@/fsm/selectors/activeFlow';
import { t } from '@/i18n';
import { clearGlobalLoaderOverride, dismissGlobalLoader } from '@/store/actions/plain';
import type { RootState } from '@/store/state';
import { handleStateChangesForAllProviderAccounts, trackYodleeError } from './providerAccountEvents';

/** The screens on which the member waits for the institution's answer. */
const WAITING_STATES = ['LOGIN_CREDENTIALS', 'MFA_VERIFICATION'];

type Connection = ProviderAccountStateRecord | undefined;

/** A request that failed has no answer of the institution: what the connection says is of an earlier one. */
const findError = (action: Action, before: Connection, after: Connection): YodleeErrorState | undefined => {
  if (action.type === loginToProvider.FAIL_TYPE || action.type === attemptProviderMFA.FAIL_TYPE) {
    return { asyncError: { error: action.payload } };
  }
  const hasFailedNow = after?.state === 'ERROR' && before?.state !== 'ERROR';
  return hasFailedNow ? { yodleeError: { statusCode: after.status_code } } : undefined;
};

/** Moves the linking of an institution through Yodlee on when the institution has answered. */
export const yodleeLoginStateMiddleware = watchActions(({ action, before, after, dispatch }) => {
  const flow = getActiveYodleeFlow(after);
  if (!flow) return;

  const { name: state } = flow.getCurrentState();
  handleStateChangesForAllProviderAccounts(after, before, dispatch);
  if (!WAITING_STATES.includes(state)) return;

  if (action.type === dismissGlobalLoader.getType()) {
    flow.$loadInBackground();
    return;
  }

  const { connectionId, marketplaceInstitution } = flow.data;
  const findConnection = ({ identity }: RootState) =>
    getLinkedConnection(identity, connectionId, Number(marketplaceInstitution?.externalId));
  const [connectionBefore, connection] = [before, after].map(findConnection);

  const error = findError(action, connectionBefore, connection);
  // A connection that failed after a question asks no further one.
  const hasForm = !!error?.asyncError || state === 'LOGIN_CREDENTIALS';
  if (error && hasForm && getShouldShowYodleeErrorInline(error)) {
    trackYodleeError(error);
    dispatch(clearGlobalLoaderOverride());
    const isTooOften = readNumber(error.asyncError, 'error.resp.statusCode') === HTTP_STATUS_CODES.TOO_MANY_REQUESTS;
    showErrorToast(t(isTooOften ? 'tryAgainLaterErrorSubtitle' : 'yodleeInlineLoginErrorMessage'));
  } else if (error) {
    // The flow itself looks what has become of a form that got no answer.
    const isUnanswered = error.asyncError && outcomeOf(error.asyncError.error) !== 'refused';
    if (!isUnanswered) flow.$showError({ hasRequestFailed: !!error.asyncError });
  } else if (connection?.state !== connectionBefore?.state) {
    flow.$performNextTransition();
  }
});
