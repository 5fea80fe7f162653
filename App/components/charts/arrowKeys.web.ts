interface KeyEvent {
  key: string;
  target: HTMLElement;
  preventDefault: () => void;
}

/** How far each arrow key goes. */
export const ARROW_STEPS: Readonly<Record<string, 1 | -1 | undefined>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** For a row of buttons: arrow keys lead from one to the next. */
export const arrowKeyProps = {
  onKeyDown: (event: KeyEvent) => {
    const step = ARROW_STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    const { nextElementSibling, previousElementSibling } = event.target;
    const neighbour = step === 1 ? nextElementSibling : previousElementSibling;
    if (neighbour instanceof HTMLElement) neighbour.focus();
  },
};
