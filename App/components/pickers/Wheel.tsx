import { useEffect, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { clamp } from '@/formatters/Num';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { useLatest, useOnce, useReducedMotion } from '../hooks';
import { AppText } from '../text/AppText';
import { wheelControls } from './wheelControls';

const { colors } = DesignTokens;
const ITEM_HEIGHT = 40;
const SETTLED_AFTER_MS = 120;

interface WheelProps {
  items: readonly { label: string; color?: string }[];
  /** -1 for none: then the wheel stands at the first. */
  selectedIndex: number;
  onSelect: (index: number) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A list that turns until one item rests in the middle. */
export function Wheel({ items, selectedIndex, onSelect, accessibilityLabel, style }: WheelProps) {
  const isMotionReduced = useReducedMotion();
  const scrollView = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** An item that was pressed, until the wheel has come to it. */
  const pressed = useRef<number>(undefined);
  const isNew = useRef(true);
  const restingIndex = Math.max(selectedIndex, 0);
  /** Where the wheel stands, in items. */
  const turns = useRef(restingIndex);
  const isAwayFrom = (index: number) => Math.abs(turns.current - index) > 0.05;
  const initialOffset = useOnce({ x: 0, y: restingIndex * ITEM_HEIGHT });
  const turnTo = (index: number, animated: boolean) =>
    scrollView.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: animated && !isMotionReduced });

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each other item
  useLayoutEffect(() => {
    // Limits and short months may choose another one than the member has pressed.
    if (pressed.current !== restingIndex) pressed.current = undefined;
    turnTo(restingIndex, !isNew.current);
    isNew.current = false;
  }, [restingIndex]);
  useEffect(() => () => clearTimeout(settling.current), []);

  const select = (index: number) => {
    // What the member picks counts, not where the wheel was about to rest.
    clearTimeout(settling.current);
    const nearest = clamp(index, 0, items.length - 1);
    if (nearest !== selectedIndex) onSelect(nearest);
  };

  const settle = useLatest(() => {
    const index = Math.round(turns.current);
    // On a busy phone a long turn may seem to rest on the way.
    if (pressed.current !== undefined && pressed.current !== index) return turnTo(pressed.current, true);
    pressed.current = undefined;
    if (isAwayFrom(index)) turnTo(index, true);
    if (index !== restingIndex) select(index);
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser reports the end of a turn even after the wheel has gone, and then as if it stood at the first item.
    if (!scrollView.current) return;
    turns.current = nativeEvent.contentOffset.y / ITEM_HEIGHT;
    clearTimeout(settling.current);
    settling.current = setTimeout(() => settle.current(), SETTLED_AFTER_MS);
  };

  return (
    <View style={[styles.wheel, style]}>
      <View style={styles.middle} />
      <ScrollView
        ref={scrollView}
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        {...wheelControls({ items, selectedIndex: restingIndex, select })}
        contentOffset={initialOffset}
        contentContainerStyle={styles.items}
        showsVerticalScrollIndicator={false}
        snapToInterval={ITEM_HEIGHT}
        decelerationRate="fast"
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          pressed.current = undefined;
        }}
        onScroll={onScroll}
      >
        {items.map(({ label, color }, index) => (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same label
            key={index}
            numberOfLines={1}
            // The phone's own wheels don't grow with its texts either.
            allowFontScaling={false}
            onPress={() => {
              if (isAwayFrom(index)) pressed.current = index;
              select(index);
              turnTo(index, true);
            }}
            style={[styles.item, color !== undefined && { color }, index !== restingIndex && styles.aside]}
          >
            {label}
          </AppText>
        ))}
      </ScrollView>
    </View>
  );
}

const ROOM_AT_ENDS = (Metrics.pickerHeight - ITEM_HEIGHT) / 2;

const styles = StyleSheet.create({
  wheel: { height: Metrics.pickerHeight },
  middle: {
    position: 'absolute',
    top: ROOM_AT_ENDS,
    left: Metrics.SPACING_XS,
    right: Metrics.SPACING_XS,
    height: ITEM_HEIGHT,
    borderRadius: Metrics.largeBorderRadius,
    backgroundColor: colors['neutral-lighter'],
    // The grey of a placeholder stays readable on it.
    opacity: 0.6,
  },
  items: { paddingVertical: ROOM_AT_ENDS },
  item: {
    ...Fonts.style.body,
    height: ITEM_HEIGHT,
    lineHeight: ITEM_HEIGHT,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
  aside: { opacity: 0.6 },
});
