export { JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE } from '../core';
export * from '../linkedAccounts/constants';
export * from './bills';
export * from './credit';
export * from './flows';
export * from './portals';
export * from './termsOfService';

// Where a visit comes from

export const Mode = { REDIRECT: 'redirect', EMBED: 'embed', MODAL: 'modal' } as const;
export const AppContext = { MY_QUILLHAVEN: 'my-quillhaven', EXTERNAL: 'external' } as const;
export const Channel = { EMAIL: 'email', MOBILE: 'mobile', WEB: 'web' } as const;
export const Element = {
  DEFAULT: 'default',
  BANNER: 'banner',
  BUTTON: 'button',
  HYPERLINK: 'hyperlink',
  AD_UNIT: 'ad-unit',
  FILTER: 'filter',
  APPLICATION: 'application',
} as const;
export const modalClosedBy = { USER: 'user', APP: 'app', SUCCESS: 'success' } as const;

// Signing in

export const AuthType = { SIGNIN: 'signin', REGISTER: 'register', SUCCESS: 'success' } as const;

/** `QUILLHAVEN` among a member's providers means that they have a password. */
export const AuthProviders = {
  QUILLHAVEN: 'QUILLHAVEN',
  GOOGLE: 'GOOGLE',
  APPLE: 'APPLE',
  CORP_IDP: 'CORP_IDP',
} as const;

export const ThirdPartyAuthFailReasons = {
  REQUIRES_PASSWORD: 'requires_password',
  USER_MUST_SET_PASSWORD: 'user_must_set_password',
  PROVIDER_ID_CONFLICT: 'provider_id_conflict',
  POPUP_CLOSED_BY_USER: 'popup_closed_by_user',
  OTHER: 'other',
} as const;

/** What the fraud check may demand before it lets a change through. */
export const AntiFraudDecision = {
  REQUIRES_PHONE_VERIFICATION: 'REQUIRES_PHONE_VERIFICATION',
  DENY: 'DENY',
} as const;

/** Marks the message by which the site's Apple sign-in page answers the page that opened it. */
export const APPLE_SIGNIN_POST_MESSAGE_SOURCE = 'APPLE_SIGNIN_POST_MESSAGE_SOURCE';

/** What members see, and what requests and day keys hold. */
export const DATE_FORMAT = { AMERICAN: 'MM/DD/YYYY', STANDARD: 'YYYY-MM-DD' } as const;

/** The states, the capital's district and the territories. */
export const stateAbbreviations = (
  'AK AL AR AS AZ CA CO CT DC DE FL FM GA GU HI IA ID IL IN KS KY LA MA MD ME MH MI MN MO MP MS MT ' +
  'NC ND NE NH NJ NM NV NY OH OK OR PA PR PW RI SC SD TN TX UT VA VI VT WA WI WV WY'
).split(' ');
