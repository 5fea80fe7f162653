/*
 * Puts a switch in front of the native feedback module. Each method wraps its native call in a
 * function and gives it to `whenEnabled`, which asks the upper layers at that moment whether to
 * run it.
 */
import { QHApptentive as native } from 'shell/modules/QHApptentive';
import { getUpperLayers } from '@/boot/upperLayers';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('QHApptentive');

const whenEnabled = (name: string, call: () => Promise<boolean>): Promise<boolean> => {
  // Until the upper layers are provided the answer is undefined, which counts as switched off.
  if (getUpperLayers()?.isApptentiveEnabled()) {
    logger.info(`${name}() called`);
    return call();
  }
  logger.info(`${name}() not called because Apptentive is disabled`);
  return Promise.resolve(false);
};

/** In-app feedback. Everything resolves false while it is switched off. */
export const QHApptentive = {
  engage: (eventName: string) => whenEnabled('engage', () => native.engage(eventName)),
  setUserInfo: (fullName: string, emailAddress: string, identityId: string, deviceId: string) =>
    whenEnabled('setUserInfo', () => native.setUserInfo(fullName, emailAddress, identityId, deviceId)),
  clearUserInfo: () => whenEnabled('clearUserInfo', () => native.clearUserInfo()),
};
