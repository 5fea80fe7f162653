import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { InsightCarousel, type InsightCarouselProps } from './InsightCarousel';

/** What would raise the member's credit score. */
export const VazuvuRazezavSection = (props: InsightCarouselProps) => (
  <InsightCarousel {...props} moduleName={UserInsightEligibleModulesEnum.CreditBooster} />
);
