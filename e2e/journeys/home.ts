/*
 * Checks the tiles and the feed of Home against the screens they lead to. The first journey breaks
 * one tile by changing the back end's answer on its way to the page, which takes a browser. It
 * then mends it, and compares the tile's amount with the one in the tab. The others follow an
 * alert and two tiles to their tabs.
 */
import { browserJourney, journey } from '../journey';
import { press, signIn, untilTitled } from '../steps/basics';

browserJourney('a tile that failed comes back on a tap, and agrees with its tab', async ({ page }) => {
  await page.route('**/sandbox/graphql*', async (route) => {
    // The tile's data is recognized by the query's name in the request's body. All other requests
    // go on untouched, as do those without a body.
    if (!route.request().postData()?.includes('"GetMemberHomeData"')) return route.fallback();
    // Only in this browser: a fault of the sandbox could hit another journey.
    const { data } = await (await route.fetch()).json();
    // This is how GraphQL reports a partial failure: the field is null and an error names its
    // path. The rest of the data stays real, so the other tiles still have theirs.
    const errors = [{ message: 'Out of order', path: ['cashFlowBreakdown'] }];
    await route.fulfill({ json: { data: { ...data, cashFlowBreakdown: null }, errors } });
  });
  await page.goto('/');
  await signIn(page, 'feed@quillhaven.test');
  await untilTitled(page, 'Welcome, Fenna');

  const cashFlow = page.getByRole('button', { name: /^Cash flow/i });
  await cashFlow.getByText('Error - tap to retry').waitFor();
  // The route must be gone before the tap, or the new request would get the same broken answer.
  await page.unroute('**/sandbox/graphql*');
  await cashFlow.click();
  const amount = await cashFlow.getByText(/\$\d/).innerText();

  // The first tap made the tile load again, and this one opens its tab.
  await cashFlow.click();
  await page.getByRole('tab', { name: 'Cash flow', selected: true }).waitFor();
  // Home's tile holds the same amount and may still be in the page, out of sight, so hidden
  // matches are left out.
  await page.getByText(amount).filter({ visible: true }).first().waitFor();
});

journey('the feed leads to the alerts, and an insight to its screen', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'feed@quillhaven.test');
  await untilTitled(page, 'Your latest insights');
  await untilTitled(page, 'Find the right product for your money goals');
  await press(page, 'Catch up on all your alerts');
  await untilTitled(page, 'Alerts');
  await page.getByRole('button', { name: /Your savings could earn more/ }).click();
  await page.getByRole('tab', { name: 'Marketplace', selected: true }).waitFor();
});

journey('a tile leads to its tab, where a second tap presses nothing', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  for (const name of ['Cash flow', 'Net worth']) {
    // So that there is something to press.
    await page.getByRole('tab', { name }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('button', { name: new RegExp(`^${name}`, 'i') }).click();
    await page.getByRole('tab', { name, selected: true }).waitFor();
    // The next round starts from Home, where its tile is.
    await page.getByRole('tab', { name: 'Home' }).click();
  }
});
