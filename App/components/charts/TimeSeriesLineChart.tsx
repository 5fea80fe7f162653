/*
 * Draws values against time, with past and future as separate lines on shared scales. Dates become
 * milliseconds, and one list of points feeds the lines, the domain and the scrubber. The scrubber
 * reports a position in that list, which finds both the marker's point and the text for screen
 * readers. Sample data goes the same way and differs only in its styles.
 */
import { scaleLinear } from 'd3-scale';
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { LINE_CHART_MIN_POINTS } from '@/constants/charts';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { DesignTokens, Metrics } from '@/theme';
import { addAlphaToHexColor } from '@/theme/colorFunctions';
import { GridLines, XAxis, YAxis } from './axes';
import { Chart, Drawing } from './Chart';
import { ChartLine } from './ChartLine';
import { GradientArea } from './GradientArea';
import { GreyWhiteBoldPoint, InvisiblePoint, ValuePoint } from './points';
import { Scrubber } from './Scrubber';
import { ScrubMarker } from './ScrubMarker';
import { getDateTickValues, getValueDomain, type TimeSeriesDatum } from './timeSeries';

const { colors } = DesignTokens;
const HAIRLINE = StyleSheet.hairlineWidth;
const HEIGHT = 200;
/**
 * A wish, not a promise: d3 prefers round steps, so a domain from 0 to 100 gives 0, 50 and 100,
 * but one from 680 to 700 gives five ticks.
 */
const VALUE_TICKS = 3;
const VALUE_LABEL_WIDTH = 21 + Metrics.SPACING_XS;
/**
 * The left side holds the value labels and 16 beside them. The value axis is placed at left minus
 * the label width, so it starts 16 from the edge, as wide as the right padding.
 */
const PADDING = { top: 12, right: 16, bottom: 20, left: VALUE_LABEL_WIDTH + 16 };

export const DEFAULT_STYLES = {
  lineThickness: 2,
  lineColor: colors['blue-dark'],
  gradientStartColor: colors['blue-lighter'],
  gradientEndColor: colors.white,
  futureLineColor: colors['neutral-lighter'],
  futureGradientStartColor: addAlphaToHexColor(colors['neutral-lightest'], 0.5),
  futureGradientEndColor: colors.white,
  tickLabelColor: colors['neutral-darker'],
  largePoint: InvisiblePoint,
  smallPoint: InvisiblePoint,
  grid: { stroke: colors['blue-lighter'], strokeWidth: HAIRLINE, strokeDasharray: '1, 4' },
};

/**
 * Laid over DEFAULT_STYLES, so the colours for the future, which are absent here, come from there.
 * The grid is replaced as a whole and must therefore name all its settings.
 */
export const SAMPLE_DATA_STYLES = {
  lineThickness: 2,
  lineColor: colors['neutral-darker'],
  gradientStartColor: colors['neutral-darker'],
  gradientEndColor: colors.white,
  tickLabelColor: colors['neutral-darker'],
  largePoint: GreyWhiteBoldPoint,
  smallPoint: InvisiblePoint,
  grid: { stroke: colors['neutral-light'], strokeWidth: HAIRLINE, strokeDasharray: '1, 4' },
};

interface Props {
  /** In the order of their dates. */
  data: readonly TimeSeriesDatum[];
  /** Grey: these aren't the member's own values. */
  showSampleData?: boolean;
  /**
   * An empty string leaves a tick without a label. The marker and screen readers then get the
   * plain number instead.
   */
  formatYAxisValues?: (value: number) => string;
  /**
   * Gets all the data, future values included.
   */
  getDateTicksForData?: (data: readonly TimeSeriesDatum[]) => readonly Date[];
  /**
   * Also writes the date in the marker.
   */
  formatDateTick?: (date: Date) => string;
}

/**
 * Keeps fractions off the axis: ticks at 0, 0.5 and 1 are labelled "0", nothing and "1".
 */
const formatWholeNumber = (value: number) => (Number.isInteger(value) ? String(value) : '');
const formatDay = (date: Date) => dayjs(date).format('MMM DD');

