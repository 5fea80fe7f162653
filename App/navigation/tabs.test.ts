/*
 * Checks the tab bar and the ways to reach a tab: which tabs there are, where the menu button
 * sits, when a screen is switched to or pushed, and which properties a tab gets. Navigation is a
 * fake, so the expectations are about the calls it received.
 */
import { Navigation, type RootDescription } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { ScreenConfigs, setRoot, switchToTab, switchToTabOrPushToContainer, Tabs } from '.';
import { getMainTabs } from './getMainTabs';

fakeNavigation();
// The clock stands at 1000, so every `lastSwitchToTabTimestamp` taken from `Date.now()` can be
// compared exactly.
jest.useFakeTimers({ now: 1000 });

it('gives the member five tabs with the menu in their top bars', () => {
  const tabs = getMainTabs();
  expect(tabs.map(({ title }) => title)).toEqual(['Home', 'Credit', 'Cash flow', 'Net worth', 'Marketplace']);
  expect(tabs.map(({ screen }) => screen.topBar?.leftButton?.id)).toEqual(Array(5).fill('menu'));
  expect(tabs[3].screen.topBar?.rightButton?.id).toBe('yodleeStart');
  // The menu is added to a copy, and the shared `Tabs` stay as they were.
  expect(Tabs.Home.screen.topBar?.leftButton).toBeUndefined();
});

it('has the menu on the right on Android, and the button of the screen on the left', () => {
  // `getMainTabs` has to be loaded anew to see the mocked `isAndroid`.
  jest.isolateModules(() => {
    jest.doMock('shell/platform', () => ({ ...jest.requireActual('shell/platform'), isAndroid: true }));
    const { addMenuButtonToTabScreenConfig }: typeof import('./getMainTabs') = require('./getMainTabs');
    const { topBar } = addMenuButtonToTabScreenConfig(Tabs.NetWorth).screen;
    expect([topBar?.leftButton?.id, topBar?.rightButton?.id]).toEqual(['yodleeStart', 'menu']);
  });
});

it('switches to the tab of a screen, and pushes a screen that has none', () => {
  const { Credit, CreditScore, Market } = ScreenConfigs;

  // The tab is found by route, so the plain `Marketplace` config leads to the fifth tab, index 4,
  // though that tab has a top bar of its own. The call also passes `currentSegmentKey: undefined`,
  // which this comparison ignores.
  switchToTab('container', Market.Marketplace);
  expect(Navigation.switchToTab).toHaveBeenLastCalledWith(
    { index: 4, popToRoot: false },
    { lastSwitchToTabTimestamp: 1000 },
  );
  switchToTabOrPushToContainer('container', { ...Credit.Credit, passProps: { currentSegmentKey: 'history' } });
  expect(Navigation.switchToTab).toHaveBeenLastCalledWith(
    { index: 1, popToRoot: true },
    { currentSegmentKey: 'history', lastSwitchToTabTimestamp: 1000 },
  );
  expect(Navigation.push).not.toHaveBeenCalled();

  switchToTab('container', CreditScore.CreditSimulationsFAQ);
  // Still the two calls from above: this screen is no tab's first, so `switchToTab` returned
  // early.
  expect(Navigation.switchToTab).toHaveBeenCalledTimes(2);
  switchToTabOrPushToContainer('container', CreditScore.CreditSimulationsFAQ);
  expect(Navigation.push).toHaveBeenCalledWith('container', {
    ...CreditScore.CreditSimulationsFAQ,
    topBar: { ...CreditScore.CreditSimulationsFAQ.topBar, hideBackButton: false },
  });
});

it('tells a tab that opens on a segment that it was asked for now', async () => {
  // Only this tab names a segment, so `Home` is expected back without a timestamp.
  const credit = { ...Tabs.Credit, screen: { ...Tabs.Credit.screen, passProps: { currentSegmentKey: 'history' } } };
  const root: RootDescription = { type: 'tabs', tabs: [Tabs.Home, credit], initialTabIndex: 1 };
  await setRoot(root);
  const passProps = { currentSegmentKey: 'history', lastSwitchToTabTimestamp: 1000 };
  expect(Navigation.setRoot).toHaveBeenCalledWith({
    ...root,
    tabs: [Tabs.Home, { ...credit, screen: { ...credit.screen, passProps } }],
  });
});
