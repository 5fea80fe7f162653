/*
 * Follows a member from the articles by topic to a search that fails, its repeat, a suggested
 * search term and one opened article. It needs a browser because `fail` breaks a single request
 * there.
 */
import { browserJourney } from '../journey';
import { press, signIn, untilTitled } from '../steps/basics';

browserJourney('a member browses the articles, searches them and reads one', async ({ page, fail, allow }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await press(page, 'Menu');
  await press(page, 'Browse articles');
  await page.getByRole('tab', { name: 'Insurance' }).click();
  await page.getByRole('button', { name: 'How much car insurance do you need?' }).waitFor();

  const field = page.getByRole('textbox', { name: 'Show me articles about...' });
  // Allowed before the connection breaks, since the search below is what brings the message.
  allow(/net::ERR_BLOCKED/);
  const mend = await fail('content');
  await field.fill('roof');
  await field.press('Enter');
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // Mended before the press on Refresh, or the second try would fail like the first.
  await mend();
  await press(page, 'Refresh');
  await page.getByRole('button', { name: 'What a new roof does to the value of your home' }).waitFor();

  await field.fill('mil');
  await press(page, 'miles');
  await page.getByRole('button', { name: 'How to choose between cash back and miles' }).click();
  await untilTitled(page, 'How to choose between cash');
  await press(page, 'Close');
  // An emptied field brings up the earlier searches, and Cancel leads from them back to the
  // results.
  await field.fill('');
  await page.getByText('Recent Searches').waitFor();
  await press(page, 'Cancel');
  await page.getByText('Results').waitFor();
});
