/*
 * Draws the sections in a scrolling list, measures them and scrolls to a requested one. Each row
 * reports its height, and the sums of these heights give both the offset of the target and the
 * layout that the list needs to jump to an index. Scrolling waits until every section is measured
 * and the target has stopped moving. Views are tracked once per section key for as long as the
 * list is mounted.
 */
import type { RefObject } from 'react';
import { type ReactElement, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import type { FlatList, ViewToken } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { logError } from '@/boot/errors/logError';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import type { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import { SHORT_SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { DesignTokens, Metrics } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';

const { colors } = DesignTokens;

/** Sections above a link's target may still grow. The list scrolls when they have kept their height so long. */
const SETTLE_MS = 300;

/** Lifts the spinner off the word beside the score. */
const SPINNER_OFFSET = -Metrics.SPACING_MEDIUM;

export interface ProfileSection {
  key: string;
  legacyCardType?: (typeof CREDIT_SCORE_CARD_TYPES)[keyof typeof CREDIT_SCORE_CARD_TYPES];
  /**
   * Gets the place among the sections that are shown, not a fixed number.
   */
  render: (index: number) => ReactNode;
}

interface Props {
  sections: readonly ProfileSection[];
  footer?: ReactElement;
  /** The key of a section to scroll to, once all have their height. */
  initialFocusedTarget?: string;
  backgroundColor: string;
  listRef: RefObject<FlatList<ProfileSection> | null>;
}

/** The sections of the credit tab. Each is reported the first time that it comes into view. */
export function ProfileList({ sections, footer, initialFocusedTarget, backgroundColor, listRef }: Props) {
  // The flag is taken out because the rest is spread onto the RefreshControl.
  const { enableRefreshControl, ...refresh } = useContext(RefreshControlContext);
  const { refreshing } = refresh;
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});
  // Compares with undefined because 0 is a valid height: a section that draws nothing is measured
  // too.
  const isMeasured = sections.every(({ key }) => heights[key] !== undefined);

  const heightOf = (some: readonly ProfileSection[]) => some.reduce((sum, { key }) => sum + (heights[key] ?? 0), 0);

  const targetIndex = sections.findIndex(({ key }) => key === initialFocusedTarget);
  // The heights of all sections before the target. With 400 and 120 above it, the target starts at
  // 520. An unknown key gives undefined, and the list stays where it is.
  const targetOffset = targetIndex < 0 ? undefined : heightOf(sections.slice(0, targetIndex));
  const reachedTarget = useRef<string>(undefined);
  const reachedOffset = useRef<number>(undefined);
  useEffect(() => {
    if (!isMeasured || reachedTarget.current === initialFocusedTarget) return;
    const timer = setTimeout(() => {
      // If the target is at 520 during a refresh, the list scrolls there but the target stays
      // open. Should new content push it to 610, the list scrolls again. If it is still at 520
      // afterwards, nothing moves and the target is done.
      if (targetOffset !== undefined && targetOffset !== reachedOffset.current) {
        listRef.current?.scrollToOffset({ offset: targetOffset, animated: true });
      }
      reachedOffset.current = targetOffset;
      // What a refresh brings may move the target once more.
      if (!refreshing) reachedTarget.current = initialFocusedTarget;
    }, SETTLE_MS);
    // Any change to the offset starts the wait anew, so sections that are still growing cause one
    // scroll and not several.
    return () => clearTimeout(timer);
  }, [isMeasured, initialFocusedTarget, targetOffset, refreshing, listRef]);

  const viewedSectionKeys = useRef(new Set<string>());
  // Must stay the same function between renders, because FlatList doesn't allow this callback to
  // change. That is why the viewed keys live in a ref.
  const reportViewed = useCallback(({ changed }: { changed: ViewToken<ProfileSection>[] }) => {
    for (const { item, isViewable } of changed) {
      if (!isViewable || viewedSectionKeys.current.has(item.key)) continue;
      viewedSectionKeys.current.add(item.key);
      trackLegacyAmplitudeEvent(CREDIT_EVENTS.VIEW_CARD, { cardType: item.legacyCardType });
    }
  }, []);

  // Returns the known object if the height is the same, so a repeated layout event causes no
  // redraw.
  const keepHeight = (key: string, height: number) =>
    setHeights((known) => (known[key] === height ? known : { ...known, [key]: height }));
  // With heights of 400 and 120, index 1 has length 120 and offset 400. It is passed on only once
  // all heights are known, as a missing one would count as 0 and shift every row after it.
  const getItemLayout = (_sections: unknown, index: number) => ({
    index,
    length: heightOf(sections.slice(index, index + 1)),
    offset: heightOf(sections.slice(0, index)),
  });

  return (
    <VisibilityFlatList
      ref={listRef}
      data={sections}
      style={{ backgroundColor }}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <View onLayout={({ nativeEvent }) => keepHeight(item.key, nativeEvent.layout.height)}>
          {item.render(index)}
        </View>
      )}
      ListFooterComponent={footer}
      getItemLayout={isMeasured ? getItemLayout : undefined}
      refreshControl={
        enableRefreshControl ? <RefreshControl {...refresh} progressViewOffset={SPINNER_OFFSET} /> : undefined
      }
      onViewableItemsChanged={reportViewed}
      onScrollToIndexFailed={() => logError('Failed to scroll to credit factors section')}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={SHORT_SCROLLING_EVENT_THROTTLE}
    />
  );
}

/**
 * The white content fills at least the whole list, so the background colour of the list shows only
 * where it is pulled past its edge.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: Metrics.SPACING_XL, backgroundColor: colors.white },
});
