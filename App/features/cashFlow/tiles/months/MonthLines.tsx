/*
 * Draws two spending series in one chart with shared scales, so that their heights and days can be
 * compared directly. The maximum and the last day are taken over both series, then the shapes are
 * drawn in order: the area under the previous month, its line, the current line and the circle on
 * top.
 */
import { useId } from 'react';
import { Chart, Drawing } from '@/components/charts';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { getMaxSpendingValue } from '@/features/spending/public/getMaxSpendingValue';
import { renderSpendingByMonthsArea } from '@/features/spending/public/renderSpendingByMonthsArea';
import { renderSpendingByMonthsCircle } from '@/features/spending/public/renderSpendingByMonthsCircle';
import { renderSpendingByMonthsLine } from '@/features/spending/public/renderSpendingByMonthsLine';
import { SpendingByMonthsAreaGradient } from '@/features/spending/public/SpendingByMonthsAreaGradient';
import type { SpendingSeries } from '@/features/spending/public/SpendingGraphPoint';
import { spendingByMonthsGraphStyles } from '@/features/spending/public/spendingByMonthsGraphStyles';

const { PRIMARY_SPENDING_COLOR, SECONDARY_SPENDING_COLOR, GRADIENT_COLOR, CIRCLE_SIZE_SMALL } =
  SPENDING_BY_MONTHS_GRAPH;

interface Props {
  current: SpendingSeries;
  previous: SpendingSeries;
  height: number;
  /** Of the area under the previous month, at its bottom. */
  endOpacity: number;
}

/** Two months as lines without axes; a circle marks where the current one stands. */
export function MonthLines({ current, previous, height, endOpacity }: Props) {
  // Gives each chart its own gradient id, so that several charts on a screen don't refer to each
  // other's gradient.
  const gradientId = useId();
  const previousMax = getMaxSpendingValue(previous);
  // With no spending the maximum would be 0, which would flatten the y domain and make the offset
  // below 0 / 0; 1 takes its place. If the previous month peaks at 300 and the current one at 400,
  // max is 400 and startOffset is 1 - 300 / 400 = 0.25.
  const max = Math.max(previousMax, getMaxSpendingValue(current)) || 1;
  // An empty series counts as day 0, and the floor of 2 keeps the x domain from shrinking to [1,
  // 1] on the first day.
  const lastDay = Math.max(2, current.at(-1)?.dayInMonth ?? 0, previous.at(-1)?.dayInMonth ?? 0);

  return (
    <Chart
      height={height}
      padding={spendingByMonthsGraphStyles.group.padding}
      xDomain={[1, lastDay]}
      yDomain={[0, max]}
    >
      <Drawing>
        <SpendingByMonthsAreaGradient
          id={gradientId}
          gradientColor={GRADIENT_COLOR}
          startOffset={1 - previousMax / max}
          endOpacity={endOpacity}
        />
        {renderSpendingByMonthsArea({ data: previous, gradientId })}
        {renderSpendingByMonthsLine({ data: previous, lineColor: SECONDARY_SPENDING_COLOR })}
        {renderSpendingByMonthsLine({ data: current, lineColor: PRIMARY_SPENDING_COLOR })}
        {renderSpendingByMonthsCircle({ data: current, lineColor: PRIMARY_SPENDING_COLOR, size: CIRCLE_SIZE_SMALL })}
      </Drawing>
    </Chart>
  );
}
