/*
 * Holds the chosen tab and period for the lists of categories and places. A new period rebuilds
 * the segments, which carry its key down to both lists, where it becomes the window of their sums.
 * As the period is kept here, it stays the same when the tab changes. Each choice is also reported
 * to analytics, with the new value.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { useOnce, useOnVisible } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { SegmentedView } from '@/components/SegmentedView';
import { TOP_SPENDING_SCREEN_SEGMENT_KEYS, type VIEW_TOP_SPENDING_LOCATIONS } from '@/constants/cashFlow';
import { TIME_INTERVALS, type TimeInterval, type TimeIntervalKey } from '@/constants/dates';
import type { ValueOf } from '@/constants/ValueOf';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';
import { IntervalRow } from '../IntervalRow';
import { getAnalyticsDateSelected } from './getAnalyticsDateSelected';
import { TopCategories } from './TopCategories';
import { TopMerchants } from './TopMerchants';

const { CATEGORIES, MERCHANTS } = TOP_SPENDING_SCREEN_SEGMENT_KEYS;
const { TOP_SPENDING } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.HISTORY;
const { THIS_MONTH, LAST_THIRTY_DAYS, LAST_THREE_MONTHS, LAST_SIX_MONTHS, LAST_ONE_YEAR } = TIME_INTERVALS;
/**
 * The order here is the order of the choices in the row and of `date_options` in the impression.
 */
const WINDOWS = [THIS_MONTH, LAST_THIRTY_DAYS, LAST_THREE_MONTHS, LAST_SIX_MONTHS, LAST_ONE_YEAR];

interface Props {
  initialSegmentKey?: typeof CATEGORIES | typeof MERCHANTS;
  initialTimeIntervalKey?: TimeIntervalKey;
  from?: ValueOf<typeof VIEW_TOP_SPENDING_LOCATIONS>;
}

/** Where the money went in a period: by category and by place. */
export function TopSpendingScreen({
  initialSegmentKey = CATEGORIES,
  initialTimeIntervalKey = initialSegmentKey === MERCHANTS ? LAST_THIRTY_DAYS.key : THIS_MONTH.key,
  from,
}: Props) {
  const [tab, setTab] = useState<string>(initialSegmentKey);
  // Without a period from the caller, a screen that opens on the places starts with the last
  // thirty days, and one that opens on the categories with this month. The default counts only at
  // the first render, so a later change of tab doesn't bring it back.
  const [intervalKey, setIntervalKey] = useState(initialTimeIntervalKey);
  // Choosing a tab leaves the period alone, so the segments keep their elements and aren't built
  // again.
  const segmentConfigs = useMemo(() => getSegmentConfigs(intervalKey), [intervalKey]);
  const filterImpression = useOnce({
    additional_attributes: {
      date_options: WINDOWS.map(({ key }) => getAnalyticsDateSelected(key)),
      date_selected: getAnalyticsDateSelected(intervalKey),
    },
  });

  // Only this event tells where the member came from; the one sent on a change of tab has no
  // `from`.
  useOnVisible(() => trackLegacyAmplitudeEvent(TOP_SPENDING.VIEWED, { from, tab, dateToggle: intervalKey }));

  // Called without a segment, it counts as choosing the current tab again. The events use `next`,
  // since `tab` keeps its old value until the next render.
  const selectTab = (next = tab) => {
    setTab(next);
    trackInteraction({ entity_name: `top_spending_${next}_tab` });
    trackLegacyAmplitudeEvent(TOP_SPENDING.VIEWED, { tab: next, dateToggle: intervalKey });
  };

  // As with the tab, `key` is reported because `intervalKey` is still the former period here. Each
  // choice gets an id of its own, beside that of the impression it came from, if there is one.
  const selectWindow = ({ key }: TimeInterval, navigationSourceImpressionId?: string) => {
    setIntervalKey(key);
    analytics.track('transactions_date_filter_interacted', {
      navigation_id: navigationSourceImpressionId,
      interaction_id: analytics.uuid(),
      action: 'select',
      interaction_type: 'press',
      additional_attributes: { date_selected: getAnalyticsDateSelected(key) },
    });
    trackLegacyAmplitudeEvent(TOP_SPENDING.TOGGLE_DATE, { tab, dateToggle: key });
  };

  // The row of periods stands outside the segments, so the two tabs share a single one.
  return (
    <>
      <SegmentedView currentSegmentKey={tab} segmentConfigs={segmentConfigs} onChangeSegment={selectTab} />
      <ImpressionWrapper
        eventType="transactions_date_filter_impression"
        entityName="top_spending_date_filter"
        payload={filterImpression}
      >
        <View style={styles.dateFilter}>
          <IntervalRow intervals={WINDOWS} selectedKey={intervalKey} onPressInterval={selectWindow} />
        </View>
      </ImpressionWrapper>
    </>
  );
}

/**
 * Defined below its use, which works because it is called only when the screen renders, after the
 * whole module has run. Both lists must get the same key, or the tabs would show different periods
 * under one selected choice.
 */
const getSegmentConfigs = (intervalKey: TimeIntervalKey) => [
  {
    segmentKey: CATEGORIES,
    segmentTitle: t('categories'),
    SegmentComponent: <TopCategories entityName="top_spending_categories" intervalKey={intervalKey} />,
    pageImpressionConfig: { manualPageImpressions: true },
  },
  {
    segmentKey: MERCHANTS,
    segmentTitle: t('topMerchantsSegmentTitle'),
    SegmentComponent: <TopMerchants entityName="top_spending_merchants" intervalKey={intervalKey} />,
    pageImpressionConfig: { manualPageImpressions: true },
  },
];

const styles = StyleSheet.create({
  dateFilter: { ...ApplicationStyles.dropShadowNoOffset, ...ApplicationStyles.screen.borderTop },
});
