/*
 * Draws a month's money as a bar in three segments, with a label for the estimated income below.
 * `getLeftChartShares` turns the dollar amounts into percentages, which become the widths of the
 * segments and the position of both the income line and its label. Colours can be replaced by the
 * caller, and whatever is left of the props goes to the label.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';
import { EstimatedIncomeLabel } from '../summary/EstimatedIncomeLabel';
import { EstimatedIncomeLine } from '../summary/EstimatedIncomeLine';
import { getLeftChartShares } from '../summary/getLeftChartShares';
import { CASH_FLOW_LEFT_CHART_COLORS as COLORS } from './cashFlowColors';

interface Props {
  /** All three in dollars. */
  estimatedIncome: number;
  spent: number;
  upcomingBills?: number;
  spentColor?: string;
  upcomingBillsColor?: string;
  remainingColor?: string;
  /**
   * This and `onPressEdit` are not read here; they reach `EstimatedIncomeLabel` through
   * `labelProps`.
   */
  hideEstimatedIncomeValue?: boolean;
  onPressEdit?: () => void;
}

/** The month as one bar: what is spent, what is still due and what remains, with a mark where the income ends. */
export const CashFlowLeftChart = memo(function CashFlowLeftChart({
  estimatedIncome,
  spent,
  upcomingBills = 0,
  spentColor = COLORS.spentColor,
  upcomingBillsColor = COLORS.upcomingBillsColor,
  remainingColor = COLORS.remainingColor,
  ...labelProps
}: Props) {
  // The label is given the `income` that comes back from here, not the `estimatedIncome` prop, so
  // that its figure agrees with the shares.
  const { income, isAllZero, spentShare, billsShare, remainingShare, estimatedIncomePercent } = getLeftChartShares(
    estimatedIncome,
    spent,
    upcomingBills,
  );
  // With nothing to show, the rest of the bar turns grey instead of taking the colour of money
  // that remains. The opacity applies to both colours.
  const restColor = isAllZero ? DesignTokens.colors['neutral-lighter'] : remainingColor;

  // The line is drawn for an income percentage below 100. At 100 the income ends where the bar
  // does, and a mark would add nothing.
  return (
    <View>
      <View>
        <View style={styles.bar}>
          <View style={{ width: `${spentShare}%`, backgroundColor: spentColor }} />
          <View style={{ width: `${billsShare}%`, backgroundColor: upcomingBillsColor }} />
          <View style={{ width: `${remainingShare}%`, backgroundColor: restColor, opacity: COLORS.remainingOpacity }} />
        </View>
        {estimatedIncomePercent < 100 && <EstimatedIncomeLine estimatedIncomePercent={estimatedIncomePercent} />}
      </View>
      <EstimatedIncomeLabel {...labelProps} estimatedIncome={income} estimatedIncomePercent={estimatedIncomePercent} />
    </View>
  );
});

/**
 * The segments have square corners, and the clipping gives the bar its rounded ends.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 36, overflow: 'hidden', borderRadius: Metrics.standardBorderRadius },
});
