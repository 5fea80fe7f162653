/*
 * Takes a member from an empty cash flow tab through its set-up: linking a bank, confirming the
 * income, adding a bill. The bank must come first, because the later steps and the filled tab at
 * the end show what was found in it.
 */
import { browserJourney } from '../journey';
import { press, signIn, untilInTabs, untilTitled } from '../steps/basics';
import { LOOK_AT_BANK, linkBank } from '../steps/linking';

browserJourney('a member without accounts sets up cash flow, and finds the tab filled', async ({ page, allow }) => {
  // The income step asks for it as it opens, which is when the new transactions are there.
  allow(/twice in a second: GetFinancialTransactionsProjectionForMonth/);
  allow(LOOK_AT_BANK);
  await page.goto('/');
  await signIn(page, 'thinfile+setup@quillhaven.test');
  await untilInTabs(page);
  await page.getByRole('tab', { name: 'Cash flow' }).click();
  await press(page, 'Get set up');
  await press(page, 'Link account: Checking');
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await press(page, 'Continue');
  await linkBank(page);

  await press(page, "Done, that's everything");
  await untilTitled(page, 'Enter your monthly income');
  await press(page, 'Continue');
  await page.getByRole('button', { name: /^Streamwell/ }).click();
  await press(page, 'Add');
  await press(page, 'Save 1 bill');
  await untilTitled(page, 'All set, Tess!');
  await press(page, 'See my cash flow');
  // Either wording will do, since the journey is about a filled tab and not about how the month
  // turns out.
  await page.getByText(/^(left|overspent) in/).waitFor();
  // A category with its sum shows that the transactions of the linked bank have reached the tab.
  await page.getByRole('button', { name: 'Rent/Mortgage $1,420' }).waitFor();
});
