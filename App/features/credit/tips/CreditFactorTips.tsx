/*
 * Shows the first tips of a factor under a heading, with a link to the full list when there are
 * more than the row limit. The subject goes unchanged to the rows and to the screen with the full
 * list, so that their events can name the same factor. Rows report their own presses; here only
 * the press on the link is reported.
 */
import { getCreditScoreBand } from 'auth-tools/selectors';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { CREDIT_FACTOR_TIP_VIEW_LOCATIONS } from '@/constants/credit';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { CreditFactorTip } from '@/store/facts/creditFacts';
import { useMember } from '@/store/useMember';
import { CreditFactorSectionHeader } from '../shared/CreditFactorSectionHeader';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import { CREDIT_FACTOR_MAX_ROWS_PER_SECTION } from '../shared/factorSections';
import { CreditFactorTipCell } from './CreditFactorTipCell';
import type { TipSubject } from './getCreditTipTrackingData';

/** The first tips of a factor, on its screen. */
export function CreditFactorTips({ tips, ...subject }: TipSubject & { tips: readonly CreditFactorTip[] }) {
  const { push } = useNavigate();
  const creditBand = useMember(getCreditScoreBand);
  // This return has to stay below the hooks, which React needs in the same order on every render.
  // An empty list drops the heading as well.
  if (tips.length === 0) return null;

  // The whole list goes along, not just the rows shown here, and the event describes the whole
  // list too: keys a, b and c would give a `tipsList` of "a,b,c" and a `tipCount` of 3.
  const seeMore = () => {
    push(withProps(ScreenConfigs.CreditScore.FactorTips, { ...subject, creditFactorTips: tips }));
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.FACTORS.TIPS.SEE_MORE, {
      ...getFactorTrackingData(subject.creditFactor),
      creditBand,
      tipsList: tips.map(({ key }) => key).join(','),
      tipCount: tips.length,
    });
  };
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="TipsHeader">
        {t('creditFactorTipsTitle')}
      </CreditFactorSectionHeader>
      {tips.slice(0, CREDIT_FACTOR_MAX_ROWS_PER_SECTION).map((tip, index) => (
        <CreditFactorTipCell
          key={tip.key}
          {...subject}
          tip={tip}
          index={index}
          tipLocation={CREDIT_FACTOR_TIP_VIEW_LOCATIONS.CREDIT_FACTOR}
        />
      ))}
      {tips.length > CREDIT_FACTOR_MAX_ROWS_PER_SECTION && (
        <Link automationNodeName="ExpandTipsLink" style={creditStyles.rowLink} onPress={seeMore}>
          {t('seeMore')}
        </Link>
      )}
    </>
  );
}
