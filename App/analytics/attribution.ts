/*
 * Watches store actions and turns some of them into native calls. The identity before an action is
 * compared with the one after it, and a changed id or email goes to `QHCore`. Then `reportMoment`
 * picks out registrations, credit reports and events of embedded pages, and hands them to
 * `trackAppsFlyerEvent`. The middleware waits for none of these calls, so each handles its own
 * rejection.
 */
import { authenticateWithApple, authenticateWithGoogle, register, setTUAuthentication } from 'auth-tools/actions';
import { type Action, type RequestMeta, watchActions } from 'auth-tools/core';
import { isCreditReport } from 'auth-tools/reducers/isCreditReport';
import { getAge } from 'auth-tools/selectors';
import { platformName } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { QHAppsFlyer, QHCore } from '@/boot/native';
import { EXCELLENT } from '@/constants/credit';
import { getDeviceId } from '@/sdk/cookies';
import { receivedInternalWebViewEvent } from '@/store/actions/plain';
import { getCreditScoreCategory } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { isNewMember } from './isNewMember';

export const APPSFLYER_EVENTS = {
  REGISTER: 'register',
  ACTIVATED_FIRST_FEATURE: 'activation_any',
  ACTIVATED_SECOND_FEATURE: 'activation_second_feature',
  ACTIVATED_THIRD_FEATURE: 'activation_third_feature',
  ACTIVATED_CREDIT_SCORE: 'activation_credit_score',
  ACTIVATED_YODLEE: 'activation_yodlee',
  ACTIVATION_ACCOUNT_LINKING: 'activation_account_linking',
  LINKED_YODLEE_ACCOUNT: 'activation_yodlee_connected',
} as const;

type Values = Readonly<Record<string, unknown>>;

const logger = createNamedLogger('middleware/appsflyer');

/**
 * A number such as 7, or a missing value, passes through unchanged.
 */
const inLowerCase = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : value);

/** Tells the attribution service what a campaign has brought. Never fails. */
export const trackAppsFlyerEvent = async (
  eventName: string,
  contentType?: unknown,
  contentId?: unknown,
  eventValues?: Values,
) => {
  // `eventValues` comes last, so a content field in it would replace the lowercased one.
  const values = {
    af_content_type: inLowerCase(contentType),
    af_content_id: inLowerCase(contentId),
    ...eventValues,
  };
  logger.log(`trackAppsFlyerEvent '${eventName}'`, values);
  try {
    // Without `await` a rejected promise would slip past this `catch`, and `reportMoment` does not
    // handle it.
    await QHAppsFlyer.trackEvent(eventName, values);
  } catch (error) {
    logger.error('QHAppsFlyer.trackEvent failed!', error);
  }
};

/** "30-34" */
const creditScoreAgeBucketFor = (age?: number | string | null) => {
  // An age of 0 or an empty string counts as unknown too.
  if (!age) return 'unknown';
  const years = Number(age);
  if (years < 20) return '<20';
  if (years >= 70) return '>70';
  // Rounds down to a multiple of five: 33 - 3 = 30 gives '30-34'. The last such band is '65-69',
  // as 70 itself has already returned '>70'.
  const start = years - (years % 5);
  return `${start}-${start + 4}`;
};

const reportMoment = ({ type, payload, meta }: Action, state: RootState) => {
  const platform = `mobile_${platformName}`;
  const registered = (contentType: string) => trackAppsFlyerEvent(APPSFLYER_EVENTS.REGISTER, contentType, platform);

  switch (type) {
    case register.SUCCESS_TYPE:
      return registered('email');
    case authenticateWithGoogle.SUCCESS_TYPE:
      // This success alone does not prove a registration, so `isNewMember` decides, here and for
      // Apple; `register` needs no such check.
      return isNewMember(state, meta as Partial<RequestMeta>) && registered('google');
    case authenticateWithApple.SUCCESS_TYPE:
      return isNewMember(state, meta as Partial<RequestMeta>) && registered('apple');
    case setTUAuthentication.SUCCESS_TYPE: {
      // Before the report come further questions, or a refusal.
      if (!isCreditReport(payload)) return;
      const category = getCreditScoreCategory(state) ?? EXCELLENT;
      return trackAppsFlyerEvent(
        APPSFLYER_EVENTS.ACTIVATED_CREDIT_SCORE,
        category,
        creditScoreAgeBucketFor(getAge(state.identity)),
      );
    }
    case receivedInternalWebViewEvent.getType(): {
      const { eventName, eventValues = {} } = payload as ReturnType<typeof receivedInternalWebViewEvent>['payload'];
      // The content fields are taken out so that the spread in `trackAppsFlyerEvent` cannot undo
      // their lowercasing: 'Card' arrives as 'card'.
      const { af_content_type, af_content_id, ...values } = eventValues;
      return eventName && trackAppsFlyerEvent(eventName, af_content_type, af_content_id, values);
    }
  }
};

/** Tells the phone who is signed in, and the attribution service of registrations and activations. */
export const attributionMiddleware = watchActions(({ action, before, after }) => {
  const { id, email } = after.identity.current;
  // Other changes to the identity, such as a new profile, cause no call.
  if (id !== before.identity.current.id || email !== before.identity.current.email) {
    QHCore.setUserInfo(id ?? '', getDeviceId(), email ?? '').catch((error) =>
      logger.error('the phone was not told who is signed in', error),
    );
  }
  // Catches only what is thrown while the action is being examined, for example by a selector.
  try {
    reportMoment(action, after);
  } catch (error) {
    logger.error('appsflyer-middleware', error);
  }
});
