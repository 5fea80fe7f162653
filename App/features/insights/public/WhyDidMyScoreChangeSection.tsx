/*
 * Shows either the carousel of score change insights or, while these are stale, a placeholder in
 * its place. The carousel's props are then unused.
 */
import type { ComponentProps } from 'react';
import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { InsightCarousel } from './InsightCarousel';
import { WhyDidMyScoreChangeIsStaleSection } from './WhyDidMyScoreChangeIsStaleSection';

interface Props extends Omit<ComponentProps<typeof InsightCarousel>, 'moduleName'> {
  /** The server hasn't explained the latest report yet. */
  hasStaleInsights: boolean;
  /**
   * Typed after the placeholder's own prop, the only place it goes to.
   */
  reportPulledAt: ComponentProps<typeof WhyDidMyScoreChangeIsStaleSection>['reportPulledAt'];
}

export const WhyDidMyScoreChangeSection = ({ hasStaleInsights, reportPulledAt, ...carousel }: Props) =>
  hasStaleInsights ? (
    <WhyDidMyScoreChangeIsStaleSection reportPulledAt={reportPulledAt} />
  ) : (
    <InsightCarousel {...carousel} moduleName={UserInsightEligibleModulesEnum.WhyDidMyScoreChange} />
  );
