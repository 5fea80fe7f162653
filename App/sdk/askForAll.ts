import { areServersDown, hasJustFailed } from './reread';

const PATIENCE_MS = 2000;

/** Tells whether the question has failed that finds out for the others. */
let scout: Promise<boolean> | undefined;

/** While no server answers, of all that is asked at once one question is sent. The others follow it, or fail with it. */
export const askForAll = async <Answer>(
  send: () => Promise<Answer>,
  isUnanswered: (outcome: PromiseSettledResult<Answer>) => boolean,
): Promise<Answer> => {
  if (!areServersDown()) return send();
  if (hasJustFailed()) throw new Error('No server answers');
  if (scout) {
    const patience = new Promise<false>((end) => setTimeout(end, PATIENCE_MS, false));
    if (await Promise.race([scout, patience])) throw new Error('No server answers');
    return send();
  }
  const answer = send();
  scout = Promise.allSettled([answer]).then(([outcome]) => {
    scout = undefined;
    return isUnanswered(outcome);
  });
  return answer;
};
