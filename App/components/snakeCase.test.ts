/*
 * Pins where words are split: at capitals, digits, spaces, hyphens and underscores, with a run of
 * capitals kept as one word.
 */
import { snakeCase } from './snakeCase';

it.each([
  ['CreditScreen', 'credit_screen'],
  ['dismissModalFSM', 'dismiss_modal_fsm'],
  ['PYCRCardDetailsScreen', 'pycr_card_details_screen'],
  ['advertiser-disclosure', 'advertiser_disclosure'],
  ['recommended_credit_score_range', 'recommended_credit_score_range'],
  ['TOP 10 offers', 'top_10_offers'],
])('%s becomes %s', (text, result) => {
  expect(snakeCase(text)).toBe(result);
});
