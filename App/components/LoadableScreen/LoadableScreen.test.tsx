/*
 * Tests LoadableScreen through a small article screen whose loading is a mock. The article holds
 * the text and the loading flag, and the screen decides when to call its refresh: at the start, on
 * a press, when the network returns, or when the member comes back. Timers are faked, so an hour
 * passes at once, and promises are let through by settle or by an awaited dispatch. Counting the
 * calls of load shows whether a refresh took place.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useContext, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { provideStore } from '@/boot/getStore';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { appMadeActive, appMadeInactive, networkStatusChanged } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { renderInScreen } from '@/testing/renderInScreen';
import { AppText } from '../text/AppText';
import { LoadableScreen } from './LoadableScreen';

const FAILED = "Ruh roh. We're having trouble loading this page.";
const MINUTE = 60_000;

/**
 * Shared by all tests; each call stands for one loading of the article.
 */
const load = jest.fn<Promise<string>, []>();
const openArticle = (settings: Partial<ComponentProps<typeof LoadableScreen>> = {}) => {
  const store = createTestStore({ appStatus: { appIsActive: true, networkStatus: 'ONLINE' } });
  // Code that reaches the store through getStore must see the same one as the Provider.
  provideStore(() => store);
  const result = renderInScreen(
    <Provider store={store}>
      <Article {...settings} />
    </Provider>,
  );
  // The async act lets effects and promises set off by the action finish before the test goes on.
  return { ...result, dispatch: async (action: object) => act(async () => void store.dispatch(action as never)) };
};

/**
 * The settings are spread last, so a test can override any of the article's own props, even with
 * undefined.
 */
function Article(settings: Partial<ComponentProps<typeof LoadableScreen>>) {
  const [text, setText] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  const refresh = async () => {
    setLoading(true);
    try {
      setText(await load());
    } finally {
      // There is no catch: the failure has to reach LoadableScreen, which called the refresh.
      setLoading(false);
    }
  };
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!text}
      handleRefresh={refresh}
      LoadingView={<AppText>Loading</AppText>}
      {...settings}
    >
      <AppText>{text}</AppText>
      <PullToRefresh />
    </LoadableScreen>
  );
}

/**
 * Stands in for the pull gesture by reading the same context a scroll view would.
 */
function PullToRefresh() {
  const { refreshing, onRefresh } = useContext(RefreshControlContext);
  return <AppText onPress={onRefresh}>{refreshing ? 'Refreshing' : 'Pull'}</AppText>;
}

/**
 * Lets pending promises and the renders they cause finish, without moving the fake clock.
 */
const settle = () => act(async () => {});
const networkStatus = (status: 'ONLINE' | 'OFFLINE') =>
  networkStatusChanged({ networkStatus: status, networkConnectionType: 'WIFI' });

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also drops one-time results that an earlier test queued but never used.
  load.mockReset().mockResolvedValue('How to save');
});

it('shows the content once it is there, and keeps it while it is refreshed', async () => {
  const onInitialLoadFinish = jest.fn();
  const { events } = openArticle({ onInitialLoadFinish });
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  // The promise can't get through before settle, so the load appears to take exactly these 700 ms,
  // the total_duration expected below.
  jest.advanceTimersByTime(700);
  await settle();
  expect(screen.getByText('How to save')).toBeOnTheScreen();

  load.mockResolvedValue('How to save more');
  fireEvent.press(screen.getByText('Pull'));
  // The article says it is loading again, yet the content must stay; only the refresh control
  // shows it.
  expect(screen.getByText('How to save')).toBeOnTheScreen();
  expect(screen.getByText('Refreshing')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('How to save more')).toBeOnTheScreen();

  // The second load must not count as an initial one, neither for the callback nor for the
  // interactive event.
  expect(onInitialLoadFinish).toHaveBeenCalledTimes(1);
  expect(events).toEqual([
    { eventType: 'page_became_interactive', payload: { additional_attributes: { total_duration: 700 } } },
  ]);
});

// In the second row isLoading stays false throughout, so the screen can only know of the retry
// from the promise that handleRefresh returns.
it.each([
  ['a screen that says when it loads', {}],
  ['one that does not', { isLoading: false }],
])('offers to try again after a failure, and shows that it does: %s', async (_, settings) => {
  load.mockRejectedValueOnce(new Error('refused'));
  openArticle(settings);
  await settle();
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Refresh'));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('How to save')).toBeOnTheScreen();
});

