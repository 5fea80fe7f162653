/*
 * Draws the credit score with a header above two segments, today's standing and the history.
 * CreditScoreOverviewSection sends the score to analytics and wraps the drawn part, Overview, in
 * an impression. Both read the same summary from the member store, so only the props pass between
 * them. useSegment decides which segment is open, weighing a tap against a segment asked for
 * through the props, and its key also sets the height that the segmented view gets. The empty
 * state keeps this layout but takes no touches.
 */
import { getCreditScoreHistory, getCreditScoreSummary } from 'auth-tools/selectors';
import { categoryForCreditScore } from 'auth-tools/transUnion';
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useOnVisibilityChange } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { type SegmentConfig, SegmentedView } from '@/components/SegmentedView';
import { CREDIT_SCREEN_SEGMENT_KEYS } from '@/constants/credit';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { DesignTokens, Metrics } from '@/theme';
import { getShouldShowHistory } from '../history/historyPoints';
import { getProfileChangeSentiment } from '../public/getProfileChangeSentiment';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { CreditScoreBar } from './CreditScoreBar';
import { CreditScoreHeader } from './CreditScoreHeader';
import { CreditScoreUpdates } from './CreditScoreUpdates';
import { getSummaryColor } from './getSummaryColor';
import { HistorySegment } from './HistorySegment';
import { type SegmentRequest, useSegment } from './useSegment';

const { colors } = DesignTokens;
const { CREDIT_SCORE_PROFILE: TODAY, CREDIT_SCORE_HISTORY: HISTORY } = CREDIT_SCREEN_SEGMENT_KEYS;
/** With texts of the usual size; `text` is what grows with them. */
const HEIGHTS = {
  today: { whole: 190, text: 64 },
  graph: { whole: 450, text: 150 },
  noGraph: { whole: 175, text: 120 },
};

interface Props extends SegmentRequest {
  /** Shows a sample, which can't be operated. */
  isEmptyState: boolean;
  onVisibilityChanged?: (isVisible: boolean) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * Counts whole days that have passed: dayjs drops the fraction, so a date 36 hours back gives 1. A
 * missing date gives undefined and not 0, which would read as an update made today.
 */
const countDaysSince = (date?: string | null) => (date ? dayjs().diff(date, 'day') : undefined);

/** The score, how it changed, and where it stands today or stood before. */
export function CreditScoreOverviewSection(props: Props) {
  const { isEmptyState } = props;
  const { scoreValue: creditScore, delta, lastUpdateDate, nextUpdateDate } = useMember(getCreditScoreSummary);

  // Runs after the first render and again when a listed value changes, so a score that reaches the
  // store later sends another event. The empty state sends its status alone, without figures. A
  // missing score is graded as 0, because the category needs a number, while `creditScore` itself
  // is sent as it is.
  useEffect(() => {
    trackLegacyAmplitudeEvent(
      CREDIT_EVENTS.PROFILE_HEADER_VIEWED,
      isEmptyState
        ? { creditScoreStatus: 'Unactivated' }
        : {
            creditScoreStatus: 'Activated',
            creditScore,
            creditScoreCategory: categoryForCreditScore(creditScore ?? 0),
            creditScoreChange: delta,
            creditScoreSentimentChange: getProfileChangeSentiment(delta),
            daysSinceLastUpdate: countDaysSince(lastUpdateDate),
            daysUntilNextUpdate: countDaysSince(nextUpdateDate),
          },
    );
  }, [isEmptyState, creditScore, delta, lastUpdateDate, nextUpdateDate]);

  return (
    <ImpressionWrapper
      eventType="credit_score_summary_impression"
      entityName="credit_score_profile_header"
      shouldFlexContainer={false}
      payload={{
        section_name: 'credit_score_profile_header',
        section_position: 0,
        additional_attributes: {
          credit_score_enrollment_status: isEmptyState ? 'unenrolled' : 'enrolled',
          credit_score_change: delta,
          credit_score_sentiment_change: getProfileChangeSentiment(delta).toLowerCase(),
          days_since_last_update: countDaysSince(lastUpdateDate),
          days_until_next_update: countDaysSince(nextUpdateDate),
        },
      }}
    >
      <Overview {...props} />
    </ImpressionWrapper>
  );
}

/**
 * What remains of the props after the three named ones is the segment request, which goes whole to
 * useSegment. A new prop has to be named here as well, or it ends up in that request.
 */
function Overview({ isEmptyState, onVisibilityChanged, onLayout, ...request }: Props) {
  const { scoreValue, delta, lastUpdateDate } = useMember(getCreditScoreSummary);
  const history = useMember(getCreditScoreHistory);
  // A tap holds until a request with another timestamp brings a segment key. A tap made at
  // timestamp 5 gives way when 6 arrives with a key; without a key it stays.
  const [segmentKey, selectSegment] = useSegment(request);
  useOnVisibilityChange((isVisible) => onVisibilityChanged?.(isVisible));

  const score = { creditScore: scoreValue ?? 0, lastUpdateDate };
  const background = { backgroundColor: getSummaryColor(isEmptyState) };
  const { fontScale } = useWindowDimensions();
  // The history case asks getShouldShowHistory, as HistorySegment does; the two tests must stay
  // alike, or the height won't fit what is drawn. Only the text share follows the font scale: at
  // 1.5 the graph gets 450 + 0.5 × 150 = 525, and today gets 190 + 0.5 × 64 = 222.
  const { whole, text } =
    segmentKey === TODAY ? HEIGHTS.today : getShouldShowHistory(history) ? HEIGHTS.graph : HEIGHTS.noGraph;
  const segments: SegmentConfig[] = [
    {
      segmentKey: TODAY,
      segmentTitle: t('creditTitleToday'),
      // Only this segment reports its view here. The history reports its own from the graph, which
      // knows the chosen period.
      onBecameVisible: () => trackLegacyAmplitudeEvent(CREDIT_EVENTS.HEADER_TODAY_VIEWED),
      SegmentComponent: (
        <View style={[styles.segment, background]}>
          <CreditScoreBar creditScore={score.creditScore} isEmptyState={isEmptyState} />
          <CreditScoreUpdates
            lastUpdateDate={lastUpdateDate}
            isEmptyState={isEmptyState}
            transUnionLogoColor={colors.blue}
          />
        </View>
      ),
    },
    {
      segmentKey: HISTORY,
      segmentTitle: t('creditTitleHistory'),
      SegmentComponent: (
        <View style={[styles.segment, background]}>
          <HistorySegment {...score} history={history} />
        </View>
      ),
    },
  ];

  // `onLayout` sits on the outermost view, so the caller measures the header and the segments
  // together. The empty state is held still twice: the style stops touches, and `onChangeSegment`
  // drops a change that is reported all the same.
  return (
    <View style={background} onLayout={onLayout}>
      <CreditScoreHeader {...score} delta={delta} isEmptyState={isEmptyState} />
      <View style={[{ height: whole + (fontScale - 1) * text }, isEmptyState && styles.untouchable]}>
        <SegmentedView
          segmentConfigs={segments}
          currentSegmentKey={segmentKey}
          onChangeSegment={(key) => isEmptyState || selectSegment(key)}
        />
      </View>
    </View>
  );
}

/**
 * A segment fills the height set above, and `space-between` pushes its last child, the update row,
 * to the bottom.
 */
const styles = StyleSheet.create({
  segment: { flex: 1, justifyContent: 'space-between', paddingVertical: Metrics.SPACING_MEDIUM },
  untouchable: { pointerEvents: 'none' },
});
