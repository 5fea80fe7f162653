import { Navigation, ReplaceType, type ScreenConfigRecord, type TabConfig } from 'shell/navigation';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { getMainTabs } from './getMainTabs';
import { isInFront } from './isInFront';
import { withBackButton } from './withBackButton';

const logger = createNamedLogger('navigation/switchToTab');
const logFailure = (error: unknown) => logger.error('could not open a screen', error);

/** Index of the tab that begins with this screen, or -1. */
export const findTabIndex = (
  tabs: readonly Pick<TabConfig, 'screen'>[] | null | undefined,
  target: string | ScreenConfigRecord,
) => {
  const route = typeof target === 'string' ? target : target?.route;
  if (!route) throw new Error('findTabIndex: invalid params');
  return tabs?.findIndex(({ screen }) => screen.route === route) ?? -1;
};

/** Does nothing when the screen is no main tab's. The container isn't needed: there is one bar of tabs. */
export const switchToTab = (_containerId: string, screenConfig: ScreenConfigRecord, popToRoot = false) => {
  const index = findTabIndex(getMainTabs(), screenConfig);
  if (index === -1) return;
  // The tab keeps its properties. What a link once asked for is not asked for again.
  const passProps = { currentSegmentKey: undefined, ...screenConfig.passProps, lastSwitchToTabTimestamp: Date.now() };
  Navigation.switchToTab({ index, popToRoot }, passProps).catch(logFailure);
};

export const switchToTabAndPopToRoot = (containerId: string, screenConfig: ScreenConfigRecord) =>
  switchToTab(containerId, screenConfig, true);

/**
 * Over a modal a tab's screen opens like any other: the tabs lie below, and what the member has begun in the modal is
 * theirs to end. One that is in front already stays, or `beginsAnew`. `navigationSourceImpressionId` is the impression of
 * what the member pressed.
 */
export const switchToTabOrPushToContainer = (
  containerId: string,
  screenConfig: ScreenConfigRecord,
  navigationSourceImpressionId: string | null = null,
  { beginsAnew = false } = {},
) => {
  if (navigationSourceImpressionId) analytics.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
  const isTab = findTabIndex(getMainTabs(), screenConfig) !== -1;
  if (isTab && !Navigation.isModal(containerId)) switchToTabAndPopToRoot(containerId, screenConfig);
  else if (!isInFront(screenConfig)) Navigation.push(containerId, withBackButton(screenConfig)).catch(logFailure);
  else if (beginsAnew)
    Navigation.replace(containerId, withBackButton(screenConfig), { type: ReplaceType.Top }).catch(logFailure);
};
