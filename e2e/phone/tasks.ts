import { BROKEN_OFF, type Case } from '../changes/cases';
import type { Change } from '../changes/change';
import { groupChanges } from '../changes/findChanges';
import { runChanges } from '../changes/runChanges';
import { findJourneys } from '../journey';
import { runWalk } from '../walk/runWalk';
import { walkIn } from '../walk/walkIn';
import { walkThrough } from '../walk/walkThrough';
import type { Phone, System } from './Phone';
import type { Traits } from './Traits';
import { travel } from './travel';

export type NewPhone = (system: System, traits?: Traits) => Phone;

interface Task {
  name: string;
  /** Says of each part whether it passed. */
  run(newPhone: NewPhone): Promise<boolean[]>;
}

const SYSTEMS: System[] = ['ios', 'android'];
/** The members of the journeys: one is in a train and reads slightly larger texts, one the largest. */
const OWNERS: Record<System, Traits> = {
  ios: { textScale: 1.15, answersTake: [100, 1000], seed: 'journey' },
  android: { textScale: 2 },
};

const journeyTasks = (only?: string): Task[] =>
  findJourneys(only).flatMap((found) =>
    found.needsBrowser
      ? []
      : SYSTEMS.map((system) => ({
          name: `${system}: ${found.name}`,
          run: async (newPhone) => [await travel(found, newPhone(system, OWNERS[system]))],
        })),
  );

const changeTask = (system: System, changes: Change[], troubles?: Case[]): Task => ({
  name: `${system}: ${changes.map(({ name }) => name).join(', or ')}`,
  run: (newPhone) => runChanges(changes, (traits) => newPhone(system, traits), troubles),
});

/**
 * On Android, where the app marks what a screen reader says by itself. An answer that breaks off ends otherwise on an
 * iPhone: there some changes try that alone, whenever the whole table is tried.
 */
const changeTasks = (only?: string): Task[] => {
  const groups = groupChanges(only);
  const tasks = groups.map((changes) => changeTask('android', changes));
  return only ? tasks : [...tasks, changeTask('ios', groups[0], [BROKEN_OFF])];
};

interface Walk {
  /** What `npm test` tries. */
  fixedSeeds: number[];
  run(seed: number, newPhone: NewPhone, isLoud?: boolean): Promise<boolean>;
}

const WALKS: Record<string, Walk> = {
  walk: {
    // Short ones. Transactions, cards and bills are among them.
    fixedSeeds: [11, 13, 15],
    run: (seed, newPhone, isLoud) => runWalk(seed, (traits) => newPhone('android', traits), isLoud),
  },
  walkIn: {
    // All doors and events are among them.
    fixedSeeds: [8, 10, 13, 16, 42, 412748596],
    run: walkIn,
  },
  walkThrough: {
    // Each meets a fault that the app once had.
    fixedSeeds: [35, 45, 98, 105, 223],
    run: walkThrough,
  },
};

const walkTasks = (kind: string, seeds = WALKS[kind].fixedSeeds, isLoud = false): Task[] =>
  seeds.map((seed) => ({
    name: `${kind} seed=${seed}`,
    run: async (newPhone) => [await WALKS[kind].run(seed, newPhone, isLoud)],
  }));

/** "500" walks that are new, or the one with "seed=123" again, step by step. */
const chosenWalkTasks = (kind: string, wanted = '500') => {
  const [, again] = /^seed=(\d+)$/.exec(wanted) ?? [];
  if (again) return walkTasks(kind, [Number(again)], true);
  // The workers inherit it.
  process.env.FIRST_SEED ??= String(Date.now() % 1_000_000_000);
  const first = Number(process.env.FIRST_SEED);
  const seeds = Array.from({ length: Number(wanted) }, (_, index) => first + index);
  return walkTasks(kind, seeds);
};

/** One of `WALKS` or "changes", perhaps with more; or a file of `journeys` or a part of a journey's name; or all. */
export const findTasks = ([what, only]: string[]): Task[] => {
  if (!what) return [...Object.keys(WALKS).flatMap((kind) => walkTasks(kind)), ...changeTasks(), ...journeyTasks()];
  if (WALKS[what]) return chosenWalkTasks(what, only);
  return what === 'changes' ? changeTasks(only) : journeyTasks(what);
};
