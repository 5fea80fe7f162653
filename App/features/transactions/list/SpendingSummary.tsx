/*
 * Words a month's total as two lines of text and shows them beside a label that tells when the
 * accounts were last refreshed. `toLines` picks the phrases for transfers, income or spending, and
 * the component only lays them out. The refresh props go straight to the label and have no
 * influence on the wording.
 */
import type { TransactionsFilter } from 'auth-tools/types';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrappingRow } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { findCategoryVisuals } from '../public/findCategoryVisuals';

const { colors } = DesignTokens;

interface Total {
  monthName: string;
  /** Dollars. */
  monthAmount?: number;
  viewFilter: TransactionsFilter;
  isFetchingRollups: boolean;
  isCurrentMonth: boolean;
}

interface Props extends Total {
  latestAccountRefreshTime?: ComponentProps<typeof LastUpdatedLabel>['lastUpdatedTime'];
  isRefreshing?: boolean;
}

/**
 * Answers the description first and the amount second; the component takes them apart by that
 * order.
 */
function toLines({ monthName, monthAmount, viewFilter: { category }, isFetchingRollups, isCurrentMonth }: Total) {
  // Leaves before the amount is looked at, since transfers are shown without a total.
  if (category === 'TRANSFERS') return [t('spendingSummaryHeaderTransfers'), t('transfers').toLowerCase()];

  // The placeholder needs both a running request and no amount. With 412 already known, a new
  // fetch keeps the 412 on screen instead of blanking it. A filter without a category reads as
  // "everything".
  const total = {
    amount: isFetchingRollups && monthAmount === undefined ? t('emptyPlaceholderString') : formatCurrency(monthAmount),
    categoryName: findCategoryVisuals(category)?.name.toLowerCase() ?? t('everything'),
  };
  // INCOME in the current month takes `monthlyEarnedCurrent` with `amountIn`; GROCERIES in a past
  // month takes `monthlySpentPast` with `amountOn`.
  return category === 'INCOME'
    ? [t(isCurrentMonth ? 'monthlyEarnedCurrent' : 'monthlyEarnedPast', { monthName }), t('amountIn', total)]
    : [t(isCurrentMonth ? 'monthlySpentCurrent' : 'monthlySpentPast', { monthName }), t('amountOn', total)];
}

/** "In March, you’ve spent $412 on groceries", and how fresh that is. */
export function SpendingSummary({ latestAccountRefreshTime, isRefreshing, ...total }: Props) {
  // Its styles stand last in the style arrays below, so they win over this file's own where the
  // two conflict.
  const wrapping = useWrappingRow();
  const [description, amount] = toLines(total);
  return (
    <View style={styles.summary}>
      <AppText automationNodeName="DescriptionText" style={styles.description}>
        {description}
      </AppText>
      <View style={[styles.row, wrapping.row]}>
        <AppText automationNodeName="Amount" style={[styles.amount, wrapping.text]}>
          {amount}
        </AppText>
        <LastUpdatedLabel
          lastUpdatedTime={latestAccountRefreshTime}
          isRefreshing={isRefreshing}
          textStyle={styles.updated}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { paddingTop: Metrics.SPACING_MEDIUM, paddingHorizontal: Metrics.SPACING_MEDIUM },
  description: { ...Fonts.style.titleSmall, color: colors['neutral-darker'] },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: Metrics.SPACING_XS },
  amount: { ...Fonts.style.titleSmall, flex: 1, color: colors['neutral-darkest'] },
  updated: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
