// Everything that must hold before a change lands. The last line counts the tests.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { setPriority, tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideBrowser } from '../e2e/browser';

const results = mkdtempSync(join(tmpdir(), 'quillhaven-test-'));

interface Step {
  title: string;
  /** Runs beside the others, and shows its output at the end. */
  isAside?: boolean;
  /** Takes less of the machine than the others. */
  canWait?: boolean;
  env?: Record<string, string>;
}

/** Others have three times as much. With the lowest priority, whatever else keeps the machine busy would leave nothing. */
const WAITING_PRIORITY = 5;

/** A test of Jest or a journey, with all that is said of it. */
const FAILED_TEST = /^ {2}[✗●] (.*)(?:\n(?! {2}[✓✗●] |PASS |FAIL |Test Suites: |\d+ ).*)*/gm;
const failures: string[] = [];

/** The beginning and the end of each. Jest tells of a test twice. */
const findFailures = (output: string) => {
  const found = new Map([...output.matchAll(FAILED_TEST)].map(([text, name]) => [name, text]));
  const texts = found.size ? [...found.values()] : [output];
  return texts.map((text) => (text.length > 2500 ? `${text.slice(0, 1000)}\n…\n${text.slice(-1500)}` : text));
};

const run = ({ title, canWait = false, isAside = canWait, env }: Step, command: string, ...args: string[]) =>
  new Promise<boolean>((resolve) => {
    const heading = `\n== ${title}`;
    const child = spawn(command, args, {
      stdio: ['inherit', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
      env: { ...process.env, RESULTS: results, ...env },
    });
    if (!isAside) console.log(heading);
    if (canWait && child.pid) setPriority(child.pid, WAITING_PRIORITY);
    let output = '';
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text: string) => {
        output += text;
        if (!isAside) process.stdout.write(text);
      });
    child.on('close', (status) => {
      if (isAside) console.log(`${heading}\n${output}`);
      if (status !== 0) failures.push(heading, ...findFailures(output));
      resolve(status === 0);
    });
  });

const countOf = (file: string) => {
  try {
    const {
      numPassedTests,
      numFailedTests,
      numFailedTestSuites = 0,
    } = JSON.parse(readFileSync(join(results, file), 'utf8'));
    return { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) };
  } catch {
    return { passed: 0, failed: 1 };
  }
};

provideBrowser();

const checks = new Map<string, boolean>();
const check = async (step: Step, command: string, ...args: string[]) => {
  checks.set(step.title, await run(step, command, ...args));
};

const warmUp = run({ title: 'Translation for the unit tests' }, 'node', 'scripts/warm-jest.mjs');
// The phones have a time of their own: they need not be quick, and nobody waits for them but the last line.
const phones = run({ title: 'Journeys on phones', canWait: true }, 'npm', 'run', '--silent', 'journeys:phones');
const browserBuild = check({ title: 'Build for a browser', isAside: true }, 'npm', 'run', '--silent', 'build:web');
const browser = browserBuild.then(() => run({ title: 'Journeys in a browser', isAside: true }, 'tsx', 'e2e/run.ts'));
// Played phones do without the bytecode of real ones, which hardly differs between the two systems.
const compile: Step = { title: 'Build for a phone', canWait: true, env: { DIST: join(results, 'dist') } };
const phoneBuild = browserBuild.then(() => check(compile, 'npm', 'run', '--silent', 'build:android'));

await check({ title: 'Generated code' }, 'graphql-codegen', '--check');
await check({ title: 'Types' }, 'tsc', '--noEmit');
await check({ title: 'Format and lint' }, 'biome', 'ci', '--error-on-warnings');
await check({ title: 'Imports' }, 'node', 'scripts/check-imports.mjs');
await check({ title: 'Unused code' }, 'knip', '--no-config-hints');
await check({ title: 'README' }, 'node', 'scripts/check-readme.mjs');

await warmUp;
await run({ title: 'Unit tests' }, 'jest', '--silent', '--json', `--outputFile=${join(results, 'units.json')}`);
await Promise.all([browser, phones, phoneBuild]);

const failedChecks = [...checks].filter(([, isGood]) => !isGood).map(([title]) => title);
const counts = ['units.json', 'journeys.json', 'phones.json'].map(countOf);
const passed = counts.reduce((sum, count) => sum + count.passed, checks.size - failedChecks.length);
const failed = counts.reduce((sum, count) => sum + count.failed, failedChecks.length);
if (failures.length) console.error(['\n\n== What failed, once more', ...failures].join('\n'));
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
