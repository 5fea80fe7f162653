import { type NativeEvents, onNativeEvent } from 'shell/nativeEvents';
import { NativeWebView, QHWebViewManager } from 'shell/views/QHWebView';

export const QHWebView = {
  NativeWebView,
  QHWebViewManager,
  /** Something the member did inside a page of our own site. */
  onInternalUserEvent: (callback: (event: NativeEvents['internalUserEvent']) => void) =>
    onNativeEvent('internalUserEvent', callback),
};
