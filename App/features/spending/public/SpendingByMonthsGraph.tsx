/*
 * Draws two cumulative spending series on one chart, with an optional dashed line for income and
 * an optional scrubber. Both series are first raised to at least 0, and their highest values
 * together with the income set the vertical scale. The same cleaned series then go to the area,
 * the lines, the circle and the scrubber, so a finger reads what is drawn. Order matters inside
 * the Drawing, where later shapes cover earlier ones: the secondary area and line lie beneath the
 * primary line, its circle and the income line.
 */
import { formatTick, getRoundedTickValue } from 'auth-tools/linkedAccounts';
import { memo, useId } from 'react';
import { View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { Chart, ChartLine, Drawing, YAxis } from '@/components/charts';
import { SPENDING_BY_MONTHS_GRAPH as GRAPH } from '@/constants/charts';
import { DesignTokens, Metrics } from '@/theme';
import { DayAxis } from '../months/DayAxis';
import { DayScrubber, type ScrubCallbacks } from '../months/DayScrubber';
import { getMaxSpendingValue } from './getMaxSpendingValue';
import { getNonNegativeSpendingGraphData } from './getNonNegativeSpendingGraphData';
import { renderSpendingByMonthsArea } from './renderSpendingByMonthsArea';
import { renderSpendingByMonthsCircle } from './renderSpendingByMonthsCircle';
import { renderSpendingByMonthsLine } from './renderSpendingByMonthsLine';
import { SpendingByMonthsAreaGradient } from './SpendingByMonthsAreaGradient';
import type { SpendingSeries } from './SpendingGraphPoint';
import { spendingByMonthsGraphStyles } from './spendingByMonthsGraphStyles';

const { chart, tickLabelColor } = spendingByMonthsGraphStyles;
/** The amounts stand beside the lines: a month that begins with the rent would run through them. */
const PADDING = { ...chart.padding, left: chart.padding.left + Metrics.SPACING_LARGE };
/**
 * The axis has the same length for every month, so a given day stands at the same place in both
 * series. These two days are also the ends of the income line.
 */
const DAYS = [1, GRAPH.DAYS_IN_MONTH.length] as const;

const COLORS = {
  primary: GRAPH.PRIMARY_SPENDING_COLOR,
  secondary: GRAPH.SECONDARY_SPENDING_COLOR,
  gradient: GRAPH.GRADIENT_COLOR,
};
/**
 * Needs the same keys as COLORS, since the component picks one set or the other.
 */
const SAMPLE_COLORS = {
  primary: GRAPH.PRIMARY_SPENDING_SAMPLE_COLOR,
  secondary: GRAPH.SECONDARY_SPENDING_SAMPLE_COLOR,
  gradient: GRAPH.GRADIENT_SAMPLE_COLOR,
};

export interface SpendingByMonthsGraphProps extends Partial<ScrubCallbacks> {
  /** This month. */
  primaryDailySpendingData: SpendingSeries;
  /** What it is compared with. */
  secondaryDailySpendingData: SpendingSeries;
  /**
   * Null or undefined draws no line, while 0 draws one along the axis.
   */
  monthlyEstimatedIncome?: number | null;
  graphWidth?: number;
  graphHeight?: number;
  /**
   * Swaps the colours and turns off both the income line and scrubbing, even if their props are
   * given.
   */
  showSampleData?: boolean;
}

/** Two months of spending, added up day by day. It follows a finger when it has all three scrub callbacks. */
export const SpendingByMonthsGraph = memo(function SpendingByMonthsGraph({
  primaryDailySpendingData,
  secondaryDailySpendingData,
  monthlyEstimatedIncome,
  graphWidth = Metrics.screenWidth - 2 * Metrics.SPACING_MEDIUM,
  graphHeight = chart.height,
  showSampleData,
  onStartScrub,
  onScrub,
  onEndScrub,
}: SpendingByMonthsGraphProps) {
  // Several graphs can be mounted at once, so each needs its own id. The gradient and the area
  // that it fills must be given the same one.
  const gradientId = `gradientFill-${useId()}`;
  const colors = showSampleData ? SAMPLE_COLORS : COLORS;
  // Undefined keeps the income out of the scale as well as out of the drawing. A negative income
  // is raised to 0, as the chart starts there.
  const income = showSampleData || monthlyEstimatedIncome == null ? undefined : Math.max(monthlyEstimatedIncome, 0);
  // Must come before the maxima below, so that the scale is worked out from the values that are
  // drawn.
  const primary = getNonNegativeSpendingGraphData(primaryDailySpendingData);
  const secondary = getNonNegativeSpendingGraphData(secondaryDailySpendingData);

  // Kept separately because the gradient needs it. With a secondary peak of 3000 and a max of
  // 4000, startOffset is 1 - 0.75 = 0.25, and the gradient adds its 0.12 to stay solid down to
  // 37%. When everything is 0, dividing by 1 instead of max avoids NaN.
  const maxSecondary = getMaxSpendingValue(secondary);
  const max = Math.max(maxSecondary, getMaxSpendingValue(primary), income ?? 0);
  // The rounded value only labels the axis. The domain ends at the larger of this and max, so
  // rounding cannot cut off a peak.
  const topTick = getRoundedTickValue(max);
  // Android's edit icon stands at the end of the income line.
  const width = graphWidth - (isAndroid && income !== undefined ? Metrics.SPACING_MEDIUM : 0);

  return (
    <View style={{ width, maxWidth: '100%' }}>
      <Chart height={graphHeight} padding={PADDING} xDomain={DAYS} yDomain={[0, Math.max(max, topTick)]}>
        <DayAxis color={tickLabelColor} />
        <YAxis ticks={[0, topTick / 2, topTick]} formatTick={formatTick} color={tickLabelColor} left={0} />
        <Drawing>
          <SpendingByMonthsAreaGradient
            id={gradientId}
            gradientColor={colors.gradient}
            startOffset={1 - maxSecondary / (max || 1)}
          />
          {renderSpendingByMonthsArea({ data: secondary, gradientId, name: GRAPH.SECONDARY_SPENDING_AREA_NAME })}
          {renderSpendingByMonthsLine({
            data: secondary,
            lineColor: colors.secondary,
            name: GRAPH.SECONDARY_SPENDING_LINE_NAME,
          })}
          {renderSpendingByMonthsLine({
            data: primary,
            lineColor: colors.primary,
            name: GRAPH.PRIMARY_SPENDING_LINE_NAME,
          })}
          {renderSpendingByMonthsCircle({
            data: primary,
            lineColor: colors.primary,
            size: GRAPH.CIRCLE_SIZE,
            name: GRAPH.TODAY_CIRCLE_NAME,
          })}
          {income !== undefined && (
            <ChartLine
              points={DAYS.map((x) => ({ x, y: income }))}
              color={DesignTokens.colors['neutral-darker']}
              width={1}
              dashes="1,4"
            />
          )}
        </Drawing>
        {onStartScrub && onScrub && onEndScrub && !showSampleData && (
          <DayScrubber {...{ primary, secondary, graphHeight, onStartScrub, onScrub, onEndScrub }} />
        )}
      </Chart>
    </View>
  );
});
