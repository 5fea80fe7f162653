/*
 * Drives the shared screens through the navigation host with a test store: the menu, the filter on
 * web pages, repeated loads and the dismissal of the loader. Store and registration are set up
 * once, so state and recorded actions carry over from one test to the next. The clock is faked,
 * and timers move only when `settle` advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Action } from 'auth-tools/core';
import { Navigation, NavigationHost, type ScreenConfigRecord } from 'shell/navigation';
import { NativeWebView } from 'shell/views/QHWebView';
import { provideStore } from '@/boot/getStore';
import type { LoadFunction } from '@/fsm/base';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { withScreenContexts } from '@/navigation/withScreenContexts';
import { networkStatusChanged, screenTransitioned } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { FetchingScreen } from './FetchingScreen';
import { GlobalLoaderScreen } from './GlobalLoaderScreen';
import { MoreScreen } from './MoreScreen';
import { SupportScreen } from './SupportScreen';
import { WebViewScreen } from './WebViewScreen';

/**
 * The keys become the names under which the screens are registered, so they must match the names
 * in the screen configs.
 */
const screens = { FetchingScreen, GlobalLoaderScreen, MoreScreen, SupportScreen, WebViewScreen };

/**
 * Collects the actions that reach the middleware below, in order, and is never emptied. That is
 * why the last test looks only at the end of it.
 */
const actions: Action[] = [];
const store = createTestStore({}, [
  () => (next) => (action) => {
    actions.push(action);
    return next(action);
  },
]);
provideStore(() => store);

/**
 * Runs inside `act`, so that React has applied what the timers and promises caused before the next
 * expectation.
 */
const settle = (ms = 500) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const open = async (config: ScreenConfigRecord) => {
  await Navigation.setSingleRoot([config]);
  render(<NavigationHost />);
  await settle();
};

beforeAll(() => {
  jest.useFakeTimers();
  Navigation.register(
    Object.fromEntries(Object.entries(screens).map(([name, Screen]) => [name, withScreenContexts(Screen)])),
    store,
  );
});

it('leads from the menu to the ways to get help', async () => {
  await open(ScreenConfigs.Shared.More);
  expect(screen.queryByText('Browse articles')).toBeNull();
  fireEvent.press(screen.getByText('Support'));
  await settle();
  expect(screen.getByText('FAQs')).toBeOnTheScreen();
});

it('follows the redirects of a page, but none that would sign somebody else in', async () => {
  await open(withProps(ScreenConfigs.Shared.Webview, { url: 'https://www.quillhaven.example/go' }));
  // The test calls the prop itself, in place of a web view that asks before it follows a redirect.
  const { onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(NativeWebView).props;
  // The second path has one letter percent-encoded, and must be refused all the same.
  const pages = ['https://bank.test/', 'https://www.quillhaven.example/home/%74oken-signin?token=1'];
  expect(pages.map((url) => mayLoad?.({ url }))).toEqual([true, false]);
});

it('runs the latest load of a flow, again when the member asks for it', async () => {
  let setLoad: (load: LoadFunction) => void = () => {};
  const failures: (() => void)[] = [];
  // Each run stays pending until the test calls its entry in `failures`. The entries are in the
  // order of the runs, whichever of the two loads they belong to.
  const load = () =>
    jest.fn(() => new Promise((_, reject) => void failures.push(() => reject(new Error('no answer')))));
  const [first, second] = [load(), load()];
  const initializeLoadFn = (set: typeof setLoad) => {
    setLoad = set;
    set(first);
  };
  await open(withProps(ScreenConfigs.Shared.Fetching, { initializeLoadFn }));
  act(() => setLoad(second));
  // The second load has taken over by now, so the failure of the first must not bring up the
  // button.
  failures[0]();
  await settle();
  expect(screen.queryByText('Refresh')).toBeNull();

  failures[1]();
  await settle();
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.queryByText('Refresh')).toBeNull();

  // Coming back online has to start a fourth run by itself. That makes the third outdated, and its
  // failure below shows no button either.
  for (const networkStatus of ['OFFLINE', 'ONLINE'] as const) {
    act(() => void store.dispatch(networkStatusChanged({ networkStatus, networkConnectionType: 'WIFI' })));
  }
  failures[2]();
  await settle();
  expect(screen.queryByText('Refresh')).toBeNull();
  // The first load ran once. The second ran when it was handed over, on the press of the button
  // and on the return of the network: three times.
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 3]);
});

it('lets the member go on when an institution takes long to answer', async () => {
  // The loader takes its message and the permission to dismiss from the store, so the flow's step
  // is set before the screen opens.
  store.dispatch(screenTransitioned('yodlee/login', { containerId: 'container', screenId: 'screen' }));
  await open(ScreenConfigs.Shared.GlobalLoader);
  expect(screen.getByText('Verifying your credentials...')).toBeOnTheScreen();
  // Opening took 500 ms, so 39,500 ms have passed after this step and 40,500 ms after the next.
  // The delay has to end in between.
  await settle(39_000);
  expect(screen.queryByText('Taking too long?')).toBeNull();
  await settle(1000);
  fireEvent.press(screen.getByText('Load this in the background.'));
  expect(actions.at(-1)).toMatchObject({ type: 'Dismiss Global Loader' });
});
