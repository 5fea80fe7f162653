/*
 * Combines the graph of the selected interval with the row of buttons that change it, and reports
 * both to analytics. The series is picked from the history by interval; the parent owns that
 * interval and the scrubbed point, and hears of changes through setSelectedInterval and onScrub.
 * Movement of the finger passes through a throttle, while its lifting goes through at once. An
 * empty series disables the buttons and brings a text that explains the reason.
 */
import dayjs from 'dayjs';
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useOnce, useUnmount } from '@/components/hooks';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { NET_WORTH_EVENTS } from '../../tracking';
import { formatPointDate } from '../formatPointDate';
import { HistoryImpression } from '../HistoryImpression';
import { handleLightHapticFeedback, handleMediumHapticFeedback } from '../hapticFeedback';
import {
  HISTORY_GRAPH_INTERVALS_CONFIG,
  type HistoryPoint,
  type HistoryProps,
  type Interval,
  nameInterval,
  useGetNetWorthSelectedTimeIntervalHistory,
} from '../historyIntervals';
import { getHighlight, PillButton } from '../PillButton';
import { useSelectedFilter } from '../useSelectedFilter';
import { useShouldAnimate } from '../useShouldAnimate';
import { createThrottle } from './createThrottle';
import { formatValueTicks } from './formatValueTicks';
import { HistoryGraph } from './HistoryGraph';

/** Milliseconds. @public */
export const NET_WORTH_HISTORY_SCRUB_THROTTLE_DURATION = 250;

const { VIEWED_PAGE, CHANGE_DATE } = NET_WORTH_EVENTS.HISTORY_GRAPH;
const INTERVAL_NAMES = HISTORY_GRAPH_INTERVALS_CONFIG.map(({ value }) => nameInterval(value));

/**
 * A series is labelled at its two ends. An empty one gets three dates up to now: on 15 May these
 * are 15 March, 15 April and 15 May.
 */
const getDateTicks = (series: readonly HistoryPoint[]) =>
  series.length > 0
    ? [series[0].date, series[series.length - 1].date]
    : [2, 1, 0].map((months) => dayjs().subtract(months, 'month').toISOString());

/**
 * The impression's id also serves as the navigation id, while each interaction gets a new id of
 * its own.
 */
const trackChoice = (
  eventType: string,
  interactionType: string,
  impressionId: string | undefined,
  attributes: object,
) =>
  analytics.track(eventType, {
    impression_id: impressionId,
    navigation_id: impressionId,
    interaction_id: analytics.uuid(),
    action: 'select',
    interaction_type: interactionType,
    additional_attributes: attributes,
  });

interface Props extends HistoryProps {
  hasFailed?: boolean;
  /** An empty history is about to begin. */
  isFirstBankSyncing?: boolean;
  setSelectedInterval: (interval: Interval) => void;
  /** Null when the finger lifts. */
  onScrub?: (point: HistoryPoint | null) => void;
}

