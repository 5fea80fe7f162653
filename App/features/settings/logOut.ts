import { signout } from 'auth-tools/actions';
import { Navigation } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { QHAppLock } from '@/store/appLock';

const logger = createNamedLogger('logOut');

/** The member's screens go at once. The session's flow does the rest as soon as the service has answered. */
export const logOut = async () => {
  Navigation.toast.dismissAll();
  // The clean-up tries it again.
  await QHAppLock.clearAppLockState().catch((error) => logger.error('The app lock was not removed', error));
  await Navigation.setSingleRoot([ScreenConfigs.Shared.GlobalLoader]);
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.SIGN_OUT);
  trackInteraction({ entity_name: 'logout', action: 'navigate' });
  await getStore().dispatch(signout());
};
