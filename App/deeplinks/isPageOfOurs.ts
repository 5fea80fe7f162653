import { parse, VALID_DEEP_LINK_WEBVIEW_HOSTNAMES } from '@/sdk/url';

/** However often it was encoded: each redirect on the way may decode it once more. */
const decode = (text: string): string => {
  const decoded = text.replace(/%(?:25)*([\da-f]{2})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));
  return decoded === text ? text : decode(decoded);
};

/**
 * Does an address name, or lead to, the page of our site that signs in whoever its token belongs to? The app's session
 * would then be theirs.
 */
export const leadsToSignIn = (url: string) => /token-signin/i.test(decode(url).replace(/[\t\r\n]/g, ''));

/** Is this a page of our own site? Only those open inside the app for a link that may come from anybody. */
export const isPageOfOurs = (url: unknown) => {
  const { protocol, host, href } = parse(String(url));
  return protocol === 'https:' && VALID_DEEP_LINK_WEBVIEW_HOSTNAMES.has(host) && !leadsToSignIn(href);
};
