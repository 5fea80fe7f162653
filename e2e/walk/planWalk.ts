import { createRandom } from '../../sandbox/random';
import type { Change } from '../changes/change';
import { findChanges } from '../changes/findChanges';
import { TROUBLES, type Trouble } from './troubles';

const MAX_CHANGES = 5;
/** Some can't be made after others. */
const SPARE = 10;

export interface Step {
  change: Change;
  trouble?: Trouble;
  /** How long after the press it comes. */
  moment: number;
  /** Leaves the screen after a failure. Others press again. */
  leaves: boolean;
}

/** What the lots have in store, and how many of the steps are to be taken. */
export const planWalk = (seed: number) => {
  const { pick, between } = createRandom(`walk ${seed}`);
  const changes = findChanges().filter(({ member }) => !member) as [Change, ...Change[]];
  const steps: Step[] = [];
  while (steps.length < MAX_CHANGES + SPARE) {
    const last = steps.at(-1);
    steps.push({
      change: last && between(1, 4) === 1 ? last.change : pick(changes),
      trouble: between(1, 4) > 1 ? pick(TROUBLES) : undefined,
      moment: pick([0, 0, between(0, 500), between(0, 5000)]),
      leaves: between(0, 1) === 1,
    });
  }
  return { count: between(2, MAX_CHANGES), steps };
};
