import { line } from 'd3-shape';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { Path } from 'react-native-svg';
import { usePlot } from '@/components/charts/Chart';
import type { HistoryPoint } from '../historyIntervals';

const DURATION_MS = 250;

/** Each point's height, from 0 at the bottom to 1 at the top. Null breaks the line. */
type Shape = readonly (number | null)[];

/** Series differ in length: each point starts from where the old line was at its place. */
const blend = (from: Shape, to: Shape, progress: number) =>
  to.map((height, index) => {
    const start = from[Math.round((index / Math.max(1, to.length - 1)) * (from.length - 1))];
    return height === null || start == null ? height : start + (height - start) * progress;
  });

interface Props {
  points: readonly HistoryPoint[];
  color: string;
  shouldAnimate: boolean;
}

/** The line of the graph, which moves from one series to the next. */
export function HistoryLine({ points, color, shouldAnimate }: Props) {
  const { x, y, top, bottom } = usePlot();
  const [low, high] = y.domain();
  const target = useMemo(
    () => points.map(({ value }) => (value == null ? null : (value - low) / (high - low))),
    [points, low, high],
  );
  const [between, setBetween] = useState<Shape>();
  const previous = useRef(target);

  useLayoutEffect(() => {
    const from = previous.current;
    previous.current = target;
    if (!shouldAnimate || from === target) return;
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => setBetween(blend(from, target, value)));
    setBetween(blend(from, target, 0));
    const move = Animated.timing(progress, { toValue: 1, duration: DURATION_MS, useNativeDriver: false });
    move.start(() => setBetween(undefined));
    return () => move.stop();
  }, [target, shouldAnimate]);

  const path = line<number | null>(
    (_, index) => x(index),
    (height) => bottom - (height ?? 0) * (bottom - top),
  ).defined((height) => height !== null)(between ?? target);
  return <Path testID="historyLine" d={path ?? ''} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />;
}
