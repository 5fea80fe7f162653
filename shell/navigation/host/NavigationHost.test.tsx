/*
 * Tests the navigation as a whole: each test gives orders to `Navigation`, the rendered
 * `NavigationHost` draws the outcome, and the checks look at the screen or at `heard`, a log that
 * the little screens and handlers write to. Timers are fake, so motions and toasts only get on
 * when a test moves the clock, as `show` does. Navigation and the redux store live outside the
 * rendered tree and outlast a test: `beforeEach` sets a new root, but a name changed in the store
 * has to be changed back.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, memo, type ReactNode, useState } from 'react';
import { Text, type ViewProps } from 'react-native';
import { connect } from 'react-redux';
import { legacy_createStore } from 'redux';
import { Modal } from 'shell/Modal';
import { sendNativeEvent } from 'shell/nativeEvents';
import { PassingShield } from 'shell/PassingShield';
import {
  Navigation,
  NavigationHost,
  ScreenConfig,
  type ScreenConfigRecord,
  TopBarButtonId,
  type TopBarButtonPress,
  useBackButtonPressed,
  useInstrumentationHandler,
  useScreen,
  useShownScreen,
  useTopBarButtonPressed,
} from '..';

let heard: string[] = [];

/**
 * Hears of its buttons by hooks, where `Old` has a method for it. Its text falls back from `label`
 * to `children` to the route, so tests can tell screens apart by route alone.
 */
function Plain({ label, children }: { label?: string; children?: ReactNode }) {
  const { payload } = useShownScreen();
  useTopBarButtonPressed(({ buttonId }) => heard.push(`pressed ${buttonId}`));
  useBackButtonPressed(() => heard.push(`left ${payload.route}`));
  useInstrumentationHandler((_, { buttonId }) => heard.push(`instrumented ${buttonId}`), true);
  return <Text>{label ?? children ?? `This is ${payload.route}`}</Text>;
}

/**
 * A class screen is reached through its ref: `ScreenContent` calls this method on the instance.
 */
class Old extends Component {
  topBarButtonPressed({ buttonId }: TopBarButtonPress) {
    heard.push(`class pressed ${buttonId}`);
  }
  override render = () => <Text>An old screen</Text>;
}

/**
 * Logs at every drawing, so the log also shows states that a screen passes through before it comes
 * to rest.
 */
const Witness = () => {
  const { isTopmostScreen, payload } = useShownScreen();
  heard.push(
    `${isTopmostScreen ? 'topmost' : 'covered'} ${payload.passProps.navigationSourceTrackingCode ?? 'without code'}`,
  );
  return null;
};

/**
 * With `memo`, a second entry in the log means that a property or a context it reads has changed,
 * not just that a parent was drawn again.
 */
const Calm = memo(() => {
  heard.push(`drawn in ${useScreen().componentName}`);
  return null;
});

/**
 * The button's `onPress` holds the `name` of the drawing that made it, so a bar that kept an old
 * handler would save the old name.
 */
function Editor() {
  const [name, setName] = useState('Bill');
  return (
    <ScreenConfig
      topBar={{ title: name, rightButton: { id: 'save', title: 'Save', onPress: () => heard.push(`saved ${name}`) } }}
    >
      <Text onPress={() => setName('Rent')}>Rename</Text>
    </ScreenConfig>
  );
}

const Member = connect((state: { name: string }) => ({ name: state.name }))(({ name }: { name: string }) => (
  <Text>{`Hello ${name}`}</Text>
));

const Sheet = () => (
  <Modal>
    <Text>Save your changes?</Text>
  </Modal>
);

const Broken = () => {
  throw new Error('broken on purpose');
};

/**
 * `topBar` comes after the spread and is merged by itself: an `extra` with only a `rightButton`
 * keeps the route as its title.
 */
const config = (route: string, extra?: Partial<ScreenConfigRecord>): ScreenConfigRecord => ({
  componentName: 'Plain',
  route,
  ...extra,
  topBar: { title: route, ...extra?.topBar },
});
/**
 * The title serves as id and, by default, as route, so `tab('Home')` shows "This is Home". Images
 * are numbers, as bundled pictures are.
 */
const tab = (title: string, screen = config(title)) => ({ id: title, title, image: 1, selectedImage: 2, screen });

/**
 * An action without a name leaves the state as it is, which also covers the one that redux sends
 * at the start.
 */
const store = legacy_createStore((state = { name: 'Ada' }, { name }: { type: string; name?: string }) =>
  name ? { name } : state,
);

