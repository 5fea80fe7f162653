/*
 * Draws a series of points with its grid, labels and scrubber. The values are first shifted
 * vertically, and the line, points and domain all work on the shifted ones; the shift is taken off
 * again for the axis labels, and onScrub reports the original points. An index into the series is
 * the x coordinate throughout, so the scrubber's stops lead straight back to the points. Without
 * points, a text over a bare grid takes the place of the axis and the scrubber.
 */
import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GridLines, YAxis } from '@/components/charts/axes';
import { Chart, Drawing } from '@/components/charts/Chart';
import { PointComponent } from '@/components/charts/points';
import { Scrubber } from '@/components/charts/Scrubber';
import { ImpressionContext } from '@/components/contexts';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../../public/formatValue';
import { getNetWorthValueDomain } from '../../public/getNetWorthValueDomain';
import type { HistoryPoint } from '../historyIntervals';
import { formatDay, HistoryGraphScrubber } from './HistoryGraphScrubber';
import { HistoryLine } from './HistoryLine';
import { useGetVerticalShiftedHistory } from './useGetVerticalShiftedHistory';
import { useLongPressScrub } from './useLongPressScrub';

const { colors } = DesignTokens;
const LABEL_COLOR = colors['neutral-darker'];
/**
 * This and the height below hold for a font scale of 1 and grow with the member's text size.
 */
const VALUE_LABEL_WIDTH = 60;
const DATE_LABEL_HEIGHT = 25;
/**
 * Gives the grid something to span when no point has a value: its lines lie at 500, 1500 and 2500.
 */
const EMPTY_DOMAIN = [500, 2500] as const;
const MAX_DOMAIN_MARGIN = 1000;
/**
 * A shared array, since a new one for each render would look like a new series to whatever
 * compares by identity.
 */
const NO_POINTS: HistoryPoint[] = [];

interface Props {
  history?: readonly HistoryPoint[];
  /** Spread from one end of the graph to the other. */
  dateTickValues: readonly string[];
  formatDateTick: (date: string) => string;
  /**
   * Gets all ticks together and must return one label for each, in the same order.
   */
  formatValueTicks: (values: readonly number[]) => readonly string[];
  accentColor?: string;
  containerHorizontalMargin?: number;
  emptyStateText?: string;
  /** For a series too short to make a line. */
  shouldShowPoints?: boolean;
  shouldAnimate?: boolean;
  /** Null when the finger lifts. */
  onScrub?: (point: HistoryPoint | null, impressionId?: string) => void;
  onLongPressBegin?: () => void;
  onLongPressEnd?: () => void;
  scrubLongPressDelay?: number;
}

/** A series as a line, its points at equal steps. */
export function HistoryGraph({
  history = NO_POINTS,
  dateTickValues,
  formatDateTick,
  formatValueTicks,
  accentColor = colors['green-light'],
  containerHorizontalMargin = 0,
  emptyStateText,
  shouldShowPoints = false,
  shouldAnimate = true,
  onScrub,
  onLongPressBegin,
  onLongPressEnd,
  scrubLongPressDelay = 0,
}: Props) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { shifted, verticalShiftConstant } = useGetVerticalShiftedHistory(history);
  const isEmpty = history.length === 0;
  // Leaves out the gaps but keeps the original index as x: the values 5, null, 7 give points at 0
  // and 2.
  const values = shifted.flatMap(({ value }, x) => (value === null ? [] : { x, y: value }));
  const [low, high] = values.length > 0 ? getNetWorthValueDomain(shifted, MAX_DOMAIN_MARGIN) : EMPTY_DOMAIN;
  const ticks = [low, (low + high) / 2, high];
  // With a shift of 300, for example, the tick drawn at 1000 is labelled as 700.
  const tickLabels = formatValueTicks(ticks.map((tick) => tick - verticalShiftConstant));
  const { fontScale } = useWindowDimensions();
  const dateLabelHeight = fontScale * DATE_LABEL_HEIGHT;
  // The bottom leaves room for the dates, the left for the values. At a font scale of 1.5 these
  // are 37.5 and 90. An empty graph has no value labels and so uses the full width.
  const padding = { top: 20, bottom: dateLabelHeight, left: isEmpty ? 0 : fontScale * VALUE_LABEL_WIDTH, right: 0 };
  // A series of one point has the same first and last date. The set leaves one, which is then
  // centred, and keeps the React keys unique.
  const dates = [...new Set(dateTickValues)];

  const { isScrubbing, follow } = useLongPressScrub(scrubLongPressDelay, {
    onBegin: onLongPressBegin,
    // The index is looked up in the unshifted history, so the caller gets real values.
    onMove: (index) => onScrub?.(history[index] ?? null, impressionId),
    // The caller hears of the end of the press before the point is cleared.
    onEnd: () => {
      onLongPressEnd?.();
      onScrub?.(null, impressionId);
    },
  });

  // Points are spaced by index, not by date: 31 points span 0 to 30. The row of dates comes after
  // the chart but is pulled up into its bottom padding by a negative margin, and it lets touches
  // through to the scrubber.
  return (
    <View style={{ marginHorizontal: containerHorizontalMargin }}>
      <Chart height={175} padding={padding} inset={4} xDomain={[0, history.length - 1]} yDomain={[low, high]}>
        <Drawing>
          <GridLines ticks={ticks} stroke={colors['neutral-lighter']} strokeWidth={Metrics.hairlineBorderWidth} />
          <HistoryLine points={shifted} color={accentColor} shouldAnimate={shouldAnimate} />
          {shouldShowPoints &&
            values.map((datum) => (
              <PointComponent
                key={datum.x}
                datum={datum}
                pointSize={3}
                fillColor={accentColor}
                strokeColor={accentColor}
                strokeWidth={1}
              />
            ))}
        </Drawing>
        {isEmpty ? (
          <AppText style={styles.empty}>{emptyStateText}</AppText>
        ) : (
          <>
            <YAxis ticks={ticks} formatTick={(tick) => tickLabels[ticks.indexOf(tick)]} color={LABEL_COLOR} left={0} />
            <Scrubber
              stops={history.map((_, index) => index)}
              label={t('netWorthHistoryGraphLabel')}
              describeStop={(index) => `${formatDay(history[index].date)}: ${formatValue(history[index].value)}`}
              onScrub={follow}
            >
              {(index) =>
                isScrubbing && <HistoryGraphScrubber index={index} point={shifted[index]} accentColor={accentColor} />
              }
            </Scrubber>
          </>
        )}
      </Chart>
      <View
        aria-hidden
        style={[
          styles.dates,
          { marginTop: Metrics.SPACING_XS - dateLabelHeight, marginStart: padding.left },
          dates.length === 1 && styles.oneDate,
        ]}
      >
        {dates.map((date) => (
          <AppText key={date} style={styles.date}>
            {formatDateTick(date)}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    ...Fonts.style.body,
    alignSelf: 'center',
    marginTop: 54,
    textAlign: 'center',
    // A second line would be struck through by the grid.
    backgroundColor: colors.white,
  },
  dates: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  oneDate: { justifyContent: 'center' },
  date: { ...Fonts.style.bodyXs, color: LABEL_COLOR },
});
