/*
 * Two members go from the marketplace tab into its offers. One opens a card, applies and finds the
 * way back. The other has no score yet, activates it from an offer and must then read approval
 * odds.
 */
import { browserJourney, journey } from '../journey';
import { activateScore, STATUS_AFTER_EACH_ANSWER } from '../steps/activation';
import { press, signIn, untilTitled } from '../steps/basics';

browserJourney('a member opens an offer and applies for it', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await page.getByRole('tab', { name: 'Marketplace' }).click();
  await press(page, 'Juniper Travel Card');
  await untilTitled(page, 'A closer look');

  // Listening starts before the press, since a request sent earlier would be missed. The pattern
  // also demands an impression id in the query.
  const application = page.waitForRequest(/site\/apply\/juniper-travel-card\?.*product_impression_id=/);
  await press(page, 'Apply now');
  await application;

  await press(page, 'Back');
  await press(page, 'Close');
  await untilTitled(page, 'Find the right product for your money goals');
});

journey('a member without a score gets it from an offer, and then sees their odds', async ({ page, allow }) => {
  allow(STATUS_AFTER_EACH_ANSWER);
  await page.goto('/');
  await signIn(page, 'thinfile+odds@quillhaven.test');
  await page.getByRole('tab', { name: 'Marketplace' }).click();
  await page.getByRole('button', { name: 'Get your free credit score' }).first().click();
  await activateScore(page, 'Continue');
  // Hidden copies are filtered out before the first is taken, or the wait could hang on one that
  // doesn't show.
  await page.getByText('Your approval odds are').filter({ visible: true }).first().waitFor();
});
