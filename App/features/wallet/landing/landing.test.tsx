/*
 * Runs the wallet's landing screens inside the whole app and checks what a member sees and which
 * requests go out. Each test opens a screen through the shared app, presses by visible text or
 * role, and waits for the result. Failures are injected as faults that match a request by name.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addFault, clearFaults } from 'sandbox/faults';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { TopCardsByCategory, RecommendedCardCategory, RewardsRelatedContent } = ScreenConfigs.Rewards;

// Faults outlive the test that adds them, so they are lifted here even if that test stops halfway.
afterEach(clearFaults);

it('names the card for each category, and shows it', async () => {
  await app.open(TopCardsByCategory);
  await app.see('Harbor Cash Back');
  await app.press('TRAVEL');
  await app.see('4x');
  await app.see(/See the best travel cards of/);
  await app.press('Also good for travel');
  await app.press('Tidewater Air Companion');
  await app.see('Your top-earning card for travel');
});

it('keeps the cards that it has when they cannot be fetched again', async () => {
  // Nine faults outlast the four requests awaited below, so no attempt gets through.
  addFault({ match: 'GetUserCards', disconnect: true, times: 9 });
  await app.open(TopCardsByCategory);
  await app.see('Harbor Cash Back');
  // The last attempt, after which the request counts as failed.
  await waitFor(() => expect(app.sent('GetUserCards')).toHaveLength(4));
  await app.press('GAS');
  await app.see('Also good for gas');
});

it('offers to load the articles again when they fail', async () => {
  // Some of the nine faults may be left when the message appears, so they are cleared before
  // Refresh is pressed. Otherwise the new load could fail too.
  addFault({ match: 'GetRewardsContent', status: 400, times: 9 });
  await app.open(RewardsRelatedContent);
  await app.see(/^Ruh roh/);
  clearFaults();
  await app.press('Refresh');
  await app.see('How to choose between cash back and miles');
});

it('invites a member without cards to name them', async () => {
  await app.open(TopCardsByCategory, 'thinfile+landing@quillhaven.test');
  await app.see('Pretend this card is yours');
  await app.press('Pretend this card is yours, too');
  await app.see('Select your cards');
});

it('recommends a card for the category that the member chooses', async () => {
  await app.open(RecommendedCardCategory);
  expect(await screen.findByRole('button', { name: 'Done' })).toBeDisabled();
  // Gas is pressed first to show that a later choice replaces it: the single request below carries
  // TRAVEL.
  for (const name of ['Gas', 'Travel']) fireEvent.press(screen.getByRole('radio', { name }));
  await app.press('Done');
  await app.see(/get more back on travel/);
  expect(app.sent('recommendedRewardsCreditCards')).toMatchObject([
    { variables: { input: { recommendationType: 'TRAVEL' } } },
  ]);
  await app.press('Choose another category');
  expect(await screen.findAllByRole('radio', { name: 'Groceries' })).not.toHaveLength(0);
});
