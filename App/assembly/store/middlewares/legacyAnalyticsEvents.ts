/*
 * Turns store actions into analytics events by looking up a handler under the action's type. `on`
 * and `onFailure` fill the map while the module loads, and the middleware at the end hands the
 * matching handler the payload, the request's `meta` and the state before and after the action.
 * The map holds one handler for each type, so registering a type again replaces the earlier
 * handler without a word.
 */
import {
  authenticateWithApple,
  authenticateWithGoogle,
  createTUCustomer,
  loginToProvider,
  register,
  setTUAuthentication,
  signin,
  updatePassword,
} from 'auth-tools/actions';
import { type Action, type AsyncActionNames, type RequestMeta, watchActions } from 'auth-tools/core';
import { type AmplitudeEventConfig, LEGACY_AMPLITUDE_EVENT_CONFIGS as events } from '@/analytics/events';
import { isNewMember } from '@/analytics/isNewMember';
import { describeFailure } from '@/analytics/legacy/describeFailure';
import { trackFlexEvent } from '@/analytics/legacy/trackFlexEvent';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy/trackLegacyAmplitudeEvent';
import { trackLegacyPageView } from '@/analytics/legacy/trackLegacyPageView';
import { createNamedLogger } from '@/boot/logging';
import { QHNotification } from '@/boot/native';
import { LEGACY_APP_URL_PREFIX } from '@/constants/analytics';
import { AUTHENTICATION_PROVIDERS, LEGACY_AUTH_TYPES } from '@/constants/session';
import { getScreenConfig } from '@/navigation/screenConfigs';
import { addParamsToUrl } from '@/sdk/url';
import * as actions from '@/store/actions/plain';
import type { RootState } from '@/store/state';

interface Step {
  meta?: Partial<RequestMeta>;
  before: RootState;
  after: RootState;
}

const logger = createNamedLogger('middleware/legacy-analytics');

/**
 * Handlers with different payloads share this map, hence `never`. The types are checked where `on`
 * ties a handler to its creator; the lookup has to cast.
 */
const handlers = new Map<string, (payload: never, step: Step) => void>();

const on = <Payload>(
  creator: { (...args: never[]): Action<Payload>; getType(): string },
  handle: (payload: Payload, step: Step) => void,
) => handlers.set(creator.getType(), handle);

/**
 * `getEvent` runs when the request fails, not at registration. What `describeFailure` finds in the
 * response wins over `props` of the same name.
 */
const onFailure = ({ FAIL_TYPE }: AsyncActionNames, getEvent: () => AmplitudeEventConfig, props?: object) =>
  handlers.set(FAIL_TYPE, (_payload, { meta }) =>
    trackLegacyAmplitudeEvent(getEvent(), { ...props, ...describeFailure(meta?.resp) }),
  );

on(actions.screenTransitioned, ({ route, screenMetadata }, { before, after }) => {
  const { routeOverride, originFeedCardId } = screenMetadata;
  const url = `${LEGACY_APP_URL_PREFIX}${routeOverride || route}`;
  // The time on the previous screen runs from the timestamp before this action to the one after
  // it: 10000 and 14500 give 4.5. If either is missing, as at a first transition, the event
  // carries null.
  const { currentRoute: prevRoute, lastTransitionTimestamp: shownAt } = before.navigation;
  const { lastTransitionTimestamp: leftAt } = after.navigation;
  const analytics = getScreenConfig(route)?.legacyAnalytics;
  const eventData = {
    prevRoute,
    /** In seconds. */
    timePrevRouteShown: shownAt && leftAt ? (leftAt - shownAt) / 1000 : null,
    ...analytics?.getAmplitudeEventDetails?.(after, screenMetadata),
  };
  // Every transition counts as a page view, but an event of its own needs `legacyAnalytics` in the
  // screen's config.
  trackLegacyPageView(addParamsToUrl(url, { qh_feed_referrer_id: originFeedCardId }), eventData);
  if (analytics) trackLegacyAmplitudeEvent(analytics.amplitudeEventConfig, eventData);
});

