/*
 * Turns two conditions, loaded and visible, into view events for the tips that fit the row limit,
 * the same limit the short list on the factor's screen uses.
 */
import { getCreditScoreBand } from 'auth-tools/selectors';
import { useContext, useEffect, useState } from 'react';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { VisibilityContext } from '@/components/contexts';
import { useLatest } from '@/components/hooks';
import { CREDIT_FACTOR_TIP_VIEW_LOCATIONS } from '@/constants/credit';
import type { CreditFactorTip } from '@/store/facts/creditFacts';
import { useMember } from '@/store/useMember';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { CREDIT_FACTOR_MAX_ROWS_PER_SECTION } from '../shared/factorSections';
import { getCreditTipTrackingData, type TipSubject } from './getCreditTipTrackingData';

/** Reports the tips of a factor's screen once it has loaded, and whenever the member comes back to it. */
export const useTipImpressions = (subject: TipSubject, tips: readonly CreditFactorTip[], isLoaded: boolean) => {
  const band = useMember(getCreditScoreBand);
  const isVisible = useContext(VisibilityContext) === true;
  const [hasLoaded, setHasLoaded] = useState(false);
  // Setting state while rendering is fine here, as the condition is false on the next pass. The
  // flag never goes back, so a later reload does not report the tips a second time.
  if (isLoaded && !hasLoaded) setHasLoaded(true);

  // The ref gives the effect the current tips and band without making them dependencies. As
  // dependencies they would send the events again whenever they changed.
  const report = useLatest(() => {
    for (const [index, tip] of tips.slice(0, CREDIT_FACTOR_MAX_ROWS_PER_SECTION).entries()) {
      trackLegacyAmplitudeEvent(
        CREDIT_EVENTS.FACTORS.TIPS.VIEW,
        getCreditTipTrackingData(subject, band, tip, index, CREDIT_FACTOR_TIP_VIEW_LOCATIONS.CREDIT_FACTOR),
      );
    }
  });
  useEffect(() => {
    if (hasLoaded && isVisible) report.current();
  }, [hasLoaded, isVisible, report]);
};
