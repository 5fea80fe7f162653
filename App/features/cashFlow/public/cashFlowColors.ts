/*
 * Holds the colours for spent, due and remaining money, shared by the cash-flow charts and
 * legends.
 */
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

export const CASH_FLOW_LEFT_CHART_COLORS = {
  spentColor: colors['blue-light'],
  upcomingBillsColor: colors['blue-lighter'],
  remainingColor: colors['green-lighter'],
  remainingOpacity: 0.4,
} as const;
