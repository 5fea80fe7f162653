import { getCreditScoreStatus } from 'auth-tools/transUnion';
import { CREDIT_SCORE_CATEGORIES, CREDIT_SCORE_CATEGORY_ORDER, FACTORS_COLORS } from '@/constants/credit';

export type ScoreBand = (typeof CREDIT_SCORE_CATEGORY_ORDER)[number];

const SIXTH = 100 / 6;

/** Where each band starts on the whole gauge and how much of it the band takes, in percent. */
export const HORIZONTAL_GAUGE_WIDTHS: Record<ScoreBand, { start: number; share: number }> = {
  poor: { start: 0, share: 50 },
  average: { start: 50, share: SIXTH },
  good: { start: 50 + SIXTH, share: SIXTH },
  excellent: { start: 50 + 2 * SIXTH, share: SIXTH },
};

export const HORIZONTAL_GAUGE_SECTIONS = CREDIT_SCORE_CATEGORY_ORDER.map((tier) => ({
  tier,
  label: CREDIT_SCORE_CATEGORIES[tier].min,
  widthPercentage: HORIZONTAL_GAUGE_WIDTHS[tier].share,
}));

export const HORIZONTAL_GAUGE_SECTION_COLORS = FACTORS_COLORS;

const findBand = (name?: string | null) => CREDIT_SCORE_CATEGORY_ORDER.find((band) => band === name?.toLowerCase());

/** The band that the server names; when it names none that we know, the band of the score. */
export const getScoreBand = (bucket: string | null | undefined, score: number): ScoreBand =>
  findBand(bucket) ?? findBand(getCreditScoreStatus(score)) ?? 'poor';

/** How far a score lies into a band: 0 at its lowest score, 1 at its highest, and beyond for scores outside. */
export const getCreditScoreTierPercentage = (tier: ScoreBand, score: number) => {
  const { min, max } = CREDIT_SCORE_CATEGORIES[tier];
  return (score - min) / (max - min);
};