let home = '';
/** Does something, and lets the screens come to rest. */
const show = async (work: () => unknown) => {
  // Two steps: the first ends with the work done and drawn, so that motions have set their timers
  // before the second moves the clock by 500 ms.
  await act(async () => void (await work()));
  await act(async () => jest.advanceTimersByTime(500));
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

jest.useFakeTimers();

afterEach(cleanup);

beforeEach(async () => {
  // Components have to be registered, and the store set, before the host draws: without a store it
  // draws nothing.
  Navigation.register({ Plain, Old, Witness, Calm, Editor, Member, Sheet, Broken }, store);
  // Unmounting doesn't take toasts out of the navigation's state, so one left by an earlier test
  // would show up here.
  await Navigation.toast.dismissAll();
  ({ containerId: home } = await Navigation.setRoot({ type: 'tabs', tabs: [tab('Home'), tab('Credit')] }));
  // Emptied before rendering, so that what screens log at their first drawing counts. Handlers
  // look the variable up when they run, and so write to the new list.
  heard = [];
  render(<NavigationHost />);
});

it('shows one screen at a time and leads back with the bar’s button', async () => {
  // A pushed screen hides the tab bar unless its config says otherwise, hence no tab is found
  // below.
  await show(() => Navigation.push(home, config('Bill', { passProps: { label: 'Due tomorrow' } })));
  expect(screen.getByText('Due tomorrow')).toBeOnTheScreen();
  expect(screen.queryByText('This is Home')).toBeNull();
  expect(screen.queryByRole('tab')).toBeNull();

  await show(() => press('Back'));
  expect(heard).toContain(`instrumented ${TopBarButtonId.Back}`);
  expect(heard).toContain('left Bill');
  expect(screen.getByText('This is Home')).toBeOnTheScreen();
  // Hidden elements are included here, as the screen has to be gone and not merely covered.
  expect(screen.queryByText('Due tomorrow', { includeHiddenElements: true })).toBeNull();
});

it('takes a second tap on the tab that the member is led to, and none on one that they have pressed', async () => {
  const shields = () => screen.UNSAFE_queryAllByType(PassingShield).length;
  // Unlike `show`, this lets no time pass: the shields are counted right after the press.
  const pressCredit = () => act(async () => void fireEvent.press(screen.getByRole('tab', { name: 'Credit' })));
  await pressCredit();
  expect([screen.queryByText('This is Credit') !== null, shields()]).toEqual([true, 0]);
  // The press brought Credit to the front, so this is its container. It is kept in order to push
  // there later, while Home is shown.
  const credit = Navigation.getFrontContainerId() ?? '';
  await act(async () => void (await Navigation.switchToTab({ index: 0 })));
  expect([screen.queryByText('This is Home') !== null, shields()]).toEqual([true, 1]);

  // There the bar has gone from under the finger.
  await show(() => Navigation.push(credit, config('Report')));
  // Pressed by hand, yet shielded: Report hides the tab bar, so a second tap would land on the
  // screen itself.
  await pressCredit();
  expect([screen.queryByText('This is Report') !== null, shields()]).toEqual([true, 1]);
});

it('goes back by a swipe unless something on the screen keeps the finger, or it returns to the edge', async () => {
  await show(() => Navigation.push(home, config('Bill')));
  // A bare touch: its position, and an empty history in the form that React Native's responder
  // system adds to its events.
  const touchAt = (pageX: number) => ({
    nativeEvent: { pageX },
    touchHistory: { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: 0 },
  });
  // Takes the first view that listens for touches. Its handlers are called directly, and the same
  // ones serve for the whole test.
  const [{ props }] = screen.root.findAll((view: { props: ViewProps }) => view.props.onTouchStart);
  // React Native grants a touch first, and then asks who has it.
  await show(() => props.onResponderGrant(touchAt(50)));
  // Two swipes that must not count: one is refused after it was granted, the other starts at 50
  // and ends at 10, nearer the edge than it began.
  await show(() => props.onResponderReject(touchAt(50)));
  await show(() => props.onResponderGrant(touchAt(50)));
  await show(() => props.onResponderRelease(touchAt(10)));
  expect(screen.getByText('This is Bill')).toBeOnTheScreen();
  await show(() => props.onResponderGrant(touchAt(50)));
  // From 50 to 200 the finger moves 150 away from the edge, which is enough to go back.
  await show(() => props.onResponderRelease(touchAt(200)));
  expect(screen.getByText('This is Home')).toBeOnTheScreen();
});

it('keeps the screens of a tab while another is shown', async () => {
  await show(() => Navigation.push(home, config('Bill', { hideTabBarWhenPushed: false })));
  // Not even hidden: `RootView` draws a tab's screens only once the tab has been selected.
  expect(screen.queryByText('This is Credit', { includeHiddenElements: true })).toBeNull();
  await show(() => fireEvent.press(screen.getByRole('tab', { name: 'Credit' })));
  expect(screen.getByText('This is Credit')).toBeOnTheScreen();
  await show(() => fireEvent.press(screen.getByRole('tab', { name: 'Home' })));
  expect(screen.getByText('This is Bill')).toBeOnTheScreen();
  // Home is already in front, so this press takes its stack back to the first screen.
  await show(() => fireEvent.press(screen.getByRole('tab', { name: 'Home' })));
  expect(screen.getByText('This is Home')).toBeOnTheScreen();
});

it('has a hidden tab follow the store only when it is shown again', async () => {
  await show(() => Navigation.push(home, config('Member', { componentName: 'Member', hideTabBarWhenPushed: false })));
  await show(() => fireEvent.press(screen.getByRole('tab', { name: 'Credit' })));
  await show(() => store.dispatch({ type: 'renamed', name: 'Grace' }));
  // The store says Grace by now, but the hidden tab keeps its last drawing.
  expect(screen.getByText('Hello Ada', { includeHiddenElements: true })).toBeOnTheScreen();
  await show(() => fireEvent.press(screen.getByRole('tab', { name: 'Home' })));
  expect(screen.getByText('Hello Grace')).toBeOnTheScreen();
  // Shows that a tab in front follows at once, and puts back the name that a later test expects.
  await show(() => store.dispatch({ type: 'renamed', name: 'Ada' }));
  expect(screen.getByText('Hello Ada')).toBeOnTheScreen();
});

it('tells a screen that it is topmost once the listeners gave it their properties', async () => {
  const stop = Navigation.onScreenDidAppear(({ screenId, route }) => {
    // The property is added while the listeners hear of the screen, which is before the screen may
    // learn that it is topmost.
    if (route === 'Witness') Navigation.updateScreenPassProps(screenId, { navigationSourceTrackingCode: 'tab' });
  });
  await show(() => Navigation.push(home, config('Witness', { componentName: 'Witness' })));
  await show(() => Navigation.present(home, config('More')));
  stop();
  // The set drops repeated drawings. An entry "without code" would mean that the screen was drawn
  // before it had its property.
  expect([...new Set(heard)]).toEqual(['topmost tab', 'covered tab']);
});

it('draws a screen once, also when another covers it and its buttons were seen', async () => {
  let screenId = '';
  await show(async () => {
    [screenId] = (await Navigation.push(home, config('Calm', { componentName: 'Calm' }))).screenIds;
  });
  // This changes `passProps`, but `ScreenContent` takes the impression ids out before it hands
  // them on, so `Calm` gets the same properties as before.
  await show(() => Navigation.updateScreenPassProps(screenId, { topBarButtonIdToImpressionId: { menu: '1' } }));
  await show(() => Navigation.present(home, config('More')));
  await show(() => press('Close'));
  expect(heard.filter((what) => what.startsWith('drawn'))).toEqual(['drawn in Calm']);
});

it('sends a press to the button, else to the top bar, else to the screen', async () => {
  const button = { id: 'plus', image: 1 };
  const onPress = () => heard.push('button');
  const onButtonPress = () => heard.push('top bar');
  // Each row takes away the nearest handler, so the press falls through to the next one. The last
  // two differ in how the screen listens: by hook or by method.
  const cases: [Partial<ScreenConfigRecord>, string][] = [
    [{ topBar: { rightButton: { ...button, onPress }, onButtonPress } }, 'button'],
    [{ topBar: { leftButton: button, onButtonPress } }, 'top bar'],
    [{ topBar: { rightButton: button } }, 'pressed plus'],
    [{ topBar: { rightButton: button }, componentName: 'Old' }, 'class pressed plus'],
  ];
  for (const [extra, expected] of cases) {
    // The screens pile up on one stack. Covered ones are hidden from queries by role, so only the
    // front button is found. It has no title and is found by a name made from its id.
    await show(() => Navigation.push(home, config('Bills', extra)));
    heard = [];
    press('Plus');
    // `Plain` also logs each press as an instrumentation event, which isn't what is compared here.
    expect(heard.filter((entry) => !entry.startsWith('instrumented'))).toEqual([expected]);
  }
});

it('closes a modal with its own button and tells the screen', async () => {
  await show(() => Navigation.present(home, config('More')));
  // The config names no button, so this is the one that a modal is given, with an id of its own.
  await show(() => press('Close'));
  expect(heard).toContain(`pressed ${TopBarButtonId.SyntheticClose}`);
  expect(screen.getByText('This is Home')).toBeOnTheScreen();
});

it('lets a screen set its own top bar', async () => {
  await show(() => Navigation.push(home, config('Edit', { componentName: 'Editor' })));
  press('Save');
  expect(heard).toContain('saved Bill');

  await show(() => fireEvent.press(screen.getByText('Rename')));
  expect(screen.getByRole('header', { name: 'Rent' })).toBeOnTheScreen();
  // Now the bar must hold the handler of the latest drawing, not the one it was first given.
  press('Save');
  expect(heard).toContain('saved Rent');
});

it('connects screens to the store, and keeps the way back from one that fails', async () => {
  await show(() => Navigation.push(home, config('Member', { componentName: 'Member' })));
  expect(screen.getByText('Hello Ada')).toBeOnTheScreen();

  // React reports the caught error to the console. The mock is taken away before the checks, so
  // that later errors are seen again.
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  await show(() => Navigation.push(home, config('Broken', { componentName: 'Broken' })));
  log.mockRestore();
  expect(screen.getByText(/can’t be shown/)).toBeOnTheScreen();
  await show(() => press('Back'));
  expect(screen.getByText('Hello Ada')).toBeOnTheScreen();
});

it('shows a toast for its time, or until the member answers', async () => {
  const onDismiss = jest.fn((_, { dismissType }) => heard.push(dismissType));
  await show(() => Navigation.toast.enqueue({ messageText: 'Saved', onDismiss }));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  // Together with the 500 ms in `show`, the toast has had 5.5 seconds, and has left by itself.
  await act(async () => jest.advanceTimersByTime(5000));
  expect(heard).toEqual(['normal']);

  const onButtonPressed = () => heard.push('fixing');
  const toast = {
    messageText: 'Linking failed',
    buttonText: 'Fix it',
    duration: 'indefinite',
    dismissible: false,
  } as const;
  await show(() => Navigation.toast.enqueue({ ...toast, onDismiss, onButtonPressed }));
  // A minute changes nothing for an indefinite toast, and as it isn't dismissible it has no button
  // for that either.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull();
  await show(() => press('Fix it'));
  // The order matters: the button's handler runs before `onDismiss`, which is told that a button
  // ended the toast.
  expect(heard).toEqual(['normal', 'fixing', 'button']);
  expect(screen.queryByText('Linking failed')).toBeNull();
});

it('keeps a toast until the keyboard has gone that would cover it', async () => {
  await show(() => sendNativeEvent('keyboardWillShow', { endCoordinates: { height: 300 } }));
  await show(() => Navigation.toast.enqueue({ messageText: 'Back online', onShow: () => heard.push('seen') }));
  // Far longer than a toast is shown: the wait for the keyboard must not use up its time, nor
  // count as shown.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.queryByText('Back online')).toBeNull();
  expect(heard).not.toContain('seen');
  // Also needed by the tests that follow, since the navigation's state remembers a keyboard that
  // is up.
  await show(() => sendNativeEvent('keyboardWillHide'));
  expect(screen.getByText('Back online')).toBeOnTheScreen();
});

it('brings a toast back after urgent ones until there was time to read it', async () => {
  // Lets the toast be seen for a while, puts an urgent one in its place and takes that away again.
  // It ends with the 500 ms of the last `show`, in which a toast that came back is already being
  // seen.
  const isBackAfterUrgentOne = async (seenFor: number) => {
    await act(async () => jest.advanceTimersByTime(seenFor));
    await show(() => Navigation.toast.enqueue({ messageText: 'Not saved', priority: 1 }));
    expect(screen.queryByText('Back online')).toBeNull();
    await show(() => Navigation.toast.dismissBy(({ priority }) => priority === 1));
    return !!screen.queryByText('Back online');
  };
  // A plain `act`, as `show` would add 500 ms to the time that the toast is seen.
  await act(async () => Navigation.toast.enqueue({ messageText: 'Back online' }));
  expect(await isBackAfterUrgentOne(300)).toBe(true);
  // The same 300 ms now come on top of the earlier 300 and the 500 since its return, about 1.1
  // seconds in all, so it counts as read.
  expect(await isBackAfterUrgentOne(300)).toBe(false);
});

it('hides the windows of its screens, too, while an overlay hides the app', async () => {
  // A phone shows them above everything else, however hidden what they belong to is.
  const findWindow = () => screen.queryByText('Save your changes?', { includeHiddenElements: true });
  await show(() => Navigation.push(home, config('Bill', { componentName: 'Sheet' })));
  expect(findWindow()).toBeOnTheScreen();
  await show(() => Navigation.setOverlay({ screen: config('Loader') }));
  // Hidden elements are included in the search, so the window has to be taken out of the tree, not
  // just made invisible.
  expect(findWindow()).toBeNull();
  await show(() => Navigation.removeOverlay());
  expect(findWindow()).toBeOnTheScreen();
});
