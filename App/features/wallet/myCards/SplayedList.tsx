import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useReducedMotion, useUnmount } from '@/components/hooks';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { Metrics } from '@/theme';

const DURATION_MS = 320;

export interface SplayedListController {
  splay: () => void;
  collapse: () => void;
}

interface Props<Item> {
  data: readonly Item[];
  itemHeight: number;
  /** Between two items, while all are seen whole. */
  splayedItemSpacing: number;
  /** What an item shows of itself while the next one lies on it. */
  collapsedItemSpacing: number;
  controller: Ref<SplayedListController>;
  onSplayChange: (isSplayed: boolean) => void;
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor: (item: Item) => string;
}

/** Things of one size, as a stack of which each covers the one before, or one under the other. */
export function SplayedList<Item>({
  data,
  itemHeight,
  splayedItemSpacing,
  collapsedItemSpacing,
  controller,
  onSplayChange,
  renderItem,
  keyExtractor,
}: Props<Item>) {
  const [isSplayed, setSplayed] = useState(false);
  const turn = (next: boolean) => {
    setSplayed(next);
    onSplayChange(next);
  };
  // The next list begins as a stack.
  useUnmount(() => onSplayChange(false));
  useImperativeHandle(controller, () => ({ splay: () => turn(true), collapse: () => turn(false) }));

  const step = useGlide(isSplayed ? itemHeight + splayedItemSpacing : collapsedItemSpacing);
  const height = Animated.add(Animated.multiply(step, Math.max(data.length - 1, 0)), itemHeight);

  return (
    <VisibilityScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Animated.View style={{ height }}>
        {data.map((item, index) => (
          <Animated.View key={keyExtractor(item)} style={[styles.item, { top: Animated.multiply(step, index) }]}>
            {renderItem(item, index)}
          </Animated.View>
        ))}
      </Animated.View>
    </VisibilityScrollView>
  );
}

/** Follows the length smoothly. */
const useGlide = (length: number) => {
  const isMotionReduced = useReducedMotion();
  const [value] = useState(() => new Animated.Value(length));
  useEffect(() => {
    const duration = isMotionReduced ? 0 : DURATION_MS;
    const easing = Easing.out(Easing.cubic);
    const glide = Animated.timing(value, { toValue: length, duration, easing, useNativeDriver: false });
    glide.start();
    return () => glide.stop();
  }, [value, length, isMotionReduced]);
  return value;
};

const styles = StyleSheet.create({
  content: { paddingBottom: Metrics.SPACING_XL },
  item: { position: 'absolute', left: 0, right: 0 },
});
