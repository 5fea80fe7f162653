import type { IdentityState } from '../reducers';
import { getCreditScore } from './creditScore';

/** The bare figures: the history as the server keeps it, and a band that the score alone decides. */

export { getVantageScoreHistory as getCreditScoreHistory } from './creditScore';

/** A little off the grades of the credit report. */
export const getCreditScoreBand = (identity: IdentityState) => {
  const score = getCreditScore(identity);
  if (typeof score !== 'number') return 'none';
  if (score > 720) return 'Excellent';
  if (score > 690) return 'Good';
  return score > 630 ? 'Average' : 'Bad';
};
