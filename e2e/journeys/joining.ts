import { journey } from '../journey';
import { declineOffer, enterCredentials, press, untilInTabs } from '../steps/basics';

journey('a new member registers and comes to the tabs, to stay there', async ({ page, allow }) => {
  // Once for the new account, once for the sign-in to it.
  allow(/twice in a second: profiles/);
  await page.goto('/');
  await press(page, 'Sign up');
  await enterCredentials(page, 'nora@example.com');
  await press(page, 'Create account');
  await page.getByRole('textbox', { name: 'Security answer' }).fill('fluffy');
  await press(page, 'Continue');
  await declineOffer(page, 'Turn on Touch ID');
  await press(page, 'Get started');
  await press(page, 'Skip for now');
  await declineOffer(page, 'Never miss an update');
  await untilInTabs(page);

  await page.reload();
  await untilInTabs(page);
});
