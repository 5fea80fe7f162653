// Everything that must hold before a change lands. The last line counts the tests.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { constants, setPriority, tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideBrowser } from '../e2e/browser';

const results = mkdtempSync(join(tmpdir(), 'quillhaven-test-'));

interface Step {
  title: string;
  /** Takes what the others leave of the machine, and shows its output at the end. */
  isAside?: boolean;
}

const run = ({ title, isAside = false }: Step, command: string, ...args: string[]) =>
  new Promise<boolean>((resolve) => {
    const heading = `\n== ${title}`;
    const child = spawn(command, args, {
      stdio: isAside ? 'pipe' : 'inherit',
      shell: process.platform === 'win32',
      env: { ...process.env, RESULTS: results },
    });
    if (!isAside) console.log(heading);
    else if (child.pid) setPriority(child.pid, constants.priority.PRIORITY_LOW);
    const output: string[] = [];
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (data) => output.push(String(data)));
    child.on('close', (status) => {
      if (isAside) console.log(`${heading}\n${output.join('')}`);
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

const checks: [title: string, command: string, ...args: string[]][] = [
  ['Generated code', 'graphql-codegen', '--check'],
  ['Types', 'tsc', '--noEmit'],
  ['Format and lint', 'biome', 'ci', '--error-on-warnings'],
  ['Imports', 'node', 'scripts/check-imports.mjs'],
  ['Unused code', 'knip', '--no-config-hints'],
  ['README', 'node', 'scripts/check-readme.mjs'],
];
const failedChecks: string[] = [];
for (const [title, ...command] of checks) if (!(await run({ title }, ...command))) failedChecks.push(title);

// The phones have a time of their own: they need not be quick, and nobody waits for them but the last line.
const phones = run({ title: 'Journeys on phones', isAside: true }, 'npm', 'run', '--silent', 'journeys:phones');
const build = run({ title: 'The app for a browser', isAside: true }, 'npm', 'run', '--silent', 'build:web');
await run({ title: 'Unit tests' }, 'jest', '--silent', '--json', `--outputFile=${join(results, 'units.json')}`);
await build;
await run({ title: 'Journeys in a browser' }, 'tsx', 'e2e/run.ts');
await phones;

const counts = ['units.json', 'journeys.json', 'phones.json'].map(countOf);
const passed = counts.reduce((sum, count) => sum + count.passed, checks.length - failedChecks.length);
const failed = counts.reduce((sum, count) => sum + count.failed, failedChecks.length);
if (failedChecks.length) console.error(`\nFailed checks: ${failedChecks.join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
