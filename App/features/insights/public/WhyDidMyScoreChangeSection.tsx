import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { InsightCarousel, type InsightCarouselProps } from './InsightCarousel';
import { WhyDidMyScoreChangeIsStaleSection } from './WhyDidMyScoreChangeIsStaleSection';

interface Props extends InsightCarouselProps {
  /** The server hasn't explained the latest report yet. */
  hasStaleInsights: boolean;
  reportPulledAt?: string | Date | null;
}

export const WhyDidMyScoreChangeSection = ({ hasStaleInsights, reportPulledAt, ...carousel }: Props) =>
  hasStaleInsights ? (
    <WhyDidMyScoreChangeIsStaleSection reportPulledAt={reportPulledAt} />
  ) : (
    <InsightCarousel {...carousel} moduleName={UserInsightEligibleModulesEnum.WhyDidMyScoreChange} />
  );
