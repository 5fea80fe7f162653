/*
 * Tests the selectors around the credit score: its category, the mortgage band, whether TransUnion
 * gives no score, the breakdown and the history. The states hold only the profiles that a case
 * needs, so the fallbacks for missing data are covered too.
 */
import type { Profiles } from '../types';
import {
  getCreditScoreCategory,
  getCreditScoreHistory,
  getIsTUBlocked,
  getMortgageCreditScoreBandRange,
  getParsedCreditData,
} from '.';
import { identityWith } from './testIdentity';

const identityOf = (profiles: Profiles) => identityWith({ profiles });

// The values sit at the edges: 559 and 560 are both poor but in different bands, and 719 and 720
// differ in both. Without a score there is no category, yet still the lowest band. Scores outside
// the scale, 299 and 851, fall into the first and the last band.
it.each([
  [undefined, null, 300],
  [299, 'poor', 300],
  [349, 'poor', 300],
  [559, 'poor', 300],
  [560, 'poor', 560],
  [630, 'average', 620],
  [719, 'good', 700],
  [720, 'excellent', 720],
  [851, 'excellent', 760],
])('a score of %s is %s, and for a mortgage in the band from %s', (score, category, bandStart) => {
  const identity = identityOf({ tu_credit_report_profile: { vantage_score_3: score } });
  expect(getCreditScoreCategory(identity)).toBe(category);
  expect(getMortgageCreditScoreBandRange(identity).min).toBe(bandStart);
});

// A thin file blocks while the status is pending, even for a reason the types don't know, but no
// longer once it is active. Too little data blocks an active member as well.
it.each<[string, NonNullable<Profiles['tu_authentication_status_profile']>, boolean]>([
  ['active', { status: 'ACTIVE' }, false],
  ['blocked', { status: 'BLOCKED' }, true],
  ['active without enough data', { status: 'ACTIVE', not_enough_data: true }, true],
  ['pending with a thin file', { status: 'PENDING', has_thin_file: true, thin_file_reason: 'OTHER' }, true],
  [
    'pending with a thin file for a new reason',
    { status: 'PENDING', has_thin_file: true, thin_file_reason: 'NEW' as never },
    true,
  ],
  ['active with an old thin file', { status: 'ACTIVE', has_thin_file: true, thin_file_reason: 'OTHER' }, false],
])('knows whether TransUnion gives no score: %s', (_, tu_authentication_status_profile, isBlocked) => {
  expect(getIsTUBlocked(identityOf({ tu_authentication_status_profile }))).toBe(isBlocked);
});

it('breaks the credit report down, and has figures to show without one', () => {
  // A day and a half ago, which has to be rounded up to 2 days. The clock runs on here, but the
  // moments that pass don't change the result.
  const pulledAt = new Date(Date.now() - 36 * 60 * 60 * 1000).toISOString();
  const report = { vantage_score_3: 850, report_pulled_at: pulledAt };
  expect(getParsedCreditData(identityOf({ tu_credit_report_profile: report })).creditScore).toMatchObject({
    value: 850,
    status: 'Excellent',
    percentage: 100,
    lastUpdatedDays: 2,
  });
  const without = getParsedCreditData(identityOf({}));
  expect(without.creditUtilData).toEqual({ accounts: [], total_usage: '$0', credit_util: '0' });
  expect(without.creditScore).toBeUndefined();
});

it('puts the history of the score in order', () => {
  // The index serves as the value, so each entry can be recognized after sorting: March is 0,
  // January 1 and February 2.
  const vantage_score_3_history = ['2024-03-03', '2024-01-01', '2024-02-02'].map((pulled_at, value) => ({
    pulled_at,
    value,
  }));
  const identity = identityWith({ creditHistory: { vantage_score_3_history } });
  expect(getCreditScoreHistory(identity)?.map(({ date, value }) => [date.getMonth(), value])).toEqual([
    [0, 1],
    [1, 2],
    [2, 0],
  ]);
  // Without a history the result is null, not an empty list.
  expect(getCreditScoreHistory(identityOf({}))).toBeNull();
});
