import type { Case } from './cases';
import type { Ending } from './makeChange';
import { subtract } from './subtract';

const tell = (what: string, lines: string[]) => (lines.length ? [`${what}: ${lines.slice(0, 4).join(' | ')}`] : []);

export const isSame = (lines: string[], others: string[]) =>
  lines.length === others.length &&
  (lines.every((line, at) => line === others[at]) || subtract(lines, others).length === 0);

/** Of a record that differs as a whole its name says enough. */
const shorten = (held: string[]) => {
  const recordOf = (line: string) => line.slice(0, line.indexOf('".') + 1) || line;
  const isWhole = (record: string) => held.filter((line) => recordOf(line) === record).length > 2;
  return [...new Set(held.map((line) => (isWhole(recordOf(line)) ? recordOf(line) : line)))];
};

const CONNECTIVITY = /We’re offline|we’re back/;

/** That the phone has lost its network, or has it again, is told besides, and in front of what is shown already. */
const withoutConnectivity = (texts: string[]) =>
  texts.some((text) => CONNECTIVITY.test(text))
    ? [...new Set(texts)].filter((text) => !CONNECTIVITY.test(text))
    : texts;

/** What a server holds, and what it should. */
export const compareServers = (held: string[], model: string[]) => {
  const known = new Set(model);
  const surplus = subtract(held, model);
  const repeated = surplus.filter((line) => known.has(line));
  return [
    ...tell('saved twice', shorten(repeated)),
    ...tell('not saved', shorten(subtract(model, held))),
    ...tell('saved in its place', shorten(subtract(surplus, repeated))),
  ];
};

/** What went wrong with a change, compared with how it ends when all is well. */
export const compareEndings = (ending: Ending, model: Ending, { mayFail, leaves, endsSession }: Case): string[] => {
  const [first, second = []] = ending.told.map(withoutConnectivity);
  const messages = [
    ...tell('told more than once', first.length > 1 ? first : []),
    ...tell('told of a failure', first.length === 1 && !mayFail && !endsSession ? first : []),
    ...tell(`told "${first}", and after the second press`, second),
  ];
  if (endsSession) {
    const hasWay = ending.shown.includes('SIGN IN');
    return [...messages, ...tell('no way to the sign-in, but', hasWay ? [] : ending.shown)];
  }
  if (leaves) return messages;
  const isUnsaved = isSame(ending.held, ending.heldBefore);
  const problems = [...(isUnsaved ? ['nothing is saved'] : compareServers(ending.held, model.held)), ...messages];
  // The screen only says the same once more.
  if (problems.length) return problems;
  return [
    ...tell("doesn't show", subtract(model.shown, ending.shown)),
    ...tell('shows', subtract(ending.shown, model.shown)),
  ];
};

export const compareFigures = (figures: string[], anew: string[]): string[] => [
  ...tell('shows', subtract(figures, anew)),
  ...tell('but after a restart', subtract(anew, figures)),
];
