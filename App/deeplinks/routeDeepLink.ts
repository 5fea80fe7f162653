/*
 * Takes a link from its uri to an open screen or a started flow. routeDeepLink migrates and parses
 * the uri, validates it, and then offers it to the custom routing and after that to the generic
 * one; the first that accepts it wins. validateDeepLink opens nothing, so it can also be asked on
 * its own whether a link would pass. Reported failures meet in handleDeepLinkError, which tracks,
 * logs and shows an alert.
 */
import { Navigation } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { getScreenConfig } from '@/navigation/screenConfigs';
import { DEEP_LINK_CONFIGS } from './deepLinkConfigs';
import { getMigratedDeepLinkUri } from './getMigratedDeepLinkUri';
import { isPageOfOurs } from './isPageOfOurs';
import { maskLink } from './maskLink';
import { type DeepLink, getDeepLinkRoute, parseDeepLink } from './parseDeepLink';
import { routeCustomDeepLink } from './routeCustomDeepLink';
import { routeGenericDeepLink } from './routeGenericDeepLink';
import { CustomDeepLinkRoute, DeepLinkErrorType } from './vocabulary';

interface DeepLinkFailure {
  deepLink: DeepLink;
  errorType: DeepLinkErrorType;
  /** Which property is wrong. */
  error?: string;
}

const logger = createNamedLogger('DeepLinks/routeDeepLink');

/**
 * Opens what a link names; false when it can't, which the member has then been told. A link that the phone handed over
 * may come from anybody.
 */
export const routeDeepLink = (uri: string, isFromOutside = false): boolean => {
  const state = getStore().getState();
  const containerId = Navigation.getFrontContainerId();
  const deepLink = parseDeepLink(getMigratedDeepLinkUri(uri, state));
  // A link without a path has no screen to open, and without a front container there is nowhere to
  // open one. Both end here with false and no alert.
  if (!containerId || !deepLink?.routeName) return false;
  if (!validateDeepLink(deepLink, handleDeepLinkError)) return false;
  if (isFromOutside && opensForeignPage(deepLink)) {
    handleDeepLinkError({ deepLink, errorType: DeepLinkErrorType.InvalidProps, error: '"url" is no page of ours' });
    return false;
  }

  const { navigation_source_impression_id: impressionId } = deepLink.props;
  // parseDeepLink passes this id along whatever the screen declares, so its type is tested here.
  // It is set before routing, so that it is already pending when the screen opens.
  if (impressionId && typeof impressionId === 'string') analytics.setPendingNavigationSourceImpressionId(impressionId);

  // The order matters: a link that starts a flow must not open a screen as well, so generic
  // routing runs only after a false. Unknown is for links that pass validation but that neither
  // accepts, such as "transferList" if it has no registered screen.
  if (!routeCustomDeepLink(deepLink, containerId) && !routeGenericDeepLink(deepLink, containerId)) {
    handleDeepLinkError({ deepLink, errorType: DeepLinkErrorType.Unknown });
    return false;
  }
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.FOLLOWED_DEEP_LINK, { deepLink: maskLink(deepLink.uri) });
  return true;
};

/** Inside the app any page passes for one of ours. Developers may try others. */
const opensForeignPage = ({ config, props }: DeepLink) =>
  config === DEEP_LINK_CONFIGS.webviewscreen && !isPageOfOurs(props.url) && !getIsFeatureFlagEnabled('DevMenu');

/** Can this member follow the link now? Without a handler nobody hears of it. */
export const validateDeepLink = (
  deepLink: DeepLink | undefined,
  onError?: (failure: DeepLinkFailure) => void,
): boolean => {
  if (!deepLink) return false;
  const failure = findFailure(deepLink);
  // Spreading the failure adds errorType and, for a bad property, the error text.
  if (failure) onError?.({ deepLink, ...failure });
  return !failure;
};

const findFailure = (deepLink: DeepLink): Omit<DeepLinkFailure, 'deepLink'> | undefined => {
  const { screenKey, config, props } = deepLink;
  const screenConfig = getScreenConfig(getDeepLinkRoute(deepLink));
  // Custom links are matched by the key as written, while the screen above is looked up by its
  // route, after aliases and lower-casing.
  const isCustom = Object.values<string>(CustomDeepLinkRoute).includes(screenKey);
  if (!screenConfig && !isCustom) return { errorType: DeepLinkErrorType.UnsupportedPath };
  if (screenConfig?.disableGenericDeepLinkRouting) return { errorType: DeepLinkErrorType.Blocklisted };

  for (const [name, check] of Object.entries(config.deepLinkPropTypes ?? {})) {
    // A check returns a text when something is wrong. Absent properties are checked too, as
    // undefined, so a required one can be refused. The first problem ends the search.
    const problem = check(props[name]);
    if (problem) return { errorType: DeepLinkErrorType.InvalidProps, error: `"${name}" ${problem}` };
  }
  // Eligibility comes last, so a malformed link is reported as such even to a member who isn't
  // eligible.
  if (config.isEligible && !config.isEligible(getStore().getState())) {
    return { errorType: DeepLinkErrorType.Ineligible };
  }
};

const handleDeepLinkError = ({ deepLink, errorType, error }: DeepLinkFailure) => {
  // Masked once here, so that the event and the log both get the masked form.
  const uri = maskLink(deepLink.uri);
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.FOLLOWED_DEEP_LINK, { deepLink: uri, errorType });
  logger.error('Error following deep link', { errorType, deepLink: uri, error }, { shouldTrackAnalytics: false });
  openAlert({
    type: ALERT_TYPE.DEEP_LINK_ROUTING_ERROR,
    title: t('errorMessageNonrecoverable'),
    buttons: [{ text: t('ok') }],
  });
};
