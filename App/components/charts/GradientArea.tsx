import { area } from 'd3-shape';
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { type ChartPoint, usePlot } from './Chart';

const OPACITY = 0.3;

interface Props {
  points: readonly ChartPoint[];
  gradientStartColor: string;
  gradientEndColor: string;
}

/** The area under a line. Its colour fades from top to bottom. */
export function GradientArea({ points, gradientStartColor, gradientEndColor }: Props) {
  const { x, y, bottom } = usePlot();
  // Every drawing of a page shares its ids.
  const id = `gradient-${useId()}`;
  const path = area<ChartPoint>(
    (point) => x(point.x),
    bottom,
    (point) => y(point.y),
  )(points);
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset="0%" stopColor={gradientStartColor} stopOpacity={OPACITY} />
          <Stop offset="100%" stopColor={gradientEndColor} stopOpacity={OPACITY} />
        </LinearGradient>
      </Defs>
      <Path d={path ?? ''} fill={`url(#${id})`} />
    </>
  );
}
