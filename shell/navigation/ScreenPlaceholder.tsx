import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIsLate } from '../useIsLate';

/** Stands in for a screen whose script is on its way. */
export const ScreenPlaceholder = () => (
  <View style={styles.placeholder}>
    {useIsLate() && <ActivityIndicator accessibilityLabel="Loading" color="#8a8d91" />}
  </View>
);

const styles = StyleSheet.create({ placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
