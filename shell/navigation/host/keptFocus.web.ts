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

/** Each tab has a bar of its own, and the member sees one: the focus goes on in the bar that has come forward. */
export const useTabFocus = (selectedIndex: number) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: this is what it waits for
  useLayoutEffect(() => {
    const label = document.querySelector('[role=tab]:focus')?.ariaLabel;
    const isShown = (tab: Element) => tab.ariaLabel === label && !tab.closest('[inert]');
    if (label) [...document.querySelectorAll<HTMLElement>('[role=tab]')].find(isShown)?.focus({ preventScroll: true });
  }, [selectedIndex]);
};
