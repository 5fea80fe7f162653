import { useState } from 'react';
import { Linking, Pressable, StyleSheet, Text, View } from 'react-native';
import { ScreenConfig } from './ScreenConfig';

export const isWebViewAvailable = true;

/** Some sites refuse to be shown inside another page, and nothing tells us so: the link below helps then. */
export function WebPage({ url, title }: { url: string; title?: string }) {
  // Only pages of the app's own origin tell theirs.
  const [ownTitle, setOwnTitle] = useState<string>();
  return (
    <View style={styles.page}>
      {!title && ownTitle ? <ScreenConfig topBar={{ title: ownTitle }} /> : null}
      <iframe
        onLoad={({ currentTarget }) => setOwnTitle(currentTarget.contentDocument?.title)}
        src={url}
        title="Web page"
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        style={{ flex: 1, border: 0, width: '100%' }}
      />
      <Pressable accessibilityRole="link" style={styles.link} onPress={() => Linking.openURL(url)}>
        <Text style={styles.text}>Open in browser</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, color: '#3c4043' },
});
