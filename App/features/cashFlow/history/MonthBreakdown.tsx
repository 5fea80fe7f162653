/*
 * Lists a month's sums as cells, with a line before the result. The current month shows its
 * estimated income, with the money earned so far as a subtitle, and adds a cell for upcoming
 * bills; other months show just what was earned and spent. The remainder is taken from the record
 * and not worked out from the cells above it.
 */
import { StyleSheet, View } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { formatOutgoing, formatUpcomingBills } from '../summary/formatOutgoing';
import type { MonthRecord } from './getHistoryBars';

const { colors } = DesignTokens;

interface Props {
  /** Without one, all amounts are 0. */
  month?: MonthRecord;
  /**
   * Chooses the income cell, the title of the spending cell and whether the bills appear.
   */
  isCurrentMonth: boolean;
  /**
   * Goes to the formatter along with the sum of the bills, which by itself cannot tell having no
   * bills from having none left to pay. It plays no part for other months.
   */
  hasBills: boolean;
}

/** How a month's income came to what was left of it. The current month counts what is expected, too. */
export function MonthBreakdown({ month, isCurrentMonth, hasBills }: Props) {
  // Used in either case: as part of the subtitle in the current month, and as the main amount in
  // the others.
  const earning = formatCurrency(month?.earning ?? 0);
  // The sign picks the title of the last cell: -12 reads as overspent, while 0 and 12 read as
  // what's left.
  const remaining = month?.remaining ?? 0;
  return (
    <View>
      {isCurrentMonth ? (
        <Cell
          automationNodeName="IncomeCell"
          title={t('estimatedIncome')}
          subtitleColor={colors['neutral-darkest']}
          subtitle={t('cashFlowHistoryCurrentMonthIncomeSubtitle', { amount: earning })}
          detail={formatCurrency(month?.estimatedIncome ?? 0)}
        />
      ) : (
        <Cell automationNodeName="IncomeCell" title={t('actualIncome')} detail={earning} />
      )}
      <Cell
        automationNodeName="SpentCell"
        title={t(isCurrentMonth ? 'spentSoFar' : 'spent')}
        detail={formatOutgoing(month?.spending ?? 0)}
      />
      {isCurrentMonth && (
        <Cell
          automationNodeName="BillsCell"
          title={t('upcomingBills')}
          detail={formatUpcomingBills(month?.upcomingBills ?? 0, hasBills)}
        />
      )}
      <View style={styles.separator} />
      <Cell
        automationNodeName="RemainingCell"
        title={t(remaining < 0 ? 'overspent' : 'whatsLeft')}
        detail={formatCurrency(remaining)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  separator: {
    height: Metrics.standardBorderWidth,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    backgroundColor: colors['neutral-lightest'],
  },
});
