import { verifyEmail } from 'auth-tools/actions';
import { watchActions } from 'auth-tools/core';
import { getFlowWaitingForEmail } from '@/fsm/selectors/activeFlow';
import { requestIdentity } from '@/store/actions/requests';

/** The member has followed the link in our e-mail: the flow that waited for it goes on. */
export const emailVerificationMiddleware = watchActions(({ action, after, dispatch }) => {
  if (action.type !== verifyEmail.SUCCESS_TYPE) return;
  getFlowWaitingForEmail(after)?.$verifyEmail();
  // Only the identity says that the address is verified.
  if (after.identity.isSignedIn) dispatch(requestIdentity());
});
