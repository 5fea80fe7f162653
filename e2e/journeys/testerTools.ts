import { journey } from '../journey';
import { answerQuestions, introduceOneself, STATUS_AFTER_EACH_ANSWER } from '../steps/activation';
import { createAccount, declineOffer, enterCredentials, press, signIn } from '../steps/basics';

journey('a tester chooses the credit score that a new member gets', async ({ page, allow }) => {
  allow(STATUS_AFTER_EACH_ANSWER);
  await createAccount(page, 'shaped@example.com');
  await page.goto('/?stage=staging');
  await press(page, '✅');
  await page.getByRole('switch', { name: 'QA CRUD / TU Admin' }).click();
  await press(page, 'QA CRUD / TU Admin');
  await page.getByRole('button', { name: 'Default' }).nth(1).click();
  await page.getByText('301', { exact: true }).click();
  await press(page, 'Done');
  await press(page, 'Back');
  await press(page, 'Close');

  await press(page, 'Sign in');
  await enterCredentials(page, 'shaped@example.com');
  await press(page, 'Sign in');
  await page.getByRole('textbox', { name: 'Security answer' }).fill('fluffy');
  await press(page, 'Continue');
  await declineOffer(page, 'Turn on Touch ID');
  await press(page, 'Get started');
  await introduceOneself(page);
  await answerQuestions(page, '301');
});

journey('a tester shakes the phone and lets a tile of the home tab fail', async ({ page }) => {
  await page.goto('/?stage=staging');
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await page.evaluate(() => window.shell?.send('showDevMenu'));
  await press(page, 'Error simulation');
  await page.getByRole('switch', { name: 'Cash Flow Top Number' }).click();
  await press(page, 'Back');
  await press(page, 'Close');

  await signIn(page, 'sam@quillhaven.test');
  await page
    .getByRole('button', { name: /^Cash flow/i })
    .getByText('Error - tap to retry')
    .waitFor();
});
