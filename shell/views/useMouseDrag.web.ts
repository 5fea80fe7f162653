/*
 * Turns mouse movement into scrolling between a press on the view's element and the next release
 * anywhere in the window.
 */
import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** Lets a mouse pull a horizontal scroll view as a finger does. */
export const useMouseDrag = (scroll: RefObject<ScrollView | null>) => {
  useEffect(() => {
    const element: HTMLElement | undefined = scroll.current?.getScrollableNode();
    if (!element) return;

    const move = ({ movementX }: PointerEvent) => {
      // Subtracted so that the content follows the mouse: 10 pixels to the right lower
      // `scrollLeft` by 10.
      element.scrollLeft -= movementX;
    };
    const stop = () => window.removeEventListener('pointermove', move);
    const start = ({ pointerType }: PointerEvent) => {
      if (pointerType !== 'mouse') return;
      // On the window, so that a drag goes on outside the element.
      window.addEventListener('pointermove', move);
      window.addEventListener('pointerup', stop, { once: true });
    };
    element.addEventListener('pointerdown', start);
    return () => {
      // An unmount in mid-drag would otherwise leave `move` listening.
      stop();
      element.removeEventListener('pointerdown', start);
    };
  }, [scroll]);
};
