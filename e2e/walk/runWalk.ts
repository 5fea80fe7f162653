/*
 * Plays one seeded plan twice: first without trouble as a model, then with the troubles and
 * reactions that takeStep brings in. The model run keeps up to `count` steps that change the
 * server, each with what the server holds after it, and the figures after a restart. The second
 * run takes just those steps, compares the server after them and the figures at the end, and
 * leaves the verdict to report. Both runs share the e-mail address, the line and the seed.
 */
import { resetMembers } from '../../sandbox/members/directory';
import { compareFigures, compareServers, isSame } from '../changes/compare';
import { MORNING } from '../changes/PhoneOwner';
import type { Phone } from '../phone/Phone';
import type { Traits } from '../phone/Traits';
import { drawLine, SLOW_LINE } from './drawLine';
import { type ModelStep, takeModelStep } from './model';
import { canWaitFor, planWalk, type Step } from './planWalk';
import { report } from './report';
import { takeStep } from './takeStep';
import { Walker } from './Walker';

interface Model {
  steps: [Step, ModelStep][];
  figures: string[];
}

/** Longer than the app waits before it tries something again. */
const REST_MS = 60_000;

/** `unfit` are steps that break off in the middle even when all is well, such as hiding what is hidden. */
const walkModel = async (seed: number, newWalker: () => Walker, unfit = new Set<number>()): Promise<Model> => {
  const { count, steps: plan } = planWalk(seed);
  const walker = newWalker();
  await walker.start(plan.map(({ change }) => change));
  const steps: Model['steps'] = [];
  for (const [index, step] of plan.entries()) {
    if (steps.length === count) break;
    if (unfit.has(index)) continue;
    try {
      const model = await takeModelStep(walker, step);
      if (model) steps.push([step, model]);
    } catch {
      // The failed step may have left the server half changed, so the model begins again from
      // reset members without it. Each retry adds an index that wasn't in `unfit` before, which
      // ends the recursion.
      return walkModel(seed, newWalker, unfit.add(index));
    }
  }
  await walker.restart();
  return { steps, figures: await walker.readFigures() };
};

/** Makes several changes in a row while things go wrong. Says whether all ends as if nothing had. */
export const runWalk = async (seed: number, newPhone: (traits: Traits) => Phone, isLoud = false) => {
  const startedAt = performance.now();
  const log: string[] = [];
  const problems: string[] = [];
  const note = (text: string) => log.push(`  ${text}`);
  const email = `sam+walk${seed}@quillhaven.test`;
  const line = drawLine(seed, [40, 600]);
  const newWalker = (tell?: (text: string) => void) => {
    resetMembers();
    return new Walker(newPhone({ now: MORNING, answersTake: line, seed: email }), email, tell);
  };
  const { steps, figures } = await walkModel(seed, newWalker);

  // Only now, when the model is finished: newWalker resets the members that both runs use.
  const walker = newWalker(isLoud ? (text) => note(`  ${text}`) : undefined);
  const { phone } = walker;
  // Gathered over all steps, so that takeStep doesn't take a message about another change of this
  // walk for a failure.
  const successes = new Set(steps.flatMap(([, { told }]) => told));
  const walk = async () => {
    await walker.start(planWalk(seed).steps.map(({ change }) => change));
    const take = async (index: number, takeNext?: () => Promise<void>) => {
      const [step, model] = steps[index];
      log.push(`${step.change.name}${step.isOther ? ', another one' : ''}`);
      problems.push(
        ...(await takeStep(walker, step, model, { successes, note, takeNext, isSlow: line === SLOW_LINE })),
      );
    };
    for (let index = 0; index < steps.length; index += 1) {
      const [[step, { signs }], next] = steps.slice(index);
      // Moves the loop's own index. When step 0 is postponed, this makes step 1 within it, the
      // server is then compared with the model of step 1, and the loop goes on with step 2.
      const takeNext = async () => {
        index += 1;
        await take(index);
      };
      const canPostpone = step.reaction === 'postpones' && signs.length > 0 && next && canWaitFor(step, next[0]);
      await take(index, canPostpone ? takeNext : undefined);
      const held = walker.describeServer();
      const [, model] = steps[index];
      // Ends at the first difference, because each later model builds on this state.
      if (!isSame(held, model.held)) return void problems.push(...compareServers(held, model.held));
    }
    await walker.road.untilClear();
    // This reading is thrown away. Only the one after the rest counts, when the app has had time
    // to try again.
    await walker.readFigures();
    await phone.pass(REST_MS);
    problems.push(...compareFigures(await walker.readFigures(), figures));
  };
  return report(`walk seed=${seed}`, walk, { phone, startedAt, steps: log, problems, isLoud });
};
