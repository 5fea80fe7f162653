import { useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** As large as its screen, with its content below the top bar, also on a screen that is drawn under it. */
export function UncoveredView({ style, ...props }: ViewProps) {
  const covered = useContext(SafeAreaInsetsContext);
  return <View {...props} style={[styles.fill, style, { paddingTop: covered?.top }]} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
