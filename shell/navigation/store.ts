import { useSyncExternalStore } from 'react';
import { attempt, emit } from './events';
import {
  changeScreen,
  EMPTY_STATE,
  frontStack,
  isTabBarVisible,
  type NavigationState,
  removeToast,
  type Stack,
  shownToast,
  topScreen,
} from './model';
import { type Screen, WEB_PAGE } from './screen';
import type { DismissType, QueuedToast } from './types';

/** What the host draws. */
interface Picture {
  state: NavigationState;
  /** The screens on top whose appearance has been reported. */
  topmostScreenIds: string[];
}

let state = EMPTY_STATE;
let picture: Picture = { state, topmostScreenIds: [] };
let settling: Promise<void> | undefined;

const greetedToasts = new WeakSet<QueuedToast>();
const painters = new Set<() => void>();

export const getNavigationState = () => state;

/**
 * Changes the state at once. What follows from it, first the events and then the drawing,
 * happens when the running script is done; the promise waits for that.
 */
export const changeNavigation = (next: NavigationState): Promise<void> => {
  state = next;
  settling ??= Promise.resolve().then(settle);
  return settling;
};

/** Does nothing when the screen is gone. */
export const updateScreen = (screenId: string, change: (screen: Screen) => Screen) =>
  changeNavigation(changeScreen(state, screenId, change));

const subscribe = (paint: () => void) => {
  painters.add(paint);
  return () => {
    painters.delete(paint);
  };
};

/** Draws a component anew whenever the selected part changes. */
export const useNavigationPicture = <Part>(select: (picture: Picture) => Part): Part =>
  useSyncExternalStore(subscribe, () => select(picture));

const settle = () => {
  for (let before = picture.state; before !== state; ) {
    const after = state;
    reportChanges(before, after);
    reportAppearances(after);
    greetToast(after);
    before = after;
  }
  settling = undefined;
};

/** An overlay has a topmost screen of its own; the one beneath keeps its place. */
const topStacks = (of: NavigationState) => [frontStack(of), of.overlay].filter((stack) => stack != null);
const topScreenIds = (of: NavigationState) => topStacks(of).flatMap((stack) => topScreen(stack)?.id ?? []);

const reportChanges = (before: NavigationState, after: NavigationState) => {
  const isIn = (modals: Stack[]) => (modal: Stack) => modals.some(({ id }) => id === modal.id);
  for (const modal of before.modals) if (!isIn(after.modals)(modal)) emit('modalDismissed', undefined);
  for (const modal of after.modals) if (!isIn(before.modals)(modal)) emit('modalPresented', undefined);
  const visible = isTabBarVisible(after);
  if (visible !== isTabBarVisible(before)) emit('tabBarVisibilityChanged', { visible });
  if (after.root && after.root.id !== before.root?.id) emit('rootSettled', { type: after.root.type });
};

/** A screen learns that it is topmost only after the listeners heard of it and gave it their properties. */
const reportAppearances = (after: NavigationState) => {
  for (const stack of topStacks(after)) {
    const screen = topScreen(stack);
    if (!screen || picture.topmostScreenIds.includes(screen.id)) continue;
    const { componentName, route, passProps } = screen.config;
    if (componentName === WEB_PAGE) continue;
    emit('screenDidAppear', { ...passProps, componentName, route, screenId: screen.id, containerId: stack.id });
  }
  const reported = topScreenIds(after);
  picture = { state, topmostScreenIds: topScreenIds(state).filter((id) => reported.includes(id)) };
  for (const paint of painters) paint();
};

const greetToast = (after: NavigationState) => {
  const toast = shownToast(after);
  if (!toast || greetedToasts.has(toast)) return;
  greetedToasts.add(toast);
  attempt(() => toast.onShow?.());
};

const dismissToast = (toast: QueuedToast, dismissType: DismissType) => {
  if (!state.toasts.includes(toast)) return;
  changeNavigation(removeToast(state, toast.messageId));
  const wasShown = greetedToasts.has(toast);
  attempt(() => toast.onDismiss?.(toast, { dismissType: wasShown ? dismissType : 'canceled' }));
};

/** Says at once which toasts go; they go when the running script is done. */
export const dismissToasts = async (matches: (toast: QueuedToast) => boolean, dismissType: DismissType) => {
  const leaving = state.toasts.filter(matches);
  await null;
  // All at once: else the next in the queue would show for a moment. (Phones wait between the rounds of a loop whose body
  // makes functions.)
  for (const toast of leaving) dismissToast(toast, dismissType);
  await settling;
};
