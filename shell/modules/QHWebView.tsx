import type { ComponentType } from 'react';
import { NativeModules, requireNativeComponent, type StyleProp, type ViewStyle } from 'react-native';

export interface WebViewEvent {
  nativeEvent: { url: string; loading: boolean };
}

export interface WebViewProps {
  source: { uri: string };
  /** Read out for the page as a whole. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  userAgent?: string;
  /** The page's requests carry the app's cookies. */
  sharedCookiesEnabled?: boolean;
  /** Runs in each page after it has loaded. */
  injectedJavaScript?: string;
  onLoadStart?(event: WebViewEvent): void;
  onLoadEnd?(event: WebViewEvent): void;
  onNavigationStateChange?(state: { url: string; loading: boolean }): void;
  onMessage?(event: { nativeEvent: { data: string } }): void;
}

export const NativeWebView: ComponentType<WebViewProps> = requireNativeComponent<WebViewProps>('QHWebView');

export const QHWebViewManager: object | undefined = NativeModules.QHWebViewManager;
