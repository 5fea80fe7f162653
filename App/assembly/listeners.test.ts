import { sendNativeEvent } from 'shell/nativeEvents';
import { EVENTS, Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { provideStore } from '@/boot/getStore';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { Tabs } from '@/navigation/tabs';
import type { AppMiddleware } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { registerListeners, registerWebViewEvents } from './listeners';

const seen: string[] = [];
const watch: AppMiddleware = () => (next) => (action) => {
  seen.push(action.type);
  return next(action);
};
const store = createTestStore({}, [watch]);
provideStore(() => store);
registerListeners();
registerWebViewEvents();

const navigation = fakeNavigation();
const appear = (screenId: string, { route }: { route: string }, passProps?: object) =>
  navigation.emit('screenDidAppear', { screenId, containerId: 'c1', componentName: 'Screen', route, ...passProps });

beforeEach(() => {
  seen.length = 0;
});

it('tells the store once of each screen, and never of the loader', () => {
  appear('s1', ScreenConfigs.MemberHome.Home);
  appear('s1', ScreenConfigs.MemberHome.Home);
  expect(seen).toEqual(['Screen transitioned', 'Home screen visible']);
  expect(store.getState().navigation).toMatchObject({ currentRoute: 'home', screenId: 's1' });

  appear('loader', ScreenConfigs.Shared.GlobalLoader);
  expect(seen).toHaveLength(2);
  appear('s1', ScreenConfigs.MemberHome.Home);
  expect(seen).toHaveLength(4);
});

it('tells the first screen after a switch of tabs from where the member came, for that visit alone', () => {
  const { navigationSourceTrackingCode } = Tabs.Credit;
  navigation.emit(EVENTS.TAB_SWITCHED_MANUALLY, { tabIndex: 1 });
  appear('s2', Tabs.Credit.screen);
  // A web page over it was closed, which reports nothing itself.
  appear('s2', Tabs.Credit.screen, { navigationSourceTrackingCode });
  appear('s3', ScreenConfigs.MemberHome.Home);
  appear('s2', Tabs.Credit.screen, { navigationSourceTrackingCode });
  expect(jest.mocked(Navigation.updateScreenPassProps).mock.calls).toEqual([
    ['s2', { navigationSourceTrackingCode }],
    ['s2', { navigationSourceTrackingCode: undefined }],
    ['s2', { navigationSourceTrackingCode: undefined }],
  ]);
});

it('passes on what the member does in embedded pages, if it has a name', () => {
  sendNativeEvent('internalUserEvent', { eventName: '' });
  sendNativeEvent('internalUserEvent', { eventName: 'offer_clicked' });
  expect(seen).toEqual(['Received an INTERNAL_USER_EVENT event from an embedded webview']);
});
