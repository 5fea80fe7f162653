/*
 * Flattens an insight into numbers, so that a rule can compare any of them with a minimum or
 * maximum. Missing values become neutral ones, mostly 0, instead of failing the rule.
 */
import { DAYS_TO_TIME, EMPTY_TIME_VAL, getTime } from '@/graphql/policies/userInsights';
import { getAccentName } from './accentColors';
import type { InsightScoring } from './insightConfiguration';
import type { UserInsight } from './UserInsight';

const DEFAULT_ACCENT_VALUES = { GREEN: 1, GREY: 0, YELLOW: -1, RED: -2 };
const SENTIMENT_VALUES: Record<string, number | undefined> = { POSITIVE: 1, CAUTIONARY: -1 };

/**
 * Configured values replace the default ones as a whole: with only `{ RED: -5 }`, a yellow insight
 * scores 0 and not -1.
 */
const getAccentValue = (insight: UserInsight, scoring?: InsightScoring) =>
  (scoring?.accentColorsValues ?? DEFAULT_ACCENT_VALUES)[getAccentName(insight, scoring?.accentColorsThresholds)] ?? 0;

/**
 * Something that never happened counts as 0 days ago, just like something that happened now.
 */
const daysSince = (time: number) => (time === EMPTY_TIME_VAL ? 0 : (getTime() - time) / DAYS_TO_TIME);

/** An insight in numbers, which the relevance rules set bounds to. */
export const getIndexedActualsObject = (insight: UserInsight, index: number, scoring?: InsightScoring) => {
  const seenTimes = insight.seenTimes ?? [];
  const interactionTimes = insight.interactionTimes ?? [];
  const origination = insight.origination ?? EMPTY_TIME_VAL;
  // The last entry is taken as the latest, so the list has to be in ascending order.
  const lastSeen = seenTimes.at(-1) ?? EMPTY_TIME_VAL;
  const lastInteracted = interactionTimes.at(-1) ?? EMPTY_TIME_VAL;
  // The spread comes first so that the numbers below replace the raw fields, while the others stay
  // within reach of a rule's path.
  return {
    ...insight,
    impact: insight.impact ?? 0,
    urgency: insight.urgency ?? 0,
    origination,
    sentiment: SENTIMENT_VALUES[insight.sentiment ?? ''] ?? 0,
    accentColor: getAccentValue(insight, scoring),
    lastSeen,
    lastInteracted,
    daysSinceOrigination: daysSince(origination),
    daysSinceLastSeen: daysSince(lastSeen),
    daysSinceLastInteracted: daysSince(lastInteracted),
    seen: Math.min(1, seenTimes.length),
    interacted: Math.min(1, interactionTimes.length),
    seenCount: seenTimes.length,
    interactionCount: interactionTimes.length,
    index,
  };
};
