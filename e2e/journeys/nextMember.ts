/*
 * Two members use the same page one after the other, and the second must find nothing of the
 * first. One journey looks into the basic info and the local storage, the other into the texts of
 * five tabs. Both make sure that the first member's traces were there to begin with, since their
 * absence later would otherwise prove nothing.
 */
import type { Page as BrowserPage } from 'playwright-core';
import { browserJourney, journey } from '../journey';
import { openSettings, press, signIn, untilInTabs } from '../steps/basics';

browserJourney('the next member sees nothing of the one before', async ({ page }) => {
  const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await untilBasicInfoSays(page, 'Sam', 'Okafor', 'sam@quillhaven.test');
  // Who comes back needn't type it.
  if (!(await readStorage()).includes('sam@')) throw new Error('The phone never knew the first member');
  await press(page, 'Log out');

  await signIn(page, 'broken@quillhaven.test', { isFirst: false });
  await untilBasicInfoSays(page, 'Bela', 'Quist', 'broken@quillhaven.test');
  // After a reload the app starts from what is stored, so a leftover of the first member would
  // come up here.
  await page.reload();
  await untilInTabs(page);
  await untilBasicInfoSays(page, 'Bela', 'Quist', 'broken@quillhaven.test');
  const saved = await readStorage();
  if (/sam@|Okafor/.test(saved)) throw new Error(`The phone still knows the first member: ${saved}`);
});

journey(
  'after all five tabs were visited, the next member finds none of the figures',
  async ({ page, allow, untilStill, read }) => {
    // Quick steps from tab to tab ask for the same things.
    allow(/Sent twice in a second/);
    const readTabs = async () => {
      let texts = '';
      for (const name of ['Home', 'Credit', 'Cash flow', 'Net worth', 'Marketplace']) {
        await page.getByRole('tab', { name }).click();
        // Figures that arrive late would be missing from the text, and a trace could slip past the
        // check.
        await untilStill();
        texts += await read();
      }
      return texts;
    };

    await page.goto('/');
    await signIn(page, 'sam@quillhaven.test');
    // Takes the first text that is nothing but whole dollars, such as $1,234. One with cents
    // doesn't match.
    const netWorth = await page
      .getByText(/^\$[\d,]+$/)
      .first()
      .innerText();
    const first = await readTabs();
    await openSettings(page);
    await press(page, 'Log out');

    await signIn(page, 'blocked@quillhaven.test', { isFirst: false });
    const next = await readTabs();
    if (!next.includes('Welcome, Bo')) throw new Error('The next member sees no tabs of their own');
    for (const trace of [netWorth, 'Rainy Day Savings', 'Welcome, Sam']) {
      if (!first.includes(trace)) throw new Error(`The first member never saw "${trace}"`);
      if (next.includes(trace)) throw new Error(`The next member reads "${trace}"`);
    }
  },
);

/**
 * Opens the settings itself and closes the form again, after which the caller can go on to log
 * out. The locator goes by the value attribute of the fields.
 */
const untilBasicInfoSays = async (page: BrowserPage, ...texts: string[]) => {
  await openSettings(page);
  await press(page, 'Basic info');
  for (const text of texts) await page.locator(`input[value="${text}"]`).waitFor();
  await press(page, 'Close');
};
