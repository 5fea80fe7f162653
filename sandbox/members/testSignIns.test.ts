/*
 * Checks how the facts of the test sign-ins show up in the feed cards and insights derived from
 * them.
 */
import { findMember } from './directory';
import { feedCardsOf } from './feedCards';
import { insightsOf } from './insights';
import type { Member } from './member';

const member = (name: string) => findMember(`${name}@quillhaven.test`) as Member;

test('a copy of the account with every feed card has them all, too', () => {
  const templates = (name: string) => feedCardsOf(member(name)).map(({ cardTemplate }) => cardTemplate.renderId);
  // Compares the order of the cards as well as their kinds.
  expect(templates('feed+copy')).toEqual(templates('feed'));
  // Without this, two equally short lists would pass.
  expect(templates('feed').length).toBeGreaterThan(templates('sam').length);
});

test.each([
  ['sam', true],
  ['blocked', false],
])('the feed of %s leads to bills only if there is a bank: %s', (name, hasBank) => {
  const links = feedCardsOf(member(name)).map(({ recommendation }) => recommendation.actionMobileTarget);
  expect(links.includes('quillhaven-app://open/bills')).toBe(hasBank);
});

test.each([
  ['troubled', 'POOR'],
  ['sam', 'EXCELLENT'],
])('the insights of %s show a score that is %s', (name, range) => {
  const charts = insightsOf(member(name)).map(({ dataVisualization }) => JSON.stringify(dataVisualization));
  // Charts without a bucket add nothing here, but finding none at all fails below, since an empty
  // set differs from the expected one.
  const ranges = charts.flatMap((text) => /"currentBucket":"(\w+)"/.exec(text ?? '')?.[1] ?? []);
  expect(new Set(ranges)).toEqual(new Set([range]));
});
