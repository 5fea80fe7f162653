import { NOT_AVAILABLE } from '@/constants/marketplace';
import { t } from '@/i18n';
import type { ColorToken } from '@/theme';
import type { OfferDetailsHeader } from './offerShapes';

/** How likely an application of this member succeeds, from 0 to 1. Nobody knows without a credit score. */
type Probability = number | null | undefined;

export const APPROVAL_ODDS_RANGES = {
  LOW: { min: 0, max: 0.44, color: 'red', graphColor: 'red-light', label: 'Low' },
  MEDIUM: { min: 0.45, max: 0.64, color: 'yellow-dark', graphColor: 'yellow', label: 'Medium' },
  HIGH: { min: 0.65, max: 1, color: 'green-dark', graphColor: 'green-light', label: 'High' },
} as const;

export const SEGMENT_TYPES = { EMPTY: 'empty', FULL: 'full', HALF: 'half' } as const;

const { LOW, MEDIUM, HIGH } = APPROVAL_ODDS_RANGES;

/** Each that a probability exceeds is a tenth more. There are nine: we never promise ten out of ten. */
const BUCKET_BOUNDS = [0.04, 0.14, 0.24, 0.34, 0.44, 0.54, 0.64, 0.74, 0.84];

export const calculateApprovalOddsBucket = (probability: Probability) => {
  const tenths = BUCKET_BOUNDS.filter((bound) => (probability ?? 0) > bound).length;
  return { percentile: tenths * 10, numSegments: tenths / 2 };
};

/** Unlike the bucket, the range goes by the probability rounded to hundredths. */
export const getApprovalOddsRange = (probability: Probability) => {
  const rounded = Math.round((probability ?? 0) * 100) / 100;
  if (rounded <= LOW.max) return LOW;
  if (rounded <= MEDIUM.max) return MEDIUM;
  return rounded >= HIGH.min ? HIGH : undefined;
};

/** @public */
export const getShouldRenderApprovalOdds = (probability: Probability) =>
  (getApprovalOddsRange(probability) ?? LOW) !== LOW;

/** @public */
export const getApprovalTooltip = (probability: Probability) => ({
  title: t('approvalOddsTooltipTitle'),
  text: t('approvalOddsTooltipDescription', { count: calculateApprovalOddsBucket(probability).percentile / 10 }),
});

/** @public */
export const getCreditScoreRangeTooltip = () => ({
  title: t('approvalOddsRecommendedCreditScoreTooltipTitle'),
  text: t('approvalOddsRecommendedCreditScoreTooltipDescription'),
});

/** "690-850". Half a range says nothing. */
export const formatScoreRange = (minFico?: number | null, maxFico?: number | null) =>
  minFico == null || maxFico == null ? NOT_AVAILABLE : t('approvalOddsRecommendedRange', { minFico, maxFico });

interface ApprovalOddsConfig extends Required<OfferDetailsHeader> {
  shouldRenderApprovalOdds: boolean;
  valueColor?: ColorToken;
}

/** The member's odds; where they are low or unknown, the scores that the issuer looks for. */
export const getApprovalOddsConfig = (
  probability: Probability,
  minFico?: number | null,
  maxFico?: number | null,
): ApprovalOddsConfig => {
  const range = getApprovalOddsRange(probability);
  if (!range || !getShouldRenderApprovalOdds(probability)) {
    return {
      shouldRenderApprovalOdds: false,
      label: t('approvalOddsRecommendedCreditScore'),
      value: formatScoreRange(minFico, maxFico),
      tooltip: getCreditScoreRangeTooltip(),
    };
  }
  return {
    shouldRenderApprovalOdds: true,
    label: t('approvalOddsLabel'),
    value: range.label,
    valueColor: range.color,
    tooltip: getApprovalTooltip(probability),
  };
};
