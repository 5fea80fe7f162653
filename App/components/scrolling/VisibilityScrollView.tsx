/*
 * Publishes, through ScrollDetailsContext, the window of a scroll view and how far its content has
 * moved. A layout event sets the window at once, while scroll and content size events go through
 * one shared timer. The details of an outer scroll view are passed down along with its own, so
 * that what is inside a row in a column can see both.
 */
import { type Ref, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type ScrollDetails, ScrollDetailsContext } from '../contexts';
import { useFrameInContent } from '../impressions/useFrameInContent';

/** Looking at impressions more often would make scrolling stutter. */
const REPORT_INTERVAL_MS = 100;

interface Props extends ScrollViewProps {
  /**
   * Travels with the other props to the inner ScrollView, so a caller can scroll it directly.
   */
  ref?: Ref<ScrollView>;
}

/** A scroll view in which impressions count only while they are in its window. */
export function VisibilityScrollView({ children, onLayout, onScroll, onContentSizeChange, ...props }: Props) {
  const outer = useContext(ScrollDetailsContext);
  const origin = useRef<View>(null);
  const [originInOuter, locateOrigin] = useFrameInContent(origin);
  const [layout, setLayout] = useState<LayoutRectangle>();
  const [contentOffset, setContentOffset] = useState({ x: 0, y: 0 });

  const latestOffset = useRef(contentOffset);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const reportSoon = () => {
    // A running timer is left alone: events at 0, 16 and 96 ms give one update at 100 ms, with the
    // offset of the last.
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      // A copy is a new object, so a change of content size is passed on even when the offset is
      // the same.
      setContentOffset({ ...latestOffset.current });
    }, REPORT_INTERVAL_MS);
  };

  const { horizontal } = props;
  const containers = useMemo(() => {
    // The origin moves with the content, but only in the direction that scrolls.
    const place = originInOuter && (horizontal ? { y: originInOuter.y } : { x: originInOuter.x });
    // Stays empty until the first layout event, as there is no window to compare with before it.
    const details: ScrollDetails = layout ? { scrollViewLayout: { ...layout, ...place }, contentOffset } : {};
    const own = horizontal ? { horizontalScrollDetails: details } : { verticalScrollDetails: details };
    return { ...outer, ...own, contentOrigin: origin };
  }, [outer, originInOuter, layout, contentOffset, horizontal]);

  return (
    <ScrollDetailsContext.Provider value={containers}>
      <ScrollView
        scrollEventThrottle={16}
        {...props}
        onLayout={(event) => {
          setLayout(event.nativeEvent.layout);
          locateOrigin();
          onLayout?.(event);
        }}
        onScroll={(event) => {
          latestOffset.current = event.nativeEvent.contentOffset;
          reportSoon();
          onScroll?.(event);
        }}
        onContentSizeChange={(width, height) => {
          reportSoon();
          onContentSizeChange?.(width, height);
        }}
      >
        {children}
        <View ref={origin} collapsable={false} style={styles.origin} />
      </ScrollView>
    </ScrollDetailsContext.Provider>
  );
}

const styles = StyleSheet.create({ origin: { position: 'absolute', top: 0, left: 0 } });
