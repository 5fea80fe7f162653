/*
 * Draws a rounded track with a fill that covers a given percentage of its width.
 */
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/formatters';
import { DesignTokens } from '@/theme';

interface Props {
  /** In percent. */
  currentValue: number;
  color?: string;
  width?: DimensionValue;
  height?: number;
  /** The track behind the fill. */
  showShadow?: boolean;
  shadowColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The value is forced into range before it becomes a width: NaN counts as 0 and 130 as 100, so the
 * fill never outgrows the track.
 */
export function ProgressBar({
  currentValue,
  color,
  width,
  height = 8,
  showShadow = true,
  shadowColor = DesignTokens.colors['neutral-lightest'],
  style,
}: Props) {
  // Half the height makes the ends round, 4 for the default of 8.
  const borderRadius = height / 2;
  return (
    <View style={[{ width, height, borderRadius }, showShadow && { backgroundColor: shadowColor }, style]}>
      <View
        style={[styles.fill, { width: `${clamp(currentValue || 0, 0, 100)}%`, borderRadius, backgroundColor: color }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { height: '100%' } });
