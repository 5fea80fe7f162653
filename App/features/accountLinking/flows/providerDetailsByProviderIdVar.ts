import { makeVar } from '@apollo/client';
import type { LoginForm, Provider } from 'auth-tools/types';

export interface ProviderDetails extends Provider {
  login_form?: LoginForm | null;
  status_code?: string | null;
}

/** The login forms that were fetched since the app started, by the institution's number at Yodlee. */
export const providerDetailsByProviderIdVar = makeVar<Partial<Record<string, ProviderDetails>>>({});
