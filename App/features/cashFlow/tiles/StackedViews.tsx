import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Metrics } from '@/theme';

interface Props {
  children: ReactNode;
  verticalSpacing?: number;
}

/** Labels one under the other, each as wide as it needs to be. */
export const StackedViews = ({ children, verticalSpacing = Metrics.SPACING_XS }: Props) => (
  <View style={{ alignItems: 'flex-start', gap: verticalSpacing }}>{children}</View>
);
