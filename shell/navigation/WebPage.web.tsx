import { Linking, Pressable, StyleSheet, Text, View } from 'react-native';

export const isWebViewAvailable = true;

/** Some sites refuse to be shown inside another page, and nothing tells us so: the link below helps then. */
export function WebPage({ url }: { url: string }) {
  return (
    <View style={styles.page}>
      <iframe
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
