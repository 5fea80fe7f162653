export {
  DEEP_LINK_CONFIGS,
  type DeepLinkConfig,
  formatGenericDeepLink,
  GENERIC_DEEP_LINKABLE_SCREEN_KEYS,
  SCREEN_KEYS_BY_ALIAS,
} from './deepLinkConfigs';
export { getMigratedDeepLinkUri } from './getMigratedDeepLinkUri';
export { type DeepLink, parseDeepLink } from './parseDeepLink';
export {
  getDeferredDeepLink,
  hasDeferredCreditScoreDeepLink,
  registerDeepLinks,
  routeOrDeferDeepLink,
  setReadyToRouteDeepLinks,
} from './registerDeepLinks';
export { routeDeepLink, validateDeepLink } from './routeDeepLink';
export { CustomDeepLinkRoute, DeepLinkErrorType } from './vocabulary';
