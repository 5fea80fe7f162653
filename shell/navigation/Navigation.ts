import { ReplaceType, RootViewType, WebViewStyleType } from './constants';
import { listen, type NavigationEvents } from './events';
import { stepBack } from './member';
import * as model from './model';
import { createScreen, mergePassProps, WEB_PAGE } from './screen';
import { CONSTANTS, type ScreenComponent, type ScreenStore, setup } from './setup';
import { changeNavigation, dismissToasts, getNavigationState, updateScreen } from './store';
import type {
  DefaultOptions,
  NavigationResult,
  PassProps,
  PresentOptions,
  QueuedToast,
  ReplaceOptions,
  ReplaceResult,
  RootDescription,
  ScreenConfigRecord,
  Toast,
  WebViewOptions,
} from './types';
import { isWebViewAvailable } from './WebPage';

let idCount = 0;
const makeId = (kind: string) => {
  idCount += 1;
  return `${kind}-${idCount}`;
};

const screenFor = (config: ScreenConfigRecord) => {
  const isKnown = config.componentName === WEB_PAGE || Object.hasOwn(setup.components, config.componentName);
  if (!isKnown && !setup.fallback) {
    throw new Error(`No screen is registered as "${config.componentName}"`);
  }
  return createScreen(makeId('screen'), config);
};

const createStack = (configs: ScreenConfigRecord[]): model.Stack => ({
  id: makeId('container'),
  screens: configs.map(screenFor),
});

const webPage = (url: string, title: string | undefined): ScreenConfigRecord => {
  const { protocol, hostname } = new URL(url);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error(`A web view shows no "${protocol}" address`);
  return {
    componentName: WEB_PAGE,
    route: '',
    topBar: { title: title || hostname, showBorder: true },
    passProps: { url, title },
  };
};

/**
 * The layer that shows screens. A container is a stack of screens: the root, one per tab, one per modal.
 * Promises resolve once the change is shown and its events are out; they reject when a container is gone
 * or a screen isn't registered.
 */
