/*
 * Both journeys open screens by deep link and then go back, to see that what lay beneath is still
 * there. The first link comes in the launch address, before anybody has signed in. The others are
 * fired as events while a sheet is open.
 */
import { journey } from '../journey';
import { press, signIn, untilInTabs, untilTitled } from '../steps/basics';

journey('a link that comes too early opens after the sign-in', async ({ page }) => {
  // The link has slashes and a colon of its own, so it is encoded to stay one query value.
  await page.goto(`/?link=${encodeURIComponent('quillhaven-app://open/settings')}`);
  await signIn(page, 'sam@quillhaven.test');
  await untilTitled(page, 'Settings');
  await press(page, 'Back');
  await untilInTabs(page);
});

journey(
  'a link that leads nowhere says so over an open sheet, and any other opens over it',
  async ({ page, send, allow }) => {
    allow(/Error following deep link/);
    await page.goto('/');
    await signIn(page, 'sam@quillhaven.test');
    await page.getByRole('tab', { name: 'Net worth' }).click();
    await press(page, 'Add');
    await page.getByRole('button', { name: 'Link a home' }).waitFor();
    await send('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/bill-details' });
    await press(page, 'Okay');
    await send('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/settings' });
    await untilTitled(page, 'Settings');
    await press(page, 'Back');
    // The sheet from before the links must have outlasted them, or this button would be gone.
    await press(page, 'Link a home');
    await page.getByRole('textbox', { name: 'Address', exact: true }).waitFor();
  },
);
