/*
 * Offers to link the accounts found on the credit report, inside an impression wrapper.
 * describeOpportunities turns the two lists into the body text and the analytics attributes, while
 * eligibility picks the wording of the title and main button and decides whether the linking flow
 * skips its intro. The main button starts that flow; "later" and the close button both store a
 * decline and then close the screen.
 */
import { useSelector } from 'react-redux';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionWrapper } from '@/components/impressions';
import { GenericActionScreen } from '@/components/layout/GenericActionScreen';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/accountLinking';
import { modalPush } from '@/fsm/base';
import { accountLinking } from '@/Images/accountLinking';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { declineLinkingOffer } from '@/store/actions';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ChainAccountLinkingFSM } from '../flows/ChainAccountLinkingFSM';
import { describeOpportunities, type Opportunities } from './describeOpportunities';

interface Props {
  /** "ALL": nothing is linked yet. "CCS_AND_LOANS": some accounts are. */
  eligibility?: string | null;
  /**
   * Null and missing both count as an empty list, here and for the loans.
   */
  creditCardLinkingOpportunities?: Opportunities;
  loanLinkingOpportunities?: Opportunities;
}

/** Invites the member to link the cards and loans that their credit report shows. */
export function TuDrivenFdpActivationValuePropsScreen({
  eligibility,
  creditCardLinkingOpportunities,
  loanLinkingOpportunities,
}: Props) {
  const { containerId } = useScreen();
  const { close } = useNavigate();
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  // Any other value, null and undefined included, counts as nothing linked yet and gets the "All"
  // texts and the intro.
  const hasLinkedSome = eligibility === 'CCS_AND_LOANS';
  // Completes the translation keys below, so its spelling must match theirs: 'CCsandLoans' leads
  // to tuDrivenFdpActivationValueTitleEligibilityCCsandLoans.
  const audience = hasLinkedSome ? 'CCsandLoans' : 'All';
  const { text, attributes } = describeOpportunities(creditCardLinkingOpportunities, loanLinkingOpportunities);

  // Sends both analytics events before the flow opens. Unlike decline, it stores nothing and does
  // not call close itself.
  const link = () => {
    trackInteraction({ entity_name: 'link_financial_account_after_tu_activation' });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
      ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.TU_VALUE_PROP,
    });
    modalPush(ChainAccountLinkingFSM)
      .create({ containerId, closeOnInactive: true, shouldSkipIntro: hasLinkedSome })
      .$performNextTransition();
  };
  // Returns a handler, so the calls in the markup below only bind the entity name and action and
  // decline nothing while rendering. The two ways out differ in analytics alone.
  const decline = (entityName: string, action: 'select' | 'close') => () => {
    trackInteraction({ entity_name: entityName, action });
    // The decline carries the date that getEffectiveDate gives, not one read from the device clock
    // here.
    dispatch(declineLinkingOffer(today));
    close();
  };

  return (
    <ImpressionWrapper
      entityName="tu_financial_account_agg_value_prop_message"
      eventType="tu_financial_account_agg_activation_value_prop_impression"
      payload={{ additional_attributes: { has_csir_accounts_linked: hasLinkedSome, ...attributes } }}
    >
      <GenericActionScreen
        iconSource={accountLinking}
        title={t(`tuDrivenFdpActivationValueTitleEligibility${audience}`)}
        body={text}
        primaryCtaText={t(`tuDrivenFdpActivationValuePrimaryCtaEligibility${audience}`)}
        secondaryCtaText={t('tuDrivenFdpActivationValueSecondaryCta')}
        onPressPrimary={link}
        onPressSecondary={decline('link_financial_account_after_tu_activation_later', 'select')}
        onPressClose={decline('exit_tu_financial_account_agg_activation_value_prop', 'close')}
      />
    </ImpressionWrapper>
  );
}