export const Navigation = {
  /** Before the first root, in this order: the defaults, the screens, the listeners. */
  setDefaultOptions(options: DefaultOptions) {
    setup.defaults = options;
  },

  register(components: Record<string, ScreenComponent>, store: ScreenStore, fallback?: ScreenComponent) {
    Object.assign(setup, { components, store, fallback });
  },

  /** In points. */
  getConstants: () => CONSTANTS,

  async getCapabilities(_refresh?: boolean) {
    return { nativeWebViewAvailable: isWebViewAvailable };
  },

  /** Whose top screen the member looks at, also when that is a web page; none before the first root. */
  getFrontContainerId: () => model.frontStack(getNavigationState())?.id,

  /** The config of the screen that the member looks at, with the properties that it has now. */
  getFrontScreen: () => model.topScreen(model.frontStack(getNavigationState()))?.config,

  getFrontScreenId: () => model.topScreen(model.frontStack(getNavigationState()))?.id,

  /** A root takes along all that was shown before it, a modal those above it. */
  isThere: (containerId: string) => !!model.findStack(getNavigationState(), containerId),

  /** Is this container a modal that is open? */
  isModal: (containerId: string) => getNavigationState().modals.some(({ id }) => id === containerId),

  async setRoot(root: RootDescription): Promise<NavigationResult> {
    const isTabs = root.type === 'tabs';
    const stacks = isTabs ? root.tabs.map(({ screen }) => createStack([screen])) : [createStack(root.screens)];
    const selectedIndex = (isTabs && root.initialTabIndex) || 0;
    await changeNavigation(
      model.setRoot(getNavigationState(), {
        id: makeId('root'),
        type: isTabs ? RootViewType.Tabs : RootViewType.Single,
        stacks,
        tabs: isTabs ? root.tabs : [],
        selectedIndex,
      }),
    );
    const shown = stacks[selectedIndex];
    const others = stacks.filter((stack) => stack !== shown);
    return {
      containerId: shown.id,
      screenIds: [...[...shown.screens].reverse(), ...others.flatMap(({ screens }) => screens)].map(({ id }) => id),
    };
  },

  setSingleRoot: (screens: ScreenConfigRecord[]): Promise<NavigationResult> =>
    Navigation.setRoot({ type: 'stack', screens }),

  async push(containerId: string, config: ScreenConfigRecord): Promise<NavigationResult> {
    const screen = screenFor(config);
    await changeNavigation(model.push(getNavigationState(), containerId, screen));
    return { containerId, screenIds: [screen.id] };
  },

  /** Opens a modal over everything shown; the answer names its new container. */
  async present(containerId: string, config: ScreenConfigRecord, _options?: PresentOptions): Promise<NavigationResult> {
    const modal = createStack([config]);
    await changeNavigation(model.present(getNavigationState(), containerId, modal));
    return { containerId: modal.id, screenIds: [modal.screens[0].id] };
  },

  async replace(
    containerId: string,
    config: ScreenConfigRecord,
    { type = ReplaceType.Stack, screenId }: ReplaceOptions = {},
  ): Promise<ReplaceResult> {
    const screen = screenFor(config);
    await changeNavigation(model.replace(getNavigationState(), containerId, screen, type, screenId));
    return { screenIds: [screen.id], screenId: screen.id };
  },

  async pop(containerId: string) {
    await changeNavigation(model.pop(getNavigationState(), containerId));
  },

  async popTo(containerId: string, { screenId }: { screenId: string }) {
    await changeNavigation(model.popTo(getNavigationState(), containerId, screenId));
  },

  async popToRoot(containerId: string, _options?: object) {
    await changeNavigation(model.popToRoot(getNavigationState(), containerId));
  },

  /** Closes a modal and those above it. One that is closed already is no failure. */
  async dismiss(containerId: string) {
    await changeNavigation(model.dismiss(getNavigationState(), containerId));
  },

  /** One step back, as the screen's config has it: its `overrideBackPress`, or else the screen goes. */
  back: (containerId: string) => stepBack(containerId),

  /** The properties reach the tab's first screen. */
  async switchToTab({ index, popToRoot = false }: { index: number; popToRoot?: boolean }, passProps: PassProps = {}) {
    await changeNavigation(model.switchToTab(getNavigationState(), index, popToRoot, passProps));
  },

  /** Covers everything until it is removed. Without "replace" an overlay that is already there stays. */
  async setOverlay({ screen, onConflict }: { screen: ScreenConfigRecord; onConflict?: 'replace' }) {
    const overlay = createStack([screen]);
    await changeNavigation(model.setOverlay(getNavigationState(), overlay, onConflict === 'replace'));
  },

  /** Removes the caller's overlay; one that took its place with "replace" stays. */
  async removeOverlay() {
    await changeNavigation(model.removeOverlay(getNavigationState()));
  },

  async showWebView(containerId: string, url: string, { type, title }: WebViewOptions = {}): Promise<NavigationResult> {
    const show = type === WebViewStyleType.Push ? Navigation.push : Navigation.present;
    return show(containerId, webPage(url, title));
  },

  async updateScreenPassProps(screenId: string, passProps: PassProps) {
    await updateScreen(screenId, (screen) => mergePassProps(screen, passProps));
  },

  onScreenDidAppear: (callback: (screen: NavigationEvents['screenDidAppear']) => void) =>
    listen('screenDidAppear', callback),
  onModalPresented: (callback: () => void) => listen('modalPresented', callback),
  onModalDismissed: (callback: () => void) => listen('modalDismissed', callback),
  onTabBarVisibilityChanged: (callback: (event: NavigationEvents['tabBarVisibilityChanged']) => void) =>
    listen('tabBarVisibilityChanged', callback),
  onRootSettled: (callback: (event: NavigationEvents['rootSettled']) => void) => listen('rootSettled', callback),
  addListener: listen,

  toast: {
    enqueue(toast: Toast) {
      changeNavigation(model.enqueueToast(getNavigationState(), makeId('toast'), toast));
    },
    /** Queued and shown toasts. */
    findBy: (matches: (toast: QueuedToast) => boolean) => getNavigationState().toasts.filter(matches),
    dismiss: (messageId: string) => dismissToasts((toast) => toast.messageId === messageId, 'programmatic'),
    dismissBy: (matches: (toast: QueuedToast) => boolean) => dismissToasts(matches, 'programmatic'),
    dismissAll: () => dismissToasts(() => true, 'programmatic'),
  },
};
