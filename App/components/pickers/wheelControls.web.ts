import type { WheelControls } from './wheelControls';

const STEPS: Readonly<Record<string, number | undefined>> = { ArrowDown: 1, ArrowUp: -1, PageDown: 5, PageUp: -5 };

/** Has the wheel read, and lets a keyboard turn it: arrows, pages, and letters for the next item that begins with one. */
export const wheelControls = ({ items, selectedIndex, select }: WheelControls) => ({
  tabIndex: 0 as const,
  'aria-valuetext': items[selectedIndex]?.label,
  onKeyDown: (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    const index = step ? selectedIndex + step : findByLetter(items, selectedIndex, event.key);
    if (index === -1) return;
    event.preventDefault();
    select(index);
  },
});

const findByLetter = (items: WheelControls['items'], selectedIndex: number, letter: string) => {
  const begins = ({ label }: { label: string }) => label.toLowerCase().startsWith(letter.toLowerCase());
  const next = items.findIndex((item, index) => index > selectedIndex && begins(item));
  return next === -1 ? items.findIndex(begins) : next;
};
