import { readFileSync } from 'node:fs';
import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe: { run(options: object): Promise<AxeResults> };
  }
}

const AXE = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
/** Browsers let the keyboard into a scrolling region by themselves. */
const AXE_OPTIONS = { resultTypes: ['violations'], rules: { 'scrollable-region-focusable': { enabled: false } } };
const QUIET = 250;
const PATIENCE = 15_000;

/** What no member should read: values that are none, and the keys of texts. */
const GIBBERISH = /.{0,30}\b(?:NaN|undefined|null|Invalid Date|Infinity|[a-z]+(?:[A-Z][a-z]+){3,})\b.{0,30}/g;

/** Waits until two looks at the page show the same; false when it never rests. */
export const untilStill = async (page: Page) => {
  await page.waitForLoadState('networkidle');
  const deadline = Date.now() + PATIENCE;
  for (let before = '', now = await page.content(); now !== before; now = await page.content()) {
    if (Date.now() > deadline) return false;
    before = now;
    await page.waitForTimeout(QUIET);
  }
  return true;
};

/** Everything that is wrong with a page that is still. */
export const findFlaws = async (page: Page): Promise<string[]> => {
  const text = await page.locator('body').innerText();
  const gibberish = (text.match(GIBBERISH) ?? []).map((found) => `reads "${found.trim()}"`);
  const canLeave = await page
    .getByRole('button', { name: /^(Back|Close|Cancel|Menu)$/ })
    .or(page.getByRole('tab', { name: 'Home' }))
    .filter({ visible: true })
    .count();

  await page.evaluate(AXE);
  const { violations } = await page.evaluate((options) => window.axe.run(options), AXE_OPTIONS);
  const barriers = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`);

  return [...gibberish, ...barriers, ...(canLeave ? [] : ['has no way out'])];
};
