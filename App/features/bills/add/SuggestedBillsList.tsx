/*
 * Lists suggested bills under a title, with the scratch cell as the last row and an optional skip
 * link below. The rows do their own tracking; presses go straight through to the caller's handler.
 */
import type { Bill } from 'auth-tools/types';
import { FlatList, StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { AddBillCell, type AddBillCellProps } from './AddBillCell';

/**
 * These two props travel untouched through cellProps to each row, the scratch cell included.
 */
interface Props extends Pick<AddBillCellProps, 'location' | 'disabled'> {
  title?: string;
  subtitle: string;
  suggestedBills: readonly Bill[];
  onPressBillCell: AddBillCellProps['onPress'];
  /**
   * Without it there is no footer. It is called with no arguments, so the link's press event
   * doesn't reach it.
   */
  onSkip?: () => void;
}

/** The bills to choose from, and after them the way to a bill from scratch. */
export function SuggestedBillsList({ title, subtitle, suggestedBills, onPressBillCell, onSkip, ...cellProps }: Props) {
  // The null at the end is what AddBillCell draws as the scratch cell. It has no id, so its key is
  // its index: after three bills that is "3".
  return (
    <FlatList
      data={[...suggestedBills, null]}
      keyExtractor={(bill, index) => bill?.id ?? String(index)}
      renderItem={({ item, index }) => (
        <AddBillCell {...cellProps} suggestedBill={item} index={index} onPress={onPressBillCell} />
      )}
      initialNumToRender={8}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      ListHeaderComponent={<TitleSubtitleView title={title} subtitle={subtitle} />}
      ListFooterComponent={
        onSkip && (
          <View style={styles.skip}>
            <Link automationNodeName="SkipLink" onPress={() => onSkip()}>
              {t('skipForNow')}
            </Link>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Metrics.SPACING_XL, paddingBottom: Metrics.SPACING_MEDIUM },
  skip: { marginVertical: Metrics.SPACING_MEDIUM },
});
