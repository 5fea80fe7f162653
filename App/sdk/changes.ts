/** By subject, the change that was made last. */
const turns = new Map<string, Promise<unknown>>();

let ended = 0;
const listeners = new Set<() => void>();

/** Goes up whenever a change of the member's data has ended, well or not, by whichever service. */
export const countEndedChanges = () => ended;

/** For what is made of the member's figures: it is outdated after each change of them. */
export const onFiguresChanged = (listener: () => void) => {
  listeners.add(listener);
};

interface Change {
  /** What is changed. A change may hold all its settings: one that reached the server late would undo the others. */
  subject: string;
  /** Sums, insights or the credit score depend on it. */
  hasFigures?: boolean;
}

/** Sends a change once the one before it has ended. */
export const changeInTurn = <Reply>({ subject, hasFigures }: Change, send: () => Promise<Reply>): Promise<Reply> => {
  const before = turns.get(subject)?.catch(() => {}) ?? Promise.resolve();
  const turn = before.then(send).finally(() => {
    ended += 1;
    if (turns.get(subject) === turn) turns.delete(subject);
    if (hasFigures) for (const tell of listeners) tell();
  });
  turns.set(subject, turn);
  return turn;
};
