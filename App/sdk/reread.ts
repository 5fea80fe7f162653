import { isFinal } from './changes';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 300_000;

/** What is being read, and whether it has to be read once more. */
const readings = new Map<unknown, { isOutdated: boolean }>();
let answers = 0;
/** Who waits to read again. Whoever has only just failed rests first. */
const sleepers = new Set<{ isResting: boolean; wake: () => void }>();

/** A server has answered: what could not be read may be there now. It is, if only the network had been missing. */
export const noteAnswer = (isReconnected = false) => {
  answers += 1;
  for (const { isResting, wake } of sleepers) if (isReconnected || !isResting) wake();
};

/** Where nobody else asks, nobody is answered: then it ends all the same, much later. */
const untilAnswered = (pause: number) =>
  new Promise<void>((end) => {
    const before = answers;
    const sleeper = {
      isResting: true,
      wake: () => {
        sleepers.delete(sleeper);
        end();
      },
    };
    sleepers.add(sleeper);
    setTimeout(() => {
      sleeper.isResting = false;
      if (answers !== before) sleeper.wake();
    }, pause);
    setTimeout(sleeper.wake, 5 * pause);
  });

/**
 * Reads something again until that goes well or is refused: at once, and then whenever a server answers, after longer and
 * longer pauses. `hasFailed` says that somebody has just tried.
 */
export const reread = async (what: unknown, read: () => Promise<unknown>, hasFailed = false) => {
  const known = readings.get(what);
  if (known) {
    known.isOutdated ||= !hasFailed;
    return;
  }
  const reading = { isOutdated: true };
  readings.set(what, reading);
  let pause = FIRST_PAUSE_MS;
  let mustWait = hasFailed;
  while (reading.isOutdated) {
    if (mustWait) await untilAnswered(pause);
    if (mustWait) pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    if (readings.get(what) !== reading) return;
    reading.isOutdated = false;
    mustWait = await read().then(
      () => false,
      (failure) => !isFinal(failure),
    );
    reading.isOutdated ||= mustWait;
  }
  if (readings.get(what) === reading) readings.delete(what);
};

/** The member has left: nobody has to read what was theirs. */
export const forgetOutdated = () => readings.clear();
