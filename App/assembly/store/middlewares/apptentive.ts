/*
 * Tells Apptentive and the support tool who the member is when id, name or e-mail changes, and
 * reports certain actions to Apptentive as events. Events tied to a new screen or a finished
 * authentication wait for a timer; the clicks and the simulation in `ACTION_EVENTS` go out at
 * once. Calls to Apptentive are not awaited, and their failures are just logged.
 */
import { setTUAuthentication, simulateVantageScore, softSignout } from 'auth-tools/actions';
import { isActionOf, watchActions } from 'auth-tools/core';
import { createNamedLogger } from '@/boot/logging';
import { QHApptentive, QHSupport } from '@/boot/native';
import { SCREEN_TRANSITION_DELAY } from '@/constants/durations';
import { EngageEvents } from '@/constants/engageEvents';
import { findEngageEvent } from '@/navigation/findEngageEvent';
import { getDeviceId } from '@/sdk/cookies';
import { clickApplyNow, clickLearnContent, screenTransitioned } from '@/store/actions/plain';
import { getCurrentId, getEmailAddress, getFullName } from '@/store/selectors';
import type { RootState } from '@/store/state';

const logger = createNamedLogger('middleware/apptentive');

const ACTION_EVENTS: Partial<Record<string, EngageEvents>> = {
  [clickApplyNow.getType()]: EngageEvents.ClickApplyNow,
  [clickLearnContent.getType()]: EngageEvents.ClickLearnContent,
  [simulateVantageScore.START_TYPE]: EngageEvents.RunSimulation,
};

const logFailure = (error: unknown) => logger.warn('Apptentive was not told', error);

const engage = (event: string) => void QHApptentive.engage(event).catch(logFailure);
/** A question about the new screen comes when the screen has settled. */
const engageLater = (findEvent: () => string | undefined) =>
  void setTimeout(() => {
    // Looked up when the timer fires. A route without an event gives undefined and sends nothing.
    const event = findEvent();
    if (event) engage(event);
  }, SCREEN_TRANSITION_DELAY);

const introduceMember = (state: RootState) => {
  const id = getCurrentId(state);
  // Without an id both services are cleared, so the last member's details do not stay.
  if (!id) {
    QHApptentive.clearUserInfo().catch(logFailure);
    QHSupport.setIdentity('', '');
    return;
  }

  const [fullName, emailAddress, deviceId] = [getFullName(state), getEmailAddress(state), getDeviceId()];
  // Half an identity is not sent; a later change of e-mail leads here again.
  if (!emailAddress || !deviceId) return;
  QHApptentive.setUserInfo(fullName, emailAddress, id, deviceId).catch(logFailure);
  QHSupport.setIdentity(fullName, emailAddress);
};

/**
 * Checked on each action, so the services are called when one of these values differs and not for
 * every click.
 */
const isSameMember = (before: RootState, after: RootState) =>
  [getCurrentId, getFullName, getEmailAddress].every((select) => select(before) === select(after));

/** Tells the service that asks members for feedback who they are and what they do, and our support who they are. */
export const apptentiveMiddleware = watchActions(({ action, before, after }) => {
  // A session may have run out while the app was closed.
  if (!isSameMember(before, after) || action.type === softSignout.getType()) introduceMember(after);

  if (action.type === setTUAuthentication.SUCCESS_TYPE) engageLater(() => EngageEvents.TuAuthSuccess);
  if (isActionOf(screenTransitioned, action)) engageLater(() => findEngageEvent(action.payload.route));
  const event = ACTION_EVENTS[action.type];
  if (event) engage(event);
});
