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
