import { useState } from 'react';
import { PanResponder, type ViewProps } from 'react-native';
import { isAndroid } from '../../platform';
import { pressBack } from '../member';

/** In points from the left edge of the window. */
const EDGE = 24;
/** Until then whatever else follows a finger, such as a carousel or a chart, can have the touch. */
const LENGTH = 40;

/** On an iPhone a swipe from a screen's left edge does what the top bar's back button does. */
export const useBackSwipe = (hasBackButton: boolean): ViewProps => {
  const [handlers] = useState<ViewProps>(() => {
    let isFromEdge = false;
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isFromEdge = false;
        return false;
      },
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => isFromEdge && dx > LENGTH && dx > 2 * Math.abs(dy),
      // Not when it is granted: whoever has the touch is asked only then, and may keep it.
      onPanResponderRelease: ({ nativeEvent }) => {
        // A finger that has come back to the edge takes it back.
        if (nativeEvent.pageX > LENGTH) pressBack('topBar');
      },
    });
    return {
      ...panHandlers,
      // Comes after the first of those, and not at all from a window over the screen.
      onTouchStart: ({ nativeEvent }) => {
        isFromEdge = nativeEvent.pageX < EDGE;
      },
    };
  });
  return isAndroid || !hasBackButton ? {} : handlers;
};
