/*
 * Plays Google's account list with a dialog. The choice is kept in `chosen`, in memory alone:
 * `signIn` sets it, `signInSilently` reads it and `signOut` clears it. After a restart of the
 * script, a silent sign-in therefore rejects until the member has chosen again.
 */
import { askDialog } from '../dialogs/dialogs';
import { nativeModule } from '../nativeModule';

interface GoogleAccount {
  identityToken: string;
}

interface QHGoogleSignInModule {
  signIn(): Promise<GoogleAccount>;
  /** The account of the last sign-in, without asking. */
  signInSilently(): Promise<GoogleAccount>;
  signOut(): Promise<void>;
}

/** The sandbox takes "google:" and an e-mail address for the proof that the account is theirs. */
const ACCOUNTS = ['google@quillhaven.test', 'sam@quillhaven.test', 'first-visit@quillhaven.test'];

let chosen: GoogleAccount | undefined;

export const QHGoogleSignIn = nativeModule<QHGoogleSignInModule>('QHGoogleSignIn', {
  async signIn() {
    const email = await askDialog<string | null>({
      icon: 'person',
      title: 'Choose an account',
      message: 'to continue to Quillhaven',
      buttons: [
        ...ACCOUNTS.map((account) => ({ label: account, answer: account })),
        { label: 'Cancel', answer: null, style: 'cancel' },
      ],
      dismissAnswer: null,
    });
    // Null comes from Cancel as well as from a dismissed dialog. Throwing before `chosen` is set
    // keeps an account that was picked earlier.
    if (!email) throw Object.assign(new Error('The member closed the account list'), { code: 'SIGN_IN_CANCELLED' });
    chosen = { identityToken: `google:${email}` };
    return chosen;
  },
  async signInSilently() {
    // A different code from the one for a closed list: here the member hasn't been asked at all.
    if (!chosen) throw Object.assign(new Error('No account was chosen before'), { code: 'SIGN_IN_REQUIRED' });
    return chosen;
  },
  async signOut() {
    chosen = undefined;
  },
});
