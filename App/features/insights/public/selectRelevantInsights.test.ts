/*
 * Runs one fixed list of three insights through different configurations and compares the slugs
 * that remain, in their order. A second table checks where a warning turns from yellow to red.
 */
import { UserInsightSentimentEnum } from '@/graphql/generated/schema';
import { getTime } from '@/graphql/policies/userInsights';
import { getAccentColorKey } from './accentColors';
import type { InsightRelevanceConfig } from './insightConfiguration';
import { selectRelevantInsights } from './selectRelevantInsights';
import type { UserInsight } from './UserInsight';

const { Cautionary, Positive } = UserInsightSentimentEnum;

/**
 * The slug doubles as id, and the cast lets a case leave out fields it doesn't need.
 */
const insight = (slug: string, fields: Partial<UserInsight> = {}) => ({ id: slug, slug, ...fields }) as UserInsight;

/**
 * By default these score 1, 0 and -2 as accent colour; only the last one meets a maximum of -2.
 */
const INSIGHTS = [
  insight('credit_up', { sentiment: Positive, seenTimes: [getTime() - 3] }),
  insight('bills'),
  insight('credit_late', { sentiment: Cautionary, impact: 0.5, urgency: 0.5 }),
];

// In the pattern case `credit_up` takes the single place for "^credit", so `credit_late` is
// dropped, while `bills` matches no pattern and stays.
it.each<[string, InsightRelevanceConfig | undefined, string]>([
  ['all without a configuration', undefined, 'credit_up bills credit_late'],
  ['by the order of the rules', { relevance: [{ maximums: { accentColor: -2 } }, {}] }, 'credit_late credit_up bills'],
  ['never seen like seen today', { relevance: [{ minimums: { daysSinceLastSeen: 1 } }] }, 'credit_up'],
  ['none by a missing value', { relevance: [{ minimums: { 'personalizedRankingScore.score': 0 } }] }, ''],
  ['so many per pattern', { limits: { fieldPath: 'slug', limits: { '^credit': 1 } } }, 'credit_up bills'],
  [
    'past an unreadable pattern',
    { limits: { fieldPath: 'slug', limits: { '(': 0, bills: 0 } } },
    'credit_up credit_late',
  ],
  ['up to the limit', { limit: 1 }, 'credit_up'],
])('selects %s', (_, config, slugs) => {
  expect(
    selectRelevantInsights(INSIGHTS, config)
      .map(({ slug }) => slug)
      .join(' '),
  ).toBe(slugs);
});

it.each([
  [0.5, undefined, 'red'],
  [0.49, undefined, 'yellow'],
  [1, { URGENCY: 0 }, 'yellow'],
])('colours a warning of impact %d under %j %s', (impact, thresholds, key) => {
  // Urgency is fixed at exactly the default bound, so under the defaults impact alone decides.
  expect(getAccentColorKey({ sentiment: Cautionary, impact, urgency: 0.5 }, thresholds)).toBe(key);
});
