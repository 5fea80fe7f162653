import { ReplaceType, RootViewType } from './constants';
import { mergePassProps, type Screen } from './screen';
import type { PassProps, QueuedToast, TabConfig, Toast } from './types';

/** What callers know as a container. */
export interface Stack {
  id: string;
  screens: Screen[];
}

export interface Root {
  id: string;
  type: RootViewType;
  /** One for each tab, or a single one. */
  stacks: Stack[];
  tabs: TabConfig[];
  selectedIndex: number;
  /** The member has pressed the selected tab, and the bar is still under their finger. */
  isSelectedByHand?: boolean;
}

export interface NavigationState {
  root: Root | null;
  modals: Stack[];
  overlay: Stack | null;
  /** Overlays that gave way to another one. Whoever laid them will still ask for their removal. */
  yieldedOverlays: number;
  toasts: QueuedToast[];
  /** It covers the place of the toasts, which wait until it has gone. */
  isKeyboardUp: boolean;
}

export const EMPTY_STATE: NavigationState = {
  root: null,
  modals: [],
  overlay: null,
  yieldedOverlays: 0,
  toasts: [],
  isKeyboardUp: false,
};

const last = <Item>(items: Item[]): Item | undefined => items[items.length - 1];

const allStacks = ({ root, modals, overlay }: NavigationState): Stack[] => [
  ...(root?.stacks ?? []),
  ...modals,
  ...(overlay ? [overlay] : []),
];

export const findStack = (state: NavigationState, containerId: string) =>
  allStacks(state).find(({ id }) => id === containerId);

const rootStack = ({ root }: NavigationState) => root?.stacks[root.selectedIndex];

/** The stack that the member looks at; an overlay lies above it and changes nothing. */
export const frontStack = (state: NavigationState) => last(state.modals) ?? rootStack(state);

export const topScreen = (stack: Stack | null | undefined) => (stack ? last(stack.screens) : undefined);

export const hasTabBar = (screen: Screen, isFirst: boolean) => isFirst || screen.config.hideTabBarWhenPushed === false;

/** Does the screen that is on top of a tab leave the bar there? */
export const isTabBarInFront = ({ screens }: Stack) => hasTabBar(screens[screens.length - 1], screens.length === 1);

export const isTabBarVisible = (state: NavigationState) => {
  const stack = rootStack(state);
  return state.root?.type === RootViewType.Tabs && state.modals.length === 0 && !!stack && isTabBarInFront(stack);
};

/** How often the member can go back before the app is at its start. */
export const stepsBack = (state: NavigationState) =>
  state.modals.length +
  [rootStack(state), ...state.modals].reduce((sum, stack) => sum + (stack ? stack.screens.length - 1 : 0), 0);

/** The most urgent toast that may show now; among equals the one that came first. */
export const shownToast = ({ toasts, modals, isKeyboardUp }: NavigationState) =>
  toasts
    .filter(({ visibleInModals }) => !isKeyboardUp && (visibleInModals || modals.length === 0))
    .reduce<QueuedToast | undefined>(
      (best, toast) => (best && (best.priority ?? 0) >= (toast.priority ?? 0) ? best : toast),
      undefined,
    );

/** Changes the screens of one container. Like all changes it answers a new state, and throws when the container is gone. */
const changeStack = (
  state: NavigationState,
  containerId: string,
  change: (screens: Screen[]) => Screen[],
): NavigationState => {
  if (!findStack(state, containerId)) throw new Error(`There is no navigation container "${containerId}"`);
  const apply = (stack: Stack) => (stack.id === containerId ? { ...stack, screens: change(stack.screens) } : stack);
  return {
    ...state,
    root: state.root && { ...state.root, stacks: state.root.stacks.map(apply) },
    modals: state.modals.map(apply),
    overlay: state.overlay && apply(state.overlay),
  };
};

export const push = (state: NavigationState, containerId: string, screen: Screen) =>
  changeStack(state, containerId, (screens) => [...screens, screen]);

