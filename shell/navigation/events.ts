import type { EVENTS, RootViewType } from './constants';
import type { PressSource, ScreenAppearance, TopBarButtonPress } from './types';

/** What the layer reports, and with which data. */
export interface NavigationEvents {
  screenDidAppear: ScreenAppearance;
  modalPresented: undefined;
  modalDismissed: undefined;
  tabBarVisibilityChanged: { visible: boolean };
  rootSettled: { type: RootViewType };
  [EVENTS.TOP_BAR_BUTTON_PRESSED]: TopBarButtonPress;
  [EVENTS.TAB_SWITCHED_MANUALLY]: { tabIndex: number };
  /** For one screen: a top-bar button without a handler of its own. */
  screenButtonPressed: { screenId: string; event: TopBarButtonPress; source?: PressSource };
  /** For one screen: the member goes back from it. */
  screenBackPressed: { screenId: string };
}

type Listener<Name extends keyof NavigationEvents> = (data: NavigationEvents[Name]) => void;

const listeners: { [Name in keyof NavigationEvents]?: Set<Listener<Name>> } = {};

/** Calls the listener for each event, until the answered function is called. */
export const listen = <Name extends keyof NavigationEvents>(name: Name, listener: Listener<Name>): (() => void) => {
  const all: Set<Listener<Name>> = listeners[name] ?? new Set();
  Object.assign(listeners, { [name]: all });
  all.add(listener);
  return () => all.delete(listener);
};

/** One listener that fails keeps no other from hearing the event. */
export const emit = <Name extends keyof NavigationEvents>(name: Name, data: NavigationEvents[Name]) => {
  for (const listener of [...(listeners[name] ?? [])]) attempt(() => listener(data));
};

/** Runs a function of the app's whose failure must not stop the layer. */
export const attempt = (callback: () => void) => {
  try {
    callback();
  } catch (error) {
    console.error(error);
  }
};
