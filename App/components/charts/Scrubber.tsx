import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clamp } from '@/formatters/Num';
import { usePlot } from './Chart';
import { useScrub } from './useScrub';

interface Props {
  /** The x values that can be reached, ascending. */
  stops: readonly number[];
  /** For screen readers: what the chart shows, */
  label: string;
  /** and what stands at a stop. */
  describeStop: (index: number) => string;
  /** Where it begins, and stands for the chart while nobody touches it; the last stop when absent. */
  restsAt?: number;
  /** Told the position in `stops`, and null at the end. */
  onScrub?: (index: number | null) => void;
  /** Draws the marker. */
  children: (index: number) => ReactNode;
}

const findNearest = (stops: readonly number[], value: number) =>
  stops.reduce((best, stop, index) => (Math.abs(stop - value) < Math.abs(stops[best] - value) ? index : best), 0);

/** Lies over a chart and shows the value under the finger or mouse; arrow keys and screen readers step through them. */
export function Scrubber({ stops, label, describeStop, restsAt, onScrub, children }: Props) {
  const { x } = usePlot();
  const [index, setIndex] = useState<number | null>(null);
  const last = stops.length - 1;
  const current = clamp(index ?? restsAt ?? last, 0, last);

  const scrub = (next: number | null) => {
    if (next === index) return;
    setIndex(next);
    onScrub?.(next);
  };
  const scrubProps = useScrub({
    moveTo: (position) => scrub(findNearest(stops, x.invert(position))),
    moveBy: (step) => scrub(clamp(current + step, 0, last)),
    end: () => scrub(null),
  });

  return (
    <View
      {...scrubProps}
      style={[StyleSheet.absoluteFill, scrubProps.style]}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={current}
      aria-valuetext={describeStop(current)}
    >
      {index !== null && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          {children(current)}
        </View>
      )}
    </View>
  );
}
