/*
 * Checks how rankCards splits cards into the best and the others, and how it words them. The table
 * compares names in order, so both grouping and sorting count. In its last row the best card lacks
 * details, and Bravo still does not move up to the top.
 */
import type { UserCard } from '../rewards/UserCard';
import { rankCards } from './rankCards';

/**
 * The legacy id is the length of the name, and rankCards looks cards up by it. Names within one
 * case therefore need different lengths: Al 2, Bravo 5, Delta-1 7.
 */
const card = (name: string, gas: number | null, extras: Partial<UserCard> = {}): UserCard => ({
  offer: { id: name, name, details: { legacyId: name.length, programName: 'Points', perks: [] } },
  rewardCategoryRates: { gas },
  ...extras,
});

const names = (cards: readonly UserCard[]) => cards.map(({ offer }) => offer.name);

it.each<[string, UserCard[], string[], string[]]>([
  ['ties', [card('Bravo', 5), card('Al', 5), card('Delta-1', 1)], ['Al', 'Bravo'], ['Delta-1']],
  ['cards without a rate', [card('Al', null), card('Bravo', 10), card('Delta-1', 9)], ['Bravo'], ['Delta-1']],
  ['cards that earn nothing', [card('Al', 0), card('Bravo', 0)], [], []],
  [
    'a best card of which we know too little',
    [card('Al', 5, { offer: { id: 'Al', name: 'Al' } }), card('Bravo', 2)],
    [],
    ['Bravo'],
  ],
])('ranks %s', (_, cards, top, others) => {
  const ranked = rankCards(cards, 'GAS');
  expect([names(ranked.topCards), names(ranked.otherCards)]).toEqual([top, others]);
});

it("takes over a card's own word for the category", () => {
  const overrides = { categoryCopyOverrides: { gas: { categoryName: 'Fuel' } } };
  const { categoryName, topCards } = rankCards([card('Al', 5), card('Bravo', 1, overrides)], 'GAS');
  expect(categoryName).toBe('Fuel');
  expect(topCards[0].cardValueStatement).toBe('Your top-earning card for fuel');
});
