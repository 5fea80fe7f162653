import { journey } from '../journey';
import { press, signIn, untilInTabs, untilTitled } from '../steps/basics';

journey('a link that comes too early opens after the sign-in', async ({ page }) => {
  await page.goto(`/?link=${encodeURIComponent('quillhaven-app://open/settings')}`);
  await signIn(page, 'sam@quillhaven.test');
  await untilTitled(page, 'Settings');
  await press(page, 'Back');
  await untilInTabs(page);
});
