import { fork } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { createSandbox } from '../../sandbox/server';
import { findJourneys } from '../journey';
import { readAll } from './find';
import { Phone, type System } from './Phone';
import { visitOnPhone } from './visitOnPhone';

interface Task {
  system: System;
  name: string;
}

/** The built scripts, and where to leave the figures for `npm test`. */
const { DIST = 'dist/played', RESULTS, IS_WORKER } = process.env;
const SYSTEMS: System[] = ['ios', 'android'];
const ENDLESS_MS = 300_000;

const journeys = findJourneys(process.argv[2]);
const builds: Partial<Record<System, Script>> = {};
const loadBuild = (system: System) => {
  const filename = join(DIST, `${system}.js`);
  if (!existsSync(filename)) throw new Error(`There is no ${filename}: npm run build:${system}`);
  return new Script(readFileSync(filename, 'utf8'), { filename });
};

const travel = async ({ system, name }: Task, address: string): Promise<boolean> => {
  const journey = journeys.find((found) => found.name === name);
  if (!journey || journey.needsBrowser) throw new Error(`No phone can make the journey "${name}"`);
  builds[system] ??= loadBuild(system);
  const phone = new Phone(builds[system], system, address);
  // The back end lives in the phone's time.
  Date.now = () => phone.clock.now;
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', (error) => phone.complain(`Unhandled: ${error}`));
  const allowed: RegExp[] = [];
  const startedAt = performance.now();
  const problems: string[] = [];
  try {
    const visit = visitOnPhone(phone, address, (...messages) => void allowed.push(...messages));
    await journey.run(visit);
    problems.push(...(await visit.findBarriers()));
  } catch (error) {
    problems.push(`${error instanceof Error ? error.message : error}`);
  }
  problems.push(...phone.complaints.filter((text) => !allowed.some((message) => message.test(text))));
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  console.log(`  ${problems.length ? '✗' : '✓'} ${system}: ${name} (${seconds} s)`);
  if (problems.length) console.log(`${problems.join('\n')}\n    It shows: ${readAll(phone.windows).slice(0, 300)}`);
  return problems.length === 0;
};

/** Takes one task after the other, with a back end of its own. */
const work = () => {
  const sandbox = createSandbox();
  const server = createServer((request, response) => sandbox(request, response, () => response.writeHead(404).end()));
  // A played phone may think for longer than a connection usually waits.
  server.keepAliveTimeout = 0;
  server.listen(0, () => {
    const address = `http://localhost:${(server.address() as AddressInfo).port}`;
    process.on('message', async (task: Task) => process.send?.(await travel(task, address)));
    process.on('disconnect', () => process.exit());
    process.send?.('ready');
  });
};

const lead = async () => {
  const names = journeys.flatMap(({ name, needsBrowser }) => (needsBrowser ? [] : name));
  const tasks = names.flatMap((name) => SYSTEMS.map((system) => ({ system, name })));
  const numTests = tasks.length;
  const outcomes: boolean[] = [];
  const employ = () =>
    new Promise((resolve) => {
      let task: Task | undefined;
      let alarm: NodeJS.Timeout | undefined;
      const worker = fork(__filename, process.argv.slice(2), { env: { ...process.env, IS_WORKER: 'true' } });
      worker.on('message', (outcome) => {
        if (typeof outcome === 'boolean') outcomes.push(outcome);
        clearTimeout(alarm);
        task = tasks.shift();
        if (!task) return worker.disconnect();
        worker.send(task);
        alarm = setTimeout(() => worker.kill('SIGKILL'), ENDLESS_MS);
      });
      worker.on('exit', () => {
        clearTimeout(alarm);
        if (task) console.log(`  ✗ ${task.system}: ${task.name} never ends`);
        resolve(undefined);
      });
    });
  await Promise.all(Array.from({ length: Math.min(tasks.length, availableParallelism()) }, employ));

  const numPassedTests = outcomes.filter(Boolean).length;
  const numFailedTests = numTests - numPassedTests;
  if (RESULTS) writeFileSync(join(RESULTS, 'phones.json'), JSON.stringify({ numPassedTests, numFailedTests }));
  console.log(`${numPassedTests} journeys on phones passed, ${numFailedTests} failed`);
  process.exit(numFailedTests ? 1 : 0);
};

if (IS_WORKER) work();
else lead();
