import type { RequestOptions } from 'auth-tools/core';
import { AppleSignIn } from '@/boot/native';
import { TRANSACTION_CATEGORY_VERSION } from '@/constants/transactions';
import { getGoogleOAuthToken } from '@/features/session';
import { getApolloClient } from '@/graphql/client';
import { getServiceClients, identityProfilesToInclude } from '@/sdk';
import { closeInTime } from './closeInTime';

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
