import { currentDialog } from '../dialogs/dialogs';
import { EVENTS, TopBarButtonId } from './constants';
import { attempt, emit } from './events';
import { dismiss, findStack, frontStack, isTabBarInFront, pop, popToRoot, selectTab, topScreen } from './model';
import { getOverrideBackPress, isHeld } from './screen';
import { changeNavigation, getNavigationState } from './store';
import type { ScreenContext, TopBarButton } from './types';

type Payload = ScreenContext['payload'];

/**
 * One step back in a container: the way of the screen's config, or else the screen goes, or the modal whose only screen it
 * is. What the shown screen itself does when the member goes back, such as asking first, may end in this step.
 */
export const stepBack = async (containerId: string) => {
  const state = getNavigationState();
  const stack = findStack(state, containerId);
  const override = topScreen(stack)?.config.overrideBackPress;
  if (override) return override();
  if (stack?.screens.length === 1 && state.modals.includes(stack)) return changeNavigation(dismiss(state, containerId));
  return changeNavigation(pop(state, containerId));
};

/**
 * The member goes back, with the top bar's button or with the phone's (a browser's back button, the Escape key).
 * Answers false when there is nothing to go back to.
 */
export const pressBack = (button: 'topBar' | 'phone'): boolean => {
  const state = getNavigationState();
  if (state.overlay || (button === 'phone' && currentDialog())) return true;
  const stack = frontStack(state);
  const screen = topScreen(stack);
  if (!stack || !screen) return false;
  if (isHeld(screen)) return true;

  if (button === 'topBar') emit(EVENTS.TOP_BAR_BUTTON_PRESSED, { buttonId: TopBarButtonId.Back });
  emit('screenBackPressed', { screenId: screen.id });
  // A handler may have left the screen already.
  if (topScreen(frontStack(getNavigationState())) !== screen) return true;

  const override = getOverrideBackPress(screen);
  if (button === 'phone' && screen.config.cancelDefaultBackPress && !override) return true;
  if (!override && stack.screens.length === 1 && !state.modals.includes(stack)) return false;
  if (override) attempt(override);
  else stepBack(stack.id).catch(console.error);
  return true;
};

export const pressTopBarButton = ({ screenId, topBar, passProps }: Payload, button: TopBarButton) => {
  const event = { buttonId: button.id };
  emit(EVENTS.TOP_BAR_BUTTON_PRESSED, event);
  const source = { navigationSourceImpressionId: passProps.topBarButtonIdToImpressionId?.[button.id] };
  if (button.onPress) attempt(() => button.onPress?.(button, source));
  else if (topBar.onButtonPress) attempt(() => topBar.onButtonPress?.(event, source));
  else emit('screenButtonPressed', { screenId, event, source });
};

/** The layer's own close button: the screen hears of it, then the modal goes. */
export const pressClose = (containerId: string, payload: Payload) => {
  pressTopBarButton(payload, { id: TopBarButtonId.SyntheticClose });
  changeNavigation(dismiss(getNavigationState(), containerId));
};

/** The selected tab, pressed again, shows its first screen. */
export const pressTab = (tabIndex: number) => {
  const state = getNavigationState();
  if (!state.root) return;
  if (tabIndex === state.root.selectedIndex) {
    changeNavigation(popToRoot(state, state.root.stacks[tabIndex].id));
    return;
  }
  emit(EVENTS.TAB_SWITCHED_MANUALLY, { tabIndex });
  changeNavigation(selectTab(getNavigationState(), tabIndex, isTabBarInFront(state.root.stacks[tabIndex])));
};
