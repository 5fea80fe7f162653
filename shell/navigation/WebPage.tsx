import { useEffect } from 'react';
import { Linking } from 'react-native';

/** The layer has no web view of its own on a phone: the app shows its own screen, or the phone's browser opens. */
export const isWebViewAvailable = false;

export function WebPage({ url }: { url: string }) {
  useEffect(() => {
    Linking.openURL(url).catch(console.error);
  }, [url]);
  return null;
}
