export { type ErrorPathsVar, useHasError, useSetError } from './fieldErrors';
export { useDefault, useLastKnown, useMemoWhen, useMount, useOnce, usePrevious, useUnmount } from './lifecycle';
export { useBusyPress } from './useBusyPress';
export { useComponentLayout } from './useComponentLayout';
export { useDebouncedCallback } from './useDebouncedCallback';
export { createWrappedErrorBoundary, useErrorBoundary } from './useErrorBoundary';
export { useFormChange } from './useFormChange';
export { useLatest } from './useLatest';
export { useLoadingCallback } from './useLoadingCallback';
export { useOnReconnected } from './useOnReconnected';
export { useReducedMotion } from './useReducedMotion';
export {
  useComponentBecameVisible,
  useImpressionIdChangeEffect,
  useOnInvisible,
  useOnVisibilityChange,
  useOnVisible,
  useScreenBecameLoadedAndVisible,
} from './visibility';
