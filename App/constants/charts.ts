import { isAndroid } from 'shell/platform';
import { DesignTokens, Fonts, Metrics, Responsive } from '@/theme';

const { colors } = DesignTokens;

/** With fewer points a line chart draws no line. */
export const LINE_CHART_MIN_POINTS = 2;
export const FULL_SCREEN_GRAPH_HEIGHT = Metrics.screenHeight - (Responsive.XLargeScreen ? 450 : 400);

/** This month's spending as a line, last month's as a line over an area. Times in milliseconds. */
export const SPENDING_BY_MONTHS_GRAPH = {
  CIRCLE_SIZE: 5,
  CIRCLE_SIZE_SMALL: 3,
  HEIGHT: 230,
  HEIGHT_IN_TILE: 72,
  WIDTH_IN_TILE: 120,
  LEFT_PADDING: Metrics.SPACING_MEDIUM,
  RIGHT_PADDING: Metrics.SPACING_XS,
  BOTTOM_LABEL_PADDING: Metrics.SPACING_SMALL + Fonts.style.bodyXs.lineHeight,
  FLYOUT_LINE_WIDTH: 1,
  DAYS_IN_MONTH: Array.from({ length: 31 }, (_, index) => index + 1),
  TODAY_CIRCLE_NAME: 'todayCircle',
  PRIMARY_SPENDING_LINE_NAME: 'primarySpendingLine',
  SECONDARY_SPENDING_LINE_NAME: 'secondarySpendingLine',
  SECONDARY_SPENDING_AREA_NAME: 'secondarySpendingArea',
  ESTIMATED_INCOME_NAME: 'estimatedIncome',
  /** A scrub that lasts this long counts as a change of date. */
  SCROLL_LOCK_TIME: isAndroid ? 200 : 50,
  FLYOUT_THROTTLE_TIME: 10,
  PRIMARY_SPENDING_COLOR: colors['blue-dark'],
  PRIMARY_SPENDING_SAMPLE_COLOR: colors['neutral-darker'],
  SECONDARY_SPENDING_COLOR: colors['blue-lighter'],
  SECONDARY_SPENDING_SAMPLE_COLOR: colors['neutral-lighter'],
  GRADIENT_COLOR: colors['blue-lightest'],
  GRADIENT_SAMPLE_COLOR: colors['neutral-lightest'],
  /** Of the white veil over the days after the scrubbed one. */
  SCRUB_OPACITY: 0.8,
};

/** The chart of a category's months needs all of them. */
export const TRANSACTION_ROLLUPS_CHART_MAX_MONTHS = 6;
export const TRANSACTION_ROLLUPS_CHART_HEIGHT = 140;
