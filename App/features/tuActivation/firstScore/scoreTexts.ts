/*
 * Maps a score category to the keys of its comment and outlook. The categories come from the
 * return type of `categoryForCreditScore`, so a new one there fails to compile until it has texts
 * here. `good` and `average` share theirs.
 */
import type { categoryForCreditScore } from 'auth-tools/transUnion';
import type { TextKey } from '@/i18n';

export type ScoreCategory = ReturnType<typeof categoryForCreditScore>;

const GOOD = {
  comment: 'momentOfDelightCreditScoreCommentGood',
  outlook: 'momentOfDelightCreditScoreGenericInsightGood',
} as const;

/** What we say about a first score, and what we will do about it. */
export const SCORE_TEXTS: Record<ScoreCategory, { comment: TextKey; outlook: TextKey }> = {
  excellent: {
    comment: 'momentOfDelightCreditScoreCommentExcellent',
    outlook: 'momentOfDelightCreditScoreGenericInsightExcellent',
  },
  good: GOOD,
  average: GOOD,
  poor: { comment: 'momentOfDelightCreditScoreCommentPoor', outlook: 'momentOfDelightCreditScoreGenericInsightPoor' },
};
