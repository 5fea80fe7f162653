import type { Component, ReactNode } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DefaultOptions } from './types';

/** What a connected screen needs of the store. */
export interface ScreenStore {
  getState(): unknown;
  subscribe(listener: () => void): () => void;
  dispatch(action: never): unknown;
}

/** Any component: which properties it gets is up to the configs that name it. */
export type ScreenComponent =
  ((props: never) => ReactNode | Promise<ReactNode>) | (new (props: never) => Component<unknown, unknown>);

/** What the app's start tells the layer, before it sets the first root. */
export const setup: {
  defaults: DefaultOptions;
  components: Record<string, ScreenComponent>;
  /** Draws every screen whose name has no component of its own. */
  fallback?: ScreenComponent;
  store?: ScreenStore;
} = {
  defaults: {},
  components: {},
};

/** In points. A browser has no status bar to keep free. */
export const CONSTANTS = {
  statusBarHeight: initialWindowMetrics?.insets.top ?? (Platform.OS === 'web' ? 0 : 20),
  topBarHeight: 44,
};
