/*
 * Finds a tip by its key in the store and shows it once both the tip and the credit factors are
 * there. FactScreen is told which two facts the screen depends on. When the member follows the
 * tip's action, the event is put together from the factor the tip belongs to, with the metadata of
 * that factor's priority section.
 */
import { getCreditScoreBand } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { CREDIT_FACTORS } from '@/constants/credit';
import { FACT_KEYS } from '@/store/facts/factKeys';
import { factorySelectors } from '@/store/facts/selectors';
import { makeGetCreditFactorForTip, makeGetCreditFactorTipByKey, makeGetCreditFactorTipIndex } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useMember } from '@/store/useMember';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { FactScreen } from '../shared/FactScreen';
import { CreditFactorTipDetails } from './CreditFactorTipDetails';
import { getCreditTipTrackingData } from './getCreditTipTrackingData';

/**
 * Made once for the module, so that renders keep using the same selector instances.
 */
const getTip = makeGetCreditFactorTipByKey();
const getFactorOfTip = makeGetCreditFactorForTip();
const getTipIndex = makeGetCreditFactorTipIndex();

export function CreditFactorTipDetailsScreen({ tipKey }: { tipKey: string }) {
  const tip = useSelector((state: RootState) => getTip(state, { tipKey }));
  const tipIndex = useSelector((state: RootState) => getTipIndex(state, { tipKey }));
  const factorKey = useSelector((state: RootState) => getFactorOfTip(state, { tipKey }));
  const allFactors = useSelector(factorySelectors.getAllCreditFactorsFact);
  const band = useMember(getCreditScoreBand);

  const trackAction = () => {
    // Matching against the known factors narrows the key to a factor's type. Without a match, or
    // without a tip, nothing is reported.
    const creditFactor = Object.values(CREDIT_FACTORS).find((key) => key === factorKey);
    if (!tip || !creditFactor) return;
    const { tradeline_sections, inquiry_sections } = allFactors?.[creditFactor] ?? {};
    // Recent inquiries keep their sections in a field of their own. The first priority section
    // supplies the metadata; if there is none, the event goes out without it.
    const sections = creditFactor === CREDIT_FACTORS.RECENT_INQUIRIES ? inquiry_sections : tradeline_sections;
    const trackingMetadata = sections?.find(({ is_priority }) => is_priority)?.tracking_metadata;
    trackLegacyAmplitudeEvent(
      CREDIT_EVENTS.FACTORS.TIPS.TOOK_ACTION,
      getCreditTipTrackingData({ creditFactor, trackingMetadata }, band, tip, tipIndex),
    );
  };

  return (
    <FactScreen facts={[FACT_KEYS.ALL_CREDIT_FACTORS, FACT_KEYS.ALL_CREDIT_FACTOR_TIPS]}>
      {tip && allFactors && <CreditFactorTipDetails tip={tip} onPressAction={trackAction} />}
    </FactScreen>
  );
}
