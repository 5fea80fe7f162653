import { createElement, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendNativeEvent } from '../nativeEvents';
import type { WebViewProps } from './QHWebView';

/**
 * A page in a frame. It talks to the app with `window.parent.postMessage`: a text is a message for the screen, a record
 * with an `eventName` an internal user event.
 */
export const NativeWebView = (props: WebViewProps) => {
  const { source, title = 'Web page', style } = props;
  const { uri } = source;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      if (typeof data === 'string') latest.current.onMessage?.({ nativeEvent: { data } });
      else if (data?.eventName) sendNativeEvent('internalUserEvent', data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useEffect(() => {
    const state = { url: uri, loading: true };
    latest.current.onLoadStart?.({ nativeEvent: state });
    latest.current.onNavigationStateChange?.(state);
  }, [uri]);

  const onLoad = () => {
    const state = { url: uri, loading: false };
    latest.current.onLoadEnd?.({ nativeEvent: state });
    latest.current.onNavigationStateChange?.(state);
  };
  return (
    <View style={[styles.view, style]}>
      {createElement('iframe', { ref: frame, src: uri, title, onLoad, style: { flex: 1, border: 0 } })}
    </View>
  );
};

/** Only a phone manages its web views. */
export const QHWebViewManager = undefined;

const styles = StyleSheet.create({ view: { flex: 1 } });
