/*
 * Checks how names are split into words and put together again in each letter case.
 */
import { camelCase, pascalCase, snakeCase, toTitleCase } from './letterCase';

it('writes names in title case', () => {
  // The inner double space survives, as only the ends are trimmed.
  expect(toTitleCase(' TOTAL  checking ')).toBe('Total  Checking');
  expect(toTitleCase(null)).toBe('');
});

it.each([
  ['CreditScreen', 'credit_screen', 'CreditScreen'],
  ['dismissModalFSM', 'dismiss_modal_fsm', 'DismissModalFsm'],
  ['PYCRCardDetailsScreen', 'pycr_card_details_screen', 'PycrCardDetailsScreen'],
  ['advertiser-disclosure', 'advertiser_disclosure', 'AdvertiserDisclosure'],
  ['HOW_IT_WORKS_PART_1', 'how_it_works_part_1', 'HowItWorksPart1'],
  ['TOP 10 offers', 'top_10_offers', 'Top10Offers'],
])('%s becomes %s and %s', (text, snake, pascal) => {
  // A run of capitals ends before the one that starts a word: "PYCRCard" splits into "PYCR" and
  // "Card".
  expect([snakeCase(text), pascalCase(text)]).toEqual([snake, pascal]);
});

it('writes camel case', () => expect(['CREDIT_CARD', 'loan', ''].map(camelCase)).toEqual(['creditCard', 'loan', '']));
