/*
 * Drives the real Navigation and its store through pushes, modals, tabs, overlays, back presses
 * and toasts, and compares the resulting state or a log of what was reported. The tests share one
 * navigation state, so beforeEach builds a new root with the tabs home and credit for each of
 * them. Container ids change with that root and are looked up when needed. Calls are mostly
 * awaited, because their promises resolve once the change is shown and its events are out.
 */
import { currentDialog, openDialog } from '../dialogs/dialogs';
import { ReplaceType } from './constants';
import { listen, type NavigationEvents } from './events';
import { pressBack, pressTab } from './member';
import { findStack, frontStack, topScreen } from './model';
import { Navigation } from './Navigation';
import { getNavigationState } from './store';
import type { QueuedToast, ScreenConfigRecord, TabConfig } from './types';

const config = (route: string, extra?: Partial<ScreenConfigRecord>): ScreenConfigRecord => ({
  componentName: 'Screen',
  route,
  ...extra,
});
const tab = (route: string): TabConfig => ({
  id: route,
  title: route,
  image: 1,
  selectedImage: 2,
  screen: config(route),
});

const shownRoute = () => topScreen(frontStack(getNavigationState()))?.config.route;

const REPORTED = [
  'screenDidAppear',
  'modalPresented',
  'modalDismissed',
  'tabBarVisibilityChanged',
  'rootSettled',
  'TAB_SWITCHED_MANUALLY',
] as const;
/**
 * The listeners below are registered once and push to whichever array this variable holds, so
 * assigning an empty array starts a new log.
 */
let events: string[] = [];
for (const name of REPORTED) {
  listen(name, (data) => events.push([name, describeEvent(data)].filter(Boolean).join(' ')));
}
/**
 * Modal events carry no data and leave just their name. An appearance is cut down to its route,
 * and other events list their values: { visible: false } becomes "tabBarVisibilityChanged false".
 */
const describeEvent = (data: NavigationEvents[(typeof REPORTED)[number]]) =>
  data && Object.values('route' in data ? { route: data.route } : data).join();

beforeEach(async () => {
  Navigation.register({ Screen: () => null }, { getState: () => ({}), subscribe: () => () => {}, dispatch: () => {} });
  await Navigation.toast.dismissAll();
  await Navigation.setRoot({ type: 'tabs', tabs: [tab('home'), tab('credit')] });
  // Cleared last, since setting the root reports events too, among them a modalDismissed for each
  // modal that the test before left open.
  events = [];
});

/**
 * Answers the container in front at the time of the call: the credit tab's after a switch, a
 * modal's while one is open.
 */
const homeId = () => frontStack(getNavigationState())?.id ?? '';

it('pushes, replaces and goes back to earlier screens', async () => {
  const home = homeId();
  const { containerId, screenIds } = await Navigation.push(home, config('bills'));
  expect(containerId).toBe(home);
  await Navigation.push(home, config('loading'));
  const replaced = await Navigation.replace(home, config('bill'), { type: ReplaceType.Top });
  expect(findStack(getNavigationState(), home)?.screens.map((screen) => screen.config.route)).toEqual([
    'home',
    'bills',
    'bill',
  ]);
  expect(replaced.screenIds).toEqual([topScreen(frontStack(getNavigationState()))?.id]);

  await Navigation.push(home, config('edit'));
  // Takes away both edit and bill, which lie above the bills screen.
  await Navigation.popTo(home, { screenId: screenIds[0] });
  expect(shownRoute()).toBe('bills');
  await Navigation.popToRoot(home);
  // Only the first screen is left by now, and a pop keeps it.
  await Navigation.pop(home);
  expect(shownRoute()).toBe('home');
  await Navigation.replace(home, config('welcome'));
  expect(findStack(getNavigationState(), home)?.screens).toHaveLength(1);
});

