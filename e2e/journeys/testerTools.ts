/*
 * Testers' tools are used here to bend what the app shows: a chosen credit score, a tile that
 * fails, a changed date. They are reached on the staging stage, through a button on the page or by
 * the event that a shake would send. The first two journeys set the tool before signing in, so
 * that it already holds when the member's data is loaded.
 */
import { browserJourney, journey, type Page } from '../journey';
import { answerQuestions, introduceOneself, STATUS_AFTER_EACH_ANSWER } from '../steps/activation';
import { createAccount, declineOffer, enterCredentials, pick, press, signIn } from '../steps/basics';

const turnOn = async (page: Page, name: string) => {
  await page.getByRole('switch', { name }).click();
  // Waits until the switch has really turned, so that the next step doesn't overtake it.
  await page.getByRole('switch', { name, checked: true }).waitFor();
};

browserJourney('a tester chooses the credit score that a new member gets', async ({ page, allow }) => {
  allow(STATUS_AFTER_EACH_ANSWER);
  await createAccount(page, 'shaped@example.com');
  await page.goto('/?stage=staging');
  await press(page, '✅');
  await turnOn(page, 'QA CRUD / TU Admin');
  await press(page, 'QA CRUD / TU Admin');
  // Counting starts at 0, so this is the second button that reads Default. It reads 301 once the
  // choice is made.
  await page.getByRole('button', { name: 'Default' }).nth(1).click();
  await page.getByText('301', { exact: true }).click();
  await press(page, 'Done');
  await page.getByRole('button', { name: '301' }).waitFor();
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
  // Has to be the score that was picked above.
  await answerQuestions(page, '301');
});

journey('a tester shakes the phone and lets a tile of the home tab fail', async ({ page, send }) => {
  await page.goto('/?stage=staging');
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await send('showDevMenu');
  await press(page, 'Error simulation');
  await turnOn(page, 'Cash Flow Top Number');
  await press(page, 'Back');
  await press(page, 'Close');

  await signIn(page, 'sam@quillhaven.test');
  // The error is looked for inside this one tile, so a failure elsewhere doesn't count.
  await page
    .getByRole('button', { name: /^Cash flow/i })
    .getByText('Error - tap to retry')
    .waitFor();
});

journey('a second tap leaves open what the first one opened', async ({ page, send }) => {
  await page.goto('/?stage=staging');
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await send('showDevMenu');
  await press(page, 'Change effective date');
  // Both taps at once: a busy Node would be late with the second.
  await page.getByText('No date override set').dblclick();
  // Had the second tap closed the picker, there would be nothing left to pick from.
  await pick(page);
});
