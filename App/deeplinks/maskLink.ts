import { redactUrl } from '@/sdk/url';

/** A link as events and logs may hold it: the link to confirm an e-mail address carries a token. */
export const maskLink = (uri: string) => (/token/i.test(uri) ? redactUrl(uri) : uri);
