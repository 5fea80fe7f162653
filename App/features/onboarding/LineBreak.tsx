/*
 * Centers a short text in a row between two lines that share the remaining width equally.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

/** A word between two rules. */
export const LineBreak = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <View style={styles.rule} />
    <AppText style={styles.text}>{children}</AppText>
    <View style={styles.rule} />
  </View>
);

/**
 * A rule is an empty view that shows just its top border; flex 1 gives it width, and without that
 * it would not be seen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', margin: Metrics.SPACING_MEDIUM },
  rule: { ...ApplicationStyles.screen.borderTop, flex: 1 },
  text: {
    ...Fonts.style.bodyXs,
    marginHorizontal: Metrics.SPACING_SMALL,
    textTransform: 'uppercase',
    color: DesignTokens.colors['neutral-darker'],
  },
});
