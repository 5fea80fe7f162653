import dayjs from 'dayjs';
import { type CreditCard, creditCards, findCard, rateOf } from '../catalog/creditCards';
import { DAY, topCategories } from './cashFlow';
import type { Member } from './member';

/** What cards reward: [kind, the categories of transactions in it, what a card earns there]. */
const KINDS: readonly [kind: string, categories: string[], earns: (card: CreditCard) => number][] = [
  ['DINING', ['RESTAURANTS'], (card) => rateOf(card, 'dining')],
  ['ENTERTAINMENT', ['ENTERTAINMENT'], (card) => rateOf(card, 'entertainment')],
  ['GAS', ['TRANSPORT'], (card) => rateOf(card, 'gas')],
  ['GROCERIES', ['GROCERIES'], (card) => rateOf(card, 'groceries')],
  ['TRAVEL', ['TRAVEL'], (card) => rateOf(card, 'travel')],
  ['OTHER', ['SHOPPING', 'HEALTH', 'UTILITIES', 'OTHER'], (card) => card.baseRate],
];

const MONTHS = 3;

/** Dollars a month by category, over the last full months. */
const monthlySpending = (member: Member): Map<string, number> => {
  const start = dayjs().subtract(MONTHS, 'month').startOf('month').format(DAY);
  const end = dayjs().subtract(1, 'month').endOf('month').format(DAY);
  return new Map(topCategories(member, start, end).map(({ category, amount }) => [category, amount / MONTHS]));
};

/** For each kind of spending, and for all of it, the card that earns most besides the member's own ones. */
export const recommendCards = (member: Member) => {
  const spending = monthlySpending(member);
  const own = member.wallet.flatMap(({ legacyId }) => findCard(legacyId) ?? []);
  const others = creditCards.filter((card) => card.audience === 'ANYBODY' && !own.includes(card));

  const byKind = KINDS.flatMap(([kind, categories, earns]) => {
    const best = (cards: CreditCard[]) => [...cards].sort((a, b) => earns(b) - earns(a))[0];
    const card = best(others);
    const current = best(own);
    if (!card) return [];
    const currentBestRate = current ? earns(current) : 0;
    const categorySpendingAmount = Math.round(
      categories.reduce((sum, category) => sum + (spending.get(category) ?? 0), 0),
    );
    const details = {
      categorySpendingAmount,
      categoryType: kind,
      currentBestRate,
      currentBestRateUnit: current?.rewardType ?? null,
      newBestRate: earns(card),
      newBestRateUnit: card.rewardType,
      // Over two years, with a point as worth a cent.
      rewardIncrease: Math.max(0, Math.round((categorySpendingAmount * 24 * (earns(card) - currentBestRate)) / 100)),
    };
    return { kind, card, details };
  });

  const [best] = [...byKind].sort((a, b) => b.details.rewardIncrease - a.details.rewardIncrease);
  if (!best) return [];
  const total = byKind.reduce((sum, { details }) => sum + details.categorySpendingAmount, 0);
  return [
    ...byKind,
    { ...best, kind: 'COMPLEMENTARY' },
    { ...best, kind: 'OVERALL', details: { ...best.details, categoryType: 'OVERALL', categorySpendingAmount: total } },
  ];
};
