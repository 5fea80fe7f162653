import dayjs from 'dayjs';
import type { CreditScorePoint } from '../types';

/**
 * The points that the score won or lost over some weeks: against the latest report that old, or the first one when
 * none is.
 */
export const getCreditScoreDelta = (
  history: readonly CreditScorePoint[] | null | undefined,
  score: number | null | undefined,
  weeks: number,
) => {
  if (!history?.length || !score) return null;
  const then = dayjs().subtract(weeks, 'week');
  const base = [...history].reverse().find(({ pulled_at: pulledAt }) => !dayjs(pulledAt).isAfter(then)) ?? history[0];
  return score - base.value;
};
