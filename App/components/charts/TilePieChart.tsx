import { arc, pie } from 'd3-shape';
import { memo } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export interface PieChartDatum {
  value: number;
  color: string;
}

interface Props {
  /** Clockwise from the top. Values count as whole numbers. */
  data: readonly PieChartDatum[];
  fillOpacity?: number;
  chartSize?: number;
  innerRadius?: number;
  /** The gap between two slices, in degrees. */
  padAngle?: number;
}

/** A ring of slices. It takes no touches and says nothing to a screen reader: the labels beside it do. */
export const TilePieChart = memo(function TilePieChart({
  data,
  fillOpacity = 1,
  chartSize = 120,
  innerRadius = 40,
  padAngle = 1,
}: Props) {
  const outerRadius = chartSize / 2;
  const slices = pie<PieChartDatum>()
    .sort(null)
    .value(({ value }) => Math.round(value))
    .padAngle((padAngle * Math.PI) / 180)(data.filter(({ value }) => Math.round(value) > 0));

  return (
    <View aria-hidden style={{ width: chartSize, height: chartSize, pointerEvents: 'none' }}>
      <Svg width={chartSize} height={chartSize} viewBox={`${-outerRadius} ${-outerRadius} ${chartSize} ${chartSize}`}>
        {slices.map((slice) => (
          <Path
            key={slice.startAngle}
            d={arc()({ ...slice, innerRadius, outerRadius }) ?? ''}
            fill={slice.data.color}
            fillOpacity={fillOpacity}
          />
        ))}
      </Svg>
    </View>
  );
});
