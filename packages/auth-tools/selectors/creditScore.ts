import { createSelector } from 'reselect';
import type { IdentityState } from '../reducers';
import { getCreditScoreDelta } from '../transUnion';

/** TransUnion refused after too many attempts to prove who the member is. */
export const isRateLimited = (identity: IdentityState) => identity.flags.createTURateLimited;
export const enrollFailed = (identity: IdentityState) => identity.flags.enrollFailed === true;

export const getCreditScore = (identity: IdentityState) => identity.profiles.tu_credit_report_profile?.vantage_score_3;

/** Bands of its own, a little off the grades of the credit report. */
export const getCreditScoreBand = (identity: IdentityState) => {
  const score = getCreditScore(identity);
  if (typeof score !== 'number') return 'none';
  if (score > 720) return 'Excellent';
  if (score > 690) return 'Good';
  return score > 630 ? 'Average' : 'Bad';
};

export const getCreditScoreRecentChanges = (identity: IdentityState) => identity.creditHistory.recent_changes;
export const getCreditScoreNoChangesData = (identity: IdentityState) => identity.creditHistory.no_changes_data;
export const getCreditAlerts = (identity: IdentityState) => identity.creditHistory.alerts;
export const getCreditScoreHistory = (identity: IdentityState) => identity.creditHistory.vantage_score_3_history;
export const getCreditPercentUtilizationHistory = (identity: IdentityState) =>
  identity.creditHistory.percent_utilization_history;

export const getCreditScoreWeeklyChange = createSelector([getCreditScoreHistory, getCreditScore], (history, score) =>
  getCreditScoreDelta(history, score, 1),
);
export const getCreditScoreMonthlyChange = createSelector([getCreditScoreHistory, getCreditScore], (history, score) =>
  getCreditScoreDelta(history, score, 4),
);
