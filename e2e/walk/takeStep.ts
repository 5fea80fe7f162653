import { subtract } from '../changes/subtract';
import { isShown, type ModelStep } from './model';
import type { Step } from './planWalk';
import type { Walker } from './Walker';

const MAX_TRIES = 8;
/** Then a member waits until all is well again. */
const HASTY_TRIES = 2;
/** Refused sooner after a renewal, the app takes it for a fault of the service. */
const TOKEN_REST_MS = 61_000;

/** What a part of a screen says that couldn't be loaded, whatever has become of the change. */
const READING_FAILURE = /Refresh$/;

interface Surroundings {
  /** What members are told when one of the walk's changes is made. */
  successes: Set<string>;
  note(text: string): void;
  /** A new token may not come in time. */
  isSlow: boolean;
  /** Makes the next change. */
  takeNext?(): Promise<void>;
}

/** Makes a change however often it fails, and brings what a member can't put up with. */
export const takeStep = async (
  walker: Walker,
  { change, trouble, moment, strikes, reaction, isOther }: Step,
  model: ModelStep,
  { successes, note, takeNext, isSlow }: Surroundings,
): Promise<string[]> => {
  const { road, phone } = walker;
  const corrects = reaction === 'corrects';
  const leaves = reaction === 'leaves' || !!takeNext;
  /** Else the next press fails before it is sent. */
  const isPatient = leaves || strikes > 1;
  const errand = walker.begin(change, isOther && !corrects);
  const problems: string[] = [];
  let isOpen = false;
  let hasSent = false;
  let strikesLeft = trouble ? strikes : 0;

  const strike = () => {
    // What is to be corrected has to fail, even while an earlier trouble lasts.
    if (!trouble || !strikesLeft || !(road.isClear || corrects)) return;
    strikesLeft -= 1;
    note(`${trouble.name}, ${Math.round(moment)} ms after the press`);
    if (moment) phone.clock.set(() => trouble.strike(walker), moment);
    else trouble.strike(walker);
  };

  /** True when nothing says that it has failed. */
  const tryOnce = async (wasClear: boolean) => {
    if (!isOpen) await walker.prepare(errand);
    isOpen = true;
    // To open the screen may have renewed the token.
    if (trouble?.isSilent && strikesLeft) await phone.pass(TOKEN_REST_MS);
    strike();
    hasSent = true;
    const isEasy = wasClear && (!trouble || (trouble.isSilent && !isSlow));
    const heard = await walker.send(errand);
    const told = heard.filter((text) => !successes.has(text));
    const missed = subtract(model.told, heard);
    note(told.length ? `is told "${told.join('" and "')}"` : 'is told of no failure');
    if (missed.length) note(`misses "${missed.join('" and "')}"`);
    const failures = told.filter((text) => !READING_FAILURE.test(text));
    if (failures.length > 1) problems.push(`told more than once: ${failures.join(' | ')}`);
    if (told.length && isEasy) problems.push(`told of a failure: ${told[0]}`);
    return !told.length && !missed.length;
  };

  const correct = async () => {
    note('enters another thing');
    await walker.enterOther(errand);
  };

  for (let tries = 1; ; tries += 1) {
    const wasClear = road.isClear;
    const isDone = await tryOnce(wasClear).catch((error: Error) => {
      note(`finds no way: ${error.message}`);
      if (wasClear && road.isClear && !hasSent) throw error;
      isOpen = false;
      return false;
    });
    if (isDone && corrects && !errand.isOther) return [...problems, 'told that it is done, which nobody knows'];
    if (isDone) break;
    if (tries === MAX_TRIES) return [...problems, 'never works'];
    if (takeNext && tries === 1) {
      note('makes the next change first');
      await takeNext();
      isOpen = false;
    }
    if (tries > HASTY_TRIES || !isOpen || isPatient) await road.untilClear();
    if (corrects && !errand.isOther && isOpen) await correct();
    else if (hasSent && model.signs.length && (leaves || !isOpen)) {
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
