/*
 * Puts the month-over-month comparison into words, with an icon when the current month is cheaper.
 * Both sums come from compareToDate, so icon and text rest on the same figures.
 */
import { toDay } from 'auth-tools/days';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { getSpendingMonthOverMonthLabel } from '@/features/spending/public/getSpendingMonthOverMonthLabel';
import { burst } from '@/Images/bills';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { type ComparedMonths, compareToDate } from './ComparedMonths';

const { colors } = DesignTokens;

/** Whether the member has spent more or less than by this day of last month. */
export function SpendingByMonthsDifferenceLabel(months: ComparedMonths) {
  const { primarySpendingToDate: current, secondarySpendingToDate: previous } = compareToDate(months, toDay());
  // Either sum can be undefined, and then no icon appears. The comparison is strict: 200 against
  // 250 shows the icon, 250 against 250 doesn't. The text is rendered in each case, as
  // getSpendingMonthOverMonthLabel takes the undefined values too.
  const isLower = current !== undefined && previous !== undefined && current < previous;

  return (
    <View style={styles.row}>
      {isLower && <QHImage source={burst} tintColor={colors['green-light']} style={styles.icon} />}
      <AppText automationNodeName="DifferenceText" style={styles.text}>
        {getSpendingMonthOverMonthLabel(current, previous)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, marginTop: Metrics.SPACING_XL },
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
  text: { ...Fonts.style.bodySmall, flexShrink: 1, color: colors['neutral-darker'] },
});
