import type { ApolloClient, NormalizedCacheObject } from '@apollo/client';
import type { ServiceClients } from '@/sdk';

/** What a tap on "Continue with Apple" brings back; empty where Apple sign-in isn't offered. */
interface AppleTokenInfo {
  code?: string;
  nonce?: string;
  redirect_uri?: string;
  user?: { email?: string; name?: { firstName?: string; lastName?: string } };
}

/** Everything a request may use, handed to it by the store. */
export interface RequestOptions extends ServiceClients {
  identityApp: string;
  identityProfilesToInclude: readonly string[];
  /** The silent way while a password is in use, the account picker otherwise. */
  getGoogleOAuthToken(options?: { usingPassword?: boolean }): Promise<string>;
  getAppleTokenInfo(options?: { usingPassword?: boolean; email?: string; code?: string }): Promise<AppleTokenInfo>;
  appleSigninClientId?: string;
  transactionCategoryVersion: number;
  apolloClient: ApolloClient<NormalizedCacheObject>;
  shimUDP: boolean;
}
