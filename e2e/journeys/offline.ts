/*
 * Two kinds of trouble at launch are played through: no network at all, and a first request that
 * fails. In both the app must say so, and recover without being opened anew by hand.
 */
import { browserJourney, journey } from '../journey';
import { press, signIn, untilInTabs } from '../steps/basics';

journey(
  'without a network the app opens what it knows, and goes on when it is back',
  async ({ page, setOffline, allow, untilStill }) => {
    allow(/The phone is offline/, /ERR_INTERNET_DISCONNECTED/);
    await setOffline(true);
    await page.goto('/');
    await page.getByText('where did the internet go').waitFor();
    await setOffline(false);
    await signIn(page, 'sam@quillhaven.test');
    await untilInTabs(page);
    const figure = /^\$[\d,]+$/;
    // The figure is noted while the network is there, to be found again after the reload without
    // it.
    const netWorth = await page.getByText(figure).first().innerText();

    await untilStill();
    // Nothing shows when the phone has saved it.
    await page.waitForTimeout(2000);
    await setOffline(true);
    await page.reload();
    await untilInTabs(page);
    await page.getByText(netWorth, { exact: true }).first().waitFor();
    await setOffline(false);
    await page.getByText('we’re back').waitFor();
  },
);

browserJourney('a launch that fails is tried again, by the member and by itself', async ({ page, fail, allow }) => {
  // By the app's clock the next try comes 15 seconds later, and asks for everything anew.
  allow(/ERR_BLOCKED/, /App launch failed/, /twice in a second: (AnonymousStartupData|AbTestData)/);
  // The clock has to be in place before the page loads, so that the app's timers run by it.
  await page.clock.install();
  const mend = await fail('init_csrf_session');
  await page.goto('/');
  // The launch has failed once already. This waits for the failure of the member's own try.
  const retry = page.waitForEvent('requestfailed');
  await press(page, 'Refresh');
  await retry;
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // Mended before the time jumps, or the app's own try would fail as well.
  await mend();
  await page.clock.fastForward(15_000);
  await press(page, 'Sign up');
});
