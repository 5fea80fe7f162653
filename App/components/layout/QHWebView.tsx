import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isAndroid } from 'shell/platform';
import type { WebViewProps } from 'shell/views/QHWebView';
import { QHWebView as nativeModule } from '@/boot/native';
import { WEBVIEW_TRACKING_PARAMETERS } from '@/constants/webViews';
import { addParamsToUrl, isQuillhavenUrl } from '@/sdk/url';
import { ApplicationStyles } from '@/theme';

/** Links that ask for a new window open in the view. */
const KEEP_LINKS_INSIDE = `
  for (const link of document.querySelectorAll('[target="_blank"]')) link.removeAttribute('target');
  true;
`;

const FLOW_COMPLETE = 'onFlowComplete';

/** The app's own web view, and what it is told beyond the page. */
export const createNativeConfig = (props: Readonly<Record<string, unknown>> = {}) => ({
  component: nativeModule.NativeWebView,
  viewManager: nativeModule.QHWebViewManager,
  props: { allowsBackForwardNavigationGestures: true, shouldStartLoadingDefault: true, ...props },
});

const { component: NativeWebView, props: nativeProps } = createNativeConfig();

interface Props extends Omit<WebViewProps, 'source' | 'onMessage' | 'sharedCookiesEnabled' | 'dataDetectorTypes'> {
  source: { uri?: string };
  /** The page says that the member is done. */
  onFlowComplete?: () => void;
}

/** A web page in a screen. Pages of our own site know the member by the app's cookies. */
export function QHWebView({ source, onFlowComplete, ...props }: Props) {
  const isReady = useIsReady();
  const { uri } = source;
  if (!isReady || !uri) return <View />;

  const isOurs = isQuillhavenUrl(uri);
  return (
    <NativeWebView
      style={ApplicationStyles.screen.mainContainer}
      injectedJavaScript={KEEP_LINKS_INSIDE}
      mixedContentMode="compatibility"
      {...props}
      {...nativeProps}
      source={{ ...source, uri: isOurs ? addParamsToUrl(uri, WEBVIEW_TRACKING_PARAMETERS) : uri }}
      sharedCookiesEnabled={isOurs}
      dataDetectorTypes="all"
      onMessage={({ nativeEvent }) => {
        if (nativeEvent.data === FLOW_COMPLETE) onFlowComplete?.();
      }}
    />
  );
}

/** On Android a web view must not hold up the first frame of its screen. */
const useIsReady = () => {
  const [isReady, setReady] = useState(!isAndroid);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true));
    return () => clearTimeout(timer);
  }, []);
  return isReady;
};
