import { verifyEmail } from 'auth-tools/actions';
import { watchActions } from 'auth-tools/core';
import { getFlowWaitingForEmail } from '@/store/selectors/activeFlow';

/** The member has followed the link in our e-mail: the flow that waited for it goes on. */
export const emailVerificationMiddleware = watchActions(({ action, after }) => {
  if (action.type === verifyEmail.SUCCESS_TYPE) getFlowWaitingForEmail(after)?.$verifyEmail();
});
