import { environment } from '@/constants/environment';

/** The page on which the member signs in to a bank. */
export const PLAID_URL_BASE = `${environment.PLAID_LINK_BASE_URL}/link/v2/stable/link.html`;

/** Where a bank with a sign-in page of its own sends the member back to. */
export const PLAID_OAUTH_REDIRECT_URL_BASE = environment.QH_SITE_URL.replace(/\/$/, '');

/** The page reports by opening addresses that begin like this. @public */
export const PLAID_EVENT_SCHEME = 'plaidlink://';
export const SUPPORTED_URL_SCHEMES = ['https://*', `${PLAID_EVENT_SCHEME}*`] as const;

export type PlaidFields = Partial<Record<string, string>>;

/** "https://site.example.evil" only looks like "https://site.example". */
export const isAddressAt = (base: string, url: string) =>
  url.startsWith(base) && /^([/?#]|$)/.test(url.slice(base.length));

/** What the page of Plaid reports with an address of its own scheme; nothing for any other address. */
export const parsePlaidCallback = (url: string) => {
  if (!url.startsWith(PLAID_EVENT_SCHEME)) return undefined;
  const [, host, query] = /^([^/?#]*)[^?#]*\??([^#]*)/.exec(url.slice(PLAID_EVENT_SCHEME.length)) ?? [];
  const fields: PlaidFields = Object.fromEntries(new URLSearchParams(query));
  return { host, fields };
};
