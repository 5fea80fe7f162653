/*
 * Gathers the sizes and colours of the graph. `line` and `scatter` are spread into the chart
 * components after the colour of the series, so a key added here under the same prop name would
 * win over that colour.
 */
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;
const { HEIGHT, HEIGHT_IN_TILE, WIDTH_IN_TILE, BOTTOM_LABEL_PADDING, LEFT_PADDING, RIGHT_PADDING } =
  SPENDING_BY_MONTHS_GRAPH;

export const spendingByMonthsGraphStyles = {
  chart: {
    height: HEIGHT,
    padding: { top: Metrics.SPACING_XS, bottom: BOTTOM_LABEL_PADDING, left: LEFT_PADDING, right: RIGHT_PADDING },
  },
  /** The small chart of a tile. */
  group: { height: HEIGHT_IN_TILE, width: WIDTH_IN_TILE, padding: { top: 5, right: 5, bottom: 5, left: 5 } },
  tickLabelColor: colors['neutral-darker'],
  line: { width: 2 },
  scatter: { fillColor: colors.white, strokeWidth: 2 },
} as const;
