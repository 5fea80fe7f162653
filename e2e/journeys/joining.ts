/*
 * Takes a new member from the sign-up through the security question and the score to the tabs,
 * turning down each offer on the way.
 */
import { journey } from '../journey';
import { activateScore, STATUS_AFTER_EACH_ANSWER } from '../steps/activation';
import { declineOffer, enterCredentials, press, untilInTabs } from '../steps/basics';

journey('a new member registers, gets their score and comes to the tabs, to stay there', async ({ page, allow }) => {
  // Once for the new account, once for the sign-in to it.
  allow(/twice in a second: profiles/);
  allow(STATUS_AFTER_EACH_ANSWER);
  await page.goto('/');
  await press(page, 'Sign up');
  await enterCredentials(page, 'nora@example.com');
  await press(page, 'Create account');
  await page.getByRole('textbox', { name: 'Security answer' }).fill('fluffy');
  await press(page, 'Continue');
  await declineOffer(page, 'Turn on Touch ID');
  await press(page, 'Get started');
  await activateScore(page);
  await press(page, 'Skip for now');
  await declineOffer(page, 'Never miss an update');
  await press(page, "I'll do this later");
  await untilInTabs(page);

  // A fresh start must lead straight to the tabs, which shows that both the sign-in and the
  // finished onboarding are kept.
  await page.reload();
  await untilInTabs(page);
});
