import { useEffect, useRef, useState } from 'react';

/** The value of the previous render; null at the first. */
export const usePrevious = <Value>(value: Value): Value | null => {
  const previous = useRef<Value | null>(null);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};

/** The value, or else the last one that there was. With a subject, only one that was about the same. */
export const useLastKnown = <Value>(value: Value, subject?: string): Value => {
  const last = useRef({ value, subject });
  if (value != null || last.current.subject !== subject) last.current = { value, subject };
  return last.current.value;
};

/** Runs once, after the first render. A promise that the callback answers is nobody's to wait for: catch its failure. */
export const useMount = (callback: () => unknown) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    callback();
  }, []);
};

/** Runs the callback of the first render once, when the component goes. */
export const useUnmount = (callback: () => unknown) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(
    () => () => {
      callback();
    },
    [],
  );
};

/** Keeps the first value, or what the function answers at its only call. */
export const useOnce = <Value>(value: Value | (() => Value)): Value => useState(value)[0];

/** The value if there is one, or if the predicate accepts it; else the default of the first render. */
export const useDefault = <Value, Default>(
  value: Value,
  defaultValue: Default,
  accepts: (value: Value) => boolean = (given) => given !== null && given !== undefined,
): NonNullable<Value> | Default => {
  const kept = useRef(defaultValue);
  return accepts(value) ? (value as NonNullable<Value>) : kept.current;
};

/** The factory's result once no input is undefined, or once the predicate accepts the inputs; until then null. */
export const useMemoWhen = <Inputs extends unknown[], Result>(
  factory: () => Result,
  inputs: [...Inputs],
  accepts: (...inputs: Inputs) => boolean = (...given) => given.every((input) => input !== undefined),
): Result | null => (accepts(...inputs) ? factory() : null);
