/*
 * Draws one bar per entry in order of date, with an optional dashed line to compare them with. The
 * entries are first turned into sorted totals with their extremes, and all bars share the scale
 * that these set. A bar can be chosen by a press on it or by sliding over the row; both end in
 * onPressBar with the month, the total and the event. While a slide is going on, the bar it has
 * reached is shown as selected instead of selectedDate.
 */
import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';
import { memo, useMemo, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { createNamedLogger } from '@/boot/logging';
import { DesignTokens } from '@/theme';
import { useNavigationSourceImpressionId } from '../buttons/Touchable';
import { arrowKeyProps } from './arrowKeys';
import { getReferenceLineTop } from './getReferenceLineTop';
import {
  LABEL_LINE_HEIGHT,
  MonthlyBarChartBar,
  type PressBar,
  SMALL_BAR_MARGIN,
  STANDARD_BAR_MARGIN,
} from './MonthlyBarChartBar';
import { useSlide } from './useSlide';

const { colors } = DesignTokens;
const logger = createNamedLogger('MonthlyBarChart');

/**
 * Up to six bars get the standard margin and a name each; from seven on, margins shrink and every
 * second name is left out.
 */
const BARS_WITH_ROOM = 6;
/**
 * The default scales and the default press handler live outside the component, so they stay the
 * same objects between renders and don't make the memoized bars draw again.
 */
const COLOR_SCALE = [colors['blue-light']];
const NEGATIVE_COLOR_SCALE = [colors['neutral-light']];
const SELECTED_COLOR_SCALE = [colors.blue];
const NEGATIVE_SELECTED_COLOR_SCALE = [colors['neutral-dark']];
const ignorePress: PressBar = () => {};

/**
 * Exactly one of value and values must be given. A single entry that breaks this keeps the whole
 * chart from being drawn.
 */
export interface MonthlyBarChartDatum {
  /** Any day of the month. */
  date: DateInput;
  value?: number;
  /** Makes a stacked bar. The first part is next to the axis. */
  values?: readonly number[];
}

export interface MonthlyBarChartProps {
  data: readonly MonthlyBarChartDatum[];
  selectedDate?: DateInput;
  /**
   * Gets the unrounded total; for a stacked bar, that is the sum of its parts.
   */
  onPressBar?: PressBar;
  chartHeight?: number;
  /** Of a stacked bar: a colour for each part, or one for all. */
  colorScale?: readonly string[];
  negativeColorScale?: readonly string[];
  selectedColorScale?: readonly string[];
  negativeSelectedColorScale?: readonly string[];
  shouldShowValues?: boolean;
  /**
   * Its text is also part of what a screen reader says about a bar, so it matters even when
   * shouldShowValues is off.
   */
  formatValueLabel?: (total: number) => string;
  /** Of the bars that aren't selected. */
  opacity?: number;
  negativeOpacity?: number;
  /** Marks an amount to compare the bars with. */
  dashedLineValue?: number;
}

/**
 * Compares with undefined because a value of 0 is a proper amount, not an absent one.
 */
const findMistake = (data: readonly MonthlyBarChartDatum[]) => {
  if (data.some(({ value, values }) => value !== undefined && values)) {
    return 'Cannot supply both `value` and `values` in `data` prop. Use `value` for single bars and `values` for stacked bar charts';
  }
  if (data.some(({ value, values }) => value === undefined && !values)) {
    return 'Must supply either `value` or `values` in `data` prop. Use `value` for single bars and `values` for stacked bar charts';
  }
  return undefined;
};

/**
 * The map makes a new array, so the sort leaves the caller's data alone. Values of [70, 0, 30]
 * give a total of 100. Without data the extremes are Infinity and -Infinity, which is why the
 * component returns before it uses them.
 */
const prepare = (data: readonly MonthlyBarChartDatum[]) => {
  const bars = data
    .map(({ date, value, values }) => ({
      date,
      values,
      total: value ?? values?.reduce((sum, part) => sum + part, 0) ?? 0,
    }))
    .sort((one, other) => dayjs(one.date).diff(other.date));
  const totals = bars.map(({ total }) => total);
  return { bars, minValue: Math.min(...totals), maxValue: Math.max(...totals), mistake: findMistake(data) };
};

/** A bar for each month; a press chooses one. */
export const MonthlyBarChart = memo(function MonthlyBarChart({
  data,
  selectedDate,
  onPressBar = ignorePress,
  chartHeight = 94,
  colorScale = COLOR_SCALE,
  negativeColorScale = NEGATIVE_COLOR_SCALE,
  selectedColorScale = SELECTED_COLOR_SCALE,
  negativeSelectedColorScale = NEGATIVE_SELECTED_COLOR_SCALE,
  shouldShowValues = false,
  formatValueLabel,
  opacity = 1,
  negativeOpacity = 1,
  dashedLineValue,
}: MonthlyBarChartProps) {
  // Runs again only for a new data array, so changing the old one in place has no effect on the
  // bars.
  const { bars, minValue, maxValue, mistake } = useMemo(() => prepare(data), [data]);
  // Extra height for one line of text: at a font scale of 1.5 it is half of LABEL_LINE_HEIGHT. The
  // bars and the dashed line must get the same number, or the line would miss the bar ends.
  const labelGrowth = (useWindowDimensions().fontScale - 1) * LABEL_LINE_HEIGHT;
  // Carries the index from the slide to the press handler, which takes only an event. A ref can be
  // read at once, where state would still hold the old index.
  const slidTo = useRef(0);
  const pressSlidTo = useNavigationSourceImpressionId((event) => {
    const { date, total } = bars[slidTo.current];
    onPressBar(dayjs(date), total, event);
  });
  // The index must be stored before pressSlidTo runs, as the handler looks up the bar with it.
  const { slideProps, slidIndex } = useSlide(bars.length, (index) => {
    slidTo.current = index;
    pressSlidTo();
  });
  if (mistake) logger.error(mistake);
  // Stands below the hooks because React needs them to run in the same order on each render.
  if (mistake || bars.length === 0) return null;
  // Compares sizes without their signs, as bar lengths do: with bars from 20 to 100, a line at 500
  // is logged, but still drawn.
  if (dashedLineValue !== undefined && Math.abs(dashedLineValue) > Math.max(maxValue, -minValue)) {
    logger.error(
      `dashedLineValue only works properly for values within the range specified by the "data" prop. It will max out at the maximum value and min out at the minimum value. dashedLineValue = ${dashedLineValue}, minValue = ${minValue}, maxValue = ${maxValue}`,
    );
  }

  const isCrowded = bars.length > BARS_WITH_ROOM;
  // Follows the same condition as useSmallMargin below, so that the line begins and ends in step
  // with the outer bars.
  const barMargin = isCrowded ? SMALL_BAR_MARGIN : STANDARD_BAR_MARGIN;
  const lineTop = getReferenceLineTop(dashedLineValue, {
    chartHeight,
    minValue,
    maxValue,
    shouldShowValues,
    labelGrowth,
  });
  // Two entries in the selected month both count as selected, since only month and year are
  // compared. Without a selectedDate, and with no slide going on, no bar is.
  const isSelected = (date: DateInput, index: number) =>
    slidIndex === null ? !!selectedDate && dayjs(date).isSame(selectedDate, 'month') : index === slidIndex;

  // Dates serve as React keys, so no two entries may share one. Names are counted from the end to
  // keep the latest month named: eight bars show positions 1, 3, 5 and 7.
  return (
    <View role="radiogroup" {...slideProps} {...arrowKeyProps} style={[styles.row, { height: chartHeight }]}>
      {bars.map(({ date, total, values }, index) => (
        <MonthlyBarChartBar
          key={dayjs(date).valueOf()}
          index={index}
          date={date}
          value={total}
          values={values}
          chartMaxValue={maxValue}
          chartMinValue={minValue}
          selected={isSelected(date, index)}
          onPress={onPressBar}
          colorScale={total < 0 ? negativeColorScale : colorScale}
          selectedColorScale={total < 0 ? negativeSelectedColorScale : selectedColorScale}
          opacity={total < 0 ? negativeOpacity : opacity}
          shouldShowLabel={!isCrowded || (bars.length - index) % 2 === 1}
          shouldShowValue={shouldShowValues}
          formatValueLabel={formatValueLabel}
          labelGrowth={labelGrowth}
          useSmallMargin={isCrowded}
        />
      ))}
      {lineTop !== undefined && (
        <View pointerEvents="none" style={[styles.line, { top: lineTop, left: barMargin, right: barMargin }]}>
          <Svg width="100%" height={1}>
            <Line x2="100%" y1={0.5} y2={0.5} stroke={colors['neutral-light']} strokeWidth={1} strokeDasharray="3 3" />
          </Svg>
        </View>
      )}
    </View>
  );
});

/**
 * The line is absolute so that it takes no room from the bars in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  line: { position: 'absolute' },
});
