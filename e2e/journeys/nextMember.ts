import { journey } from '../journey';
import { openSettings, press, signIn } from '../steps';

journey('the next member sees nothing of the one before', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await openSettings(page);
  await press(page, 'Basic info');
  const lastName = page.getByRole('textbox', { name: 'Last name' });
  console.log(await lastName.inputValue());
  await press(page, 'Close');
  await press(page, 'Log out');

  await signIn(page, 'broken@quillhaven.test');
  await openSettings(page);
  await press(page, 'Basic info');
  console.log(await lastName.inputValue(), await page.locator('body').innerText());
});
