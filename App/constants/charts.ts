import { Metrics, Responsive } from '@/theme';

/** With fewer points a line chart draws no line. */
export const LINE_CHART_MIN_POINTS = 2;
export const FULL_SCREEN_GRAPH_HEIGHT = Metrics.screenHeight - (Responsive.XLargeScreen ? 450 : 400);
export const FULL_SCREEN_GRAPH_LEFT_PADDING = 2 * Metrics.SPACING_LARGE;
export const CHART_LEGEND_BAR_HEIGHT = 4;

const YEAR_TEXT_WIDTH = 32;
const YEAR_TEXT_RIGHT_MARGIN = Metrics.SPACING_SMALL;
const SQUARE_RIGHT_MARGIN = 1;
const widthOfTwelveMonths = Metrics.screenWidth - 2 * Metrics.SPACING_MEDIUM - YEAR_TEXT_WIDTH - YEAR_TEXT_RIGHT_MARGIN;

/** A row of the payment calendar is a year and its twelve squares. */
export const PAYMENT_HISTORY_CALENDAR_STYLES = {
  DEFAULT_NUM_LEGEND_ROWS_TO_SHOW: 3,
  SQUARE_DIMENSION: Math.min(Metrics.icons.small, Math.floor(widthOfTwelveMonths / 12 - SQUARE_RIGHT_MARGIN)),
  SQUARE_RIGHT_MARGIN,
  YEAR_TEXT_RIGHT_MARGIN,
  YEAR_TEXT_WIDTH,
};
