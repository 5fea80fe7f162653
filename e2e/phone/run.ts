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

/** The built scripts, and where to leave the figures for `npm test`. */
const { DIST = 'dist/played', RESULTS, WORKER } = process.env;
const SYSTEMS: System[] = ['ios', 'android'];
const ENDLESS_MS = 300_000;

/** A file of `journeys`, or a part of a journey's name. */
const journeys = findJourneys(process.argv[2]).flatMap((found) => (found.needsBrowser ? [] : found));

const loadBuild = (system: System) => {
  const filename = join(DIST, `${system}.js`);
  if (!existsSync(filename)) throw new Error(`There is no ${filename}: npm run build:${system}`);
  return new Script(readFileSync(filename, 'utf8'), { filename });
};

const travel = async ({ name, run }: (typeof journeys)[number], phone: Phone, address: string): Promise<boolean> => {
  // The back end lives in the phone's time.
  Date.now = () => phone.clock.now;
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', (error) => phone.complain(`Unhandled: ${error}`));
  const allowed: RegExp[] = [];
  const problems: string[] = [];
  const startedAt = performance.now();
  try {
    const visit = visitOnPhone(phone, address, (...messages) => void allowed.push(...messages));
    await run(visit);
    problems.push(...(await visit.findBarriers()));
  } catch (error) {
    problems.push(error instanceof Error ? error.message : String(error));
  }
  problems.push(...phone.complaints.filter((text) => !allowed.some((message) => message.test(text))));
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  console.log(`  ${problems.length ? '✗' : '✓'} ${phone.system}: ${name} (${seconds} s)`);
  if (problems.length) console.log(`${problems.join('\n')}\n    It shows: ${readAll(phone.windows).slice(0, 300)}`);
  return problems.length === 0;
};

/** Makes the journeys that it is told to on phones of one kind, with a back end of its own. */
const work = (system: System) => {
  const build = loadBuild(system);
  const sandbox = createSandbox();
  const server = createServer((request, response) => sandbox(request, response, () => response.writeHead(404).end()));
  // A played phone may think for longer than a connection usually waits.
  server.keepAliveTimeout = 0;
  server.listen(0, () => {
    const address = `http://localhost:${(server.address() as AddressInfo).port}`;
    process.on('message', async (index: number) => {
      const isPassed = await travel(journeys[index], new Phone(build, system, address), address);
      process.send?.(isPassed);
    });
    process.on('disconnect', () => process.exit());
    process.send?.('ready');
  });
};

/** Brings how many journeys passed. */
const lead = async (system: System, workers: number) => {
  const waiting = [...journeys.keys()];
  let passed = 0;
  const employ = () =>
    new Promise<void>((resolve) => {
      const worker = fork(__filename, process.argv.slice(2), { env: { ...process.env, WORKER: system } });
      let current: number | undefined;
      let alarm: NodeJS.Timeout | undefined;
      worker.on('message', (answer) => {
        if (answer === true) passed += 1;
        clearTimeout(alarm);
        current = waiting.shift();
        if (current === undefined) return worker.disconnect();
        worker.send(current);
        alarm = setTimeout(() => worker.kill('SIGKILL'), ENDLESS_MS);
      });
      worker.on('exit', () => {
        clearTimeout(alarm);
        if (current !== undefined) console.log(`  ✗ ${system}: ${journeys[current].name} never ends`);
        resolve();
      });
    });
  await Promise.all(Array.from({ length: Math.min(workers, journeys.length) }, employ));
  return passed;
};

const main = async () => {
  const workers = Math.ceil(availableParallelism() / SYSTEMS.length);
  const passed = await Promise.all(SYSTEMS.map((system) => lead(system, workers)));
  const numPassedTests = passed.reduce((sum, count) => sum + count);
  const numFailedTests = SYSTEMS.length * journeys.length - numPassedTests;
  if (RESULTS) writeFileSync(join(RESULTS, 'phones.json'), JSON.stringify({ numPassedTests, numFailedTests }));
  console.log(`${numPassedTests} journeys on phones passed, ${numFailedTests} failed`);
  process.exit(numFailedTests ? 1 : 0);
};

if (WORKER) work(WORKER as System);
else main();
