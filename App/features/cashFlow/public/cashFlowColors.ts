import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

export const CASH_FLOW_LEFT_CHART_COLORS = {
  spentColor: colors['blue-light'],
  upcomingBillsColor: colors['blue-lighter'],
  remainingColor: colors['green-lighter'],
  remainingOpacity: 0.4,
} as const;

/** Of what is only expected to be left. */
export const ESTIMATE_COLOR = `${CASH_FLOW_LEFT_CHART_COLORS.remainingColor}99`;