it('recovers by itself when the phone is back online', async () => {
  load.mockRejectedValueOnce(new Error('no network'));
  const { dispatch } = openArticle();
  await dispatch(networkStatus('OFFLINE'));
  expect(screen.getByText('Hey, where did the internet go?')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();

  await dispatch(networkStatus('ONLINE'));
  expect(screen.getByText('How to save')).toBeOnTheScreen();
  // Now there is content and it is fresh, so losing and regaining the network must not load a
  // third time.
  await dispatch(networkStatus('OFFLINE'));
  await dispatch(networkStatus('ONLINE'));
  expect(load).toHaveBeenCalledTimes(2);
});

it('tries again when the member comes back to a screen that failed, and only then', async () => {
  const failure = new Error('out of order');
  // Two failures are queued: one for the first load and one for the first visit. The third load
  // succeeds.
  load.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  const { dispatch, setVisible } = openArticle();
  await settle();
  // Leaves the screen and comes back, settling after each step so that a retry can finish.
  const visit = async () => {
    for (const isVisible of [false, true]) {
      setVisible(isVisible);
      await settle();
    }
  };
  await visit();
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  await dispatch(appMadeInactive());
  await dispatch(appMadeActive());
  expect(screen.getByText('How to save')).toBeOnTheScreen();
  // With content on the screen a visit is no longer a reason to load, so the count stays at three.
  await visit();
  expect(load).toHaveBeenCalledTimes(3);
});

it('has a screen reader read each failure once, and none on a screen that is covered', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  load.mockRejectedValue(new Error('out of order'));
  const { dispatch, setVisible } = openArticle();
  await settle();
  // Comparing the whole list of calls proves both the text and that it was read only once.
  expect(announce.mock.calls).toEqual([[`${FAILED} Wanna try again?`, { queue: true }]]);
  setVisible(false);
  // Coming back retries, and the retry fails too. That is a new failure, so the same text is read
  // again.
  setVisible(true);
  await settle();
  expect(announce).toHaveBeenCalledTimes(2);
  setVisible(false);
  // The message changes to the offline one while the screen is covered, which must stay silent.
  await dispatch(networkStatus('OFFLINE'));
  expect(announce).toHaveBeenCalledTimes(2);
});

type Opened = ReturnType<typeof openArticle>;

it.each([
  ['to the app', ({ dispatch }: Opened, isBack: boolean) => dispatch(isBack ? appMadeActive() : appMadeInactive())],
  // Of what happens meanwhile, a tab hears nothing.
  ['to its tab', ({ setVisible }: Opened, isBack: boolean) => setVisible(isBack)],
])('refreshes when the member comes back %s after an hour', async (_, move) => {
  const article = openArticle();
  await settle();
  // Each row is the minutes away and the loads so far. What counts is the age of the content, not
  // the length of one absence: 59 minutes are too few, 2 more make 61 and refresh it, and 1 minute
  // after that refresh it is fresh again.
  for (const [minutes, loads] of [
    [59, 1],
    [2, 2],
    [1, 2],
  ]) {
    await move(article, false);
    jest.advanceTimersByTime(minutes * MINUTE);
    await move(article, true);
    await settle();
    expect(load).toHaveBeenCalledTimes(loads);
  }
});

it('leaves what it shows alone until there is a network to refresh it', async () => {
  const { dispatch, setVisible } = openArticle();
  await settle();
  await dispatch(networkStatus('OFFLINE'));
  setVisible(false);
  // The content is over an hour old on return, but offline the refresh has to wait; it is made up
  // for once the network is back.
  jest.advanceTimersByTime(61 * MINUTE);
  setVisible(true);
  await settle();
  expect(load).toHaveBeenCalledTimes(1);
  await dispatch(networkStatus('ONLINE'));
  expect(load).toHaveBeenCalledTimes(2);
});

it('offers nothing when the screen has no way to try again', async () => {
  // The explicit undefined replaces the article's own refresh, so nothing can ever load and the
  // failure shows at once.
  openArticle({ handleRefresh: undefined });
  expect(screen.getByText(/check back again later/)).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
  expect(load).not.toHaveBeenCalled();
});
