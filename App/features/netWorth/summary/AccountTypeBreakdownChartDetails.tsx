/*
 * Lays out one breakdown: a legend built from the rows, and beside it whatever chart the caller
 * passes in. The rows arrive already translated and coloured, so this code decides on layout and
 * on how amounts read. A row becomes a coloured square, a name and an amount, with an optional
 * second line for the descriptor.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { LegendSquare } from '@/components/charts/LegendSquare';
import { AppText } from '@/components/text/AppText';
import { formatCurrencyString } from '@/formatters';
import { pascalCase } from '@/formatters/letterCase';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../public/formatValue';
import type { BreakdownRow } from './breakdownRows';

/**
 * Goes to formatCurrencyString as its minimum for the legend amounts; the header formats its total
 * through formatValue instead.
 */
const ABBREVIATED_FROM = 100_000;

interface Props {
  balanceData: readonly BreakdownRow[];
  /**
   * A finished element rather than a component, so the caller must give it the same rows as
   * balanceData for colours and legend to agree.
   */
  ChartComponent: ReactNode;
}

/** A chart with its legend on the left, or above it where texts are too large for that. */
export function AccountTypeBreakdownChartDetails({ balanceData, ChartComponent }: Props) {
  // The legend's width grows with the text size. At scale 1 it asks for 160 and may reach 230; at
  // scale 2 it asks for 320, and with a chart 100 wide the line needs 420 plus the gap, so on a
  // narrower screen the chart wraps below.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.details}>
      <View style={[styles.rows, { flexBasis: 160 * fontScale, maxWidth: 230 * fontScale }]}>
        {balanceData.map((row) => (
          <AccountTypeBreakdownChartLabelPresentational key={row.accountType} {...row} />
        ))}
      </View>
      {ChartComponent}
    </View>
  );
}

const AccountTypeBreakdownChartLabelPresentational = configureAutomationTaxonomyNode({
  // accountType is already translated here, so the node name follows the language of the app.
  extractNodeNameFromProps: ({ accountType }: BreakdownRow) => `${pascalCase(accountType)}Label`,
})(function ChartLabel({
  color,
  accountType,
  accountTypeDescriptor,
  value,
  shouldAddNegativeSignToValue,
}: BreakdownRow) {
  // Taken from formatValue so that a row without an amount can show the same text as a header
  // without a total.
  const nilPlaceholder = formatValue(null, shouldAddNegativeSignToValue);
  return (
    <View>
      <View style={styles.row}>
        <LegendSquare color={color} />
        <AppText automationNodeName="AccountType" style={styles.name}>
          {accountType}
        </AppText>
        <AppText automationNodeName="Amount" style={Fonts.style.bodySmall}>
          {formatCurrencyString(value, { minimum: ABBREVIATED_FROM, shouldAddNegativeSignToValue, nilPlaceholder })}
        </AppText>
      </View>
      {!!accountTypeDescriptor && (
        <AppText automationNodeName="AccountTypeDescriptor" style={styles.descriptor}>
          {accountTypeDescriptor}
        </AppText>
      )}
    </View>
  );
});

/**
 * The descriptor's start margin equals the square plus the row's gap, which lines it up under the
 * name; change the two together.
 */
const styles = StyleSheet.create({
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.SPACING_XL,
  },
  rows: { flexGrow: 1, flexShrink: 1, gap: Metrics.SPACING_XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  name: { ...Fonts.style.bodySmall, flex: 1 },
  descriptor: {
    ...Fonts.style.bodyXs,
    color: DesignTokens.colors['neutral-darker'],
    marginStart: Metrics.legendSquareDimension + Metrics.SPACING_XS,
  },
});
