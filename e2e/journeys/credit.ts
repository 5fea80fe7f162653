/*
 * Checks the credit tab for four things: that figures agree from screen to screen, that a member
 * with a thin file can try again, that a link isn't followed a second time, and that the simulator
 * runs on one press. Each journey starts with `openCreditTab`, which brings a signed-in member to
 * the tab, and most rows are then opened by a pattern for their name.
 */
import { journey, type Page } from '../journey';
import { press, signIn, untilTitled } from '../steps/basics';

/** The tab loads all that it shows for the report that it has and for the refreshed one, and each factor its tips. */
const FOR_BOTH_REPORTS = /Sent twice in a second: (facts|GetCreditScoreProfileData|Get\w+CreditFactorCellData)/;

const openCreditTab = async (page: Page, email: string) => {
  await page.goto('/');
  await signIn(page, email);
  await page.getByRole('tab', { name: 'Credit' }).click();
};
/**
 * The names of rows hold figures as well, so a pattern can find a row and check what it says in
 * one go.
 */
const openRow = (page: Page, name: RegExp) => page.getByRole('button', { name }).click();

journey('a member finds the same figures in factor, account and report', async ({ page, allow }) => {
  allow(FOR_BOTH_REPORTS);
  await openCreditTab(page, 'troubled@quillhaven.test');
  await openRow(page, /^Credit utilization.*46%/);
  await untilTitled(page, '46%');
  // This row has to name the account, its utilization and its balance in that order. The same
  // $3,100 is then looked for in the account and in the full report.
  await openRow(page, /Harbor Credit Line.*62%.*\$3,100/);
  await page.getByText('$3,100.00').waitFor();
  await press(page, 'Back');
  // Waits for the factor to be back, so that `goBack` leaves the factor and not the account.
  await untilTitled(page, '46%');
  await page.goBack();

  await press(page, 'Full credit report');
  await openRow(page, /First Harbor Bank \(7741\).*\$3,100/);
  await openRow(page, /, Payment plan$/);
  await page.getByRole('button', { name: 'Is this an error? Dispute it.' }).waitFor();
});

journey('a member with a thin file tries again from the credit tab', async ({ page }) => {
  await openCreditTab(page, 'thinfile@quillhaven.test');
  await press(page, 'Try again');
  await untilTitled(page, 'Unlock more with your free credit score.');
  await press(page, 'Close');
  // Closing the offer has to leave a button that can be pressed again.
  await page.getByRole('button', { name: 'Try again', disabled: false }).waitFor();
});

journey("a link to the score's history is followed once", async ({ page, send, allow }) => {
  allow(FOR_BOTH_REPORTS);
  await openCreditTab(page, 'sam@quillhaven.test');
  await send('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/credit?currentSegmentKey=credit-score-history' });
  await page.getByRole('tab', { name: 'History', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Today' }).click();
  // Leaves the tab and comes back by another way. If the link were still remembered, History would
  // be selected again instead of Today.
  await page.getByRole('tab', { name: 'Home' }).click();
  await openRow(page, /^Credit score/i);
  await page.getByRole('tab', { name: 'Today', selected: true }).waitFor();
});

journey('a member types an amount into the simulator, and one press runs it', async ({ page, allow }) => {
  allow(FOR_BOTH_REPORTS);
  await openCreditTab(page, 'sam@quillhaven.test');
  await openRow(page, /^Credit simulator/);
  await page.getByRole('textbox', { name: 'Amount' }).first().fill('20000');
  await page.getByRole('button', { name: 'See the change' }).first().click();
  // With `exact`, a longer text that merely contains 748 doesn't count as the new score.
  await page.getByText('748', { exact: true }).waitFor();
});
