/*
 * Supplies the markers that a chart can draw on its values. A PointMarker gets only the datum;
 * PointComponent turns it into a circle with the scales from usePlot, and ValuePoint picks between
 * two markers for a line.
 */
import type { ComponentType } from 'react';
import { Circle } from 'react-native-svg';
import { DesignTokens } from '@/theme';
import { type ChartPoint, usePlot } from './Chart';

const { colors } = DesignTokens;

/** Marks one value of a chart. */
export type PointMarker = ComponentType<{ datum: ChartPoint }>;

interface PointProps {
  datum: ChartPoint;
  pointSize: number;
  fillColor: string;
  strokeColor: string;
  strokeWidth: number;
}

/**
 * Half of the stroke lies outside the radius: a pointSize of 5 with a stroke of 2 reaches 6 from
 * the centre.
 */
export function PointComponent({ datum, pointSize, fillColor, strokeColor, strokeWidth }: PointProps) {
  const { x, y } = usePlot();
  return (
    <Circle
      cx={x(datum.x)}
      cy={y(datum.y)}
      r={pointSize}
      fill={fillColor}
      stroke={strokeColor}
      strokeWidth={strokeWidth}
    />
  );
}

export const BluePoint: PointMarker = ({ datum }) => (
  <PointComponent datum={datum} pointSize={4} fillColor={colors.blue} strokeColor={colors.blue} strokeWidth={1} />
);

export const GreyWhiteBoldPoint: PointMarker = ({ datum }) => (
  <PointComponent
    datum={datum}
    pointSize={5}
    fillColor={colors.white}
    strokeColor={colors['neutral-darker']}
    strokeWidth={2}
  />
);

/**
 * For places that require a marker but should show none.
 */
export const InvisiblePoint: PointMarker = () => null;

interface ValuePointProps {
  data: readonly ChartPoint[];
  datum: ChartPoint;
  largePoint: PointMarker;
  smallPoint: PointMarker;
}

/** The last value of a line may have a marker of its own. */
export function ValuePoint({ data, datum, largePoint, smallPoint }: ValuePointProps) {
  // Compares by identity, so datum must be the very object from data. A copy of the last value
  // would get the small marker.
  const Marker = datum === data[data.length - 1] ? largePoint : smallPoint;
  return <Marker datum={datum} />;
}
