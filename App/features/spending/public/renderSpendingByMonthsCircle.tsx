/*
 * Puts a single dot at the end of a series, and nothing for an empty one. Its x is the number of
 * points, which equals the last day as long as the series has every day from the 1st on.
 */
import { G } from 'react-native-svg';
import { PointComponent } from '@/components/charts';
import type { SpendingSeries } from './SpendingGraphPoint';
import { spendingByMonthsGraphStyles } from './spendingByMonthsGraphStyles';

interface Props {
  data: SpendingSeries;
  lineColor: string;
  size: number;
  name?: string;
}

/** Marks the last day of a series, for a `Drawing`. */
export const renderSpendingByMonthsCircle = ({ data, lineColor, size, name }: Props) => {
  const last = data.at(-1);
  if (!last) return null;
  return (
    <G testID={name}>
      <PointComponent
        datum={{ x: data.length, y: last.cumulativeValue }}
        pointSize={size}
        strokeColor={lineColor}
        {...spendingByMonthsGraphStyles.scatter}
      />
    </G>
  );
};
