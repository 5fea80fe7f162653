import { useReducedMotion } from '../hooks';
import type { LoweredPlace } from './useLabelMotion';

/** A browser moves the label by itself. */
export const useLabelMotion = (isRaised: boolean, { translateY, scale }: LoweredPlace) => ({
  transform: isRaised ? [] : [{ translateY }, { scale }],
  transitionProperty: 'transform',
  transitionDuration: useReducedMotion() ? '0s' : '150ms',
});
