import { fork } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { createRandom } from '../../sandbox/random';
import { createSandbox } from '../../sandbox/server';
import { findChanges } from '../changes/findChanges';
import { runChange } from '../changes/runChange';
import { findJourneys } from '../journey';
import { runWalk } from '../walk/runWalk';
import { walkIn } from '../walk/walkIn';
import { setTextScale } from './layout';
import { Phone, type System } from './Phone';
import { travel } from './travel';

/** The built scripts, and where to leave the figures for `npm test`. */
const { DIST = 'dist/played', RESULTS, WORKER } = process.env;
const SYSTEMS: System[] = ['ios', 'android'];
/** The members of the journeys: one is in a train and reads slightly larger texts, one the largest. */
const OWNERS: Record<System, Owner> = {
  ios: { textScale: 1.15, answersTake: [100, 1000] },
  android: { textScale: 2 },
};
/** A phone lives for seconds: what V8 does to run faster later would take longer than it saves. */
const FOR_SHORT_LIVES = ['--max-lazy', '--no-opt', '--single-threaded-gc', '--max-semi-space-size=32'];
/** For one phone. */
const ENDLESS_MS = 300_000;

interface Owner {
  textScale?: number;
  /** From and to so many milliseconds, in the phone's time. */
  answersTake?: [number, number];
}

type NewPhone = (system: System, owner?: Owner) => Phone;

interface Task {
  name: string;
  /** Says of each part whether it passed. */
  run(newPhone: NewPhone, address: string): Promise<boolean[]>;
}

const journeyTasks = (only?: string): Task[] =>
  findJourneys(only).flatMap((found) =>
    found.needsBrowser
      ? []
      : SYSTEMS.map((system) => ({
          name: `${system}: ${found.name}`,
          run: async (newPhone, address) => [await travel(found, newPhone(system, OWNERS[system]), address)],
        })),
  );

/** On Android, where the app marks what a screen reader says by itself. */
const changeTasks = (only?: string): Task[] =>
  findChanges(only).map((change) => ({
    name: change.name,
    run: (newPhone, address) => runChange(change, () => newPhone('android'), address),
  }));

interface Walk {
  /** What `npm test` tries. */
  fixedSeeds: number[];
  run(seed: number, newPhone: NewPhone, address: string, isLoud?: boolean): Promise<boolean>;
}

const WALKS: Record<string, Walk> = {
  walk: {
    // Short ones. Transactions, cards and bills are among them.
    fixedSeeds: [11, 13, 15],
    run: (seed, newPhone, ...rest) => runWalk(seed, () => newPhone('android'), ...rest),
  },
  walkIn: {
    // All doors are among them, and what went wrong behind them once.
    fixedSeeds: [8, 10, 11, 12, 13, 14, 15, 16, 17, 412748596],
    run: walkIn,
  },
};

const walkTasks = ({ run }: Walk, seeds: number[], isLoud = false): Task[] =>
  seeds.map((seed) => ({
    name: `walk seed=${seed}`,
    run: async (newPhone, address) => [await run(seed, newPhone, address, isLoud)],
  }));

/** "500" walks that are new, or the one with "seed=123" again, step by step. */
const chosenWalkTasks = (walk: Walk, wanted = '500') => {
  const [, again] = /^seed=(\d+)$/.exec(wanted) ?? [];
  if (again) return walkTasks(walk, [Number(again)], true);
  // The workers inherit it.
  process.env.FIRST_SEED ??= String(Date.now() % 1_000_000_000);
  const first = Number(process.env.FIRST_SEED);
  return walkTasks(
    walk,
    Array.from({ length: Number(wanted) }, (_, index) => first + index),
  );
};

const allTasks = () => [
  ...Object.values(WALKS).flatMap((walk) => walkTasks(walk, walk.fixedSeeds)),
  ...changeTasks(),
  ...journeyTasks(),
];

