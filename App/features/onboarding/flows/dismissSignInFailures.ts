/*
 * Takes away the toasts left by any way of signing in or registering, recognised by the name of
 * the request they tell of.
 */
import { authenticateWithApple, authenticateWithGoogle, register, signin } from 'auth-tools/actions';
import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('onboarding/sign-in');

const SIGN_INS: readonly unknown[] = [signin, register, authenticateWithApple, authenticateWithGoogle].map(
  ({ NAME }) => NAME,
);

/** What was wrong with one form says nothing of the next. */
export const dismissSignInFailures = () => {
  // Not awaited by callers: a failure is logged here and does not stop them.
  Navigation.toast
    .dismissBy(({ requestName }) => SIGN_INS.includes(requestName))
    .catch((error) => logger.warn('A toast stays on another form', error));
};
