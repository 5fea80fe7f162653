import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '../platform';
import { useMouseDrag } from './useMouseDrag';

export interface CarouselViewProps {
  children: ReactNode;
  /** The page that was settled on stands in the middle, or at the left edge. */
  alignment?: 'center' | 'left';
  /** How much of a neighbouring page shows. */
  negativeMargin?: number;
  initialItem?: number;
  autoplay?: boolean;
  /** Milliseconds. */
  autoplayInterval?: number;
  onSnapToItem?(event: { nativeEvent: { itemIndex: number } }): void;
  style?: StyleProp<ViewStyle>;
}

const SETTLED_AFTER_MS = 120;

/**
 * Pages side by side, of which one settles. Each page is as wide as the view and holds the neighbours' room in its own
 * spacers: on Android on both sides, on iOS all of it on the right. Here each is cut to what lies between the spacers.
 */
export const QHCarouselView = (props: CarouselViewProps) => {
  const { children, alignment = 'center', negativeMargin = 0, initialItem = 0, style } = props;
  const { autoplay = false, autoplayInterval = 5000, onSnapToItem } = props;
  const [measured, setMeasured] = useState<number>();
  // Most are as wide as the window: the first page needn't wait to be measured. The others come when it is there.
  const { width: windowWidth } = useWindowDimensions();
  const width = measured ?? windowWidth;
  const [current, setCurrent] = useState(initialItem);
  const scroll = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  useMouseDrag(scroll);

  const pages = Children.toArray(children);
  const inset = alignment === 'center' ? negativeMargin : 0;
  const pageWidth = width - inset - negativeMargin;
  const goTo = (index: number, animated = true) => scroll.current?.scrollTo({ x: index * pageWidth, animated });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width moves the pages, a settled page doesn't
  useEffect(() => {
    if (current > 0) goTo(current, false);
  }, [pageWidth]);

  useEffect(() => () => clearTimeout(settling.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page is shown for a whole interval
  useEffect(() => {
    if (!autoplay || pages.length < 2) return;
    const timer = setTimeout(() => goTo((current + 1) % pages.length), autoplayInterval);
    return () => clearTimeout(timer);
  }, [autoplay, autoplayInterval, current, pageWidth, pages.length]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(settling.current);
    // A phone lets no page settle under the finger, and draws it into place by itself.
    if (isHeld.current) return;
    settling.current = setTimeout(() => {
      const itemIndex = Math.min(pages.length - 1, Math.max(0, Math.round(x / pageWidth)));
      if (Math.abs(x - itemIndex * pageWidth) > 1) return goTo(itemIndex);
      if (itemIndex === current) return;
      setCurrent(itemIndex);
      onSnapToItem?.({ nativeEvent: { itemIndex } });
    }, SETTLED_AFTER_MS);
  };

  return (
    <View style={style} onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroll}
        // Arrow keys turn the pages of those that hold no button.
        tabIndex={0}
        horizontal
        // Else the first tap on a button of a page would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        snapToInterval={pageWidth}
        decelerationRate="fast"
        onScroll={onScroll}
        onScrollBeginDrag={() => {
          isHeld.current = true;
        }}
        onScrollEndDrag={(event) => {
          isHeld.current = false;
          onScroll(event);
        }}
        contentContainerStyle={{ paddingLeft: inset, paddingRight: negativeMargin }}
      >
        {pages.map((page, index) => (
          <View key={index} style={[styles.page, { width: pageWidth }]}>
            <View style={{ flexGrow: 1, width, marginLeft: isAndroid ? -inset : 0 }}>
              {(measured || index === current) && page}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
