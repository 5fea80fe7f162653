/*
 * Checks the card ranking from grouping to wording, using small made-up cards whose rates are the
 * same for groceries and shopping.
 */
import type { RewardCategoryOrAll } from './categories';
import {
  generateCardsMapWithValueStatements,
  getCategoryOverrideDataInCardList,
  getGroupedCardsRateKeysDesc,
  groupCardsByRate,
  NO_RATE,
} from './ranking';

/**
 * The position in the input becomes the legacy id, starting at 0. A null rate leaves the card
 * without any rates.
 */
const cardsOf = (rates: Record<string, number | null>) =>
  Object.entries(rates).map(([name, rate], legacyId) => ({
    offer: { name, details: { legacyId } },
    rewardCategoryRates: rate === null ? null : { groceries: rate, shopping: rate },
  }));

it('ranks by the number, cards without a rate last, and equals by name', () => {
  // Rates of 10 and 9 catch a sort by text, which would put '9' first; the 0 catches a check that
  // takes zero for a missing rate.
  const groups = groupCardsByRate(
    cardsOf({ none: null, apple: 9, zero: 0, ten: 10, Banana: 9, half: 1.5 }),
    'GROCERIES',
  );
  expect(getGroupedCardsRateKeysDesc(groups)).toEqual(['10', '9', '1.5', '0', NO_RATE]);
  // Names compare by character code, so the capital B comes before the small a.
  expect(groups[9].map(({ offer }) => offer.name)).toEqual(['Banana', 'apple']);
  expect(groupCardsByRate(undefined, 'GAS')).toEqual({});
});

// Statements are expected in legacy id order, since integer keys are listed ascending: A (id 0)
// comes first although B has the better rate. In 'ALL' no rate is found and no sentence is
// written.
it.each<[Record<string, number>, RewardCategoryOrAll, string | undefined, (string | undefined)[]]>([
  [
    { A: 1, B: 3 },
    'SHOPPING',
    undefined,
    ['Good for all other purchases', 'Your top-earning card for all other purchases'],
  ],
  [{ A: 3, B: 3 }, 'GROCERIES', 'Supermarkets', Array(2).fill('Tied for your top-earning supermarkets card')],
  [{ A: 3, B: 1 }, 'ALL', undefined, [undefined, undefined]],
])('words the ranks of %j in %s', (rates, category, override, statements) => {
  const groups = groupCardsByRate(cardsOf(rates), category);
  const cards = generateCardsMapWithValueStatements(groups, getGroupedCardsRateKeysDesc(groups), category, override);
  expect(Object.values(cards).map((card) => card.cardValueStatement)).toEqual(statements);
});

it('takes the words for a category from the first card that has some', () => {
  // The first two cards, one without overrides and one with null, must both be skipped.
  const cards = [
    {},
    { categoryCopyOverrides: { gas: null } },
    { categoryCopyOverrides: { gas: { categoryName: 'Fuel' } } },
  ];
  expect(getCategoryOverrideDataInCardList(cards, 'GAS')).toEqual({ categoryName: 'Fuel' });
  expect(getCategoryOverrideDataInCardList(cards, 'DINING')).toEqual({});
});
