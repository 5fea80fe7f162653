import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHDeepLink } from '@/boot/native';
import { parse } from '@/sdk/url';
import { clearDeeplink, deferHandlingDeeplink } from '@/store/actions';
import { getTopmostContainerId } from '@/store/selectors/navigation';
import type { RootState } from '@/store/state';
import { maskLink } from './maskLink';
import { routeDeepLink } from './routeDeepLink';

const logger = createNamedLogger('DeepLinks/registerDeepLinks');

/** Until then a link waits in the store; the newest one stays. */
let isReady = false;

/** Once, at the start of the app. */
export const registerDeepLinks = () => QHDeepLink.register({ DEEP_LINK_FIRED: routeOrDeferDeepLink });

export const routeOrDeferDeepLink = ({ uri }: { uri: string }) => {
  if (isReady) {
    logger.info('routeOrDeferDeepLink routing', maskLink(uri));
    routeDeepLink(uri, true);
  } else {
    logger.warn('routeOrDeferDeepLink deferring', maskLink(uri));
    getStore().dispatch(deferHandlingDeeplink(uri));
  }
};

/** The session says when a link may open screens. A link that waited opens at once. */
export const setReadyToRouteDeepLinks = (ready: boolean) => {
  const { dispatch, getState } = getStore();
  isReady = ready && !!getTopmostContainerId(getState());
  if (ready && !isReady) {
    logger.warn(
      'setReadyToRouteDeepLinks called with',
      ready,
      '...but there is no topmostContainerId yet. disabling...',
    );
    return;
  }
  logger.info('setReadyToRouteDeepLinks', ready);
  const uri = getDeferredDeepLink(getState());
  if (!ready || !uri) return;
  logger.info('routeDeferredDeepLink', maskLink(uri));
  dispatch(clearDeeplink());
  routeDeepLink(uri, true);
};

export const getDeferredDeepLink = (state: RootState) => state.deeplinks.uri;

/** The member is on the way to the credit screens, which should then show fresh data. */
export const hasDeferredCreditScoreDeepLink = (state: RootState) =>
  parse(getDeferredDeepLink(state) ?? '')
    .pathname.toLowerCase()
    .startsWith('/credit');
