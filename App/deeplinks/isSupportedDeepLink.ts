import { getStore } from '@/boot/getStore';
import { getMigratedDeepLinkUri } from './getMigratedDeepLinkUri';
import { parseDeepLink } from './parseDeepLink';
import { validateDeepLink } from './routeDeepLink';

/** Is this a link into the app that the member can follow now? Asking shows no alert. */
export const isSupportedDeepLink = (uri: string) =>
  uri.startsWith('quillhaven-app') &&
  validateDeepLink(parseDeepLink(getMigratedDeepLinkUri(uri, getStore().getState())));
