/*
 * Compares the place of the children in the scrolled content with the window of the containers
 * around them, and passes the answer down through `VisibilityContext` and out through
 * `onVisibilityChanged`. The frame is measured against the content, so scrolling changes the
 * offset in the comparison and not the frame. Both directions and the parent's visibility have to
 * agree. Outside a scroll container an error is logged and the children are drawn without a view,
 * under the visibility they inherit.
 */
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, View } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { ApplicationStyles } from '@/theme';
import { type ScrollDetails, ScrollDetailsContext, VisibilityContext } from '../contexts';
import { useLatest } from '../hooks';
import { useFrameInContent } from './useFrameInContent';

const logger = createNamedLogger('ScrollableElementVisibilityDetector');

interface Props {
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
  onVisibilityChanged?: (isVisible: boolean) => void;
  /** The view around the children fills its parent. */
  shouldFlexContainer?: boolean;
}

/** Its children are in view only while a part of them lies in the window of the scroll container. */
export function ScrollableElementVisibilityDetector(props: Props) {
  const { verticalScrollDetails, horizontalScrollDetails } = useContext(ScrollDetailsContext) ?? {};
  if (verticalScrollDetails || horizontalScrollDetails) return <Detector {...props} />;
  logger.error('ScrollableElementVisibilityDetector should only be used inside a scroll view!');
  return props.children;
}

function Detector({ children, onLayout, onVisibilityChanged, shouldFlexContainer = true }: Props) {
  const { verticalScrollDetails, horizontalScrollDetails } = useContext(ScrollDetailsContext) ?? {};
  const isParentVisible = useContext(VisibilityContext);
  const view = useRef<View>(null);
  const [frame, measure] = useFrameInContent(view);
  const isVisible =
    isParentVisible === true &&
    isInWindow(HORIZONTAL, frame, horizontalScrollDetails, verticalScrollDetails) &&
    isInWindow(VERTICAL, frame, verticalScrollDetails, horizontalScrollDetails);

  const report = useLatest(onVisibilityChanged);
  // Runs after the first render too and then reports false, since no frame has been measured by
  // that time.
  useEffect(() => report.current?.(isVisible), [isVisible, report]);

  return (
    <View
      ref={view}
      style={shouldFlexContainer && ApplicationStyles.flex1}
      onLayout={(event) => {
        // The event's own layout is relative to the direct parent, while the comparison needs the
        // place in the whole content, so the view is measured anew.
        measure();
        onLayout?.(event);
      }}
    >
      <VisibilityContext.Provider value={isVisible}>{children}</VisibilityContext.Provider>
    </View>
  );
}

const HORIZONTAL = { start: 'x', size: 'width' } as const;
const VERTICAL = { start: 'y', size: 'height' } as const;

/** `other` is the container of the other direction, whose place on this axis counts too. */
const isInWindow = (
  { start, size }: typeof HORIZONTAL | typeof VERTICAL,
  frame: LayoutRectangle | undefined,
  container: ScrollDetails | undefined,
  other: ScrollDetails | undefined,
) => {
  // Without a container in this direction nothing limits the view on this axis.
  if (!container) return true;
  // Out of view until the frame, the container's layout and its offset are all known.
  if (!frame || !container.scrollViewLayout || !container.contentOffset) return false;
  // With a vertical container alone, a frame at y 1000, 100 high, in a window 600 high at offset
  // 401 gives 1000 to 1100 against 401 to 1001: in view by one point.
  const elementStart = frame[start] + (other?.scrollViewLayout?.[start] ?? 0);
  const windowStart = container.contentOffset[start] + (other?.contentOffset?.[start] ?? 0);
  return doRangesIntersect(
    { start: elementStart, end: elementStart + frame[size] },
    { start: windowStart, end: windowStart + container.scrollViewLayout[size] },
  );
};

interface Range {
  start: number;
  end: number;
}

/** Ranges that only touch don't intersect. */
export const doRangesIntersect = (a: Range, b: Range) => Math.max(a.start, b.start) < Math.min(a.end, b.end);
