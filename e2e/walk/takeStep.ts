import { subtract } from '../changes/subtract';
import { isShown, type ModelStep } from './model';
import type { Step } from './planWalk';
import type { Walker } from './Walker';

const MAX_TRIES = 8;
/** Then a member waits until all is well again. */
const HASTY_TRIES = 2;
/** What the phone's connection does is no failure by itself. */
const NEWS = /We’re offline|we’re back/;
/** Refused sooner after a renewal, the app takes it for a fault of the service. */
const TOKEN_REST_MS = 61_000;

/** Makes a change however often it fails, and brings what a member can't put up with. */
export const takeStep = async (
  walker: Walker,
  { change, trouble, moment, leaves }: Step,
  model: ModelStep,
  /** What members are told when one of the walk's changes is made. */
  successes: Set<string>,
  note: (text: string) => void,
): Promise<string[]> => {
  const { road, phone } = walker;
  const errand = walker.begin(change);
  const problems: string[] = [];
  let isOpen = false;
  let hasSent = false;

  const strike = () => {
    if (!trouble) return;
    note(`${trouble.name}, ${Math.round(moment)} ms after the press`);
    if (moment) phone.clock.set(() => trouble.strike(road, phone), moment);
    else trouble.strike(road, phone);
  };

  /** True when nothing says that it has failed. */
  const tryOnce = async () => {
    if (!isOpen) await walker.prepare(errand);
    isOpen = true;
    if (!hasSent) strike();
    hasSent = true;
    const heard = await walker.send(errand);
    const told = heard.filter((text) => !successes.has(text) && !NEWS.test(text));
    const missed = subtract(model.told, heard);
    note(told.length ? `is told "${told.join('" and "')}"` : 'is told of no failure');
    if (missed.length) note(`misses "${missed.join('" and "')}"`);
    if (told.length > 1) problems.push(`told more than once: ${told.join(' | ')}`);
    if (told.length && (!trouble || trouble.isSilent)) problems.push(`told of a failure: ${told[0]}`);
    return !told.length && !missed.length;
  };

  if (trouble?.isSilent) await phone.pass(TOKEN_REST_MS);
  for (let tries = 1; ; tries += 1) {
    const wasClear = road.isClear;
    const isDone = await tryOnce().catch((error: Error) => {
      note(`finds no way: ${error.message}`);
      if (wasClear && road.isClear && !hasSent) throw error;
      isOpen = false;
      return false;
    });
    if (isDone) break;
    if (tries === MAX_TRIES) return [...problems, 'never works'];
    if (tries > HASTY_TRIES || !isOpen || leaves) await road.untilClear();
    if (hasSent && model.signs.length && (leaves || !isOpen)) {
      isOpen = false;
      if (isShown(model, await walker.look(errand))) {
        note('leaves, and finds it done');
        break;
      }
      note('leaves, and does it again');
    } else note('tries again');
  }
  road.calm();
  return problems;
};