/** "walk", "walkIn" or "changes", perhaps with more; or a file of `journeys` or a part of a journey's name; or all. */
const [what = '', only] = process.argv.slice(2);
const findTasks = () => {
  if (WALKS[what]) return chosenWalkTasks(WALKS[what], only);
  if (what === 'changes') return changeTasks(only);
  return what ? journeyTasks(what) : allTasks();
};
const tasks = findTasks();

const loadBuild = (system: System) => {
  const filename = join(DIST, `${system}.js`);
  if (!existsSync(filename)) throw new Error(`There is no ${filename}: npm run build:${system}`);
  return new Script(readFileSync(filename, 'utf8'), { filename });
};

/** Does the tasks that it is told to, with a back end of its own. */
const work = () => {
  // The sandbox's mail.
  console.info = () => {};
  let address = '';
  const RealDate = Date;
  const builds: Partial<Record<System, Script>> = {};
  const newPhone: NewPhone = (system, { textScale = 1, answersTake: [least, most] = [0, 0] } = {}) => {
    process.send?.('new phone');
    builds[system] ??= loadBuild(system);
    setTextScale(textScale);
    globalThis.Date = RealDate;
    const phone = new Phone(builds[system], system, address);
    const { between } = createRandom('journey');
    phone.network.delay = () => between(least, most);
    // The back end lives in the phone's time.
    globalThis.Date = phone.Date;
    process.removeAllListeners('unhandledRejection');
    process.on('unhandledRejection', (error) => phone.complain(`Unhandled: ${error}`));
    return phone;
  };

  const sandbox = createSandbox();
  const server = createServer((request, response) => sandbox(request, response, () => response.writeHead(404).end()));
  // A played phone may think for longer than a connection usually waits.
  server.keepAliveTimeout = 0;
  server.listen(0, () => {
    address = `http://localhost:${(server.address() as AddressInfo).port}`;
    process.on('message', async (index: number) => process.send?.(await tasks[index].run(newPhone, address)));
    process.on('disconnect', () => process.exit());
    process.send?.([]);
  });
};

/** Employs a worker until all tasks are done. Each message from it says how one has ended, or that a new phone is in use. */
const employ = (waiting: number[], outcomes: boolean[]) =>
  new Promise<void>((resolve) => {
    const worker = fork(__filename, process.argv.slice(2), {
      env: { ...process.env, WORKER: 'yes' },
      execArgv: [...process.execArgv, ...FOR_SHORT_LIVES],
    });
    let current: number | undefined;
    let alarm: NodeJS.Timeout | undefined;
    worker.on('message', (ended: boolean[] | 'new phone') => {
      clearTimeout(alarm);
      alarm = setTimeout(() => worker.kill('SIGKILL'), ENDLESS_MS);
      if (ended === 'new phone') return;
      outcomes.push(...ended);
      current = waiting.shift();
      if (current === undefined) worker.disconnect();
      else worker.send(current);
    });
    worker.on('exit', () => {
      clearTimeout(alarm);
      if (current === undefined) return resolve();
      outcomes.push(false);
      console.log(`  ✗ ${tasks[current].name} never ends`);
      resolve(employ(waiting, outcomes));
    });
  });

const main = async () => {
  const outcomes: boolean[] = [];
  const waiting = [...tasks.keys()];
  const workers = Math.min(availableParallelism(), tasks.length);
  await Promise.all(Array.from({ length: workers }, () => employ(waiting, outcomes)));
  const numPassedTests = outcomes.filter(Boolean).length;
  const numFailedTests = outcomes.length - numPassedTests;
  if (RESULTS) writeFileSync(join(RESULTS, 'phones.json'), JSON.stringify({ numPassedTests, numFailedTests }));
  console.log(`${numPassedTests} passed on phones, ${numFailedTests} failed`);
  process.exit(numFailedTests ? 1 : 0);
};

if (WORKER) work();
else main();
