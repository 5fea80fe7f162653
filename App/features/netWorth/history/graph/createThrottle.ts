/** Lets a call through at once, and of those within the next `wait` milliseconds the last, when they are over. */
export const createThrottle = (wait: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let held: (() => void) | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    held = undefined;
  };
  const run = (call: () => void) => {
    if (timer) {
      held = call;
      return;
    }
    timer = setTimeout(() => {
      const next = held;
      cancel();
      if (next) run(next);
    }, wait);
    call();
  };
  return { run, cancel };
};
