import { outcomeOf } from 'auth-tools/core';

/** By subject, the change that was made last. */
const turns = new Map<string, Promise<unknown>>();

let ended = 0;
const listeners = new Set<(isKnown: boolean) => void>();

/** Goes up whenever a change of the member's data has ended, well or not, by whichever service. */
export const countEndedChanges = () => ended;

/**
 * For what is made of the member's figures: it is outdated after each change of them. When nobody knows how one has
 * ended, all that the app shows may be.
 */
export const onFiguresChanged = (listener: (isKnown: boolean) => void) => {
  listeners.add(listener);
};

/** Asked again, the server would say the same. All other failures leave a doubt, since an earlier attempt may have got through. */
export const isFinal = (failure: unknown) => ['refused', 'late'].includes(outcomeOf(failure));

interface Change<Reply> {
  /** What is changed. A change may hold all its settings: one that reached the server late would undo the others. */
  subject: string;
  /** Sums, insights or the credit score depend on it. */
  hasFigures?: boolean;
  send: () => Promise<Reply>;
  /** What `isFinal` reads, if it has failed. */
  findFailure: (outcome: PromiseSettledResult<Reply>) => unknown;
}

/** Sends a change once the one before it has ended. */
export const changeInTurn = <Reply>({ subject, hasFigures, send, findFailure }: Change<Reply>): Promise<Reply> => {
  const before = turns.get(subject)?.catch(() => {});
  const take = async () => {
    await before;
    const [outcome] = await Promise.allSettled([send()]);
    ended += 1;
    if (turns.get(subject) === turn) turns.delete(subject);
    const failure = findFailure(outcome);
    // Of a member who has left, no figures are here.
    const isLate = failure && outcomeOf(failure) === 'late';
    if (hasFigures && !isLate) for (const tell of listeners) tell(!failure || isFinal(failure));
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  };
  const turn = take();
  turns.set(subject, turn);
  return turn;
};

// What is outdated stays so until it has been read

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
 * Reads something again until that goes well: at once, and then whenever a server answers, after longer and longer
 * pauses. `hasFailed` says that somebody has just tried.
 */
export const renew = async (what: unknown, read: () => Promise<unknown>, hasFailed = false) => {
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
      () => true,
    );
    reading.isOutdated ||= mustWait;
  }
  if (readings.get(what) === reading) readings.delete(what);
};

/** The member has left: what was theirs needs no renewal. */
export const forgetOutdated = () => readings.clear();
