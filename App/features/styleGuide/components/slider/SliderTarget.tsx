/*
 * Turns a finger's place, or a screen reader's step, into a value and reports it. Both ways end in
 * moveTo, which snaps and limits. A gesture once started isn't given up when another view asks for
 * it, so a scrolling parent can't take over the drag.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { clamp } from '@/formatters/Num';
import { type SliderProps, THUMB_SIZE } from './SliderProps';

/** Lies over the slider and takes the finger, or the gestures of a screen reader. */
export function SliderTarget({
  minimumValue,
  maximumValue,
  step,
  value,
  onValueChange,
  accessibilityLabel,
}: SliderProps) {
  const [width, setWidth] = useState(0);

  const moveTo = (wanted: number) => {
    // Steps count from the minimum: with minimum 5 and step 10, 22 is 1.7 steps, so 2, which makes
    // 25.
    const steps = Math.round((wanted - minimumValue) / step);
    // The last step may pass the end: from 0 to 10 by 4, 10 rounds to 3 steps, or 12, and is
    // brought back to 10.
    const next = clamp(minimumValue + steps * step, minimumValue, maximumValue);
    // A drag sends many events within one step; the caller hears of changes alone.
    if (next !== value) onValueChange(next);
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    // The thumb's centre runs from 14 to width - 14. At 228 wide, a touch at 64 gives 50 / 200 =
    // 0.25. A touch nearer the edge falls outside 0 to 1, and moveTo limits the result.
    const share = (nativeEvent.locationX - THUMB_SIZE / 2) / (width - THUMB_SIZE);
    moveTo(minimumValue + share * (maximumValue - minimumValue));
  };

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min: minimumValue, max: maximumValue, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(value + (nativeEvent.actionName === 'increment' ? step : -step))
      }
    />
  );
}
