import type { StoreObject } from '@apollo/client';
import { cache } from '@/graphql/cache';
import { getTime } from './userInsights';

/** Each day counts once. Screens aren't drawn again for this. */
const noteToday = (insight: StoreObject, field: 'seenTimes' | 'interactionTimes') => {
  const id = cache.identify(insight);
  if (!id) return;
  cache.modify<Record<typeof field, number[]>>({
    id,
    fields: { [field]: (times: readonly number[]) => [...new Set([...times, getTime()])] },
    broadcast: false,
  });
};

/** The member has an insight in front of them. */
export const setSeen = (insight: StoreObject) => noteToday(insight, 'seenTimes');

/** The member does what an insight suggests. */
export const setInteracted = (insight: StoreObject) => noteToday(insight, 'interactionTimes');
