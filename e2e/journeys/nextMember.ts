import type { Page } from 'playwright-core';
import { journey } from '../journey';
import { openSettings, press, signIn, untilInTabs } from '../steps/basics';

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

const untilBasicInfoSays = async (page: Page, ...texts: string[]) => {
  await openSettings(page);
  await press(page, 'Basic info');
  for (const text of texts) await page.locator(`input[value="${text}"]`).waitFor();
  await press(page, 'Close');
};
