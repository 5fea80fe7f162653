/*
 * One total is followed through the home tab and the net worth tab, before and after a home is
 * added. The home is worth $339,000, so $206,465 must become $545,465 in both places.
 */
import { journey } from '../journey';
import { press, signIn } from '../steps/basics';

journey('a member adds a home, and their net worth grows by its value', async ({ page }) => {
  // The two tabs put the total at different ends of the button's name, hence two helpers.
  const untilHomeShows = (total: string) => page.getByRole('button', { name: `Net worth ${total}` }).waitFor();
  const untilTabShows = (total: string) => page.getByRole('button', { name: `${total} Breakdown` }).waitFor();
  await page.goto('/');
  await signIn(page, 'sam+home@quillhaven.test');
  await untilHomeShows('$206,465');
  await page.getByRole('tab', { name: 'Net worth' }).click();
  await untilTabShows('$206,465');

  await press(page, 'Add');
  await press(page, 'Link a home');
  await page.getByRole('textbox', { name: 'Address', exact: true }).fill('42 Fi');
  await press(page, '42 Finch Lane, Eugene, OR, USA');
  await press(page, 'Continue');
  await page.getByText('$339,000').waitFor();
  await press(page, 'Add to my net worth');

  await untilTabShows('$545,465');
  await page.getByRole('button', { name: /^Redfin estimate 42 Finch Ln .*\$339,000/ }).waitFor();
  // The home tab showed the old total earlier and must catch up without a reload.
  await page.getByRole('tab', { name: 'Home' }).click();
  await untilHomeShows('$545,465');
});
