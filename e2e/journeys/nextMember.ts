import type { Page } from 'playwright-core';
import { journey } from '../journey';
import { openSettings, press, signIn, untilInTabs } from '../steps/basics';
import { untilStill } from '../steps/inspect';

journey('the next member sees nothing of the one before', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await untilBasicInfoSays(page, 'Sam', 'Okafor', 'sam@quillhaven.test');
  await press(page, 'Log out');

  await signIn(page, 'broken@quillhaven.test', { isFirst: false });
  await untilBasicInfoSays(page, 'Bela', 'Quist', 'broken@quillhaven.test');
  await page.reload();
  await untilInTabs(page);
  await untilBasicInfoSays(page, 'Bela', 'Quist', 'broken@quillhaven.test');
  const saved = await page.evaluate(() => JSON.stringify(localStorage));
  if (/sam@|Okafor/.test(saved)) throw new Error(`The phone still knows the first member: ${saved}`);
});

journey('after all five tabs were visited, the next member finds none of the figures', async ({ page, allow }) => {
  // Quick steps from tab to tab ask for the same things.
  allow(/Sent twice in a second/);
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  const netWorth = await page
    .getByText(/^\$[\d,]+$/)
    .first()
    .innerText();
  const first = await readTabs(page);
  await openSettings(page);
  await press(page, 'Log out');

  await signIn(page, 'blocked@quillhaven.test', { isFirst: false });
  const next = await readTabs(page);
  for (const trace of [netWorth, 'Rainy Day Savings', 'Welcome, Sam']) {
    if (!first.includes(trace)) throw new Error(`The first member never saw "${trace}"`);
    if (next.includes(trace)) throw new Error(`The next member reads "${trace}"`);
  }
});

const readTabs = async (page: Page) => {
  let texts = '';
  for (const name of ['Home', 'Credit', 'Cash flow', 'Net worth', 'Marketplace']) {
    await page.getByRole('tab', { name }).click();
    await untilStill(page);
    texts += await page.locator('body').innerText();
  }
  return texts;
};

const untilBasicInfoSays = async (page: Page, ...texts: string[]) => {
  await openSettings(page);
  await press(page, 'Basic info');
  for (const text of texts) await page.locator(`input[value="${text}"]`).waitFor();
  await press(page, 'Close');
};
