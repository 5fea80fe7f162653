// Everything that must hold before a change lands. The last line counts the tests.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideBrowser } from '../e2e/browser';

const results = mkdtempSync(join(tmpdir(), 'quillhaven-test-'));

const run = (title: string, command: string, ...args: string[]) => {
  console.log(`\n== ${title}`);
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, RESULTS: results },
  });
  return status === 0;
};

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

const checks: [string, string, ...string[]][] = [
  ['Generated code', 'graphql-codegen', '--check'],
  ['Types', 'tsc', '--noEmit'],
  ['Format and lint', 'biome', 'ci', '--error-on-warnings'],
  ['Imports', 'node', 'scripts/check-imports.mjs'],
  ['Unused code', 'knip', '--no-config-hints'],
  ['README', 'node', 'scripts/check-readme.mjs'],
];
const failedChecks = checks.filter((check) => !run(...check)).map(([title]) => title);

run('Unit tests', 'jest', '--silent', '--json', `--outputFile=${join(results, 'units.json')}`);
run('Journeys in a browser', 'npm', 'run', '--silent', 'journeys');
run('Journeys on phones', 'npm', 'run', '--silent', 'journeys:phones');

const counts = ['units.json', 'journeys.json', 'phones.json'].map(countOf);
const passed = counts.reduce((sum, count) => sum + count.passed, checks.length - failedChecks.length);
const failed = counts.reduce((sum, count) => sum + count.failed, failedChecks.length);
if (failedChecks.length) console.error(`\nFailed checks: ${failedChecks.join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
