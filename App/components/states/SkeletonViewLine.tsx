import { type ColorValue, type DimensionValue, View } from 'react-native';
import { DesignTokens, Metrics, type SpacingSizeName } from '@/theme';

interface Props {
  width?: DimensionValue;
  lineThicknessSize?: SpacingSizeName;
  color?: ColorValue;
  translucent?: boolean;
}

/** A bar that holds the place of a text or a picture while it loads. */
export const SkeletonViewLine = ({
  width,
  lineThicknessSize = 'SPACING_XS',
  color = DesignTokens.colors['neutral-lightest'],
  translucent = false,
}: Props) => (
  <View style={{ height: Metrics[lineThicknessSize], width, backgroundColor: color, opacity: translucent ? 0.2 : 1 }} />
);
