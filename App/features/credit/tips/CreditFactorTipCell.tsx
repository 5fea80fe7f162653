/*
 * Shows one tip as a pressable row. A press opens the tip's details and then reports the tap, with
 * the subject, the member's score band, the row's position and the list it stands in. Navigation
 * carries just the tip's key, so the details screen looks the tip up in the store again.
 */
import { getCreditScoreBand } from 'auth-tools/selectors';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { LinkCell } from '@/components/cells/LinkCell';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { CreditFactorTip } from '@/store/facts/creditFacts';
import { useMember } from '@/store/useMember';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { getCreditTipTrackingData, type TipLocation, type TipSubject } from './getCreditTipTrackingData';

interface Props extends TipSubject {
  tip: CreditFactorTip;
  index: number;
  tipLocation: TipLocation;
}

export const CreditFactorTipCell = configureAutomationTaxonomyNode({ indexPropName: 'index' })(
  function CreditFactorTipCell({ tip, index, tipLocation, ...subject }: Props) {
    const { push } = useNavigate();
    const band = useMember(getCreditScoreBand);
    const open = () => {
      push(withProps(ScreenConfigs.CreditScore.TipDetails, { tipKey: tip.key }));
      trackLegacyAmplitudeEvent(
        CREDIT_EVENTS.FACTORS.TIPS.VIEW_DETAIL,
        getCreditTipTrackingData(subject, band, tip, index, tipLocation),
      );
    };
    // Rows draw their own bottom border and only the first adds one on top, so two neighbours
    // share a single line.
    return <LinkCell title={tip.title} shouldShowBullet hasBorderTop={index === 0} hasBorderBottom onPress={open} />;
  },
);
