import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { QHTextInputV2Handle } from './QHTextInputV2';

type Amount = number | null | undefined;

/**
 * The text of a field whose owner keeps the number in it. It follows the owner, but not while the member types: then
 * it stays as typed.
 */
export const useNumberText = (
  value: Amount,
  format: (value: Amount) => string,
  input: RefObject<QHTextInputV2Handle | null>,
) => {
  const [text, setText] = useState(() => format(value));
  const follow = useEffectEvent(() => {
    if (!input.current?.getIsFocused()) setText(format(value));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new value
  useEffect(() => follow(), [value]);
  return [text, setText] as const;
};
