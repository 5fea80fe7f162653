import { fork } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { createSandbox } from '../../sandbox/server';
import { findChanges } from '../changes/findChanges';
import { runChange } from '../changes/runChange';
import { findJourneys } from '../journey';
import { runWalk } from '../walk/runWalk';
import { setTextScale } from './layout';
import { Phone, type System } from './Phone';
import { travel } from './travel';

/** The built scripts, and where to leave the figures for `npm test`. */
const { DIST = 'dist/played', RESULTS, WORKER } = process.env;
const SYSTEMS: System[] = ['ios', 'android'];
/** The Android phone of the journeys belongs to somebody who reads the largest texts. */
const TEXT_SCALES = { ios: 1, android: 2 };
const ENDLESS_MS = 300_000;

type NewPhone = (system: System, textScale?: number) => Phone;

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
          run: async (newPhone, address) => [await travel(found, newPhone(system, TEXT_SCALES[system]), address)],
        })),
  );

/** On Android, where the app marks what a screen reader says by itself. */
const changeTasks = (only?: string): Task[] =>
  findChanges(only).map((change) => ({
    name: change.name,
    run: (newPhone, address) => runChange(change, () => newPhone('android'), address),
  }));

/** "500" walks that are new, or the one with "seed=123" again, step by step. */
const walkTasks = (wanted = '500'): Task[] => {
  const [, again] = /^seed=(\d+)$/.exec(wanted) ?? [];
  // The workers inherit it.
  process.env.FIRST_SEED ??= String(Date.now() % 1_000_000_000);
  const first = Number(again ?? process.env.FIRST_SEED);
  return Array.from({ length: again ? 1 : Number(wanted) }, (_, index) => ({
    name: `walk seed=${first + index}`,
    run: async (newPhone, address) => [await runWalk(first + index, () => newPhone('android'), address, !!again)],
  }));
};

/** "changes", perhaps with a part of a change's name; or a file of `journeys` or a part of a journey's name; or all. */
const [what, only] = process.argv.slice(2);
const tasks =
  what === 'walk'
    ? walkTasks(only)
    : what === 'changes'
      ? changeTasks(only)
      : [...(what ? [] : changeTasks()), ...journeyTasks(what)];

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
  const readClock = Date.now;
  const builds: Partial<Record<System, Script>> = {};
  const newPhone: NewPhone = (system, textScale = 1) => {
    builds[system] ??= loadBuild(system);
    setTextScale(textScale);
    Date.now = readClock;
    const phone = new Phone(builds[system], system, address);
    // The back end lives in the phone's time.
    Date.now = () => phone.clock.now;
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

/** Employs a worker until all tasks are done. Each message from it says how one has ended. */
const employ = (waiting: number[], outcomes: boolean[]) =>
  new Promise<void>((resolve) => {
    const worker = fork(__filename, process.argv.slice(2), { env: { ...process.env, WORKER: 'yes' } });
    let current: number | undefined;
    let alarm: NodeJS.Timeout | undefined;
    worker.on('message', (ended: boolean[]) => {
      outcomes.push(...ended);
      clearTimeout(alarm);
      current = waiting.shift();
      if (current === undefined) return worker.disconnect();
      worker.send(current);
      alarm = setTimeout(() => worker.kill('SIGKILL'), ENDLESS_MS);
    });
    worker.on('exit', () => {
      clearTimeout(alarm);
      if (current !== undefined) {
        outcomes.push(false);
        console.log(`  ✗ ${tasks[current].name} never ends`);
      }
      resolve();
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
