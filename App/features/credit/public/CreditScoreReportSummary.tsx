/*
 * Puts the gauge, the change and the update times of a score into a common frame with the
 * TransUnion logo. A missing change or date is passed on as it is, for the part to handle. `memo`
 * skips a render while the props, all plain values, stay equal.
 */
import { memo } from 'react';
import { DesignTokens } from '@/theme';
import { CreditScoreDeltaSummary } from '../summary/CreditScoreDeltaSummary';
import { CreditScoreGauge } from '../summary/CreditScoreGauge';
import { CreditScoreReportSummaryWrapper } from '../summary/CreditScoreReportSummaryWrapper';
import { UpdateTimes } from '../summary/UpdateTimes';

const { colors } = DesignTokens;

interface Props {
  creditScore: number;
  creditScoreDelta?: number | null;
  lastUpdated?: string | null;
  nextUpdate?: string | null;
}

/** The score on a card of the feed. */
export const CreditScoreReportSummary = memo(function CreditScoreReportSummaryActive({
  creditScore,
  creditScoreDelta,
  lastUpdated,
  nextUpdate,
}: Props) {
  return (
    <CreditScoreReportSummaryWrapper transUnionLogoColor={colors.blue}>
      <CreditScoreGauge creditScore={creditScore} />
      <CreditScoreDeltaSummary delta={creditScoreDelta} />
      <UpdateTimes lastUpdated={lastUpdated} nextUpdate={nextUpdate} />
    </CreditScoreReportSummaryWrapper>
  );
});
