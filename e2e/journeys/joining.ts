import { journey } from '../journey';
import { enterCredentials, press, untilInTabs, untilTitled } from '../steps';

journey('a new member registers and comes to the tabs, to stay there', async ({ page, open }) => {
  await open();
  await press(page, 'Sign up');
  await enterCredentials(page, 'nora@example.com');
  await press(page, 'Create account');

  await page.getByRole('textbox', { name: 'Security answer' }).fill('fluffy');
  await press(page, 'Continue');
  await untilTitled(page, 'Turn on Touch ID');
  await press(page, 'Maybe later');
  await press(page, 'Get started');
  await press(page, 'Skip for now');
  await untilTitled(page, 'Never miss an update');
  await press(page, 'Maybe later');
  await untilInTabs(page);

  await page.reload();
  await untilInTabs(page);
});
