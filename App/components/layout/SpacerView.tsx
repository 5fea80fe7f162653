import { View } from 'react-native';
import { Metrics, type SpacingSizeName } from '@/theme';

/** @public */
export { SpacingSizeNames } from '@/theme';

interface Props {
  spacingSize: SpacingSizeName;
  /** Wide instead of high. */
  horizontal?: boolean;
}

/** Nothing, one step of the spacing scale high. */
export const SpacerView = ({ spacingSize, horizontal = false }: Props) => (
  <View style={horizontal ? { width: Metrics[spacingSize] } : { height: Metrics[spacingSize] }} />
);
