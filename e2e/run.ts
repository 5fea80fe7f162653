import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Request } from 'playwright-core';
import { findBrowser, PHONE } from './browser';
import { isForBackEnd, nameOf, visitInBrowser } from './browserVisit';
import { findJourneys, type Journey } from './journey';
import { serve } from './serve';

/** Most of the time a page waits. */
const AT_ONCE = availableParallelism() + 2;
/** A page lives for seconds: what V8 does to run faster later takes longer than it saves. */
const FOR_SHORT_LIVES = '--js-flags=--no-opt --no-maglev --single-threaded-gc';
/** For each journey's window, pages of the browser's own that suggest addresses would load. They take as long as the app. */
const SUGGESTIONS = ['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup'];
/** What Playwright turns off. Of two such switches a browser heeds the last one alone. */
const UNWANTED_IN_TESTS = [
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'TcpPortRandomizationWin',
  'ThirdPartyStoragePartitioning',
  'msEdgeUpdateLaunchServicesPreferredVersion',
  'msForceBrowserSignIn',
];
const WITHOUT_EXTRAS = `--disable-features=${[...UNWANTED_IN_TESTS, ...SUGGESTIONS]}`;

/** The app waits a second for the A/B tests. Then it opens without them, and says so. */
const WITHOUT_AB_TESTS = /invoked without experiment/;

/** The built app, and where to leave the figures for `npm test`. */
const { DIST = 'dist/web', RESULTS, PICTURES = 'test-results' } = process.env;

/** After it, what was asked before has to be asked again. */
const isChange = (request: Request) =>
  ['PATCH', 'PUT', 'DELETE'].includes(request.method()) ||
  (request.method() === 'POST' && nameOf(request) === 'bills') ||
  (nameOf(request) !== 'PublishWrenMessages' && !!request.postData()?.includes('"query":"mutation '));

const wholeOf = (request: Request) => `${request.method()} ${request.url()} ${request.postData()}`;

/** By the browser's clock, which is known once both have an answer: Node hears of a request late when it is busy. */
const isInASecond = (first: Request, second: Request) => {
  const [start, end] = [first, second].map((request) => request.timing().startTime);
  return start > 0 && end > 0 && end - start < 1000;
};

const travel = async (browser: Browser, address: string, { name, run }: Journey): Promise<boolean> => {
  const context = await browser.newContext({ baseURL: address, viewport: PHONE, reducedMotion: 'reduce' });
  const page = await context.newPage();
  page.setDefaultTimeout(60_000);
  const startedAt = performance.now();
  const complaints: string[] = [];
  const allowed = [WITHOUT_AB_TESTS];
  page.on('pageerror', (error) => complaints.push(`Unhandled: ${error.message}`));
  page.on('console', (message) => {
    // Of a refused request, the text alone doesn't say which.
    if (message.type() === 'error') complaints.push(`${message.text()} (${message.location().url})`);
  });
  const lastSent = new Map<string, Request>();
  const repeats: [Request, Request][] = [];
  page.on('request', (request) => {
    // A page loaded anew asks anew.
    if (request.isNavigationRequest()) lastSent.clear();
    if (!isForBackEnd(new URL(request.url()))) return;
    const whole = wholeOf(request);
    const before = lastSent.get(whole);
    if (before) repeats.push([before, request]);
    if (isChange(request)) lastSent.clear();
    lastSent.set(whole, request);
  });
  // What got no answer may be asked again.
  page.on('requestfailed', (request) => lastSent.delete(wholeOf(request)));
  // The app asks again what it asked while a change was under way.
  page.on('response', (response) => {
    const request = response.request();
    if (isForBackEnd(new URL(request.url())) && isChange(request)) lastSent.clear();
  });

  try {
    await run(visitInBrowser(page, (...messages) => void allowed.push(...messages)));
    for (const [first, second] of repeats)
      if (isInASecond(first, second)) complaints.push(`Sent twice in a second: ${nameOf(second)}`);
    const unexpected = complaints.filter((text) => !allowed.some((message) => message.test(text)));
    if (unexpected.length) throw new Error(`The console complains:\n${unexpected.join('\n')}`);
    console.log(`  ✓ ${name} (${((performance.now() - startedAt) / 1000).toFixed(1)} s)`);
    return true;
  } catch (error) {
    const picture = join(PICTURES, `${name.replace(/\W+/g, '-')}.png`);
    mkdirSync(PICTURES, { recursive: true });
    await page.screenshot({ path: picture }).catch(() => {});
    console.log(
      `  ✗ ${name}\n${error instanceof Error ? error.message : error}\n${complaints.join('\n')}\n    Picture: ${picture}`,
    );
    return false;
  } finally {
    // What is still on the way fails now, and nobody minds.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await context.close();
  }
};

const main = async () => {
  const { address, server } = await serve(DIST);
  const browser = await chromium.launch({ executablePath: findBrowser(), args: [FOR_SHORT_LIVES, WITHOUT_EXTRAS] });
  const waiting = findJourneys(process.argv[2]);
  const outcomes: boolean[] = [];
  const travelOn = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) outcomes.push(await travel(browser, address, next));
  };
  await Promise.all(Array.from({ length: AT_ONCE }, travelOn));

  await browser.close();
  server.close();
  const numPassedTests = outcomes.filter(Boolean).length;
  const numFailedTests = outcomes.length - numPassedTests;
  if (RESULTS) writeFileSync(join(RESULTS, 'journeys.json'), JSON.stringify({ numPassedTests, numFailedTests }));
  console.log(`${numPassedTests} journeys passed, ${numFailedTests} failed`);
  process.exit(numFailedTests ? 1 : 0);
};

main();
