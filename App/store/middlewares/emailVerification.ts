import { verifyEmail } from 'auth-tools/actions';
import { getFlowWaitingForEmail } from '../selectors/activeFlow';
import type { AppMiddleware } from '../state';

/** The member has followed the link in our e-mail: the flow that waited for it goes on. */
export const emailVerificationMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    if (action.type === verifyEmail.SUCCESS_TYPE) getFlowWaitingForEmail(getState())?.$verifyEmail();
    return result;
  };
