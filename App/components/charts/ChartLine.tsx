/*
 * Draws points as one line on the scales of the surrounding Chart; outside a Chart `usePlot`
 * throws.
 */
import { line } from 'd3-shape';
import { Path } from 'react-native-svg';
import { type ChartPoint, usePlot } from './Chart';

interface Props {
  points: readonly ChartPoint[];
  color: string;
  width: number;
  /** "6,3" draws 6 and leaves 3 out. */
  dashes?: string;
}

export function ChartLine({ points, color, width, dashes }: Props) {
  const { x, y } = usePlot();
  // With no points d3 returns null, which ends up as an empty path.
  const path = line<ChartPoint>(
    (point) => x(point.x),
    (point) => y(point.y),
  )(points);
  return (
    <Path
      d={path ?? ''}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeDasharray={dashes}
      strokeLinejoin="round"
    />
  );
}
