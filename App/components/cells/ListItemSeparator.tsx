/*
 * Draws a line without props or state; its height and colour come from the theme.
 */
import { StyleSheet, View } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';

/** A thin line between two rows. */
export const ListItemSeparator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: Metrics.hairlineBorderWidth, backgroundColor: DesignTokens.colors['neutral-lighter'] },
});
