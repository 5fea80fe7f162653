/*
 * Checks the finished sentences of `describeRecommendation`, with the real texts and formatters,
 * for full, partial and overall recommendations.
 */
import { CreditCardOfferRewardType, RewardsCreditCardRecommendationType } from '@/graphql/generated/schema';
import { describeRecommendation } from './describeRecommendation';

const { Cash, Miles } = CreditCardOfferRewardType;
const { Dining, Other } = RewardsCreditCardRecommendationType;

/**
 * Rates of two different units, so that a mix-up of the current and the new one would show.
 */
const dining = {
  categoryType: Dining,
  categorySpendingAmount: 200,
  currentBestRate: 1.5,
  currentBestRateUnit: Cash,
  newBestRate: 4,
  newBestRateUnit: Miles,
  rewardIncrease: 1234,
};

it('counts cash in dollars and miles by the dollar', () => {
  // 1.5 percent of $200 is 200 × 1.5 / 100 = $3.
  expect(describeRecommendation(dining, 'DINING', 'Alpha')).toMatchObject({
    spending: 'An average of $200 on dining a month.',
    currentEarnings: 'About $3 cash with your credit card that earns 1.5% cash back on dining.',
    possibleEarnings: 'About $1,234 more over the next two years with the Alpha that gets 4X back.',
  });
  // Miles aren't divided by 100: 1000 × 1.5 = 1,500.
  const inMiles = { ...dining, currentBestRateUnit: Miles, categorySpendingAmount: 1000 };
  expect(describeRecommendation(inMiles, 'DINING', 'Alpha').currentEarnings).toContain('About 1,500 miles with');
});

it('leaves out what the server does not say', () => {
  // Without a new rate the last sentence ends at the card's name.
  expect(describeRecommendation({ categoryType: Other, rewardIncrease: 50 }, 'OTHER', 'Alpha')).toMatchObject({
    summary: expect.stringMatching(/get more back on all other purchases\.$/),
    currentEarnings: undefined,
    possibleEarnings: 'About $50 more over the next two years with the Alpha.',
  });
  // The same details as above, yet "OVERALL" drops the category and the current earnings.
  expect(describeRecommendation(dining, 'OVERALL', 'Alpha')).toMatchObject({
    spending: 'An average of $200 a month.',
    currentEarnings: undefined,
  });
});
