/*
 * Turns each entry of CREDIT_SCORE_HISTORIES into a titled sample that renders CreditScoreHistory
 * inside a ScreenExampleCell.
 */
import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { CreditScoreHistory } from '@/features/credit/history/CreditScoreHistoryScreen';
import { Samples } from '../Samples';
import { ScreenExampleCell } from '../ScreenExampleCell';
import { CREDIT_SCORE_HISTORIES } from './creditScoreHistories';

const SAMPLES = CREDIT_SCORE_HISTORIES.map(({ title, history, score }) => ({
  title,
  // The dates are worked out at render, so the last update is five days before that moment and the
  // next one two days after.
  renderComponent: () => (
    <CreditScoreHistory
      history={history}
      creditScoreSummary={{
        scoreValue: score,
        lastUpdateDate: toDay(dayjs().subtract(5, 'day')),
        nextUpdateDate: toDay(dayjs().add(2, 'day')),
      }}
    />
  ),
}));

export const CreditScoreHistoryExample = () => <Samples of={ScreenExampleCell} samples={SAMPLES} />;
CreditScoreHistoryExample.displayName = 'Credit Score History';
