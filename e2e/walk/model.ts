import { isSame } from '../changes/compare';
import { subtract } from '../changes/subtract';
import type { Step } from './planWalk';
import type { Walker } from './Walker';

/** How a change ends when all is well. */
export interface ModelStep {
  told: string[];
  /** What the server holds then. */
  held: string[];
  /** By which a member sees that it is made: what comes to the screen, and what goes. */
  signs: { text: string; count: number; hasCome: boolean }[];
}

/** Sums hang on other things, too, and so does "No upcoming bills". */
const isName = ({ text }: { text: string }) => text.length > 3 && !/\d|^No /.test(text);

const countIn = (lines: string[], text: string) => lines.filter((line) => line === text).length;

/** A long list draws so many rows: what is added on top pushes others out at its end, and what goes lets others in. */
const findSigns = (before: string[], after: string[]): ModelStep['signs'] => {
  const find = (lines: string[], others: string[], hasCome: boolean) => {
    const signs = subtract(lines, others).map((text) => ({ text, count: countIn(after, text), hasCome }));
    return { signs, names: signs.filter(isName), lines };
  };
  const [come, gone] = [find(after, before, true), find(before, after, false)];
  const placeOf = ({ names, lines }: typeof come) => (names.length ? lines.indexOf(names[0].text) : Infinity);
  const way = placeOf(come) - placeOf(gone);
  if (way < 0) return come.names;
  if (way > 0) return gone.names;
  const names = [...come.names, ...gone.names];
  return names.length ? names : [...come.signs, ...gone.signs];
};

export const isShown = ({ signs }: ModelStep, lines: string[]) => {
  const fits = signs.filter(({ text, count, hasCome }) =>
    hasCome ? countIn(lines, text) >= count : countIn(lines, text) <= count,
  );
  return fits.length * 2 > signs.length;
};

/** Undefined when the change can't be made at this point. It has to leave the server as it was then. */
export const takeModelStep = async (walker: Walker, { change, isOther }: Step): Promise<ModelStep | undefined> => {
  const errand = walker.begin(change, isOther);
  const heldBefore = walker.describeServer();
  try {
    const before = await walker.look(errand);
    await walker.prepare(errand);
    const told = await walker.send(errand);
    const held = walker.describeServer();
    if (isSame(held, heldBefore)) return undefined;
    return { told, held, signs: findSigns(before, await walker.look(errand)) };
  } catch (error) {
    if (!isSame(walker.describeServer(), heldBefore)) throw error;
    return undefined;
  }
};
