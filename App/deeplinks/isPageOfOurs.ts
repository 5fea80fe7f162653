import { parse, VALID_DEEP_LINK_WEBVIEW_HOSTNAMES } from '@/sdk/url';

/** However often it was encoded: each redirect on the way may decode it once more. */
const decode = (text: string): string => {
  const decoded: string[] = [];
  for (const character of text) {
    decoded.push(character);
    // What was decoded may end the code of another one.
    while (decoded.at(-3) === '%' && /^[\da-f]{2}$/i.test(decoded.slice(-2).join(''))) {
      const [, ...code] = decoded.splice(-3);
      decoded.push(String.fromCharCode(Number.parseInt(code.join(''), 16)));
    }
  }
  return decoded.join('');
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
