import { isAndroid } from 'shell/platform';

/** Where the company and its partners are on the web. A real deployment puts its own names here. */
export const PRODUCTION_DOMAIN = 'quillhaven.example';
const STAGING_DOMAIN = 'quillhaven.test';

export const PRODUCTION_SITE_URL = `https://www.${PRODUCTION_DOMAIN}/`;
export const STAGING_SITE_URL = `https://stage.${STAGING_DOMAIN}/`;
export const SUPPORT_EMAIL = `support@${PRODUCTION_DOMAIN}`;

export const PARTNERS = {
  BILLSHARK: 'https://www.billshark.com',
  DWOLLA: 'https://www.dwolla.com',
  EQUIFAX: 'https://www.equifax.com',
  RADIUS_BANK: 'https://radiusbank.com',
  RADIUS_BANK_ACCOUNTS: 'https://accounts.radiusbank.com',
  TRANSUNION: 'https://www.transunion.com',
} as const;

/** The app's page in the phone's store. */
export const STORE_URL = isAndroid
  ? 'https://play.google.com/store/apps/details?id=com.quillhaven.app'
  : 'itms-apps://itunes.apple.com/us/app/id1000000000?mt=8';

/** The pages that a deep link may open in the web view. */
export const VALID_DEEP_LINK_WEBVIEW_HOSTNAMES: ReadonlySet<string> = new Set(
  [PRODUCTION_DOMAIN, STAGING_DOMAIN].flatMap((domain) => [domain, `www.${domain}`]),
);

/** The company's site under any of its names. */
export const SITE_PREFIX = new RegExp(
  `^https://(www|stage)\\.(${[PRODUCTION_DOMAIN, STAGING_DOMAIN].join('|').replaceAll('.', '\\.')})/`,
);
