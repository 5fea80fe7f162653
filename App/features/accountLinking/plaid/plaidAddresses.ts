import { PLAID_EVENT_SCHEME } from '@/constants/plaid';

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
