/*
 * Fixes the look of a set-up step in one wrapper, so its screens share bar colours and a step
 * count as title.
 */
import { DesignTokens } from '@/theme';
import { withFlowProgress } from './withFlowProgress';

const { colors } = DesignTokens;

const CASH_FLOW_ONBOARDING_PROGRESS_BAR_PROPS = {
  filledColor: colors.green,
  unfilledColor: colors['neutral-lighter'],
};

export const asSetUpStep = withFlowProgress({
  barProps: CASH_FLOW_ONBOARDING_PROGRESS_BAR_PROPS,
  overrideTopBarTitle: true,
});