const EMAIL = { authType: LEGACY_AUTH_TYPES.EMAIL, authProvider: AUTHENTICATION_PROVIDERS.QUILLHAVEN };
const GOOGLE = { authType: LEGACY_AUTH_TYPES.GOOGLE, authProvider: AUTHENTICATION_PROVIDERS.GOOGLE };
const APPLE = { authType: LEGACY_AUTH_TYPES.APPLE, authProvider: AUTHENTICATION_PROVIDERS.APPLE };

on(register.success, () => trackLegacyAmplitudeEvent(events.AUTH.REGISTER, EMAIL));
on(signin.success, () => trackLegacyAmplitudeEvent(events.AUTH.SIGN_IN, EMAIL));
for (const [{ success }, account] of [
  [authenticateWithGoogle, GOOGLE],
  [authenticateWithApple, APPLE],
] as const) {
  // One action serves both newcomers and returning members here, unlike `register` and `signin`,
  // so the state after it has to tell them apart.
  on(success, (_identity, { after, meta }) =>
    trackLegacyAmplitudeEvent(isNewMember(after, meta) ? events.AUTH.REGISTER : events.AUTH.SIGN_IN, account),
  );
}
onFailure(register, () => events.AUTH.ERROR, EMAIL);
onFailure(signin, () => events.AUTH.ERROR, EMAIL);
onFailure(authenticateWithGoogle, () => events.AUTH.ERROR, GOOGLE);
onFailure(authenticateWithApple, () => events.AUTH.ERROR, APPLE);

on(updatePassword.start, () => trackLegacyAmplitudeEvent(events.AUTH.CHANGE_PASSWORD.START));
onFailure(updatePassword, () => events.AUTH.CHANGE_PASSWORD.ERROR);

onFailure(createTUCustomer, () => events.CREDIT_SCORE.ONBOARDING.ERROR);
onFailure(setTUAuthentication, () => events.CREDIT_SCORE.ONBOARDING.ERROR);
onFailure(loginToProvider, () => events.YODLEE.ONBOARDING.ERROR);

on(actions.pushDeviceRegistered, () => {
  // The answer comes after the middleware's `try` block has been left, so a rejection needs its
  // own `catch`.
  QHNotification.getOSPushNotificationState()
    .then((permission) =>
      trackLegacyAmplitudeEvent(events.NOTIFICATIONS.PERMISSION_CHANGED, {
        appHasPushPermission: permission === 'authorized',
      }),
    )
    .catch((error) => logger.error('NotificationPermissionPromptContainer.onRegister', error));
});

on(actions.clickLearnContent, ({ articleUrl }) =>
  trackLegacyAmplitudeEvent(events.CONTENT.TAP_ARTICLE, { articleUrl }),
);
// The card's id is a string or number in the store's data, but the event carries it as a number.
on(actions.clickApplyNow, ({ cardData: { card, intention, creditScoreCategory, isStale } }) =>
  trackLegacyAmplitudeEvent(events.CREDIT_CARDS.APPLY_NOW, {
    cardId: Number(card.id),
    cardSlug: card.slug,
    cardName: card.name,
    cardCategory: intention,
    creditScoreCategory,
    isStale,
  }),
);
// Uses the analytics state as it was before this action.
on(actions.trackFlexEvent, (event, { before }) => trackFlexEvent(event, before.analytics));

/** Makes events of what happens in the store, so that screens and requests needn't. */
export const legacyAnalyticsEventMiddleware = watchActions(({ action, before, after }) => {
  // An event that can't be made is logged and goes no further, so a mistake in a handler doesn't
  // reach the code that dispatched the action. Types without a handler pass by.
  try {
    const meta = action.meta as Step['meta'];
    handlers.get(action.type)?.(action.payload as never, { meta, before, after });
  } catch (error) {
    logger.error(`no event was made of "${action.type}"`, error, { shouldTrackAnalytics: false });
  }
});
