import { authenticateWithApple, authenticateWithGoogle } from '@/store/actions';

/** By the provider's name in `AUTHENTICATION_PROVIDERS`. */
export const THIRD_PARTY_SIGN_INS = { APPLE: authenticateWithApple, GOOGLE: authenticateWithGoogle };

export type ThirdParty = keyof typeof THIRD_PARTY_SIGN_INS;
