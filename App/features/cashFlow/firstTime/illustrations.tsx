/*
 * Draws three sample pictures from fixed figures: a split bar, a pair of lines and a ring of
 * categories, each with a legend. No member data or props reach them. The legends of the bar and
 * the ring share `renderLegend`, and the lines have a legend of their own. Labels are translated
 * once, when the module loads, because the lists are module constants; a later change of language
 * does not rebuild them.
 */
import { StyleSheet, View } from 'react-native';
import { LegendSquare } from '@/components/charts/LegendSquare';
import { TilePieChart } from '@/components/charts/TilePieChart';
import { AppText } from '@/components/text/AppText';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CASH_FLOW_LEFT_CHART_COLORS } from '../public/cashFlowColors';
import { MonthLines } from '../tiles/months/MonthLines';

const { colors } = DesignTokens;
const { spentColor, upcomingBillsColor, remainingColor, remainingOpacity } = CASH_FLOW_LEFT_CHART_COLORS;

interface Part {
  label: string;
  value: number;
  color: string;
  opacity?: number;
}

/**
 * The label doubles as the React key, so labels within one list must differ in every language. It
 * can go straight into `map`, since the index that `map` adds as a second argument is ignored.
 * Parts without an opacity pass undefined on.
 */
const renderLegend = ({ label, color, opacity }: Part) => (
  <View key={label} style={styles.legend}>
    <LegendSquare color={color} opacity={opacity} size={Metrics.SPACING_XS} />
    <AppText style={styles.label}>{label}</AppText>
  </View>
);

/**
 * The values are weights and need not add up to 100. Here they come to 255.33, so the parts take
 * about 17%, 13% and 70% of the bar's width through `flex`.
 */
const INCOME_PARTS: Part[] = [
  { label: t('spent'), value: 42.89, color: spentColor },
  { label: t('bills'), value: 34.44, color: upcomingBillsColor },
  { label: t('left'), value: 178, color: remainingColor, opacity: remainingOpacity },
];

export const CashFlowFTUELeftoverIncomeCard = () => (
  <>
    <View style={styles.bar}>
      {INCOME_PARTS.map(({ label, value, color, opacity }) => (
        <View key={label} style={{ flex: value, backgroundColor: color, opacity }} />
      ))}
    </View>
    <View style={styles.row}>{INCOME_PARTS.map(renderLegend)}</View>
  </>
);

/**
 * Turns running totals into chart points, numbering the days from 1. The input must already be
 * cumulative, as nothing is added up here: [0, 0.8, 1.6] gives days 1 to 3 with those totals. The
 * daily `value` is 0 throughout.
 */
const toSeries = (sums: number[]) =>
  sums.map((cumulativeValue, index) => ({ dayInMonth: index + 1, value: 0, cumulativeValue }));
/**
 * Ends on day 3 while the average runs to day 6, as a month that is still under way would. On day
 * 3 it stands at 1.6 against 3, so the sample member spends less than usual.
 */
const THIS_MONTH = toSeries([0, 0.8, 1.6]);
const AVERAGE = toSeries([0, 1.5, 3, 3.1, 3.5, 5]);
/**
 * This month comes first, then the average. The labels serve as keys here too.
 */
const LINES = [
  {
    label: t('cashFlowFtueCarouselTrendsLegendLabelThisMonth'),
    color: SPENDING_BY_MONTHS_GRAPH.PRIMARY_SPENDING_COLOR,
  },
  {
    label: t('cashFlowFtueCarouselTrendsLegendLabelYourAverage'),
    color: SPENDING_BY_MONTHS_GRAPH.SECONDARY_SPENDING_COLOR,
  },
];

export const CashFlowFTUETrendsCard = () => (
  <>
    <View style={styles.row}>
      {LINES.map(({ label, color }) => (
        <View key={label} style={styles.lineLegend}>
          <AppText style={styles.label}>{label}</AppText>
          <View style={[styles.line, { backgroundColor: color }]} />
        </View>
      ))}
    </View>
    <MonthLines current={THIS_MONTH} previous={AVERAGE} height={75} endOpacity={0.25} />
  </>
);

/**
 * The values come to 90, so groceries make up two thirds of the whole. The ring and its legend
 * read the same list, which keeps their colours and order alike.
 */
const CATEGORIES: Part[] = [
  { label: t('groceries'), value: 60, color: colors['blue-lighter'] },
  { label: t('transportation'), value: 15, color: colors['red-lighter'] },
  { label: t('restaurants'), value: 10, color: colors.yellow },
  { label: t('shopping'), value: 5, color: colors['blue-dark'] },
];

export const CashFlowFTUEInsightsCard = () => (
  <View style={styles.row}>
    <TilePieChart data={CATEGORIES} chartSize={100} innerRadius={33.33} />
    <View style={styles.column}>{CATEGORIES.map(renderLegend)}</View>
  </View>
);

/**
 * `overflow: 'hidden'` on the bar cuts the square ends of the outer segments to its rounded
 * corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  column: { gap: Metrics.SPACING_XXS },
  bar: {
    flexDirection: 'row',
    height: Metrics.SPACING_XXL,
    overflow: 'hidden',
    borderRadius: Metrics.standardBorderRadius,
  },
  legend: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  lineLegend: { alignItems: 'center', gap: Metrics.SPACING_XXS },
  line: { width: Metrics.SPACING_MEDIUM, height: Metrics.SPACING_XXS },
  label: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
