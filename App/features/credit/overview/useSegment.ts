import { useState } from 'react';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { CREDIT_SCREEN_SEGMENT_KEYS } from '@/constants/credit';
import { CREDIT_EVENTS } from '../shared/creditEvents';

const { CREDIT_SCORE_PROFILE: TODAY, CREDIT_SCORE_HISTORY: HISTORY } = CREDIT_SCREEN_SEGMENT_KEYS;

/** A link may ask for a segment. */
export interface SegmentRequest {
  currentSegmentKey?: string;
  lastChangeSegmentTimestamp?: number;
}

/** The segment that was asked for last, by the member or from outside. */
export const useSegment = ({ currentSegmentKey, lastChangeSegmentTimestamp: requestedAt = 0 }: SegmentRequest) => {
  const [tap, setTap] = useState<{ key: string; after: number }>();
  if (tap && currentSegmentKey && requestedAt !== tap.after) setTap(undefined);
  const segmentKey = tap?.key ?? currentSegmentKey ?? TODAY;

  // The segmented view reports a tap, and once more the change that it brought.
  const select = (key?: string) => {
    if (!key || key === segmentKey) return;
    setTap({ key, after: requestedAt });
    const isHistory = key === HISTORY;
    trackLegacyAmplitudeEvent(isHistory ? CREDIT_EVENTS.HEADER_HISTORY_PRESSED : CREDIT_EVENTS.HEADER_TODAY_PRESSED);
    trackInteraction({ entity_name: isHistory ? 'view_credit_score_history' : 'view_credit_score_today' });
  };
  return [segmentKey, select] as const;
};
