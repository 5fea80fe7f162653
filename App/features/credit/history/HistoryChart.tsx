/*
 * Draws the score of one period as a line over a shaded area, with three value ticks, the first
 * and last date below and a scrubber on top. The points come in already filtered, and the time and
 * value domains worked out here place everything in the plot. The scrubber reports an index into
 * points, or null, through onScrub, so the parent can show the matching score. DateLabels and
 * Marker read their position from usePlot and so belong inside Chart.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  BluePoint,
  Chart,
  ChartLine,
  Drawing,
  GradientArea,
  GridLines,
  getValueDomain,
  Scrubber,
  usePlot,
  YAxis,
} from '@/components/charts';
import { AppText } from '@/components/text/AppText';
import { LINE_CHART_MIN_POINTS } from '@/constants/charts';
import type { TimeInterval, TimeIntervalKey } from '@/constants/dates';
import { LineChartTooltip } from '@/features/spending/public/LineChartTooltip';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { formatDay } from '../shared/formatDay';
import type { HistoryPoint } from './historyPoints';

const { colors } = DesignTokens;

const MAX_VALUE_MARGIN = 50;
/**
 * Only the short periods mark each single day with a dot.
 */
const INTERVALS_WITH_DOTS: TimeIntervalKey[] = ['LAST_ONE_MONTH', 'LAST_THREE_MONTHS'];

interface Props {
  creditScore: number;
  points: readonly HistoryPoint[];
  interval: TimeInterval;
  height: number;
  chartLeftPaddingOffset?: number;
  chartRightPaddingOffset?: number;
  /**
   * The index counts within points, not within the whole history; null means that nothing is being
   * scrubbed.
   */
  onScrub: (index: number | null) => void;
}

export function HistoryChart({
  creditScore,
  points,
  interval,
  height,
  chartLeftPaddingOffset = 0,
  chartRightPaddingOffset = 0,
  onScrub,
}: Props) {
  const line = points.map(({ date, value }) => ({ x: date.getTime(), y: value }));
  // With too few points the line, the area and the scrubber all stay away, while the grid, the
  // axis and the dates remain. In a short period the few points still show as dots.
  const hasLine = line.length >= LINE_CHART_MIN_POINTS;
  // This is the same start of day that getPeriodPoints filters by, so no point falls left of the
  // domain.
  const [start, end] = [interval.getStartDate().startOf('day').valueOf(), Date.now()];
  // Without points the current score sets the range: 700 gives 650 to 750, with ticks at 650, 700
  // and 750.
  const [low, high] =
    points.length > 0
      ? getValueDomain(points, MAX_VALUE_MARGIN)
      : [creditScore - MAX_VALUE_MARGIN, creditScore + MAX_VALUE_MARGIN];
  const ticks = [low, Math.round((low + high) / 2), high];
  // The extra room for large dates is added to both the chart's height and its bottom padding. The
  // two cancel out, so the space between the paddings stays at height minus 56 whatever the font
  // scale.
  const { fontScale } = useWindowDimensions();
  /** Larger dates take two lines. */
  const moreForDates = fontScale > 1 ? 2 * fontScale * Fonts.style.bodyXs.lineHeight - 18 : 0;
  const padding = {
    top: 12,
    bottom: 24 + moreForDates,
    left: 29 + chartLeftPaddingOffset,
    right: 16 + chartRightPaddingOffset,
  };

  // The key on the scrubber builds it anew for each period, so no position from the old set of
  // stops carries over. The stops, the spoken descriptions and the marker all use the same index
  // into points and line, which therefore have to keep the same order and length.
  return (
    <Chart
      height={height - 20 + moreForDates}
      padding={padding}
      inset={20}
      xDomain={[start, end]}
      yDomain={[low, high]}
    >
      <Drawing>
        <GridLines ticks={ticks} stroke={colors['neutral-lighter']} strokeWidth={1} />
        {hasLine && <GradientArea points={line} gradientStartColor={colors.blue} gradientEndColor={colors.white} />}
        {hasLine && <ChartLine points={line} color={colors.blue} width={2} />}
        {INTERVALS_WITH_DOTS.includes(interval.key) && line.map((point) => <BluePoint key={point.x} datum={point} />)}
      </Drawing>
      <YAxis ticks={ticks} formatTick={String} color={colors['neutral-darker']} left={Metrics.SPACING_MEDIUM} />
      <DateLabels start={start} end={end} />
      {hasLine && (
        <Scrubber
          key={interval.key}
          stops={line.map(({ x }) => x)}
          label={t('creditScoreHistory')}
          describeStop={(index) => `${points[index].value}, ${formatDay(points[index].date)}`}
          onScrub={onScrub}
        >
          {(index) => <Marker time={line[index].x} graphHeight={height} />}
        </Scrubber>
      )}
    </Chart>
  );
}

function DateLabels({ start, end }: { start: number; end: number }) {
  // The row spans exactly the plot's width, which puts the first date under its left edge and the
  // last under its right.
  const { left, right, bottom } = usePlot();
  return (
    <View style={[styles.dates, { left, top: bottom + Metrics.SPACING_XXS, width: right - left }]}>
      <AppText style={[creditStyles.fine, styles.date]}>{formatDay(start)}</AppText>
      <AppText style={[creditStyles.fine, styles.date, styles.endDate]}>{formatDay(end)}</AppText>
    </View>
  );
}

/** Its veil stays inside the drawing area. */
function Marker({ time, graphHeight }: { time: number; graphHeight: number }) {
  const { x, top, right, bottom } = usePlot();
  // The box runs from the chart's left edge to the plot's right edge, hence a width of right and
  // not right minus left. It hides what overflows, which keeps the tooltip within the plot.
  return (
    <View style={[styles.marker, { top, width: right, height: bottom - top }]}>
      <LineChartTooltip x={x(time)} graphHeight={graphHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', overflow: 'hidden' },
  dates: { position: 'absolute', flexDirection: 'row', justifyContent: 'space-between' },
  date: { flexShrink: 1 },
  endDate: { textAlign: 'right' },
});
