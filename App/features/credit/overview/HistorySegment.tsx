/*
 * Shows past scores as a graph, or a note when there is too little to draw. Either way the update
 * row closes the segment, though only the graph comes with a date. What the member does on the
 * graph goes to analytics through its callbacks.
 */
import dayjs from 'dayjs';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { AppText } from '@/components/text/AppText';
import { ISO_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme';
import { HistoryGraph } from '../history/HistoryGraph';
import { getShouldShowHistory, type HistoryPoint } from '../history/historyPoints';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import { CreditScoreUpdates } from './CreditScoreUpdates';

const { colors } = DesignTokens;

interface Props {
  creditScore: number;
  lastUpdateDate?: string | null;
  history: readonly HistoryPoint[] | null;
}

export function HistorySegment({ creditScore, lastUpdateDate, history }: Props) {
  // The null test comes first, so that getShouldShowHistory and the graph below are given a real
  // list.
  if (!history || !getShouldShowHistory(history)) {
    return (
      <>
        <AppText style={[creditStyles.note, creditStyles.inset, creditStyles.centered]}>{t('creditNoHistory')}</AppText>
        <CreditScoreUpdates transUnionLogoColor={colors.blue} />
      </>
    );
  }
  // The graph hands its period to each callback, so the events can name it. Visibility is reported
  // with a flag, and the `&&` lets only the turn to visible send an event.
  return (
    <>
      <HistoryGraph
        creditScore={creditScore}
        history={history}
        height={250}
        showHeader={false}
        chartLeftPaddingOffset={24}
        chartRightPaddingOffset={40}
        onChangeDateInterval={(periodRange) =>
          trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY_RANGE_PRESSED, { periodRange })
        }
        onScrub={(periodRange, { value, date }) =>
          trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY_HEADER_PRESSED, {
            periodRange,
            historyCreditScore: value,
            historyDate: dayjs(date).format(ISO_DATE_FORMAT),
          })
        }
        onVisibilityChanged={(isVisible, periodRange) =>
          isVisible && trackLegacyAmplitudeEvent(CREDIT_EVENTS.HISTORY_HEADER_VIEWED, { periodRange })
        }
      />
      <CreditScoreUpdates lastUpdateDate={lastUpdateDate} transUnionLogoColor={colors.blue} />
    </>
  );
}
