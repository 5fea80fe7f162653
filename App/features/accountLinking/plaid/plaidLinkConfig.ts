/*
 * Builds the settings of a link session and writes them into the address of Plaid's page. The
 * object stays available apart from the address, because the token and products are sent to the
 * back end again after a link.
 */
import { addParamsToUrl } from '@/sdk/url';
import { PLAID_URL_BASE } from './plaidAddresses';
import type { PlaidEnvironment } from './plaidEnvironments';

/** With Plaid's id of an `institution` the page begins at that one. */
export const generatePlaidLinkConfig = (
  { name, clientName, webhookUrl }: PlaidEnvironment,
  withIAV: boolean | undefined,
  token: string,
  institution?: string | null,
) => ({
  apiVersion: 'v2',
  token,
  clientName,
  env: name,
  product: withIAV ? ['auth', 'identity', 'transactions'] : ['transactions'],
  webhook: webhookUrl,
  institution,
  isMobile: true,
  isWebview: true,
});

export type PlaidLinkConfig = ReturnType<typeof generatePlaidLinkConfig>;

/**
 * The joined text follows the spread and replaces the array, so three products become
 * "auth,identity,transactions".
 */
export const generatePlaidLinkUri = (config: PlaidLinkConfig & { receivedRedirectUri?: string }) =>
  addParamsToUrl(PLAID_URL_BASE, { ...config, product: config.product.join(',') });
