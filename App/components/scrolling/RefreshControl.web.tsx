/*
 * Wraps a list and watches touches and the wheel on its DOM element, to show a spinner during a
 * pull and call `onRefresh` after a long enough one. `followPull` does the measuring outside React
 * and reports each distance, which the component keeps just to draw the spinner. Its cleanup runs
 * when the component goes.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { useLatest } from '../hooks';

/** So far the list is pulled down before it refreshes. */
const PULL_DISTANCE = 70;
/** A wheel that rests so long has ended its turn. */
const WHEEL_REST_MS = 200;

/** Browsers have no such control. A finger pulls the list down, or the wheel when the list is at its top already. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const view = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  // Read through a ref, so the listeners stay attached and still call the newest `onRefresh`. A
  // pull during a refresh starts no second one.
  const refresh = useLatest(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    // The list must be the first child, so the spinner is rendered after it.
    const list = (view.current as unknown as HTMLElement).firstElementChild;
    return list instanceof HTMLElement ? followPull(list, setDistance, () => refresh.current()) : undefined;
  }, [refresh]);

  return (
    <View ref={view} style={style}>
      {children}
      {(refreshing || distance > 0) && (
        <View style={[styles.indicator, { top: progressViewOffset + Metrics.SPACING_MEDIUM }]} pointerEvents="none">
          <ActivityIndicator
            accessibilityLabel={t('loading')}
            animating={refreshing}
            hidesWhenStopped={false}
            color={DesignTokens.colors.green}
            style={!refreshing && { opacity: Math.min(1, distance / PULL_DISTANCE) }}
          />
        </View>
      )}
    </View>
  );
}

const followPull = (list: HTMLElement, onPull: (distance: number) => void, onRefresh: () => void) => {
  const isAtTop = () => list.scrollTop <= 0;
  let distance = 0;
  const pull = (next: number) => {
    // A push upwards or a list away from its top counts as no pull.
    distance = isAtTop() ? Math.max(0, next) : 0;
    onPull(distance);
  };
  const release = () => {
    if (distance >= PULL_DISTANCE) onRefresh();
    pull(0);
  };

  let startY: number | undefined;
  let isWheelPulling = false;
  let wheelTimer: ReturnType<typeof setTimeout> | undefined;

  const listeners = {
    touchstart: ({ touches }: TouchEvent) => {
      // A touch that begins further down the list never becomes a pull.
      startY = isAtTop() ? touches[0].pageY : undefined;
    },
    touchmove: ({ touches }: TouchEvent) => {
      if (startY !== undefined) pull(touches[0].pageY - startY);
    },
    touchend: release,
    touchcancel: () => pull(0),
    wheel: ({ deltaY }: WheelEvent) => {
      // Decided at the first event of a turn: scrolling up to the top in one go must not refresh.
      if (!wheelTimer) isWheelPulling = isAtTop();
      clearTimeout(wheelTimer);
      wheelTimer = setTimeout(() => {
        wheelTimer = undefined;
        release();
      }, WHEEL_REST_MS);
      // Turning up gives a negative `deltaY`: -120 adds 40, so two such events make 80 and pass
      // the 70.
      if (isWheelPulling) pull(distance - deltaY / 3);
    },
  };
  // The browser itself would load the page anew.
  list.style.overscrollBehaviorY = 'contain';
  const events = Object.entries(listeners) as [string, EventListener][];
  for (const [name, listener] of events) list.addEventListener(name, listener, { passive: true });
  return () => {
    // Otherwise a turn under way could still refresh after the cleanup.
    clearTimeout(wheelTimer);
    for (const [name, listener] of events) list.removeEventListener(name, listener);
  };
};

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    padding: Metrics.SPACING_XS,
    borderRadius: 18,
    backgroundColor: DesignTokens.colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
