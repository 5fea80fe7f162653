import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useSpin } from './useSpin';

interface Props {
  children: ReactNode;
  /** Milliseconds for a full turn. */
  duration?: number;
}

/** Turns its content for as long as it is shown. */
export function SpinAnimation({ children, duration = 4000 }: Props) {
  const spin = useSpin(duration);
  return (
    <Animated.View ref={spin.ref} style={spin.style}>
      {children}
    </Animated.View>
  );
}
