import { Metrics } from '@/theme';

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
