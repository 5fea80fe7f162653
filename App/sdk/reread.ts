import { REQUEST_MAX_RETRIES } from '@/constants/requests';
import { isFinal } from './changes';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 300_000;
/** While no server answers. */
const FIRST_SILENCE_MS = 10_000;
/** Fewer questions without an answer may be bad luck. */
const OUTAGE = 5;
const LONG_OUTAGE = 25;

/** What is being read, and whether it has to be read once more. */
const readings = new Map<unknown, { isOutdated: boolean }>();
let answers = 0;
/** Who waits to read again, the longest first. Whoever has only just failed rests first. */
const sleepers = new Set<{ isResting: boolean; wake: () => void }>();

/** Has the one who waits longest read again. */
export const wakeOne = () => [...sleepers].find(({ isResting }) => !isResting)?.wake();

let silence = FIRST_SILENCE_MS;
let nextLook: ReturnType<typeof setTimeout> | undefined;

/** As long as nobody is answered, one who waits finds out for all, less and less often, and no two phones in step. */
const lookLater = () => {
  clearTimeout(nextLook);
  nextLook = setTimeout(
    () => {
      nextLook = undefined;
      silence = Math.min(2 * silence, LONGEST_PAUSE_MS);
      wakeOne();
      if (readings.size > 0) lookLater();
    },
    silence * (0.75 + Math.random() / 2),
  );
};

/** Questions without an answer, since the last one that got some. */
let unanswered = 0;
let failedAt = 0;

const hope = () => {
  unanswered = 0;
  silence = FIRST_SILENCE_MS;
  if (nextLook) lookLater();
};

/** An app that has slept knows nothing of the servers. */
const isLongAgo = () => Math.abs(Date.now() - failedAt) > 2 * LONGEST_PAUSE_MS;

export const areServersDown = () => unanswered >= OUTAGE && !isLongAgo();

/** Of a question or a change. Servers that have just come back may still fail now and then. */
export const getMaxRepeats = (isChange: boolean) => {
  if (!areServersDown()) return REQUEST_MAX_RETRIES;
  if (unanswered >= LONG_OUTAGE) return 0;
  return isChange ? REQUEST_MAX_RETRIES : 1;
};

/** What is asked in the same go, because something has failed, would fail as well. */
let hasFailedNow = false;
export const hasJustFailed = () => hasFailedNow;

export const noteSilence = () => {
  if (isLongAgo()) hope();
  unanswered += 1;
  failedAt = Date.now();
  hasFailedNow = true;
  setTimeout(() => {
    hasFailedNow = false;
  });
};

/** A server has answered: what could not be read may be there now. It is, if only the network had been missing. */
export const noteAnswer = (isReconnected = false) => {
  answers += 1;
  hope();
  for (const { isResting, wake } of sleepers) if (isReconnected || !isResting) wake();
};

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
    if (!nextLook) lookLater();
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
    const before = answers;
    mustWait = await read().then(
      () => false,
      (failure) => !isFinal(failure),
    );
    reading.isOutdated ||= mustWait;
    // Whose screen is closed asks nobody: the next one finds out.
    if (!mustWait && answers === before) wakeOne();
  }
  if (readings.get(what) === reading) readings.delete(what);
};

/** The member has left: nobody has to read what was theirs. */
export const forgetOutdated = () => {
  readings.clear();
  sleepers.clear();
  clearTimeout(nextLook);
  nextLook = undefined;
};
