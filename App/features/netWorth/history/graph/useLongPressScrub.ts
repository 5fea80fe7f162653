/*
 * Turns a stream of touch positions into begin, move and end calls once a touch has lasted `delay`
 * milliseconds. The touch lives in a ref shared by follow, hold and lift, so moving a finger
 * renders nothing by itself; only isScrubbing is state.
 */
import { useRef, useState } from 'react';
import { useLatest, useUnmount } from '@/components/hooks';

interface Handlers {
  onBegin?: () => void;
  onMove: (index: number) => void;
  onEnd: () => void;
}

/** A finger on the graph counts only when it stays: a short touch belongs to the scrolling. */
export const useLongPressScrub = (delay: number, handlers: Handlers) => {
  const latest = useLatest(handlers);
  const [isScrubbing, setScrubbing] = useState(false);
  const touch = useRef<{ index: number; isHeld: boolean; timer: ReturnType<typeof setTimeout> }>(undefined);

  const hold = () => {
    if (!touch.current) return;
    touch.current.isHeld = true;
    setScrubbing(true);
    latest.current.onBegin?.();
    latest.current.onMove(touch.current.index);
  };
  const lift = () => {
    clearTimeout(touch.current?.timer);
    // A touch lifted before the timer fires never began, so it reports no end either.
    if (touch.current?.isHeld) latest.current.onEnd();
    touch.current = undefined;
    setScrubbing(false);
  };
  useUnmount(lift);

  const follow = (index: number | null) => {
    if (index === null) return lift();
    // Only the first position starts the timer. Later ones replace the index that hold will
    // report.
    touch.current ??= { index, isHeld: false, timer: setTimeout(hold, delay) };
    touch.current.index = index;
    if (touch.current.isHeld) latest.current.onMove(index);
  };
  return { isScrubbing, follow };
};
