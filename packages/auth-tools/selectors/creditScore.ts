/*
 * Reads the member's credit score and its history from the identity state and derives the
 * category, mortgage band, dates and changes shown with it. The current score comes from the
 * TransUnion report profile, the history from the separate `creditHistory` branch, and the weekly
 * and monthly changes combine the two. Selectors that build an object or a date are memoised, so
 * callers get the same reference while their inputs stay the same.
 */
import dayjs from 'dayjs';
import { createSelector } from 'reselect';
import {
  AVERAGE,
  MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MORTGAGE_CREDIT_SCORE_BAND_RANGES,
  POOR,
} from '@/constants/credit';
import type { IdentityState } from '../reducers';
import { categoryForCreditScore, getCreditScoreDelta } from '../transUnion';
import { getTuCreditReportProfile } from './transUnionStatus';

/**
 * Null stands both for a report that isn't there and for a report without a score.
 */
export const getCreditScore = (identity: IdentityState) => getTuCreditReportProfile(identity)?.vantage_score_3 ?? null;

export const getCreditScoreCategory = (identity: IdentityState) => {
  const score = getCreditScore(identity);
  // A score of 0 is treated like a missing one and gets no category.
  return score ? categoryForCreditScore(score) : null;
};
export const getIsPoorOrAverageCreditScore = (identity: IdentityState) => {
  const category = getCreditScoreCategory(identity);
  return category === POOR || category === AVERAGE;
};
/** The server's own band of the score. */
export const getCreditScoreBand = (identity: IdentityState) =>
  getTuCreditReportProfile(identity)?.vantage_score_3_bucket;

/** How lenders band the score for a mortgage. */
export const getMortgageCreditScoreBandRange = (identity: IdentityState) => {
  // A missing score counts as 0, so it goes the way of a very low one.
  const score = getCreditScore(identity) ?? 0;
  // This has to come before the search: a score under the lowest band matches no range and would
  // otherwise fall through to the highest band.
  if (score < MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE.min) return MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE;
  // Both ends of a band belong to it, and the first match wins. What is left without a match gets
  // the top band.
  return (
    MORTGAGE_CREDIT_SCORE_BAND_RANGES.find(({ min, max }) => min <= score && score <= max) ??
    MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE
  );
};

/**
 * Depends on the whole profile, so a new summary is built whenever the profile object is replaced.
 * Without a profile the score is null, while the other fields are undefined.
 */
export const getCreditScoreSummary = createSelector([getTuCreditReportProfile], (profile) => ({
  scoreValue: profile?.vantage_score_3 ?? null,
  lastUpdateDate: profile?.report_pulled_at,
  nextUpdateDate: profile?.next_report_pull_at,
  delta: profile?.vantage_score_3_delta,
}));

/**
 * The check comes first because dayjs reads undefined as the present moment, which would show a
 * missing date as today.
 */
const toDate = (date?: string | null) => (date ? dayjs(date).toDate() : null);
/**
 * The input is the timestamp and not the profile: a reloaded profile with the same timestamp keeps
 * the same Date object.
 */
export const getCreditScoreLastUpateAt = createSelector(
  [(identity: IdentityState) => getTuCreditReportProfile(identity)?.report_pulled_at],
  toDate,
);
export const getCreditScoreNextUpateAt = createSelector(
  [(identity: IdentityState) => getTuCreditReportProfile(identity)?.next_report_pull_at],
  toDate,
);

// What became of the score

export const getCreditHistory = (identity: IdentityState) => identity.creditHistory;
export const getCreditScoreRecentChanges = (identity: IdentityState) => identity.creditHistory.recent_changes;
export const getCreditScoreNoChangesData = (identity: IdentityState) => identity.creditHistory.no_changes_data;
export const getCreditAlerts = (identity: IdentityState) => identity.creditHistory.alerts;
export const getCreditPercentUtilizationHistory = (identity: IdentityState) =>
  identity.creditHistory.percent_utilization_history;

/** As the server keeps it. */
export const getVantageScoreHistory = (identity: IdentityState) => identity.creditHistory.vantage_score_3_history;
/** With real dates, oldest first; null until it was read. */
export const getCreditScoreHistory = createSelector(
  [getVantageScoreHistory],
  (history) =>
    history
      ?.map(({ pulled_at, value }) => ({ date: dayjs(pulled_at).toDate(), value }))
      .sort((one, other) => one.date.getTime() - other.date.getTime()) ?? null,
);

/**
 * Works on the history as the server keeps it, not on the sorted one with real dates. The monthly
 * change differs only in the last argument.
 */
export const getCreditScoreWeeklyChange = createSelector([getVantageScoreHistory, getCreditScore], (history, score) =>
  getCreditScoreDelta(history, score, 1),
);
export const getCreditScoreMonthlyChange = createSelector([getVantageScoreHistory, getCreditScore], (history, score) =>
  getCreditScoreDelta(history, score, 4),
);
