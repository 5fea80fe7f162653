import { lruMemoize } from 'reselect';
import { redactUrl } from '@/sdk/url';

/**
 * A link as events and logs may hold it: the link to confirm an e-mail address carries a token. Several of them tell of
 * the same link, which may be long.
 */
export const maskLink = lruMemoize((uri: string) => (/token/i.test(uri) ? redactUrl(uri) : uri));
