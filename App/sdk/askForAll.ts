import { areServersDown, hasJustFailed } from './reread';

const PATIENCE_MS = 2000;

/** Tells whether the question has failed that finds out for the others. */
let scout: Promise<boolean> | undefined;

/**
 * While no server answers, of all that is asked at once one question is sent. The others follow it, or fail with it. One
 * that hangs finds out for nobody.
 */
export const askForAll = async <Answer>(
  send: () => Promise<Answer>,
  isUnanswered: (outcome: PromiseSettledResult<Answer>) => boolean,
): Promise<Answer> => {
  if (!areServersDown()) return send();
  if (hasJustFailed()) throw new Error('No server answers');
  if (scout) {
    if (await scout) throw new Error('No server answers');
    return send();
  }
  const answer = send();
  const hasFailed = Promise.allSettled([answer]).then(([outcome]) => isUnanswered(outcome));
  const patience = new Promise<false>((end) => setTimeout(end, PATIENCE_MS, false));
  scout = Promise.race([hasFailed, patience]).finally(() => {
    scout = undefined;
  });
  return answer;
};
