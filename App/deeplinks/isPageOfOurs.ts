import { parse, VALID_DEEP_LINK_WEBVIEW_HOSTNAMES } from '@/sdk/url';

/** Is this a page of our own site? Only those open inside the app for a link that may come from anybody. */
export const isPageOfOurs = (url: unknown) => {
  const { protocol, host } = parse(String(url));
  return protocol === 'https:' && VALID_DEEP_LINK_WEBVIEW_HOSTNAMES.has(host);
};
