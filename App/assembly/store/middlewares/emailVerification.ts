import { verifyEmail } from 'auth-tools/actions';
import { watchActions } from 'auth-tools/core';
import { rereadStartupData } from '@/features/session';
import { getFlowWaitingForEmail } from '@/fsm/selectors/activeFlow';

/** The member has followed the link in our e-mail: the flow that waited for it goes on. */
export const emailVerificationMiddleware = watchActions(({ action, after }) => {
  if (action.type !== verifyEmail.SUCCESS_TYPE) return;
  getFlowWaitingForEmail(after)?.$verifyEmail();
  // Only the server says that the address is verified.
  if (after.identity.isSignedIn) rereadStartupData();
});
