/*
 * Serves the built web app and runs the journeys against it in one browser. Four loops share a
 * queue, and each journey gets its own context, in which errors of the page and console are
 * gathered. The figures are printed, written down if RESULTS is set, and decide the exit code.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { serve } from '../scripts/serve';
import { findBrowser } from './browser';
import { allJourneys, type Journey } from './journey';
import './journeys';

const PHONE = { width: 390, height: 844 };
const AT_ONCE = 4;
const PICTURES = 'test-results';

const only = process.argv[2];
const { address, server } = await serve('dist/web');
const browser = await chromium.launch({ executablePath: findBrowser() });

const travel = async ({ name, run }: Journey): Promise<boolean> => {
  // A context of its own keeps cookies and storage apart from the journeys that run at the same
  // time.
  const context = await browser.newContext({ viewport: PHONE, reducedMotion: 'reduce' });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  const complaints: string[] = [];
  const allowed: RegExp[] = [];
  page.on('pageerror', (error) => complaints.push(`Unhandled: ${error.message}`));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(message.text());
  });

  try {
    await run({
      page,
      address,
      open: async (query = '') => void (await page.goto(`${address}/${query}`)),
      fault: async (fault) => void (await fetch(`${address}/sandbox/faults`, { method: 'POST', body: JSON.stringify(fault) })),
      allow: (message) => allowed.push(message),
    });
    const unexpected = complaints.filter((text) => !allowed.some((message) => message.test(text)));
    // Thrown inside the try, so unexpected complaints end like a failed step, with a picture.
    if (unexpected.length) throw new Error(`The console complains:\n${unexpected.join('\n')}`);
    console.log(`  ✓ ${name}`);
    return true;
  } catch (error) {
    // "Pay: a bill" becomes "Pay-a-bill.png". Names that differ in signs alone share a file.
    const picture = join(PICTURES, `${name.replace(/\W+/g, '-')}.png`);
    mkdirSync(PICTURES, { recursive: true });
    // A failed screenshot must not hide the journey's own error.
    await page.screenshot({ path: picture }).catch(() => {});
    console.log(`  ✗ ${name}\n${error instanceof Error ? error.message : error}\n${complaints.join('\n')}\n    Picture: ${picture}`);
    return false;
  } finally {
    await context.close();
  }
};

const waiting = allJourneys().filter(({ name }) => !only || name.includes(only));
const outcomes: boolean[] = [];
const travelOn = async () => {
  // shift runs without a pause, so no two loops get the same journey. A loop ends when the queue
  // is empty.
  for (let next = waiting.shift(); next; next = waiting.shift()) outcomes.push(await travel(next));
};
await Promise.all(Array.from({ length: AT_ONCE }, travelOn));

await browser.close();
server.close();
const numPassedTests = outcomes.filter(Boolean).length;
const numFailedTests = outcomes.length - numPassedTests;
if (process.env.RESULTS) {
  writeFileSync(join(process.env.RESULTS, 'journeys.json'), JSON.stringify({ numPassedTests, numFailedTests }));
}
console.log(`${numPassedTests} journeys passed, ${numFailedTests} failed`);
process.exit(numFailedTests ? 1 : 0);
