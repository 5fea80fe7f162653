/*
 * Draws a table of two columns for the credit report, or a centred note when there are no rows.
 * Titles and cells go in pairs, left before right. The note and the title row are exported, so
 * they can be used without the table.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

interface TableCell {
  value?: string | null;
  annotation?: string | null;
}

interface Props {
  titles: readonly [left: string, right: string];
  /**
   * Only the first two cells of a row are drawn; a missing one leaves its column empty.
   */
  rows: readonly (readonly TableCell[])[];
  emptyText: string;
}

export function CreditReportTable({ titles, rows, emptyText }: Props) {
  if (rows.length === 0) return <EmptyTable text={emptyText} />;
  return (
    <>
      <ColumnTitles titles={titles} />
      {rows.map(([left, right], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a creditor may ask twice on one day
        <View key={index} style={[styles.row, ApplicationStyles.screen.borderTop]}>
          <Column {...left} />
          <Column {...right} />
        </View>
      ))}
    </>
  );
}

export const EmptyTable = ({ text }: { text: string }) => (
  <AppText style={[creditStyles.note, styles.empty]}>{text}</AppText>
);

export const ColumnTitles = ({ titles: [left, right] }: Pick<Props, 'titles'>) => (
  <View style={[styles.row, styles.titles]}>
    <AppText style={creditStyles.fine}>{left}</AppText>
    <AppText style={creditStyles.fine}>{right}</AppText>
  </View>
);

/**
 * The annotation decides the alignment, not the side: a value alone goes to the right, and one
 * with an annotation stays at the start with the fine print below it.
 */
const Column = ({ value, annotation }: TableCell) => (
  <View style={ApplicationStyles.flex1}>
    <AppText style={[creditStyles.body, !annotation && styles.right]}>{value}</AppText>
    {annotation ? <AppText style={creditStyles.fine}>{annotation}</AppText> : null}
  </View>
);

/**
 * `titles` is applied after `row`, so its smaller vertical padding wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_SMALL },
  titles: { justifyContent: 'space-between', paddingVertical: Metrics.SPACING_XS },
  right: { textAlign: 'right' },
  empty: { padding: Metrics.SPACING_MEDIUM, textAlign: 'center' },
});
