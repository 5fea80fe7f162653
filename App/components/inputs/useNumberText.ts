import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useLatest } from '../hooks';
import type { QHTextInputV2Handle } from './QHTextInputV2';

type Amount = number | null | undefined;

export type NumberInputRef = Ref<Pick<QHTextInputV2Handle, 'focus' | 'blur'>>;

interface Options {
  value: Amount;
  format: (value: Amount) => string;
  parse: (text: string) => number | null;
  ref?: NumberInputRef;
}

/**
 * The text of an input whose owner keeps the number in it. It follows the owner, but stays as the member types it.
 * `input` is the reference for the `QHTextInputV2` that shows the text.
 */
export const useNumberText = ({ value, format, parse, ref }: Options) => {
  const input = useRef<QHTextInputV2Handle>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  const [text, setText] = useState(() => format(value));
  const follow = useLatest(() => {
    const isEcho = value === parse(text);
    if (!isEcho && !input.current?.getIsFocused()) setText(format(value));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new value
  useEffect(() => follow.current(), [value]);
  return { input, text, setText };
};
