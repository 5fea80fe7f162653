import { type ColorValue, View } from 'react-native';
import { Metrics } from '@/theme';
import { getLegacyAutomationLabelProps } from '../automation';

interface Props {
  color: ColorValue;
  opacity?: number;
  size?: number;
}

/** Says which colour of a chart the text beside it is about. */
export const LegendSquare = ({ color, opacity = 1, size = Metrics.legendSquareDimension }: Props) => (
  <View
    {...getLegacyAutomationLabelProps('legendSquare')}
    style={{ width: size, height: size, borderRadius: Metrics.tinyBorderRadius, backgroundColor: color, opacity }}
  />
);
