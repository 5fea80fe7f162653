/*
 * One loan goes through its whole life in the net worth tab: entered by hand, corrected and
 * deleted. Each stage waits for its result on the screen before the next begins, because the later
 * ones work on the entry that the first has made.
 */
import { journey } from '../journey';
import { press, signIn } from '../steps/basics';

journey('a member adds a loan by hand, corrects it and deletes it', async ({ page }) => {
  // Where several buttons match, the last one in the document is pressed.
  const pressLike = (name: RegExp) => page.getByRole('button', { name }).last().click();
  await page.goto('/');
  await signIn(page, 'sam+loan@quillhaven.test');
  await page.getByRole('tab', { name: 'Net worth' }).click();
  await page
    .getByRole('button', { name: /^(Add|Link an account)$/ })
    .first()
    .click();
  await pressLike(/manual/i);
  await page.getByText('What would you like to add?').waitFor();
  await pressLike(/account/i);

  await page.getByRole('textbox', { name: 'Name' }).fill('From Dad');
  await pressLike(/^Category/);
  await page.getByRole('radio', { name: 'Loan' }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'Personal loan' }).click();
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Balance' }).fill('-$1200');
  await press(page, 'Add');
  await page.getByText('From Dad is now included').waitFor();
  await press(page, 'Close');

  await pressLike(/From Dad/);
  await press(page, 'Edit');
  await page.getByRole('textbox', { name: 'Balance' }).fill('-$900');
  await press(page, 'Save');
  // The balance typed as -$900 comes back with cents.
  await page.getByText('-$900.00').last().waitFor();

  await press(page, 'Edit');
  await press(page, 'Delete');
  await press(page, 'Yes, delete');
  // The locator is looked up anew on each try, so this waits until no text with the name is left.
  await page.getByText('From Dad').first().waitFor({ state: 'detached' });
});