/** How the chosen part of the net worth moved, with the intervals to choose from. */
export function NetWorthHistoryGraph({
  history,
  hasFailed = false,
  isFirstBankSyncing = false,
  selectedInterval,
  setSelectedInterval,
  onScrub,
}: Props) {
  const { value: filter, accentColor } = useSelectedFilter();
  const series = useGetNetWorthSelectedTimeIntervalHistory(history, selectedInterval);
  const { refreshing } = useContext(RefreshControlContext);
  const isEmpty = series.length === 0;
  const graphState = isEmpty ? 'empty' : 'hasData';
  const intervalName = nameInterval(selectedInterval);
  const dateTicks = getDateTicks(series);
  // A longer interval may hold a short series. From 3 to 20 March the ends read as days, since the
  // month and year would be the same at both.
  const isWithinMonth = selectedInterval === 'ONE_MONTH' || dayjs(dateTicks[0]).isSame(dateTicks[1], 'month');
  // The order ranks the reasons: a failed fetch comes before the text for property, and that
  // before syncing, so an empty property history never reads as syncing.
  const getEmptyText = () => {
    if (hasFailed) return t('errorMessageRecoverable');
    if (filter === 'PROPERTY') return t('netWorthHistoryGraphEmptyStateProperty');
    return t(isFirstBankSyncing ? 'syncing' : 'netWorthHistoryGraphEmptyStateAccount');
  };
  const { pillTextColor, pillBackgroundColor } = getHighlight(accentColor);

  // Reports a view on mount and again when the state, the category or the interval changes.
  // Scrubbing touches none of these.
  useEffect(() => {
    trackLegacyAmplitudeEvent(VIEWED_PAGE, { graphState, netWorthCategory: filter, timePeriodSelection: intervalName });
  }, [graphState, filter, intervalName]);

  // One throttle must last for all renders, or each would start afresh and hold nothing back.
  // Unmounting cancels it, so that no late call reaches the parent.
  const throttle = useOnce(() => createThrottle(NET_WORTH_HISTORY_SCRUB_THROTTLE_DURATION));
  useUnmount(throttle.cancel);
  const scrub = (point: HistoryPoint | null, impressionId?: string) => {
    if (!point) {
      // Cancelling comes first: a point still held back could otherwise be reported after the null
      // and stay marked with no finger on the graph.
      throttle.cancel();
      onScrub?.(null);
      return;
    }
    // Tracking and the parent's update share the throttle, so the points that are tracked are the
    // ones the parent was given.
    throttle.run(() => {
      trackChoice('net_worth_history_interacted', 'long_press', impressionId, {
        date_selection: formatPointDate(point.date, 'yyyy-MM-dd'),
      });
      onScrub?.(point);
    });
  };

  // Takes the whole option from the pill. Analytics gets the interval's name from nameInterval,
  // the parent its raw value.
  const chooseInterval = ({ value }: { value: Interval }, impressionId?: string) => {
    const dateSelected = nameInterval(value);
    trackChoice('net_worth_history_date_filter_interacted', 'press', impressionId, { date_selected: dateSelected });
    setSelectedInterval(value);
    handleLightHapticFeedback();
    trackLegacyAmplitudeEvent(CHANGE_DATE, { dateSelected });
  };

  // The points are drawn when the last but one has no value or doesn't exist: with null, null, 5
  // the final point has no neighbour to form a line with, and would be invisible. While a refresh
  // runs, an empty graph shows no text, as the reason may be about to change.
  return (
    <>
      <HistoryImpression
        eventType="net_worth_history_impression"
        entityName="net_worth_history_graph"
        row={2}
        attributes={{ net_worth_category: filter, graph_state: graphState, time_period_selection: intervalName }}
      >
        <HistoryGraph
          history={series}
          accentColor={DesignTokens.colors[`${accentColor}-light`]}
          containerHorizontalMargin={Metrics.SPACING_MEDIUM}
          dateTickValues={dateTicks}
          formatDateTick={(date) => formatPointDate(date, isWithinMonth ? 'MMM dd' : "MMM ''yy")}
          formatValueTicks={formatValueTicks}
          emptyStateText={refreshing ? undefined : getEmptyText()}
          shouldShowPoints={series.at(-2)?.value == null}
          shouldAnimate={useShouldAnimate()}
          scrubLongPressDelay={150}
          onScrub={scrub}
          onLongPressBegin={handleMediumHapticFeedback}
          onLongPressEnd={handleMediumHapticFeedback}
        />
      </HistoryImpression>
      <HistoryImpression
        eventType="net_worth_history_date_filter_impression"
        entityName="net_worth_history_date_filter"
        row={2}
        position={1}
        attributes={{ date_options_available: INTERVAL_NAMES, date_selected: intervalName }}
      >
        <View style={styles.intervals}>
          {HISTORY_GRAPH_INTERVALS_CONFIG.map((option, index) => {
            // With no data no button looks chosen, though the selected interval is kept for when
            // points arrive. An unselected pill gets undefined as its background, which PillButton
            // turns into white.
            const isSelected = !isEmpty && option.value === selectedInterval;
            return (
              <PillButton
                key={option.value}
                option={option}
                index={index}
                aria-pressed={isSelected}
                disabled={isEmpty}
                hideBorder
                pressOpacity={0.8}
                pillTextColor={pillTextColor}
                pillBackgroundColor={isSelected ? pillBackgroundColor : undefined}
                onPress={chooseInterval}
              />
            );
          })}
        </View>
      </HistoryImpression>
    </>
  );
}

const styles = StyleSheet.create({
  intervals: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_SMALL,
  },
});
