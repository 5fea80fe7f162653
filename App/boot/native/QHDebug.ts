import { QHDebug } from 'shell/modules/QHDebug';
import { onNativeEvent } from 'shell/nativeEvents';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { late } from '@/boot/late';
import { IS_TEST_MODE } from '@/constants/testMode';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('NativeModules/QHDebug');

let isOpening = false;
/** The container of the last menu. */
let menuId = '';

const showDeveloperMenu = async () => {
  const { getIsFeatureFlagEnabled } = late.featureFlags;
  if (!IS_TEST_MODE && !getIsFeatureFlagEnabled('DevMenu')) return;
  // Who goes on shaking the phone has it open already.
  if (isOpening || Navigation.isModal(menuId)) return;
  const { DeveloperMenu } = late.screens.ScreenConfigs.DevMenu;
  const containerId = late.navigationSelectors.getTopmostContainerId(getStore().getState());
  isOpening = true;
  try {
    const menu = containerId
      ? Navigation.present(containerId, DeveloperMenu)
      : Navigation.setSingleRoot([DeveloperMenu]);
    menuId = (await menu).containerId;
  } finally {
    isOpening = false;
  }
};

/** Shaking the phone asks for the developer menu. Called once, at start-up. */
export const registerDeveloperMenuListener = () => {
  onNativeEvent(QHDebug.getConstants().showDevMenu, () => {
    showDeveloperMenu().catch((error) => logger.warn('the developer menu did not open', error));
  });
};

export { QHDebug };
