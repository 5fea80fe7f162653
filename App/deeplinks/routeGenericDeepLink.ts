import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Buttons, switchToTabOrPushToContainer } from '@/navigation';
import { isInFront } from '@/navigation/isInFront';
import { getScreenConfig } from '@/navigation/screenConfigs';
import { staysAsLinked } from './deepLinkConfigs';
import { type DeepLink, getDeepLinkRoute } from './parseDeepLink';

const logger = createNamedLogger('DeepLinks/routeGenericDeepLink');

/** Opens the screen that the link names; false when there is none. */
export const routeGenericDeepLink = (deepLink: DeepLink, containerId: string) => {
  const registered = getScreenConfig(getDeepLinkRoute(deepLink));
  if (!registered) return false;

  // What a link could name and doesn't counts, too: all transactions are another screen than those of a category.
  const unnamed = Object.fromEntries(
    Object.keys(deepLink.config.deepLinkPropTypes ?? {}).map((name) => [name, undefined]),
  );
  const config = { ...registered, passProps: { ...unnamed, ...registered.passProps, ...deepLink.props } };
  if (config.topBar?.rightButton?.id === Buttons.closeButton.id) {
    if (isInFront(config)) return true;
    Navigation.present(containerId, config).catch((error) => logger.error('could not present a screen', error));
  } else {
    switchToTabOrPushToContainer(containerId, config, undefined, { beginsAnew: !staysAsLinked(deepLink.config) });
  }
  return true;
};
