import type { ComponentProps } from 'react';
import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { InsightCarousel } from './InsightCarousel';

/** What would raise the member's credit score. */
export const VazuvuRazezavSection = (props: Omit<ComponentProps<typeof InsightCarousel>, 'moduleName'>) => (
  <InsightCarousel {...props} moduleName={UserInsightEligibleModulesEnum.CreditBooster} />
);
