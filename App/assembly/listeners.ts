import { getActiveFlowId } from 'auth-tools/selectors';
import { Navigation, type ScreenAppearance } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHWebView } from '@/boot/native';
import { getMainTabs } from '@/navigation/getMainTabs';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import {
  dismissModal,
  receivedInternalWebViewEvent,
  rootSettled,
  screenTransitioned,
  screenTransitionedToHome,
  screenTransitionedToPresentation,
  showModal,
  tabBarVisibilityChanged,
} from '@/store/actions';

const logger = createNamedLogger('boot/listeners');

const PERSONAL_IN_ACTIVATION = ['birthdate', 'address', 'previousAddress', 'initialFormData'];

/** Every middleware sees an action, and so does the debugging client. */
const withoutPersonalData = (event: ScreenAppearance) => {
  const personal = ['fullSSN', ...(event.route?.includes('tu-activation') ? PERSONAL_IN_ACTIVATION : [])];
  return Object.fromEntries(Object.entries(event).filter(([name]) => !personal.includes(name)));
};

/** Tells the store what the navigation layer shows. */
export const registerListeners = () => {
  const { dispatch, getState } = getStore();
  let lastScreenId: string | undefined;
  /** Goes to the first screen that appears after the member switched tabs by hand, for that one visit. */
  let pendingTrackingCode: string | undefined;

  Navigation.onScreenDidAppear((event) => {
    const { screenId, route = '', navigationSourceTrackingCode } = event;
    const isNew = screenId !== lastScreenId && route !== ScreenConfigs.Shared.GlobalLoader.route;
    if (isNew && pendingTrackingCode !== navigationSourceTrackingCode) {
      Navigation.updateScreenPassProps(screenId, { navigationSourceTrackingCode: pendingTrackingCode }).catch((error) =>
        logger.warn('a screen does not know from where the member came', error),
      );
    }
    lastScreenId = screenId;
    pendingTrackingCode = undefined;
    if (!isNew) return;

    dispatch(
      screenTransitioned(route, { ...withoutPersonalData(event), flowId: getActiveFlowId(getState().identity) }),
    );
    if (route === ScreenConfigs.MemberHome.Home.route) dispatch(screenTransitionedToHome());
    else if (route === ScreenConfigs.Onboarding.Presentation.route) dispatch(screenTransitionedToPresentation());
  });
  Navigation.onModalPresented(() => dispatch(showModal()));
  Navigation.onModalDismissed(() => dispatch(dismissModal()));
  Navigation.onTabBarVisibilityChanged(({ visible }) => dispatch(tabBarVisibilityChanged(visible)));
  Navigation.onRootSettled(({ type }) => dispatch(rootSettled(type)));
  Navigation.addListener('TAB_SWITCHED_MANUALLY', ({ tabIndex }) => {
    pendingTrackingCode = getMainTabs()[tabIndex]?.navigationSourceTrackingCode;
  });
};

/** Hands the member's actions on embedded pages to the store. */
export const registerWebViewEvents = () => {
  QHWebView.onInternalUserEvent((event) => {
    if (event?.eventName) getStore().dispatch(receivedInternalWebViewEvent(event.eventName, event.eventValues));
  });
};
