import { useMemo, useRef, useState } from 'react';
import { PanResponder, type View } from 'react-native';
import { useLatest } from '../hooks';

/**
 * Lets a finger that pressed one of some equal columns slide on to another. Until it lifts, that one is `slidIndex`.
 * Short of another column the press stays with the first.
 */
export const useSlide = (count: number, onChoose: (index: number) => void) => {
  const [slidIndex, setSlidIndex] = useState<number | null>(null);
  const latest = useLatest({ count, onChoose });
  const row = useRef<View>(null);

  const slideProps = useMemo(() => {
    let startX = 0;
    let frame = { left: 0, width: 0 };
    const indexAt = (pageX: number) => {
      const column = Math.floor(((pageX - frame.left) / frame.width) * latest.current.count);
      return Math.min(latest.current.count - 1, Math.max(0, column));
    };
    const isElsewhere = (pageX: number) => frame.width > 0 && indexAt(pageX) !== indexAt(startX);

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        startX = nativeEvent.pageX;
        // A phone doesn't say yet whose handler this is: `currentTarget` is null.
        row.current?.measureInWindow((left, _top, width) => {
          frame = { left, width };
        });
        return false;
      },
      onMoveShouldSetPanResponder: (_event, { moveX }) => isElsewhere(moveX),
      onPanResponderMove: (_event, { moveX }) => setSlidIndex(indexAt(moveX)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => setSlidIndex(null),
      onPanResponderRelease: (_event, { moveX }) => {
        setSlidIndex(null);
        if (isElsewhere(moveX)) latest.current.onChoose(indexAt(moveX));
      },
    });
    return { ref: row, ...panHandlers };
  }, [latest]);

  return { slideProps, slidIndex };
};
