/*
 * Fills the space between a series and the bottom of the plot, on the scales that `usePlot` gives.
 * The length is tested outside the component, so the hook runs only for a series long enough to
 * draw.
 */
import { area } from 'd3-shape';
import { Path } from 'react-native-svg';
import { usePlot } from '@/components/charts';
import { LINE_CHART_MIN_POINTS } from '@/constants/charts';
import type { SpendingGraphPoint, SpendingSeries } from './SpendingGraphPoint';

interface Props {
  data: SpendingSeries;
  /** Of a `SpendingByMonthsAreaGradient`. */
  gradientId: string;
  name?: string;
}

/** The area under a series, for a `Drawing`. */
export const renderSpendingByMonthsArea = (props: Props) =>
  props.data.length < LINE_CHART_MIN_POINTS ? null : <SpendingByMonthsArea {...props} />;

function SpendingByMonthsArea({ data, gradientId, name }: Props) {
  const { x, y, bottom } = usePlot();
  // The three arguments are the x, the lower edge and the upper edge, in this order.
  const path = area<SpendingGraphPoint>(
    ({ dayInMonth }) => x(dayInMonth),
    bottom,
    ({ cumulativeValue }) => y(cumulativeValue),
  )(data);
  return <Path testID={name} d={path ?? ''} fill={`url(#${gradientId})`} />;
}
