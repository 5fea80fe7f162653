import './phoneFrame';

export * from './constants';
export type { NavigationEvents } from './events';
export { NavigationHost } from './host/NavigationHost';
export { Navigation } from './Navigation';
export { readerStart } from './readerStart';
export { ScreenConfig } from './ScreenConfig';
export { ScreenPlaceholder } from './ScreenPlaceholder';
export * from './screenContext';
export type { ScreenComponent, ScreenStore } from './setup';
export * from './types';
export { useHeldScreen } from './useHeldScreen';
