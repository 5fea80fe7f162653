import { CASH_FLOW_ONBOARDING_PROGRESS_BAR_PROPS } from '@/features/cashFlow/public/cashFlowColors';
import { withFlowProgress } from './withFlowProgress';

export const asSetUpStep = withFlowProgress({
  barProps: CASH_FLOW_ONBOARDING_PROGRESS_BAR_PROPS,
  overrideTopBarTitle: true,
});
