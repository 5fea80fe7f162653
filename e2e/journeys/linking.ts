/*
 * Covers three ways to a linked bank: through Plaid while joining, through Yodlee when Plaid can't
 * serve the bank, and by repairing a broken link. Plaid's pages lie in frames, so its journeys
 * need a browser, while the repair runs on a phone too. The last two end in the list of accounts,
 * where the bank itself has to say that it is linked.
 */
import { browserJourney, journey, type Page } from '../journey';
import { activateScore } from '../steps/activation';
import { declineOffer, enterCredentials, press, signIn, untilInTabs, untilTitled } from '../steps/basics';
import { LOOK_AT_BANK, linkBank, logInToBank, verifyPhoneAndAgree } from '../steps/linking';

const openManageAccounts = async (page: Page) => {
  await press(page, 'Menu');
  await press(page, 'Manage accounts');
};

const bankRow = (page: Page, name: string) => page.getByRole('button', { name });

browserJourney('a new member links two banks through Plaid during the onboarding', async ({ page, allow }) => {
  // Both are read before and after what the member does, which here takes no time.
  allow(/twice in a second: (TuActivationFsmQuery|GetTermsOfService)/);
  allow(LOOK_AT_BANK);
  await page.goto('/');
  await press(page, 'Sign in');
  await enterCredentials(page, 'halfway+plaid@quillhaven.test');
  await press(page, 'Sign in');
  await declineOffer(page, 'Turn on Touch ID');
  await press(page, 'Get started');
  await activateScore(page);
  await press(page, 'Link accounts');
  await verifyPhoneAndAgree(page);
  await linkBank(page, 'Copperfield Bank');

  await untilTitled(page, 'Link the rest of your accounts');
  await press(page, 'Link another account');
  // Counted from 0, this is the second frame. The first one is still in the page, so `linkBank`
  // has to wait until the new one is there.
  await page.locator('iframe').nth(1).waitFor();
  await linkBank(page, 'Summit & Vale');
  // The button lies inside the newest frame, and a search from the page itself wouldn't reach into
  // it.
  await page.locator('iframe').last().contentFrame().getByRole('button', { name: 'Allow' }).click();
  await press(page, "I'm done linking");
  await declineOffer(page, 'Never miss an update');
  // Home knows of more accounts, from the credit report.
  await press(page, "I'll do this later");
  await untilInTabs(page);
});

browserJourney(
  'a bank that Plaid cannot serve is linked through Yodlee, after a wrong password and two questions',
  async ({ page, allow }) => {
    allow(LOOK_AT_BANK);
    await page.goto('/');
    await signIn(page, 'sam+yodlee@quillhaven.test');
    await openManageAccounts(page);
    await press(page, 'Link another account');
    await linkBank(page, 'Orchard Street Bank');
    // Up to here the bank was tried through Plaid. This press leads to the other login, which
    // `logInToBank` fills in.
    await press(page, 'Try linking again');

    await logInToBank(page, 'wrong');
    await page.getByText("Looks like you've entered the wrong info").waitFor();
    // After this login the bank asks two questions, one after the other, and the loop below
    // answers them in that order.
    await logInToBank(page, 'twice');
    for (const name of ['Code from your text message', 'In which town were you born?']) {
      // The same answer goes to both, even to the question about the town.
      await page.getByRole('textbox', { name }).fill('123456');
      await press(page, 'Verify account');
    }
    await press(page, 'OK, got it');
    await bankRow(page, 'Orchard Street Bank').click();
    await page.getByText('All good. Your account is linked.').waitFor();
  },
);

journey('a broken bank is repaired from its toast', async ({ page, allow }) => {
  allow(LOOK_AT_BANK);
  await page.goto('/');
  await signIn(page, 'broken+toast@quillhaven.test');
  await press(page, 'See details');
  await press(page, 'Relink account');
  await logInToBank(page, 'bela');
  // The apostrophe is the curly one that the title has. A straight one would be a different text.
  await untilTitled(page, 'Great, we’ve linked your Meridian West Bank account');
  await press(page, 'OK, got it');
  // The success screen isn't taken as enough: the list of accounts must show the repaired bank as
  // well.
  await openManageAccounts(page);
  await bankRow(page, 'Meridian West Bank').click();
  await page.getByText('All good. Your account is linked.').waitFor();
});
