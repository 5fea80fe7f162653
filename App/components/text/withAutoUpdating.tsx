import { type ComponentType, memo, useEffect, useState } from 'react';

const A_MINUTE = 60_000;

/** Draws a component again at every interval, for texts that age by themselves. */
export function withAutoUpdating<Props extends object>(Component: ComponentType<Props>, interval = A_MINUTE) {
  return memo(function AutoupdatingComponent(props: Props) {
    const [refreshCount, setRefreshCount] = useState(0);
    useEffect(() => {
      const timer = setInterval(() => setRefreshCount((count) => count + 1), interval);
      return () => clearInterval(timer);
    }, []);
    return <Component {...props} refreshCount={refreshCount} />;
  });
}
