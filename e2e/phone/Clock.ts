/** A `Date` for whom it is always then. */
export const createDate = (now: () => number): DateConstructor =>
  class extends Date {
    constructor(...parts: unknown[]) {
      super(...((parts.length ? parts : [now()]) as [number]));
    }
    static override now = now;
  } as DateConstructor;

interface Timer {
  id: number;
  at: number;
  every?: number;
  run(): void;
}

/**
 * The phone's own time. It stands still while the app works and jumps to the next timer when it has nothing to do, so
 * nobody waits for an animation, and a run takes the same steps each time.
 */
export class Clock {
  /** Milliseconds since 1970. */
  now: number;
  private timers = new Map<number, Timer>();
  private lastId = 0;

  constructor(now = Date.now()) {
    this.now = now;
  }

  set(run: () => void, delay = 0, isRepeated = false) {
    this.lastId += 1;
    const wait = Math.max(0, Number(delay) || 0);
    this.timers.set(this.lastId, {
      id: this.lastId,
      at: this.now + wait,
      every: isRepeated ? Math.max(1, wait) : undefined,
      run,
    });
    return this.lastId;
  }

  clear(id: number) {
    this.timers.delete(id);
  }

  passTo(time: number) {
    this.now = Math.max(this.now, time);
  }

  /** Runs the first timer that is due by then. False when there is none. */
  runNext(until = this.now) {
    let next: Timer | undefined;
    for (const timer of this.timers.values()) if (!next || timer.at < next.at) next = timer;
    if (!next || next.at > until) return false;
    this.passTo(next.at);
    if (next.every) next.at = this.now + next.every;
    else this.timers.delete(next.id);
    next.run();
    return true;
  }
}
