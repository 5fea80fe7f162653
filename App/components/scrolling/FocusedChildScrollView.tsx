/*
 * Scrolls so that the top edge of the focused child meets its own top edge, whenever another child
 * is passed in.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';

interface Props extends ScrollViewProps {
  /** A view of the content. When another one comes here, it is brought to the top. */
  focusedChild?: View | null;
}

export function FocusedChildScrollView({ focusedChild, onScroll, ...props }: Props) {
  const scrollView = useRef<ScrollView>(null);
  const position = useRef(0);

  useEffect(() => {
    focusedChild?.measureInWindow((_x, childTop) => {
      scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, top) => {
        // Both tops are measured in the window, hence the added position: scrolled to 200, with
        // tops at 350 and 100, it goes to 450.
        scrollView.current?.scrollTo({ y: position.current + childTop - top });
      });
    });
  }, [focusedChild]);

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      ref={scrollView}
      onScroll={(event) => {
        position.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    />
  );
}
