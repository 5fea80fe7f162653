import { fork } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { Phone, type System } from './Phone';
import { findTasks, type NewPhone } from './tasks';

/** What `build-phone.mjs` has built, and where to leave the figures for `npm test`. */
const { DIST = 'dist', RESULTS, WORKER } = process.env;
/** A phone lives for seconds: what V8 does to run faster later would take longer than it saves. */
const FOR_SHORT_LIVES = [
  '--max-lazy',
  '--no-opt',
  '--single-threaded-gc',
  '--no-incremental-marking',
  '--no-minor-gc-task',
  '--max-semi-space-size=32',
];
/** For one phone. */
const ENDLESS_MS = 600_000;
const SIGN_OF_LIFE_MS = 5000;
/** Without one for so long, a worker is in an endless loop. */
const DEAD_MS = 180_000;

const tasks = findTasks(process.argv.slice(2));

const loadBuild = (system: System) => {
  const filename = join(DIST, 'played', `${system}.js`);
  if (!existsSync(filename)) throw new Error(`There is no ${filename}: npm run build:${system}`);
  return new Script(readFileSync(filename, 'utf8'), { filename });
};

/** Does the tasks that it is told to, with a back end of its own. */
const work = () => {
  // The sandbox's mail.
  console.info = () => {};
  const RealDate = Date;
  const builds: Partial<Record<System, Script>> = {};
  let phone: Phone | undefined;
  const newPhone: NewPhone = (system, traits) => {
    process.send?.('new phone');
    builds[system] ??= loadBuild(system);
    globalThis.Date = RealDate;
    phone?.end();
    const next = new Phone(builds[system], system, traits);
    phone = next;
    // The back end lives in the phone's time.
    globalThis.Date = next.Date;
    process.removeAllListeners('unhandledRejection');
    process.on('unhandledRejection', (error) => next.complain(`Unhandled: ${error}`));
    return next;
  };

  process.on('message', async (index: number) => process.send?.(await tasks[index].run(newPhone)));
  process.on('disconnect', () => process.exit());
  setInterval(() => process.send?.('alive'), SIGN_OF_LIFE_MS);
  process.send?.([]);
};

/** Employs a worker until all tasks are done. It says how each has ended, when a new phone is in use, and that it lives. */
const employ = (waiting: number[], outcomes: boolean[]) =>
  new Promise<void>((resolve) => {
    const worker = fork(__filename, process.argv.slice(2), {
      env: { ...process.env, WORKER: 'yes' },
      execArgv: [...process.execArgv, ...FOR_SHORT_LIVES],
    });
    let current: number | undefined;
    let alarm: NodeJS.Timeout | undefined;
    let watch: NodeJS.Timeout | undefined;
    const endIn = (milliseconds: number) => setTimeout(() => worker.kill('SIGKILL'), milliseconds);
    worker.on('message', (ended: boolean[] | 'new phone' | 'alive') => {
      clearTimeout(watch);
      watch = endIn(DEAD_MS);
      if (ended === 'alive') return;
      clearTimeout(alarm);
      alarm = endIn(ENDLESS_MS);
      if (ended === 'new phone') return;
      outcomes.push(...ended);
      current = waiting.shift();
      if (current === undefined) worker.disconnect();
      else worker.send(current);
    });
    worker.on('exit', () => {
      clearTimeout(alarm);
      clearTimeout(watch);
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
