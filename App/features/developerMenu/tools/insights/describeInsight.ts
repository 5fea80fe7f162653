/*
 * Turns an insight into a flat object for reading. The numbers come from getIndexedActualsObject;
 * hidden fields are removed, and times, day counts and yes-or-no counts are then put into words or
 * shortened.
 */
import { getIndexedActualsObject } from '@/features/insights/public/getIndexedActualsObject';
import type { UserInsight } from '@/features/insights/public/UserInsight';
import { TO_TIME } from '@/graphql/policies/userInsights';

const HIDDEN_FIELDS = [
  'id',
  'description',
  'tip',
  'actions',
  'relatedFeatures',
  'slug',
  'accentColor',
  'interactionTimes',
  'seenTimes',
  '__typename',
];

/**
 * Dividing by TO_TIME turns days back into the milliseconds that Date expects. Zero means no time,
 * and would otherwise read as a date in 1970.
 */
const describeTime = (days: number) => (days ? new Date(days / TO_TIME).toLocaleString() : 'N/A');
const describeAnswer = (count: number) => (count ? 'yes' : 'no');

/** An insight for developers to read: what the relevance rules make of it, in words where numbers say little. */
export const describeInsight = (insight: UserInsight, index: number) => {
  const { title, ...actuals } = getIndexedActualsObject(insight, index);
  // Must be spread first in the result, so that the readable versions below replace the raw
  // numbers of the same name.
  const shown = Object.entries(actuals).filter(([field]) => !HIDDEN_FIELDS.includes(field));
  return {
    ...Object.fromEntries(shown),
    _Title: title,
    daysSinceLastInteracted: actuals.daysSinceLastInteracted.toFixed(2),
    daysSinceLastSeen: actuals.daysSinceLastSeen.toFixed(2),
    daysSinceOrigination: actuals.daysSinceOrigination.toFixed(2),
    lastInteracted: describeTime(actuals.lastInteracted),
    lastSeen: describeTime(actuals.lastSeen),
    origination: describeTime(actuals.origination),
    seen: describeAnswer(actuals.seen),
    interacted: describeAnswer(actuals.interacted),
  };
};
