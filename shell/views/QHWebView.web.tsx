import { createElement, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendNativeEvent } from '../nativeEvents';
import { mayLoad } from './mayLoad';
import type { WebViewProps } from './QHWebView';

const ADDRESS = /^[a-z][a-z\d+.-]*:\/\//i;

/** A browser tells how a load went only for pages of the app's own origin. */
const hasFailed = ({ contentDocument, contentWindow }: HTMLIFrameElement, url: string) => {
  if (!url.startsWith(`${window.location.origin}/`)) return false;
  if (!contentDocument) return true;
  const [load] = (contentWindow?.performance.getEntriesByType('navigation') ?? []) as PerformanceNavigationTiming[];
  return load?.responseStatus >= 400;
};

/**
 * A page in a frame. It talks to the app with `window.parent.postMessage`: a text is a message for the screen, a record
 * with an `eventName` an internal user event. Nobody can be asked before a frame goes elsewhere, so where the screen
 * wants to be, the page posts the address instead of opening it.
 */
export const NativeWebView = ({ ref, ...props }: WebViewProps) => {
  const { source, title = 'Web page', style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [history, setHistory] = useState<string[]>([]);
  const url = history.at(-1);

  const open = (address: string, earlier: string[]) => {
    if (!mayLoad(address, props)) return;
    setHistory([...earlier, address]);
    const state = { url: address, loading: true };
    props.onLoadStart?.({ nativeEvent: state });
    props.onNavigationStateChange?.(state);
  };

  const begin = useEffectEvent((address: string) => open(address, []));
  useEffect(() => begin(source.uri), [source.uri]);

  useImperativeHandle(ref, () => ({
    goBack() {
      const previous = history.at(-2);
      if (previous) open(previous, history.slice(0, -2));
    },
  }));

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow) return;
    if (typeof data !== 'string') return data?.eventName && sendNativeEvent('internalUserEvent', data);
    if (props.onShouldStartLoadWithRequest && ADDRESS.test(data)) open(data, history);
    else props.onMessage?.({ nativeEvent: { data } });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const onLoad = () => {
    const state = { url: url ?? '', loading: false };
    if (frame.current && hasFailed(frame.current, state.url)) props.onError?.({ nativeEvent: state });
    props.onLoadEnd?.({ nativeEvent: state });
    props.onNavigationStateChange?.(state);
  };

  // A frame of its own for each page keeps them out of the browser's history, which belongs to the app's screens.
  return (
    <View style={[styles.view, style]}>
      {url && createElement('iframe', { key: url, ref: frame, src: url, title, onLoad, style: { flex: 1, border: 0 } })}
    </View>
  );
};

/** Only a phone manages its web views. */
export const QHWebViewManager = undefined;

const styles = StyleSheet.create({ view: { flex: 1 } });
