/*
 * Draws a series in the colour it is given. Its least number of points is the same as for the
 * area, so the line and the area of one series appear together or not at all.
 */
import { G } from 'react-native-svg';
import { ChartLine } from '@/components/charts';
import { LINE_CHART_MIN_POINTS } from '@/constants/charts';
import { type SpendingSeries, toChartPoints } from './SpendingGraphPoint';
import { spendingByMonthsGraphStyles } from './spendingByMonthsGraphStyles';

interface Props {
  data: SpendingSeries;
  lineColor: string;
  name?: string;
}

/** The line of a series, for a `Drawing`. */
export const renderSpendingByMonthsLine = ({ data, lineColor, name }: Props) =>
  data.length < LINE_CHART_MIN_POINTS ? null : (
    <G testID={name}>
      <ChartLine points={toChartPoints(data)} color={lineColor} {...spendingByMonthsGraphStyles.line} />
    </G>
  );
