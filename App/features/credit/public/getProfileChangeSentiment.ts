/*
 * Sorts a score change by its sign, with zero as its own case.
 */
import { ProfileChangeSentiments } from '@/constants/credit';

export const getProfileChangeSentiment = (change?: number | null) => {
  if (change === 0) return ProfileChangeSentiments.Neutral;
  return change && change > 0 ? ProfileChangeSentiments.Positive : ProfileChangeSentiments.Negative;
};
