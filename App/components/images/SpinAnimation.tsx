import type { ReactNode } from 'react';
import { MovingView } from 'shell/MovingView';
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
    <MovingView ref={spin.ref} style={spin.style}>
      {children}
    </MovingView>
  );
}
