/*
 * Swaps the global setTimeout for a wrapper that times function callbacks from being scheduled
 * until they return.
 */
import { TIMELINE_PRIORITIES } from './constants';
import type { ModuleConfiguration } from './moduleConfiguration';
import { timeline } from './timeline';

let isInstalled = false;

const install = () => {
  const stopwatch = timeline.stopwatch('setTimeout', TIMELINE_PRIORITIES.SET_TIMEOUT);
  // Taken before the swap, so that the wrapper calls the earlier function and not itself.
  const startTimer = globalThis.setTimeout as (callback?: unknown, delay?: number, ...args: unknown[]) => unknown;

  const measured = (callback?: unknown, delay = 0, ...args: unknown[]) => {
    // Delays of 0 and 1 go unmeasured, as does whatever is no function.
    if (typeof callback !== 'function' || delay <= 1) return startTimer(callback, delay, ...args);
    const work = stopwatch.start('setTimeout');
    const run = () => {
      callback(...args);
      work.stop();
    };
    return startTimer(run, delay);
  };
  // Properties attached to the old function are carried over.
  globalThis.setTimeout = Object.assign(measured, globalThis.setTimeout) as typeof setTimeout;
};

/** Puts the app's timers on the timeline, from the first time that this is switched on. */
export const timerHook = {
  setConfiguration({ features }: ModuleConfiguration) {
    if (!features.settimeout || isInstalled) return;
    isInstalled = true;
    install();
  },
};
