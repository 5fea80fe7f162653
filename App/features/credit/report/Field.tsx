/*
 * Draws a label beside its value in one row, with the placeholder in place of a value that is
 * null, undefined or an empty string.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

/** A line, or lines, or groups of lines. */
type Value = string | null | undefined | readonly Value[];

interface Props {
  label: string;
  value: Value;
  placeholder?: string;
}

export const Field = ({ label, value, placeholder }: Props) => (
  <View style={styles.row}>
    <AppText style={[creditStyles.note, ApplicationStyles.flex1]}>{label}</AppText>
    <View style={styles.value}>
      <FieldValue value={value || placeholder} />
    </View>
  </View>
);

/**
 * Calls itself for the parts of a nested value, one depth further down. An array that isn't the
 * first part at depth 0 gets a top margin: [['a', 'b'], ['c']] sets 'c' apart from 'b', while 'a'
 * and 'b', strings at depth 1, stay close.
 */
function FieldValue({ value, depth = 0 }: { value: Value; depth?: number }): ReactNode {
  if (!value) return null;
  if (typeof value === 'string') return <AppText style={[creditStyles.body, styles.line]}>{value}</AppText>;
  return value.map((part, index) => (
    <View key={String(part)} style={depth === 0 && index > 0 && Array.isArray(part) && styles.nextGroup}>
      <FieldValue value={part} depth={depth + 1} />
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_XS },
  value: { flex: 3 },
  line: { textAlign: 'right' },
  nextGroup: { marginTop: Metrics.SPACING_SMALL },
});
