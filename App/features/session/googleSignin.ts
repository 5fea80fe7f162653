import { QHGoogleSignIn } from '@/boot/native';

export const GoogleSignin = QHGoogleSignIn;

/** The proof that a Google account is the member's. While its password is asked for, it is the account chosen before. */
export const getGoogleOAuthToken = async ({ usingPassword = false }: { usingPassword?: boolean } = {}) => {
  const { identityToken } = await (usingPassword ? GoogleSignin.signInSilently() : GoogleSignin.signIn());
  return identityToken;
};
