import { clamp } from '@/formatters/Num';
import { LABEL_LINE_HEIGHT, ONE_SIDED_LABEL_MARGIN, VALUE_LABEL_HEIGHT } from './MonthlyBarChartBar';

interface ChartSize {
  chartHeight: number;
  minValue: number;
  maxValue: number;
  shouldShowValues: boolean;
  /** Of each label, with the size of the phone's texts. */
  labelGrowth?: number;
}

/** How far below the top of the chart a bar of this amount ends. Without any amounts there is no such place. */
export const getReferenceLineTop = (
  amount: number | undefined,
  { chartHeight, minValue, maxValue, shouldShowValues, labelGrowth = 0 }: ChartSize,
): number | undefined => {
  const scale = Math.max(maxValue, -minValue);
  if (amount === undefined || scale <= 0) return undefined;
  const valueLabel = shouldShowValues ? VALUE_LABEL_HEIGHT + labelGrowth : 0;
  const monthLabel = LABEL_LINE_HEIGHT + ONE_SIDED_LABEL_MARGIN + labelGrowth;
  const share = clamp(amount / scale, -1, 1);

  if (minValue < 0 && maxValue > 0) return valueLabel + ((1 - share) / 2) * (chartHeight - 2 * valueLabel);
  const barHeight = chartHeight - monthLabel - valueLabel;
  if (minValue < 0) return monthLabel + Math.max(0, -share) * barHeight;
  return valueLabel + (1 - Math.max(0, share)) * barHeight;
};