/** Values over time: a line for what was, a dashed one for what is to come. */
export function TimeSeriesLineChart({
  data,
  showSampleData,
  formatYAxisValues = formatWholeNumber,
  getDateTicksForData = getDateTickValues,
  formatDateTick = formatDay,
}: Props) {
  // There are no hooks in this component; one added later would have to stand above this return.
  if (data.length < LINE_CHART_MIN_POINTS) return null;

  const styles = showSampleData ? { ...DEFAULT_STYLES, ...SAMPLE_DATA_STYLES } : DEFAULT_STYLES;
  const points = data.map(({ date, value, isInFuture }) => ({ x: dayjs(date).valueOf(), y: value, isInFuture }));
  // Nothing joins the two lines: the past ends at its last value and the future begins at its own
  // first. A single future value gets no line, but the scrubber still reaches it.
  const past = points.filter(({ isInFuture }) => !isInFuture);
  const future = points.filter(({ isInFuture }) => isInFuture);
  // Has the same order as points, so one index fits both. Steps and the resting place at the end
  // follow this order, which is why the data must be sorted by date.
  const stops = points.map(({ x }) => x);
  // Taken from all the data, so that past and future share one scale.
  const yDomain = getValueDomain(data);
  const valueTicks = scaleLinear().domain(yDomain).ticks(VALUE_TICKS);
  const lineWidth = styles.lineThickness + HAIRLINE;

  // 690.5 comes back empty from the default format and is then shown as "690.5".
  const formatValue = (value: number) => formatYAxisValues(value) || String(value);
  const describe = (index: number) =>
    `${dayjs(stops[index]).format(ABBREV_FULL_DATE_FORMAT)}: ${formatValue(points[index].y)}`;

  // Later children lie on top: the grid is under the areas and lines, and the scrubber comes last
  // so that it covers the whole chart and gets the touches. Points are drawn for past values only.
  return (
    <Chart
      height={HEIGHT}
      padding={PADDING}
      inset={20}
      xDomain={[Math.min(...stops), Math.max(...stops)]}
      yDomain={yDomain}
    >
      <Drawing>
        <GridLines ticks={valueTicks} {...styles.grid} />
        {past.length >= LINE_CHART_MIN_POINTS && (
          <>
            <GradientArea
              points={past}
              gradientStartColor={styles.gradientStartColor}
              gradientEndColor={styles.gradientEndColor}
            />
            <ChartLine points={past} color={styles.lineColor} width={lineWidth} />
          </>
        )}
        {future.length >= LINE_CHART_MIN_POINTS && (
          <>
            <GradientArea
              points={future}
              gradientStartColor={styles.futureGradientStartColor}
              gradientEndColor={styles.futureGradientEndColor}
            />
            <ChartLine points={future} color={styles.futureLineColor} width={lineWidth} dashes="6,3" />
          </>
        )}
        {past.map((datum, index) => (
          <ValuePoint
            // biome-ignore lint/suspicious/noArrayIndexKey: two values may have the same date
            key={index}
            data={past}
            datum={datum}
            largePoint={styles.largePoint}
            smallPoint={styles.smallPoint}
          />
        ))}
      </Drawing>
      <XAxis
        ticks={getDateTicksForData(data).map(Number)}
        formatTick={(tick) => formatDateTick(new Date(tick))}
        color={styles.tickLabelColor}
      />
      <YAxis
        ticks={valueTicks}
        formatTick={formatYAxisValues}
        color={styles.tickLabelColor}
        left={PADDING.left - VALUE_LABEL_WIDTH}
      />
      <Scrubber stops={stops} label={`${describe(0)} – ${describe(points.length - 1)}`} describeStop={describe}>
        {(index) => (
          <ScrubMarker
            point={points[index]}
            color={styles.lineColor}
            value={formatValue(points[index].y)}
            detail={formatDateTick(new Date(stops[index]))}
          />
        )}
      </Scrubber>
    </Chart>
  );
}
