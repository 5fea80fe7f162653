// Where we stand, as ratios taken in one run, so that the machine's own speed doesn't matter.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { findBrowser, PHONE } from '../browser';
import { serve } from '../serve';
import { signIn } from '../steps/basics';
import { timeTransactions } from './transactions';

const { DIST: FOLDER = 'dist/web' } = process.env;
/**
 * Odd, so that the median is the one in the middle.
 */
const LAUNCHES = 11;
const FIRST_BUTTON = /^Sign in$/;
/**
 * About 16.7 ms, at 60 frames a second.
 */
const FRAME = 1000 / 60;
const TABS = ['Home', 'Credit', 'Cash flow', 'Net worth', 'Marketplace'];

/** Bundles an empty app beside the built one. */
const addEmptyApp = () => {
  const args = ['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const { status, stderr } = spawnSync(
    join('node_modules', '.bin', 'expo'),
    [...args, '--entry-file', 'e2e/bench/emptyApp.tsx', '--bundle-output', join(FOLDER, 'empty.js')],
    { env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1' } },
  );
  if (status) throw new Error(String(stderr));
  // Keeps the built page's own frame but takes out its scripts and the launch picture, so the
  // empty app pays for the same document. The flag "s" lets a match run over line ends, and the
  // script pattern is greedy: it takes everything from the first such script to the last closing
  // tag.
  const page = readFileSync(join(FOLDER, 'index.html'), 'utf8').replace(
    /<script src=.*<\/script>|<div id="launch">.*?<\/div>/gs,
    '',
  );
  writeFileSync(join(FOLDER, 'empty.html'), page.replace('</body>', '<script src="/empty.js" defer></script></body>'));
};

/** Milliseconds from the request to the frame that shows such a text. */
const launchIn = async (context: BrowserContext, address: string, text: RegExp) => {
  const page = await context.newPage();
  // Goes on as soon as the answer begins to arrive, so that the watching below starts while the
  // page still loads.
  await page.goto(address, { waitUntil: 'commit' });
  // This looks in every frame. A locator would look again after ever longer pauses, to the slower page's disadvantage.
  const shownAt = await page.waitForFunction((wanted) => {
    // The launch picture lies over the app until its opacity is 0. The empty page has no such
    // element and counts as uncovered.
    const picture = document.getElementById('launch');
    const isCovered = picture && picture.style.opacity !== '0';
    // Only elements without children are compared, as the text of a parent is that of all its
    // children run together.
    const texts = [...document.querySelectorAll('#root *')].filter(({ childElementCount }) => !childElementCount);
    // Only the source of the pattern gets into the page, so flags on it would have no effect.
    const isThere = texts.some((one) => new RegExp(wanted).test(one.textContent) && one.checkVisibility());
    // Gives false until the text is there, which keeps the wait going, then the time since this
    // page's navigation began.
    return !isCovered && isThere && performance.now();
  }, text.source);
  const time = Number(await shownAt.jsonValue());
  await page.close();
  return time;
};

/** In a browser that knows nothing yet. */
const launch = async (browser: Browser, address: string, text: RegExp) => {
  const context = await browser.newContext({ viewport: PHONE });
  const time = await launchIn(context, address, text);
  await context.close();
  return time;
};

/**
 * Works on a sorted copy. Of an even number it takes the upper of the middle two: with 10 values,
 * index 5, the sixth. An empty list gives 0.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** Milliseconds that the page takes for actions which concern no tab, once the browser has translated what they run. */
const timeActions = async (page: Page) => {
  const rounds: number[] = [];
  for (let round = 0; round < 20; round += 1) {
    const time = await page.evaluate(() => {
      const start = performance.now();
      // The height differs from one event to the next, so none repeats the state before it.
      for (let height = 1; height <= 400; height += 1) {
        window.shell?.send('keyboardWillShow', { endCoordinates: { height } });
      }
      // Read as soon as the last event is sent: work that is put off until later isn't counted.
      return performance.now() - start;
    });
    rounds.push(time);
  }
  await page.evaluate(() => window.shell?.send('keyboardWillHide'));
  // The first ten rounds are for warming up, and the median is that of the other ten.
  return median(rounds.slice(10));
};

/** Milliseconds from a press on a tab to the frame that shows it. */
const timeReturn = async (page: Page, name: string) => {
  const tab = page.getByRole('tab', { name });
  // Listens before the click and hands out a handle to an object that stays in the page, so the
  // times are taken there and no message to Node is counted.
  const watch = await tab.evaluateHandle((element) => {
    const times = { start: 0, end: 0 };
    element.addEventListener('pointerup', (event) => {
      const { clientX, clientY, timeStamp } = event as PointerEvent;
      // An event's time stamp and performance.now() run on the same clock, so they can be
      // subtracted.
      times.start = timeStamp;
      // Each tab has a bar of its own.
      const timer = setInterval(() => {
        // Looks at what lies on top where the press was. The new tab is shown once the bar found
        // there marks its own button as selected.
        const shown = document.elementFromPoint(clientX, clientY)?.closest('[role="tab"]');
        if (shown?.ariaSelected !== 'true') return;
        clearInterval(timer);
        requestAnimationFrame(() => {
          times.end = performance.now();
        });
      });
    });
    return times;
  });
  await tab.click();
  await page.waitForFunction(({ end }) => end > 0, watch);
  return watch.evaluate(({ start, end }) => end - start);
};

const times = (ratio: number) => `${ratio.toFixed(2)} times`;

// Has to be done before the first launch asks for empty.html.
addEmptyApp();
const { address, server } = await serve(FOLDER, { isPacked: true });
const browser = await chromium.launch({ executablePath: findBrowser() });

/** Has the back end think for so long before each answer. */
const delayAnswers = async (delayMs: number) => {
  // Clears the last delay first, so delays don't add up, and 0 leaves none.
  await fetch(`${address}/sandbox/faults`, { method: 'DELETE' });
  if (!delayMs) return;
  await fetch(`${address}/sandbox/faults`, {
    method: 'POST',
    body: JSON.stringify({ match: '', times: 1000, delayMs }),
  });
};

const launches: { app: number; slow: number; empty: number }[] = [];
// Counts from 0 up to and including LAUNCHES: twelve rounds, of which eleven are kept. The three
// kinds take turns within a round, so a machine that slows down on the way slows all of them.
for (let count = 0; count <= LAUNCHES; count += 1) {
  const empty = await launch(browser, `${address}/empty.html`, /^Ready$/);
  const app = await launch(browser, address, FIRST_BUTTON);
  await delayAnswers(200);
  const slow = await launch(browser, address, FIRST_BUTTON);
  await delayAnswers(0);
  // The first round warms the server up.
  if (count) launches.push({ app, slow, empty });
}

const visitor = await browser.newPage({ viewport: PHONE });
const received: Promise<number>[] = [];
// Set up before the visit, so that the document itself is counted too. Sizes come later than the
// event, hence the list of promises.
visitor.on('requestfinished', (request) =>
  received.push(
    request.sizes().then(({ responseBodySize, responseHeadersSize }) => responseBodySize + responseHeadersSize),
  ),
);
await visitor.goto(address);
await visitor.getByText(FIRST_BUTTON).first().waitFor();
/**
 * Takes the requests that have finished by the time the button shows; later ones aren't in the
 * sum.
 */
const bytes = (await Promise.all(received)).reduce((sum, size) => sum + size, 0);
await visitor.close();

// A browser of their own: a private window, as the others are, keeps no translated scripts from one launch to the next.
const profile = mkdtempSync(join(tmpdir(), 'quillhaven-'));
const member = await chromium.launchPersistentContext(profile, {
  executablePath: findBrowser(),
  baseURL: address,
  viewport: PHONE,
  reducedMotion: 'reduce',
});
const home = await member.newPage();
await home.goto('/');
await signIn(home, 'sam@quillhaven.test');
// Whole dollars such as "$1,234" show that Home has its figures, so the actions aren't timed while
// it still loads.
await home
  .getByText(/^\$[\d,]+$/)
  .first()
  .waitFor();
/**
 * Has to come before the other tabs are opened, as it is what the second measurement is compared
 * with.
 */
const actionsAtHome = await timeActions(home);
// Visits each tab once and lets its requests end, so that the returns below go to tabs that have
// loaded.
for (const name of TABS) {
  await openTab(home, name);
  await home.waitForLoadState('networkidle');
}
const actionsInAll = await timeActions(home);
const returns: number[] = [];
// Going round in the order of TABS makes each press lead to another tab, also the first:
// Marketplace was opened last. That gives 25 times.
for (let round = 0; round < 5; round += 1) for (const name of TABS) returns.push(await timeReturn(home, name));
// Otherwise this page would still be running beside the launches that follow.
await home.close();
const comebacks: number[] = [];
for (let count = 0; count < LAUNCHES; count += 1) comebacks.push(await launchIn(member, address, /^\$[\d,]+$/));
await member.close();
// Only after the context is closed, as the browser uses the folder until then.
rmSync(profile, { recursive: true });

const few = await timeTransactions(browser, address, 300);
const many = await timeTransactions(browser, address, 3000);

const [app, slow, empty] = (['app', 'slow', 'empty'] as const).map((name) => median(launches.map((one) => one[name])));
/**
 * Above 1 the first of the two is slower: 900 ms against 300 ms gives "3.00 times (900 ms)".
 */
const figures = {
  'launch to the first usable screen, against an empty app': `${times(app / empty)} (${app.toFixed(0)} ms)`,
  'launch with answers of 200 ms, against instant ones': times(slow / app),
  'bytes on the wire until then': `${(bytes / 1000).toFixed(0)} kB`,
  "a returning member's launch to figures on Home, against an empty app": times(median(comebacks) / empty),
  'going back to a visited tab, against a frame': times(median(returns) / FRAME),
  'one more page of transactions, with 3,000 loaded against 300': times(many.more / few.more),
  'one edit of a transaction, with 3,000 loaded against 300': times(many.edit / few.edit),
  'one action with all five tabs alive, against Home alone': times(actionsInAll / actionsAtHome),
};
for (const [measure, figure] of Object.entries(figures)) console.log(`${measure}: ${figure}`);

await browser.close();
server.close();
// Leaves the built folder without the two files that were added for the comparison.
for (const end of ['js', 'html']) rmSync(join(FOLDER, `empty.${end}`));