it('reports what happens in the order in which it happens', async () => {
  const { containerId } = await Navigation.present(homeId(), config('more'));
  await Navigation.push(containerId, config('settings'));
  await Navigation.dismiss(containerId);
  pressTab(1);
  // The tab press isn't awaited, so report covers the credit screen before that one is reported as
  // appeared. With hideTabBarWhenPushed false the bar stays, and no visibility event comes.
  await Navigation.push(homeId(), config('report', { hideTabBarWhenPushed: false }));
  expect(events).toEqual([
    'modalPresented',
    'tabBarVisibilityChanged false',
    'screenDidAppear more',
    'screenDidAppear settings',
    'modalDismissed',
    'tabBarVisibilityChanged true',
    'screenDidAppear home',
    'TAB_SWITCHED_MANUALLY 1',
    'screenDidAppear report',
  ]);
});

it('reports one dismissed modal for each that a new root removes', async () => {
  const first = await Navigation.present(homeId(), config('more'));
  await Navigation.present(first.containerId, config('terms'));
  events = [];
  await Navigation.setSingleRoot([config('loader')]);
  expect(events).toEqual(['modalDismissed', 'modalDismissed', 'rootSettled single', 'screenDidAppear loader']);
});

it('hands a tab its new properties', async () => {
  await Navigation.switchToTab({ index: 1 });
  // This lands in the credit tab, which gives popToRoot below a screen to remove.
  await Navigation.push(homeId(), config('report'));
  await Navigation.switchToTab({ index: 0 });
  await Navigation.switchToTab({ index: 1, popToRoot: true }, { currentSegmentKey: 'score' });
  expect(topScreen(frontStack(getNavigationState()))?.config).toMatchObject({
    route: 'credit',
    passProps: { currentSegmentKey: 'score' },
  });
  // With two tabs, index 7 names none: the call resolves and the selection stays as it is.
  await Navigation.switchToTab({ index: 7 });
  expect(shownRoute()).toBe('credit');
});

it('refuses what it cannot show', async () => {
  // Plain objects inherit toString, so a simple property lookup would find it; screenFor accepts
  // own keys only.
  await expect(Navigation.push(homeId(), config('x', { componentName: 'toString' }))).rejects.toThrow('No screen');
  await expect(Navigation.push('gone', config('x'))).rejects.toThrow('no navigation container "gone"');
  await expect(Navigation.popTo(homeId(), { screenId: 'gone' })).rejects.toThrow('no screen "gone"');
  await expect(Navigation.dismiss(homeId())).rejects.toThrow('is no modal');
  await expect(Navigation.showWebView(homeId(), 'javascript:alert(1)')).rejects.toThrow('javascript:');
  await expect(Navigation.dismiss('gone')).resolves.toBeUndefined();
});

it('keeps an overlay that took the place of another when the other one is removed', async () => {
  const overlay = () => topScreen(getNavigationState().overlay)?.config.route;
  await Navigation.setOverlay({ screen: config('loader') });
  await Navigation.setOverlay({ screen: config('update'), onConflict: 'replace' });
  // Stands for the caller of the first loader, whose overlay is replaced already, so update has to
  // survive this call.
  await Navigation.removeOverlay();
  expect(overlay()).toBe('update');
  await Navigation.setOverlay({ screen: config('loader') });
  expect(overlay()).toBe('update');
  // Two removals are still due: one from the caller of the second loader, which was never shown,
  // and one from the caller of update.
  await Navigation.removeOverlay();
  await Navigation.removeOverlay();
  expect(overlay()).toBeUndefined();
});

