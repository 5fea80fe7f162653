/*
 * Checks how moving one e-mail switch changes the whole set of subscriptions and how that change
 * is classed, from tables of the keys that are on before and after.
 */
import { EMAIL_KEYS, PUSH_KEYS } from '@/constants/notifications';
import { makeGetSubscriptionChangesForType, type Subscriptions } from './makeGetSubscriptionChangesForType';

/**
 * Holds the keys of both channels, so that a push switch changed by mistake would fail the
 * comparison.
 */
const NONE = Object.fromEntries(
  [...Object.values(PUSH_KEYS), ...Object.values(EMAIL_KEYS)].map((key) => [key, false]),
) as unknown as Subscriptions;

const { MASTER, MARKETING, SPENDING_ALERTS } = EMAIL_KEYS;

// The member moves the switch for marketing.
it.each([
  ['enroll', [], [MASTER, MARKETING]],
  ['enroll', [MARKETING, SPENDING_ALERTS], [MASTER, SPENDING_ALERTS]],
  ['decrease_enrollment', [MARKETING], []],
  ['increase_enrollment', [MASTER, SPENDING_ALERTS], [MASTER, MARKETING, SPENDING_ALERTS]],
  ['decrease_enrollment', [MASTER, MARKETING, SPENDING_ALERTS], [MASTER, SPENDING_ALERTS]],
  ['unenroll', [MASTER, MARKETING], []],
])('reports %s when %j becomes %j', (enrollmentChangeType, before, after) => {
  // Turns on the listed keys over NONE: [MARKETING] gives a set in which marketing alone is true.
  const withKeys = (keys: readonly string[]) => ({ ...NONE, ...Object.fromEntries(keys.map((key) => [key, true])) });
  expect(makeGetSubscriptionChangesForType(EMAIL_KEYS)(withKeys(before), MARKETING)).toEqual({
    subscriptionProfileChanges: withKeys(after),
    enrollmentChangeType,
  });
});
