import { journey } from '../journey';

journey('signs in and stands in the tabs', async ({ page, open }) => {
  await open();
  await page.getByRole('button', { name: 'Log in' }).click();
});
