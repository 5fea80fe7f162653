/*
 * Shows the member's score history on a screen of its own. The outer component reads the history
 * and the summary from the store, fetches the history on request and leaves the loading states to
 * LoadableScreen. The inner one draws the graph with the update times below it, and sends
 * analytics events when the member changes the period or starts to scrub.
 */
import { getCreditFactorHistory } from 'auth-tools/actions';
import { getCreditScoreHistory, getCreditScoreSummary } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { LoadableScreen } from '@/components/LoadableScreen';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { FULL_SCREEN_GRAPH_HEIGHT } from '@/constants/charts';
import { CREDIT_SCORE_HISTORY_YEARS } from '@/constants/credit';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { UpdateTimes } from '../summary/UpdateTimes';
import { HistoryGraph } from './HistoryGraph';
import { getShouldShowHistory, type HistoryPoint } from './historyPoints';

/** @public */
export const FULL_SCREEN_GRAPH_LEFT_PADDING = 2 * Metrics.SPACING_LARGE;

export function CreditScoreHistoryScreen() {
  const dispatch = useAppDispatch();
  const history = useMember(getCreditScoreHistory);
  const summary = useMember(getCreditScoreSummary);
  // Pending state is looked up by the action's name, so a request for this history started
  // elsewhere counts too.
  const isLoading = useIsRequestPending(getCreditFactorHistory.NAME);
  // Both ends of the range come from one reading of the clock, so they lie exactly
  // CREDIT_SCORE_HISTORY_YEARS apart. The clock is read on each call, which moves the range along
  // with every refresh.
  const fetchHistory = () => {
    const now = dayjs();
    return dispatch(
      getCreditFactorHistory(
        'vantage_score_3',
        now.subtract(CREDIT_SCORE_HISTORY_YEARS, 'year').toDate(),
        now.toDate(),
        'all',
      ),
    );
  };
  // Content counts as ready once the history exists, even an empty one; whether it is long enough
  // to draw is decided in CreditScoreHistory.
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!history}
      handleRefresh={fetchHistory}
      // The usual one reports a page impression of its own, and this screen has reported its already.
      LoadingView={<LoadingSpinner />}
    >
      {history && <CreditScoreHistory history={history} creditScoreSummary={summary} />}
    </LoadableScreen>
  );
}

interface Props {
  history: readonly HistoryPoint[];
  creditScoreSummary: Pick<
    ReturnType<typeof getCreditScoreSummary>,
    'scoreValue' | 'lastUpdateDate' | 'nextUpdateDate'
  >;
}

/**
 * A history with fewer than LINE_CHART_MIN_POINTS entries draws nothing, not even the update
 * times.
 */
export function CreditScoreHistory({ history, creditScoreSummary }: Props) {
  const { scoreValue, lastUpdateDate, nextUpdateDate } = creditScoreSummary;
  if (!getShouldShowHistory(history)) return null;
  // A missing score becomes 0. The choice of a period sends two events: TOGGLE_DATE from here and
  // HISTORY_RANGE_PRESSED from HistoryGraph.
  return (
    <View style={styles.screen}>
      <HistoryGraph
        creditScore={scoreValue ?? 0}
        history={history}
        height={FULL_SCREEN_GRAPH_HEIGHT}
        chartLeftPaddingOffset={FULL_SCREEN_GRAPH_LEFT_PADDING}
        onChangeDateInterval={(dateInterval) =>
          trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY.TOGGLE_DATE, { dateInterval })
        }
        onStartScrub={() => trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY.SCRUB_DATE)}
      />
      <UpdateTimes lastUpdated={lastUpdateDate} nextUpdate={nextUpdateDate} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    ...ApplicationStyles.screen.mainContainer,
    justifyContent: 'space-between',
    paddingBottom: Metrics.SPACING_XS,
  },
});
