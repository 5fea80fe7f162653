import { verifyEmail, verifySmsCode } from 'auth-tools/actions';
import { type Action, watchActions } from 'auth-tools/core';
import { readPath } from '@/boot/readPath';
import { rereadStartupData } from '@/features/session';
import { getFlowWaitingForEmail } from '@/fsm/selectors/activeFlow';
import { isFinal } from '@/sdk/changes';
import { reread } from '@/sdk/reread';

const FAILURES = [verifyEmail.FAIL_TYPE, verifySmsCode.FAIL_TYPE];

const isUnanswered = ({ type, meta }: Action) => FAILURES.includes(type) && !isFinal(readPath(meta, 'resp'));

/** The member has followed the link in our e-mail: the flow that waited for it goes on. */
export const emailVerificationMiddleware = watchActions(({ action, after }) => {
  const isVerified = action.type === verifyEmail.SUCCESS_TYPE;
  if (isVerified) getFlowWaitingForEmail(after)?.$verifyEmail();
  // Only the server says that the address is verified, and what has become of a code or link whose answer got lost.
  if (after.identity.isSignedIn && (isVerified || isUnanswered(action))) reread('start-up data', rereadStartupData);
});
