/** Before the next try while the services are down; each pause is twice as long as the one before. */
const FIRST_PAUSE_MS = 15_000;
const LONGEST_PAUSE_MS = 240_000;

/** Has done again what has failed: after a pause, or as soon as somebody says that it may go well now. */
export const createRetry = (tryAgain: () => Promise<unknown>) => {
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let underWay: Promise<unknown> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  const run = () => {
    cancel();
    underWay ??= tryAgain().finally(() => {
      underWay = undefined;
    });
    return underWay;
  };
  /** All went well: what fails next waits for the shortest pause. */
  const reset = () => {
    pause = FIRST_PAUSE_MS;
  };
  const now = () => {
    reset();
    return run();
  };

  return {
    isPlanned: () => !!timer,
    plan() {
      cancel();
      timer = setTimeout(run, pause);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    },
    cancel,
    reset,
    /** To be called when what was in the way may be gone: when the network is back, say. */
    now,
    /** For a member who presses, perhaps again and again: the app itself asks no more often then. */
    again() {
      pause = Math.max(FIRST_PAUSE_MS, pause / 2);
      return run();
    },
    /** Nobody who comes back to the app waits until the next try is due. */
    hurry() {
      if (timer) now();
    },
  };
};
