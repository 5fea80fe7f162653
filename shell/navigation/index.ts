export * from './constants';
export type { NavigationEvents } from './events';
export { Navigation } from './Navigation';
export * from './screenContext';
export type { ScreenComponent, ScreenStore } from './setup';
export * from './types';
