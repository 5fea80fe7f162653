import { useMemo } from 'react';
import { type GestureResponderEvent, PanResponder, type ViewProps } from 'react-native';
import { useLatest } from '../hooks';

export interface ScrubHandlers {
  /** The finger is so far from the left edge. */
  moveTo: (x: number) => void;
  /** To the next place or to the one before. */
  moveBy: (step: 1 | -1) => void;
  end: () => void;
}

/** Lets a member move along a view: by finger, or by the gestures of a screen reader. */
export const useScrub = (handlers: ScrubHandlers): ViewProps => {
  const latest = useLatest(handlers);

  return useMemo(() => {
    const follow = ({ nativeEvent }: GestureResponderEvent) => latest.current.moveTo(nativeEvent.locationX);
    const end = () => latest.current.end();
    return {
      // The first touch shows a value. Only a finger that moves sideways is kept from scrolling the screen.
      ...PanResponder.create({
        onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > Math.abs(dy) + 4,
        onPanResponderMove: follow,
        onPanResponderTerminationRequest: () => false,
      }).panHandlers,
      onTouchStart: follow,
      onTouchEnd: end,
      onTouchCancel: end,
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }) =>
        latest.current.moveBy(nativeEvent.actionName === 'increment' ? 1 : -1),
    };
  }, [latest]);
};
