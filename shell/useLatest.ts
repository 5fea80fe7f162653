import { type RefObject, useInsertionEffect, useRef } from 'react';

/**
 * Holds the value of the latest render, for effects and handlers of an earlier one. Hooks need it in place of React's
 * `useEffectEvent`: called directly inside a `memo`, that one never renews its handler (React 19.2).
 */
export const useLatest = <Value>(value: Value): Readonly<RefObject<Value>> => {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};
