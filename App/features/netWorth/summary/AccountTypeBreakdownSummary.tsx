/*
 * Builds one breakdown tile from a type, a total and the account groups behind it. The type picks
 * the subtitle and the chart, and the groups are turned into rows once, so that legend and chart
 * share the same values and colours. Home equity gets bars and the other types get a donut.
 */
import { View } from 'react-native';
import { TilePieChart } from '@/components/charts/TilePieChart';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { AccountTypeBreakdownChartDetails } from './AccountTypeBreakdownChartDetails';
import { AccountTypeBreakdownHeader } from './AccountTypeBreakdownHeader';
import { BarChart, BREAKDOWN_CHART_EMPTY_COLOR } from './BarChart';
import type { BreakdownItem } from './breakdownItems';
import { type BreakdownRow, toBreakdownRow } from './breakdownRows';

/**
 * A single slice fills the whole ring whatever its positive value, so the donut keeps its shape
 * when there is nothing to draw.
 */
const NO_SLICES = [{ value: 1, color: BREAKDOWN_CHART_EMPTY_COLOR }];

/** An overdrawn account has no slice. */
function Donut({ data }: { data: readonly BreakdownRow[] }) {
  // Rounding drops amounts that come to zero dollars: 0.4 gives 0 and is left out, while 0.5 gives
  // 1 and stays. Null and negative amounts get no slice either, though their rows remain in the
  // legend.
  const slices = data.flatMap(({ value, color }) => (value && Math.round(value) > 0 ? { value, color } : []));
  return <TilePieChart data={slices.length > 0 ? slices : NO_SLICES} chartSize={100} innerRadius={34} />;
}

/**
 * The keys must match the types in ITEMS, since the tile looks itself up here by type.
 */
const TILES = {
  Assets: { subtitle: 'netWorthBreakdownSummarySubtitleAssets', Chart: Donut },
  Debts: { subtitle: 'netWorthBreakdownSummarySubtitleLiabilities', Chart: Donut },
  HomeEquity: { subtitle: 'netWorthBreakdownSummarySubtitleHomeEquity', Chart: BarChart },
  OtherProperties: { subtitle: 'netWorthBreakdownSummarySubtitleOtherProperties', Chart: Donut },
} as const;

/** The tile of one part of the net worth: its total, and what that is made of. */
export function AccountTypeBreakdownSummary({ type, total, balanceData }: Omit<BreakdownItem, 'analyticsName'>) {
  const { subtitle, Chart } = TILES[type];
  const rows = balanceData.map(toBreakdownRow);
  return (
    <View style={{ padding: Metrics.SPACING_MEDIUM }}>
      <AccountTypeBreakdownHeader
        total={total}
        subtitle={t(subtitle)}
        shouldAddNegativeSignToTotal={type === 'Debts'}
      />
      <AccountTypeBreakdownChartDetails balanceData={rows} ChartComponent={<Chart data={rows} />} />
    </View>
  );
}