export const replace = (
  state: NavigationState,
  containerId: string,
  screen: Screen,
  type: ReplaceType,
  screenId?: string,
) =>
  changeStack(state, containerId, (screens) => {
    if (type !== ReplaceType.Top) return [screen];
    const replaced = screens.find(({ id }) => id === screenId) ?? last(screens);
    return screens.map((other) => (other === replaced ? screen : other));
  });

/** The first screen of a stack stays. */
export const pop = (state: NavigationState, containerId: string) =>
  changeStack(state, containerId, (screens) => (screens.length > 1 ? screens.slice(0, -1) : screens));

export const popTo = (state: NavigationState, containerId: string, screenId: string) =>
  changeStack(state, containerId, (screens) => {
    const index = screens.findIndex(({ id }) => id === screenId);
    if (index < 0) throw new Error(`There is no screen "${screenId}" in the navigation container "${containerId}"`);
    return screens.slice(0, index + 1);
  });

export const popToRoot = (state: NavigationState, containerId: string) =>
  changeStack(state, containerId, (screens) => screens.slice(0, 1));

export const present = (state: NavigationState, containerId: string, modal: Stack): NavigationState => {
  if (!findStack(state, containerId)) throw new Error(`There is no navigation container "${containerId}"`);
  return { ...state, modals: [...state.modals, modal] };
};

/** A modal takes those above it along. One that is closed already stays closed. */
export const dismiss = (state: NavigationState, containerId: string): NavigationState => {
  if (state.root?.stacks.some(({ id }) => id === containerId)) {
    throw new Error(`The navigation container "${containerId}" is no modal`);
  }
  const index = state.modals.findIndex(({ id }) => id === containerId);
  return index < 0 ? state : { ...state, modals: state.modals.slice(0, index) };
};

/** An overlay outlives the root it covers. */
export const setRoot = (state: NavigationState, root: Root): NavigationState => ({ ...state, root, modals: [] });

/** A tab that isn't there changes nothing. */
export const selectTab = (state: NavigationState, index: number, isSelectedByHand = false): NavigationState =>
  state.root?.stacks[index] ? { ...state, root: { ...state.root, selectedIndex: index, isSelectedByHand } } : state;

/** The properties go to the tab's first screen. */
export const switchToTab = (state: NavigationState, index: number, isPopping: boolean, passProps: PassProps) => {
  const stack = state.root?.stacks[index];
  if (!stack) return state;
  return changeStack(selectTab(state, index), stack.id, ([first, ...others]) => [
    mergePassProps(first, passProps),
    ...(isPopping ? [] : others),
  ]);
};

export const setOverlay = (state: NavigationState, overlay: Stack, replacesOther: boolean): NavigationState => {
  if (!state.overlay) return { ...state, overlay };
  return {
    ...state,
    overlay: replacesOther ? overlay : state.overlay,
    yieldedOverlays: state.yieldedOverlays + 1,
  };
};

export const removeOverlay = (state: NavigationState): NavigationState =>
  state.yieldedOverlays > 0 ? { ...state, yieldedOverlays: state.yieldedOverlays - 1 } : { ...state, overlay: null };

/** Leaves the state as it is when the screen is gone. */
export const changeScreen = (state: NavigationState, screenId: string, change: (screen: Screen) => Screen) => {
  const stack = allStacks(state).find(({ screens }) => screens.some(({ id }) => id === screenId));
  if (!stack) return state;
  return changeStack(state, stack.id, (screens) =>
    screens.map((screen) => (screen.id === screenId ? change(screen) : screen)),
  );
};

export const enqueueToast = (state: NavigationState, messageId: string, toast: Toast): NavigationState => {
  const isKnown = toast.dedupeKey !== undefined && state.toasts.some(({ dedupeKey }) => dedupeKey === toast.dedupeKey);
  return isKnown ? state : { ...state, toasts: [...state.toasts, { ...toast, messageId }] };
};

export const removeToast = (state: NavigationState, messageId: string): NavigationState => ({
  ...state,
  toasts: state.toasts.filter((toast) => toast.messageId !== messageId),
});
