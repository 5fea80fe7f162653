import type { OnboardingAuthTypes } from '@/constants/session';
import { authenticateWithApple, authenticateWithGoogle } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { dismissSignInFailures } from '../flows/dismissSignInFailures';
import { getIdentityRegistrationProfiles } from '../flows/getIdentityRegistrationProfiles';

/** By the provider's name in `AUTHENTICATION_PROVIDERS`. */
const SIGN_INS = { APPLE: authenticateWithApple, GOOGLE: authenticateWithGoogle };

export type ThirdParty = keyof typeof SIGN_INS;

interface Attempt {
  authType: OnboardingAuthTypes;
  /** Proves that an account is the member's which so far has only a password. */
  password?: string;
  /** Of the screen: a new account remembers where it was made. */
  pageImpressionId?: string;
}

/** Signs a member in, or makes an account, by what they have at Apple or Google. */
export const useThirdPartySignIn = (authProvider: ThirdParty) => {
  const dispatch = useAppDispatch();
  return async ({ authType, password, pageImpressionId }: Attempt) => {
    dismissSignInFailures();
    const profiles = getIdentityRegistrationProfiles(pageImpressionId);
    await dispatch(SIGN_INS[authProvider]({ authType, password, profiles }));
  };
};
