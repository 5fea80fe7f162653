import { inTime, type RequestOptions } from 'auth-tools/core';
import { AppleSignIn } from '@/boot/native';
import { TRANSACTION_CATEGORY_VERSION } from '@/constants/transactions';
import { getGoogleOAuthToken } from '@/features/session';
import { getApolloClient } from '@/graphql/client';
import { getServiceClients, identityProfilesToInclude } from '@/sdk';

const PATIENCE_MS = 5 * 60_000;

/**
 * For what opens a window of Google or Apple. One that never answers counts as closed by the member, since all ways in are
 * shut while it is open.
 */
const closeInTime =
  <Args extends unknown[], Proof>(open: (...args: Args) => Promise<Proof>) =>
  (...args: Args) => {
    const failure = Object.assign(new Error('The window never answered'), { code: 'SIGN_IN_CANCELLED' });
    return inTime(open(...args), PATIENCE_MS, failure);
  };

/** What every request of the store may use. */
export const createAsyncOptions = (): RequestOptions => {
  const clients = getServiceClients();
  return {
    ...clients,
    identityApp: clients.IdentitySDK.APPS.QUILLHAVEN_MOBILE,
    identityProfilesToInclude,
    getGoogleOAuthToken: closeInTime(getGoogleOAuthToken),
    getAppleTokenInfo: closeInTime(AppleSignIn.getAppleTokenInfo),
    appleSigninClientId: AppleSignIn.constants.CLIENT_ID,
    transactionCategoryVersion: TRANSACTION_CATEGORY_VERSION,
    apolloClient: getApolloClient(),
    shimUDP: true,
  };
};
