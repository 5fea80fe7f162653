/*
 * Reports the layout of its children to `onChange`; they are hidden by opacity, not left out,
 * because what is not rendered has no layout.
 */
import type { ReactNode } from 'react';
import { type LayoutRectangle, View } from 'react-native';

interface Props {
  children: ReactNode;
  onChange: (layout: LayoutRectangle) => void;
  /** Unseen, it still takes its room. */
  isHidden?: boolean;
}

export const Measure = ({ children, onChange, isHidden = true }: Props) => (
  <View style={isHidden && { opacity: 0 }} onLayout={({ nativeEvent }) => onChange(nativeEvent.layout)}>
    {children}
  </View>
);
