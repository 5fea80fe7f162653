/*
 * Lists a factor's links under a heading and reports presses on them to analytics. The outer
 * component gives each link its factor and position; the inner one builds the tracking callback
 * and hands it to ActionLink together with the action.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { camelCase } from '@/formatters/letterCase';
import { t } from '@/i18n';
import type { AppActionLink, CreditFactorKey } from '@/store/facts/creditFacts';
import { ActionLink } from '../shared/ActionLink';
import { CreditFactorSectionHeader } from '../shared/CreditFactorSectionHeader';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import type { CreditFactorRecord } from '../shared/factorRecords';

interface Props extends Pick<CreditFactorRecord, 'moreInfoLinks'> {
  creditFactor: CreditFactorKey;
}

export function CreditFactorMoreInfo({ creditFactor, moreInfoLinks }: Props) {
  // Without a list the heading is left out too.
  if (!moreInfoLinks) return null;
  // The link text is the React key, so two links of one factor must not share a text.
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="MoreInfoHeader" hasSmallMarginBottom>
        {t('moreInfo')}
      </CreditFactorSectionHeader>
      {moreInfoLinks.map((action, index) => (
        <CreditFactorMoreInfoActionLink key={action.text} action={action} creditFactor={creditFactor} index={index} />
      ))}
    </>
  );
}

interface LinkProps {
  action: AppActionLink;
  creditFactor: CreditFactorKey;
  index: number;
}

/**
 * The inner component does not read index. It is a prop because the wrapper is told to look for it
 * under that name.
 */
const CreditFactorMoreInfoActionLink = configureAutomationTaxonomyNode({ indexPropName: 'index' })(
  function CreditFactorMoreInfoActionLink({ action, creditFactor }: LinkProps) {
    // The text can be missing, and the fallback makes sure camelCase still gets a string.
    const track = () =>
      trackLegacyAmplitudeEvent(CREDIT_EVENTS.FACTORS.VIEW_MORE_INFO, {
        ...getFactorTrackingData(creditFactor),
        cta: camelCase(action.text ?? ''),
      });
    return <ActionLink action={action} style={creditStyles.rowLink} onPressAction={track} />;
  },
);
