/*
 * Plays Apple's sign-in with a dialog in place of the system sheet. A first request asks the
 * member and brings a code made from a fixed e-mail address, together with that address and a
 * name. A request with `usingPassword` gets its own code and address back without a dialog.
 * Android gets a module without constants, so `IS_SUPPORTED` is undefined there.
 */
import { askDialog } from '../dialogs/dialogs';
import { nativeModule } from '../nativeModule';
import { isAndroid } from '../platform';

interface AppleTokenRequest {
  /** A second try with the account's password: brings the first try's code and e-mail again, without asking. */
  usingPassword?: boolean;
  email?: string;
  code?: string;
}

interface AppleTokenInfo {
  code?: string;
  nonce?: string;
  redirect_uri?: string;
  user?: { email?: string; name?: { firstName?: string; lastName?: string } };
}

interface AppleSignInModule {
  /** Empty where Apple's sign-in isn't offered. */
  constants: { IS_SUPPORTED?: boolean; CLIENT_ID?: string };
  getAppleTokenInfo(request?: AppleTokenRequest): Promise<AppleTokenInfo>;
}

const EMAIL = 'apple@quillhaven.test';
const PROOF = { nonce: 'nonce', redirect_uri: 'https://quillhaven.test/home/apple-signin' };

const onIos: AppleSignInModule = {
  constants: { IS_SUPPORTED: true, CLIENT_ID: 'com.quillhaven.app' },
  async getAppleTokenInfo({ usingPassword, email, code } = {}) {
    // No name comes back here, only the address: a caller that needs the name has to keep it from
    // the first answer.
    if (usingPassword) return { ...PROOF, code, user: { email } };
    const isAccepted = await askDialog({
      icon: 'person',
      title: 'Sign in with your Apple Account',
      message: `Quillhaven receives your name and ${EMAIL}.`,
      buttons: [
        { label: 'Continue', answer: true },
        { label: 'Cancel', answer: false, style: 'cancel' },
      ],
      dismissAnswer: false,
    });
    // Cancel and a dismissed dialog both answer false, so both reject with this one code.
    if (!isAccepted) throw Object.assign(new Error('The member closed the Apple sheet'), { code: 'SIGN_IN_CANCELLED' });
    return {
      ...PROOF,
      code: `apple:${EMAIL}`,
      user: { email: EMAIL, name: { firstName: 'Robin', lastName: 'Vale' } },
    };
  },
};

/**
 * Resolves with an empty record rather than rejecting: a caller that asks anyway finds no `code`.
 */
const onAndroid: AppleSignInModule = { constants: {}, getAppleTokenInfo: async () => ({}) };

export const AppleSignIn = isAndroid ? onAndroid : nativeModule('AppleSignIn', onIos);
