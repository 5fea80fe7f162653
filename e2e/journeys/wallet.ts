/*
 * One member's cards are sorted out from start to end: an unclear one is identified, one is added
 * and one removed. The journey leans on the count and the names of the cards, so it depends on
 * what this member owns at the start. The steps build on each other and can't be reordered.
 */
import { journey, type Page } from '../journey';
import { press, signIn, untilTitled } from '../steps/basics';

/** In a stack only the upper edge of a card lies open. */
const pressCard = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click({ position: { x: 40, y: 20 } });

journey('a member says which cards they have, adds one and removes another', async ({ page, untilStill }) => {
  await page.goto('/');
  await signIn(page, 'sam+wallet@quillhaven.test');
  await page.getByRole('button', { name: /^Juniper Travel Card \(/ }).click();
  await page.getByRole('radio', { name: 'Juniper Travel Card' }).click();
  await press(page, 'Save');
  await untilTitled(page, 'Nice! Your cards have all been identified.');
  await page.getByRole('button', { name: 'Close' }).last().click();

  await page.getByRole('tab', { name: 'Marketplace' }).click();
  await press(page, 'Credit cards');
  await page.getByRole('button', { name: /^My cards/ }).click();
  await press(page, 'Expand');
  await press(page, 'Collapse');

  await press(page, 'add a card');
  const field = page.getByRole('textbox', { name: 'Search' });
  await field.fill('beacon');
  await field.press('Enter');
  // Popular cards stand there before.
  await page.getByText(/^search results$/i).waitFor();
  await page.getByRole('checkbox', { name: 'Beacon Everyday' }).click();
  // The four are Harbor Cash Back, which goes next, and the three that are checked at the end.
  await page.getByText('4 cards').waitFor();
  await press(page, 'Done');

  // A plain click aims at the middle, which another card may cover.
  await pressCard(page, 'Harbor Cash Back');
  await untilTitled(page, 'Why use this card');
  await press(page, 'Remove this card');
  await press(page, 'Yes, remove it');
  await page.getByText('Your Harbor Cash Back was removed').waitFor();
  for (const kept of ['Tidewater Air Companion', 'Juniper Travel Card', 'Beacon Everyday']) {
    await page.getByRole('button', { name: kept, exact: true }).waitFor();
  }
  // The app asks the server again what is left.
  await untilStill();
  // Checked only after the server has answered, since an old answer could bring the card back.
  await page.getByRole('button', { name: 'Harbor Cash Back', exact: true }).waitFor({ state: 'detached' });
});
