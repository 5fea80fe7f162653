/*
 * Takes two bills through their whole life: one is picked from the suggestions, one is made by
 * hand, and both are saved together. The second is then marked as paid, gets another amount and is
 * removed, while the first has to stay. `turnTo` hides the one place where an iPhone and an
 * Android phone differ.
 */
import { journey, type Page } from '../journey';
import { pick, press, signIn, untilInTabs, untilTitled } from '../steps/basics';

/** On the wheel that a field opens. An Android phone has a list instead. */
const turnTo = async (page: Page, field: RegExp, item: string) => {
  await page.getByRole('button', { name: field }).click();
  // A tap on the radio is the whole choice here, so `pick` is left to the wheel.
  if (page.system === 'android') return page.getByRole('radio', { name: item, exact: true }).click();
  await page.getByRole('slider').getByText(item, { exact: true }).click();
  await pick(page);
};

journey(
  'a member adds a suggested bill and one of their own, and pays, edits and removes it',
  async ({ page, allow }) => {
    // Every screen asks for its bills anew, every change of one for what depends on it. Here all that takes no time.
    allow(/twice in a second: (facts|GetMemberHomeData|GetUserInsightsByEligibleModules)/);
    await page.goto('/');
    await signIn(page, 'sam+bills@quillhaven.test');
    await untilInTabs(page);
    await page.getByRole('tab', { name: 'Cash flow' }).click();
    await page.getByRole('button', { name: /^Upcoming bills -?\$/ }).click();
    await untilTitled(page, 'Bills');
    await press(page, 'Add');

    await page.getByRole('button', { name: /^Iron Oak Gym/ }).click();
    await press(page, 'Add');
    await press(page, 'Create a different bill');
    await page.getByRole('textbox', { name: 'Bill name' }).fill("Nora's piano lessons");
    await page.getByRole('textbox', { name: 'Amount' }).fill('60');
    await turnTo(page, /^Frequency/, 'Monthly');
    await page.getByRole('button', { name: /^Next due date/ }).click();
    await pick(page);
    await page.getByRole('button', { name: /^Category/ }).click();
    await press(page, 'Entertainment');
    await page.getByRole('radio', { name: 'None' }).click();
    await press(page, 'Save');
    await press(page, 'Add');
    // The number in the button counts the suggested bill and the handmade one.
    await press(page, 'Save 2 bills');
    // The piano lessons bring $60 of the $99 a month, which leaves $39 for the gym.
    await page.getByText(/You just added 2 bills, averaging a total of \$99\/month/).waitFor();
    await press(page, 'Done');

    await page.getByRole('tab', { name: 'All bills' }).click();
    await page.getByRole('button', { name: /^Nora's piano lessons/ }).click();
    await press(page, 'Unpaid');
    // Without `exact` this would also find "Unpaid", because Playwright looks for a part of the
    // name and ignores case. The wait would then end before anything had changed.
    await page.getByRole('button', { name: 'Paid', exact: true }).waitFor();
    await press(page, 'Edit');
    await page.getByRole('textbox', { name: 'Amount' }).fill('75.50');
    await press(page, 'Save');
    await page.getByText('$75.50').last().waitFor();

    await press(page, 'Edit');
    await press(page, 'Remove bill');
    // The screen has a button of the same name, so the search is narrowed to the dialog.
    await page.getByRole('alertdialog').getByRole('button', { name: 'Remove bill' }).click();
    // The bill that stays is awaited first, as proof that the list is drawn. On a screen without
    // the list, the wait for the hidden bill below would succeed at once.
    await page.getByRole('button', { name: /^Iron Oak Gym/ }).waitFor();
    await page.getByRole('button', { name: /^Nora's piano lessons/ }).waitFor({ state: 'hidden' });
  },
);
