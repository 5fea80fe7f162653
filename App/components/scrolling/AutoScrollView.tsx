import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { useSelector } from 'react-redux';
import { getPickerOrKeyboardIsVisible } from '@/store/selectors/navigation';
import { Metrics } from '@/theme';
import { useLatest } from '../hooks';

export interface AutoScrollViewHandle {
  scrollToEnd: () => void;
}

export interface AutoScrollViewProps extends ScrollViewProps {
  /** A view of the content. When another one comes here, it is brought into sight. */
  focusedChild?: View | null;
  /** The room to leave under it. */
  focusedChildVerticalOffset?: number;
  ref?: Ref<AutoScrollViewHandle>;
}

/** Scrolls by itself to the field that the member types in. */
export function AutoScrollView({
  focusedChild,
  // The bar on the keyboard covers as much.
  focusedChildVerticalOffset = Metrics.keyboardAccessoryNavigationHeight,
  onScroll,
  onLayout,
  ref,
  ...props
}: AutoScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const scrollPosition = useRef(0);
  const isTyping = useSelector(getPickerOrKeyboardIsVisible);
  useImperativeHandle(ref, () => ({ scrollToEnd: () => scrollView.current?.scrollToEnd() }));

  const reveal = () => {
    focusedChild?.measureInWindow((_x, childTop, _width, childHeight) => {
      scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        const roomAbove = childTop - top;
        const hiddenBelow = childTop + childHeight + focusedChildVerticalOffset - (top + height);
        const distance = Math.min(Math.max(hiddenBelow, 0), roomAbove);
        if (distance !== 0) scrollView.current?.scrollTo({ y: scrollPosition.current + distance });
      });
    });
  };
  const revealNewChild = useLatest(reveal);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each child
  useEffect(() => revealNewChild.current(), [focusedChild]);

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      ref={scrollView}
      onScroll={(event) => {
        scrollPosition.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={(event) => {
        // The keyboard has taken its room. Whatever else does leaves the member where they are.
        if (isTyping) reveal();
        onLayout?.(event);
      }}
    />
  );
}
