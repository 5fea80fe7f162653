export { useLatest } from 'shell/useLatest';
export { useReducedMotion } from 'shell/useReducedMotion';
export { type ErrorPathsVar, useHasError, useSetError } from './fieldErrors';
export { useDefault, useLastKnown, useMemoWhen, useMount, useOnce, usePrevious, useUnmount } from './lifecycle';
export { useBusyPress } from './useBusyPress';
export { useComponentLayout } from './useComponentLayout';
export { useDebouncedCallback } from './useDebouncedCallback';
export { createWrappedErrorBoundary, useErrorBoundary } from './useErrorBoundary';
export { useFormChange } from './useFormChange';
export { useLoadingCallback } from './useLoadingCallback';
export { useWrappingRow } from './useWrappingRow';
export {
  useComponentBecameVisible,
  useImpressionIdChangeEffect,
  useOnInvisible,
  useOnVisibilityChange,
  useOnVisible,
  useScreenBecameLoadedAndVisible,
} from './visibility';
