import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  NativeModules,
  requireNativeComponent,
  type StyleProp,
  UIManager,
  type ViewStyle,
} from 'react-native';
import { mayLoad } from './mayLoad';

interface WebViewEvent {
  nativeEvent: { url: string; loading: boolean };
}

export interface WebViewHandle {
  goBack(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string };
  /** Read out for the page as a whole. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  userAgent?: string;
  /** The page's requests carry the app's cookies. */
  sharedCookiesEnabled?: boolean;
  /** Runs in each page after it has loaded. */
  injectedJavaScript?: string;
  /** The addresses that may be loaded at all; "*" stands for any text. */
  originWhitelist?: readonly string[];
  androidLayerType?: 'software' | 'hardware';
  /** Android: what a secure page may load over an insecure connection. */
  mixedContentMode?: 'never' | 'always' | 'compatibility';
  /** iOS: what becomes a link by itself, such as phone numbers and addresses. */
  dataDetectorTypes?: 'none' | 'all';
  /** Asked before each address is loaded, the first one too. False refuses it. */
  onShouldStartLoadWithRequest?(request: { url: string }): boolean;
  /** A page could not be loaded. */
  onError?(event: WebViewEvent): void;
  onLoadStart?(event: WebViewEvent): void;
  onLoadEnd?(event: WebViewEvent): void;
  onNavigationStateChange?(state: { url: string; loading: boolean }): void;
  onMessage?(event: { nativeEvent: { data: string } }): void;
}

interface NativeProps extends Omit<WebViewProps, 'ref' | 'onShouldStartLoadWithRequest'> {
  /** The view waits for `startLoadWithResult` with this `lockIdentifier`. */
  onShouldStartLoadWithRequest?(event: { nativeEvent: { url: string; lockIdentifier: number } }): void;
}

const NativeView = requireNativeComponent<NativeProps>('QHWebView');

export function NativeWebView({ ref, onShouldStartLoadWithRequest, ...props }: WebViewProps) {
  const view = useRef(null);
  useImperativeHandle(ref, () => ({
    goBack: () => UIManager.dispatchViewManagerCommand(findNodeHandle(view.current), 'goBack', []),
  }));
  const answer: NativeProps['onShouldStartLoadWithRequest'] = ({ nativeEvent: { url, lockIdentifier } }) => {
    const isAllowed = mayLoad(url, { ...props, onShouldStartLoadWithRequest });
    QHWebViewManager?.startLoadWithResult(isAllowed, lockIdentifier);
  };
  return <NativeView {...props} ref={view} onShouldStartLoadWithRequest={onShouldStartLoadWithRequest && answer} />;
}

export const QHWebViewManager: { startLoadWithResult(isAllowed: boolean, lockIdentifier: number): void } | undefined =
  NativeModules.QHWebViewManager;
