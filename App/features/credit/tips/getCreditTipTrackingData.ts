/*
 * Builds the properties that the tip events have in common, for views, taps and actions alike.
 */
import type { CREDIT_FACTOR_TIP_VIEW_LOCATIONS } from '@/constants/credit';
import type { CreditFactorKey, CreditFactorTip } from '@/store/facts/creditFacts';
import type { getCreditScoreBand } from '@/store/selectors';
import { getFactorTrackingData } from '../shared/creditEvents';
import type { TrackingMetadata } from '../shared/factorRecords';

export type TipLocation = (typeof CREDIT_FACTOR_TIP_VIEW_LOCATIONS)[keyof typeof CREDIT_FACTOR_TIP_VIEW_LOCATIONS];

/** What a list of tips is about. */
export interface TipSubject {
  creditFactor: CreditFactorKey;
  trackingMetadata?: TrackingMetadata | null;
}

/**
 * The metadata is spread first, so the factor's and the tip's own properties win where names
 * clash; null metadata adds nothing. `index` counts from 0 but the reported order from 1, so the
 * first tip goes out as 1.
 */
export const getCreditTipTrackingData = (
  { creditFactor, trackingMetadata }: TipSubject,
  creditBand: ReturnType<typeof getCreditScoreBand>,
  tip: CreditFactorTip,
  index: number,
  tipLocation?: TipLocation,
) => ({
  ...trackingMetadata,
  ...getFactorTrackingData(creditFactor),
  creditBand,
  tipCondition: tip.condition,
  tipName: tip.key,
  tipLocation,
  tipListOrder: index + 1,
});
