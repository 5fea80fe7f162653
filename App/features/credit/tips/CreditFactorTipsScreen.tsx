/*
 * Lists every tip handed over by navigation and reports them as viewed when the screen mounts. The
 * view events and the rows use the same location value, which tells this list apart from the short
 * one on the factor's screen.
 */
import { getCreditScoreBand } from 'auth-tools/selectors';
import { ScrollView } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useMount } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { CREDIT_FACTOR_TIP_VIEW_LOCATIONS } from '@/constants/credit';
import { t } from '@/i18n';
import type { CreditFactorTip } from '@/store/facts/creditFacts';
import { useMember } from '@/store/useMember';
import { ApplicationStyles } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import { CreditFactorTipCell } from './CreditFactorTipCell';
import { getCreditTipTrackingData, type TipSubject } from './getCreditTipTrackingData';

const { FULL_TIPS_LIST } = CREDIT_FACTOR_TIP_VIEW_LOCATIONS;

export function CreditFactorTipsScreen({
  creditFactorTips,
  ...subject
}: TipSubject & { creditFactorTips?: readonly CreditFactorTip[] }) {
  const band = useMember(getCreditScoreBand);
  // All tips count as viewed at once, even those still below the fold. The hook stands before the
  // early return, so a missing list has to be handled here too: the loop then runs over nothing.
  useMount(() => {
    for (const [index, tip] of creditFactorTips?.entries() ?? []) {
      trackLegacyAmplitudeEvent(
        CREDIT_EVENTS.FACTORS.TIPS.VIEW,
        getCreditTipTrackingData(subject, band, tip, index, FULL_TIPS_LIST),
      );
    }
  });
  // A missing list renders nothing, while an empty one still shows the title.
  if (!creditFactorTips) return null;
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <AppText accessibilityRole="header" style={creditStyles.pageTitle}>
        {t('creditFactorTipsTitle')}
      </AppText>
      {creditFactorTips.map((tip, index) => (
        <CreditFactorTipCell
          key={tip.key}
          creditFactor={subject.creditFactor}
          tip={tip}
          index={index}
          tipLocation={FULL_TIPS_LIST}
        />
      ))}
    </ScrollView>
  );
}
