import { getActiveFlowId } from 'auth-tools/selectors';
import { onNativeEvent } from 'shell/nativeEvents';
import { Navigation, type ScreenAppearance } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHDebug, QHWebView } from '@/boot/native';
import { IS_TEST_MODE } from '@/constants/testMode';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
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
import { getTopmostContainerId } from '@/store/selectors/navigation';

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
    const isLoader = route === ScreenConfigs.Shared.GlobalLoader.route;
    const isNew = screenId !== lastScreenId && !isLoader;
    if (!isLoader && pendingTrackingCode !== navigationSourceTrackingCode) {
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

let isMenuOpening = false;
/** The container of the last menu. */
let menuId = '';

const showDeveloperMenu = async () => {
  if (!IS_TEST_MODE && !getIsFeatureFlagEnabled('DevMenu')) return;
  // Who goes on shaking the phone has it open already.
  if (isMenuOpening || Navigation.isModal(menuId)) return;
  const { DeveloperMenu } = ScreenConfigs.DevMenu;
  const containerId = getTopmostContainerId(getStore().getState());
  isMenuOpening = true;
  try {
    const menu = containerId
      ? Navigation.present(containerId, DeveloperMenu)
      : Navigation.setSingleRoot([DeveloperMenu]);
    menuId = (await menu).containerId;
  } finally {
    isMenuOpening = false;
  }
};

/** Shaking the phone asks for the developer menu. */
export const registerDeveloperMenu = () => {
  onNativeEvent(QHDebug.getConstants().showDevMenu, () => {
    showDeveloperMenu().catch((error) => logger.warn('the developer menu did not open', error));
  });
};
