// Where we stand, as ratios taken in one run, so that the machine's own speed doesn't matter.
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { serve } from '../../scripts/serve';
import { findBrowser } from '../browser';

const FOLDER = 'dist/web';
const SCRIPTS = join(FOLDER, '_expo/static/js/web');
const LAUNCHES = 11;
const FIRST_BUTTON = 'Sign in';

/** Bundles a page of its own beside the built app. */
const addPage = (name: string, entry: string) => {
  const args = ['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const { status, stderr } = spawnSync(
    join('node_modules', '.bin', 'expo'),
    [...args, '--entry-file', entry, '--bundle-output', join(FOLDER, `${name}.js`)],
    { env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1' } },
  );
  if (status) throw new Error(String(stderr));
  const page = readFileSync(join(FOLDER, 'index.html'), 'utf8').replace(
    /<script src=.*<\/script>|<div id="launch">.*?<\/div>/gs,
    '',
  );
  writeFileSync(
    join(FOLDER, `${name}.html`),
    page.replace('</body>', `<script src="/${name}.js" defer></script></body>`),
  );
};

/** Milliseconds from the request to the frame that shows a text, in a browser that knows nothing yet. */
const launch = async (browser: Browser, address: string, text: string) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  // This looks in every frame. A locator would look again after ever longer pauses, to the slower page's disadvantage.
  const shownAt = await page.waitForFunction((wanted) => {
    const picture = document.getElementById('launch');
    const isCovered = picture && picture.style.opacity !== '0';
    const texts = [...document.querySelectorAll('#root *')].filter(({ childElementCount }) => !childElementCount);
    const isThere = texts.some((text) => text.textContent === wanted && text.checkVisibility());
    return !isCovered && isThere && performance.now();
  }, text);
  const time = Number(await shownAt.jsonValue());
  await context.close();
  return time;
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const times = (ratio: number) => `${ratio.toFixed(2)} times`;

addPage('empty', 'e2e/bench/emptyApp.tsx');
addPage('store', 'e2e/bench/store.ts');
const { address, server } = await serve(FOLDER);
const browser = await chromium.launch({ executablePath: findBrowser() });

const launches: { app: number; empty: number }[] = [];
for (let count = 0; count <= LAUNCHES; count += 1) {
  const empty = await launch(browser, `${address}/empty.html`, 'Ready');
  const app = await launch(browser, address, FIRST_BUTTON);
  // The first round warms the server up.
  if (count) launches.push({ app, empty });
}

const page = await browser.newPage();
await page.goto(`${address}/store.html`);
await page.waitForFunction(() => Number(document.title) > 0);
const storeRatio = Number(await page.title());

const firstScreen = new Set<string>();
page.on('request', (request) => firstScreen.add(request.url().split('/').pop() ?? ''));
await page.goto(address);
await page.getByText(FIRST_BUTTON, { exact: true }).first().waitFor();
const scripts = readdirSync(SCRIPTS).map((name) => ({ name, size: statSync(join(SCRIPTS, name)).size }));
const sizeOf = (list: typeof scripts) => list.reduce((sum, { size }) => sum + size, 0);
const needed = scripts.filter(({ name }) => firstScreen.has(name));

const [app, empty] = [median(launches.map((one) => one.app)), median(launches.map((one) => one.empty))];
console.log(`launch to the first usable screen, against an empty app: ${times(app / empty)} (${app.toFixed(0)} ms)`);
console.log(`one action through the full store, against a store without middlewares: ${times(storeRatio)}`);
console.log(
  `script that the first screen needs, of all of it: ${((100 * sizeOf(needed)) / sizeOf(scripts)).toFixed(0)} %`,
);

await browser.close();
server.close();
for (const name of ['empty', 'store']) for (const end of ['js', 'html']) rmSync(join(FOLDER, `${name}.${end}`));
