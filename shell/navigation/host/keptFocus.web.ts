import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** What had the keyboard's focus when the card was covered has it again when the card is back in front. */
export const useKeptFocus = (card: RefObject<View | null>, isInFront: boolean) => {
  const kept = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (isInFront) return kept.current?.focus({ preventScroll: true });
    const view = card.current as unknown as HTMLElement;
    kept.current = view.querySelector(':focus');
  }, [card, isInFront]);
};
