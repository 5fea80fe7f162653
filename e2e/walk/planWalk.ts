import { createRandom } from '../../sandbox/random';
import type { Change } from '../changes/change';
import { findChanges } from '../changes/findChanges';
import { BREAKS, TROUBLES, type Trouble } from './troubles';

const MAX_CHANGES = 5;
/** Some can't be made after others. */
const SPARE = 10;

/** A walk is mostly about one of them: what fails shows when the same thing is changed again. */
const SUBJECTS: [RegExp, ...RegExp[]] = [/bill/, /transaction/, /account|bank/, /home|car /, /card/];

export interface Step {
  change: Change;
  trouble?: Trouble;
  /** How long after the press it comes. */
  moment: number;
  /** How often it comes, each time at a press. */
  strikes: number;
  /**
   * What the member does after a failure: presses again, enters another thing first, leaves and looks whether it is
   * done, or makes the next change before that.
   */
  reaction: 'repeats' | 'corrects' | 'leaves' | 'postpones';
  /** Enters another thing from the beginning. */
  isOther: boolean;
}

const isAddition = ({ name }: Change) => /(is|are) added/.test(name);

/** Whoever comes back has to tell the two apart, and neither may need the other. */
export const canWaitFor = (step: Step, next: Step) =>
  isAddition(step.change) && isAddition(next.change) && (step.change !== next.change || step.isOther !== next.isOther);

/** What the lots have in store, and how many of the steps are to be taken. */
export const planWalk = (seed: number) => {
  const { pick, between } = createRandom(`walk ${seed}`);
  const changes = findChanges().filter(({ member }) => !member) as [Change, ...Change[]];
  const subject = pick(SUBJECTS);
  const related = changes.filter(({ name }) => subject.test(name)) as [Change, ...Change[]];
  const planStep = (last?: Step): Step => {
    const change = last && between(1, 4) === 1 ? last.change : pick(between(1, 4) > 1 ? related : changes);
    const plan = { change, strikes: pick([1, 1, 2]), isOther: between(0, 1) === 1 && !!change.enterOther };
    const reaction = pick<Step['reaction']>(['repeats', 'corrects', 'leaves', 'postpones']);
    if (reaction === 'corrects' && change.enterOther) {
      // Sure to be told as a failure: then the member knows that there is something to correct.
      return { ...plan, isOther: true, reaction, trouble: BREAKS[1], moment: 0 };
    }
    const trouble = pick([undefined, pick(BREAKS), pick(BREAKS), pick(TROUBLES)]);
    const moment = trouble?.hitsAnswer ? 0 : pick([0, 0, between(0, 500), between(0, 5000)]);
    return { ...plan, reaction: reaction === 'corrects' ? 'repeats' : reaction, trouble, moment };
  };
  const steps: Step[] = [];
  while (steps.length < MAX_CHANGES + SPARE) steps.push(planStep(steps.at(-1)));
  return { count: between(2, MAX_CHANGES), steps };
};
