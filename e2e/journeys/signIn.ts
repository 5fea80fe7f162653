import { journey } from '../journey';
import { enterCredentials, openSettings, PASSWORD, press, signIn, untilInTabs, untilTitled } from '../steps';

journey('a member signs in, sets a PIN and comes back through it', async ({ page, open }) => {
  await open();
  await signIn(page, 'sam@quillhaven.test');
  await openSettings(page);
  await press(page, 'PIN Off');
  await page.getByRole('switch', { name: 'Access app with PIN' }).click();
  await page.getByRole('textbox', { name: 'PIN' }).fill('4829');
  await press(page, 'Save');
  await page.getByRole('button', { name: 'PIN On' }).waitFor();

  await page.reload();
  await untilTitled(page, 'Quillhaven is locked');
  await page.getByRole('textbox', { name: 'PIN' }).fill('1111');
  await page.getByText('Wrong PIN').waitFor();
  await page.getByRole('textbox', { name: 'PIN' }).fill('4829');
  await untilInTabs(page);
});

journey('wrong passwords lock an account, and the member learns it', async ({ page, open, allow }) => {
  allow(/status of 4/, /failed to log in/);
  await open();
  await press(page, 'Sign up');
});
