import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { DOUBLE_TAP_MS } from '../../PassingShield';

/** Until then a screen takes no touch, also when nothing moves: a double tap is meant for the one before. */
const DURATION = DOUBLE_TAP_MS;

const EASING = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** For a view that makes room for what moves in. */
export const GLIDE = {
  transitionProperty: 'bottom',
  transitionDuration: isMotionReduced() ? '0ms' : `${DURATION}ms`,
  transitionTimingFunction: EASING,
};

const fade: object = { animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }], animationDuration: '200ms' };

/** For a view that takes the place of another. */
export const { FADE_IN } = StyleSheet.create({ FADE_IN: fade });

/** A browser moves the view by itself, smoothly even while the script draws the next screen. */
export const useMotion = (axis: 'x' | 'y', start: number, offset: number, phase: string, onSettled: () => void) => {
  const ref = useRef<View>(null);
  const position = useRef(start);
  const settled = useEffectEvent(onSettled);
  const translate = (distance: number) => `translate${axis.toUpperCase()}(${distance}px)`;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new phase takes its time even in place
  useLayoutEffect(() => {
    const view = ref.current as unknown as HTMLElement;
    const from = isMotionReduced() ? offset : position.current;
    const motion = view.animate([{ transform: translate(from) }, { transform: translate(offset) }], {
      duration: DURATION,
      easing: EASING,
    });
    motion.onfinish = () => settled();
    position.current = offset;
    return () => motion.cancel();
  }, [offset, phase]);

  // No transform at rest: it would keep what a screen fixes to the window inside the screen.
  return { ref, style: offset ? { transform: [axis === 'x' ? { translateX: offset } : { translateY: offset }] } : {} };
};
