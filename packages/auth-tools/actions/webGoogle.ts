/**
 * Signs in with Google's `gapi` library and returns the current user's ID token; without a loaded
 * library it rejects with undefined.
 */
interface GoogleAuth {
  signIn(options: { prompt: string }): Promise<unknown>;
  currentUser: { get(): { getAuthResponse(): { id_token: string } } };
}

/** Google's sign-in library of a web page. */
export const getGoogleOAuthTokenFromGapi = async () => {
  const { gapi } = globalThis as { gapi?: { auth2?: { getAuthInstance?(): GoogleAuth } } };
  const google = gapi?.auth2?.getAuthInstance?.();
  if (!google) throw undefined;
  // Makes Google show the account chooser.
  await google.signIn({ prompt: 'select_account' });
  return google.currentUser.get().getAuthResponse().id_token;
};
