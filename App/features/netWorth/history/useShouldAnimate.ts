/*
 * Allows motion only while shouldAnimateNetWorthVar is true and reduced motion is off.
 */
import { useReactiveVar } from '@apollo/client';
import { useReducedMotion } from '@/components/hooks';
import { shouldAnimateNetWorthVar } from './shouldAnimateNetWorthVar';

export const useShouldAnimate = () => {
  // Called ahead of the `&&`, which could otherwise skip a hook on some renders.
  const isMotionReduced = useReducedMotion();
  return useReactiveVar(shouldAnimateNetWorthVar) && !isMotionReduced;
};