describe('the phone’s back key', () => {
  // The rows share this mock and only the last one passes it, so the expected counts are 0, 0 and
  // 1.
  const overrideBackPress = jest.fn();

  it.each<[string, Partial<ScreenConfigRecord>, string]>([
    ['leaves a screen', {}, 'home'],
    ['stays on a screen that cancels it', { cancelDefaultBackPress: true }, 'bill'],
    ['asks the screen’s own way', { cancelDefaultBackPress: true, overrideBackPress }, 'bill'],
  ])('%s', async (_, extra, route) => {
    await Navigation.push(homeId(), config('bill', extra));
    // True means that the press was dealt with, even where the screen cancels it. At the start
    // screen the answer is false, and the app is left.
    expect(pressBack('phone')).toBe(true);
    expect(shownRoute()).toBe(route);
    expect(overrideBackPress).toHaveBeenCalledTimes(extra.overrideBackPress ? 1 : 0);
  });

  it('closes a modal at its first screen, leaves the app at the start, and does nothing under an overlay', async () => {
    await Navigation.present(homeId(), config('more'));
    await Navigation.setOverlay({ screen: config('loader') });
    pressBack('phone');
    // The front stack is looked up beneath the overlay, so this shows that the press left the
    // modal open.
    expect(shownRoute()).toBe('more');
    await Navigation.removeOverlay();
    pressBack('phone');
    expect(shownRoute()).toBe('home');
    expect(pressBack('phone')).toBe(false);
  });

  it('changes nothing below a question of the phone, such as the app lock', async () => {
    await Navigation.push(homeId(), config('bills'));
    openDialog({ title: 'Locked', buttons: [] }, () => {});
    expect([pressBack('phone'), shownRoute()]).toEqual([true, 'bills']);
    // A dialog isn't part of what beforeEach resets, so the test answers its own.
    currentDialog()?.answer(undefined);
  });

  it('goes back once when the screen hears of it and leaves by itself', async () => {
    await Navigation.push(homeId(), config('bills'));
    // Two screens above home tell one step from two: a second step would end at home instead of
    // bills.
    await Navigation.push(homeId(), config('bill'));
    const stop = listen('screenBackPressed', () => Navigation.back(homeId()));
    pressBack('phone');
    stop();
    expect(shownRoute()).toBe('bills');
  });
});

describe('toasts', () => {
  let log: string[] = [];
  // Runs after the outer beforeEach, so whatever its dismissAll logs for leftover toasts is
  // dropped here.
  beforeEach(() => {
    log = [];
  });
  const enqueue = (messageText: string, extra?: Partial<QueuedToast>) =>
    Navigation.toast.enqueue({
      messageText,
      onShow: () => log.push(`show ${messageText}`),
      onDismiss: (toast, { dismissType }) => {
        // A toast has to be out of the queue before its onDismiss runs; otherwise the log line
        // ends in "still there" and the comparison fails.
        const isGone = Navigation.toast.findBy(({ messageId }) => messageId === toast.messageId).length === 0;
        log.push(`${dismissType} ${messageText}${isGone ? '' : ', still there'}`);
      },
      ...extra,
    });

  // Nothing shows during enqueue itself, or linking would come first. The second toast with the
  // key "net" leaves no trace in the log. A toast dismissed before it was ever shown is reported
  // as canceled, not programmatic.
  it('show one at a time, the most urgent first, and those of a kind once', async () => {
    enqueue('linking');
    enqueue('linking too');
    enqueue('offline', { priority: 1000, dedupeKey: 'net' });
    enqueue('offline again', { priority: 1000, dedupeKey: 'net' });
    await Navigation.toast.dismissBy(({ messageText }) => messageText === 'offline');
    await Navigation.toast.dismissAll();
    expect(log).toEqual([
      'show offline',
      'programmatic offline',
      'show linking',
      'programmatic linking',
      'canceled linking too',
    ]);
  });

  it('go when they were chosen, not when they leave', async () => {
    enqueue('old');
    // Not awaited yet: the toasts to remove are picked during this call, so one queued before it
    // finishes stays.
    const dismissal = Navigation.toast.dismissBy(() => true);
    enqueue('new');
    await dismissal;
    expect(Navigation.toast.findBy(() => true).map(({ messageText }) => messageText)).toEqual(['new']);
  });

  it('wait while a modal is open, unless they may show there', async () => {
    const { containerId } = await Navigation.present(homeId(), config('more'));
    enqueue('waits', { priority: 1 });
    enqueue('shows', { visibleInModals: true });
    // Matches no toast. Awaiting it lets the layer show what it can while the modal is still open,
    // which enqueue gives no promise for.
    await Navigation.toast.dismiss('another');
    await Navigation.dismiss(containerId);
    expect(log).toEqual(['show shows', 'show waits']);
  });
});
