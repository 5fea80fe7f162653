/*
 * Shows the estimate held in homeValueResultVar and saves that home through the store when the
 * member chooses an action. A mortgage among the cached accounts decides texts and actions: with
 * one there is a single button that saves and closes, without one a button that goes on to the
 * mortgage and a link that closes. Both choices use the same save, which carries the callback for
 * afterwards, so the flow moves on from onSaved and not from the press.
 */
import { netWorthActions } from 'net-worth';
import { getFormattedAddHomePayloadFromHomeValueResult } from 'net-worth/homeValueResults';
import { useId, useState } from 'react';
import { View } from 'react-native';
import { analytics } from '@/analytics';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useSave } from '@/components/forms';
import { useOnce } from '@/components/hooks';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { NetWorthConfirmHomeValueScreenCtaTypes as Choice } from '@/constants/netWorth';
import { formatCurrency } from '@/formatters';
import { getApolloClient } from '@/graphql/client';
import { GetHomeAssetsAndMortgagesConfirmHomeValueScreenDocument } from '@/graphql/generated/operations';
import type { NetWorthHomeIntegrated } from '@/graphql/generated/schema';
import { home } from '@/Images/netWorth';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Fonts } from '@/theme';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import { getShortFormAddress } from '../public/getShortFormAddress';
import { NET_WORTH_EVENTS } from '../tracking';
import { HomeValuePage, pageTexts } from './HomeValuePage';

/**
 * `hadHome` is about the time before this save: a first home counts as enrolling, a further one as
 * increasing the enrollment.
 */
const trackNetWorthHomeValueEnrollmentChanged = ({ id, externalInfo }: NetWorthHomeIntegrated, hadHome: boolean) =>
  analytics.track('net_worth_home_value_enrollment_changed', {
    enrollment_change_type: hadHome ? 'increase_enrollment' : 'enroll',
    feature_name: 'home_value',
    additional_attributes: { home_id: id, home_value_provider: externalInfo?.source?.toLowerCase() },
  });

interface Props {
  /** The home is saved, and its mortgage is next. */
  onConfirm: () => unknown;
  /** The home is saved, and that is all. */
  onClose: () => unknown;
}

/** Shows the estimate and saves the home. */
export function ConfirmHomeValueScreen({ onConfirm, onClose }: Props) {
  const dispatch = useAppDispatch();
  // Read once and not subscribed to, so the home that is saved is the one on screen even if the
  // variable changes meanwhile.
  const { result } = useOnce(() => homeValueResultVar());
  // Taken before the save. Read afterwards, the list could already contain the new home, and a
  // first enrollment would be tracked as an increase.
  const owned = useOnce(() =>
    getApolloClient().readQuery({ query: GetHomeAssetsAndMortgagesConfirmHomeValueScreenDocument }),
  );
  // When the accounts are not in the cache, this is false and the member is offered the mortgage
  // step.
  const hasMortgage = !!owned?._mortgageAccounts.length;
  const [choice, setChoice] = useState<Choice>();
  const formId = useId();

  const [save, isSaving] = useSave({
    // The callback is not used for sending. It is a parameter because onSaved receives the same
    // arguments that save was called with.
    send: async (cta: Choice, _goOn: () => unknown) => {
      // Thrown before tracking and dispatch, so without a result neither takes place.
      if (!result) throw new Error('There is no home to save');
      trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.HOME_VALUE.CONFIRM_VALUE.FINISH_CTA, { cta });
      // Remembers which of the two actions was pressed, so that only that one shows progress.
      setChoice(cta);
      const home = getFormattedAddHomePayloadFromHomeValueResult(result);
      const { data } = await dispatch(netWorthActions.addNetWorthHomeIntegrated({ ...home, form: formId }));
      return data?.addNetWorthHomeIntegrated?.asset;
    },
    onSaved: (asset, _cta, goOn) => {
      // The answer may lack the asset. Then there is no id to track, but the flow still goes on.
      if (asset) trackNetWorthHomeValueEnrollmentChanged(asset, !!owned?._netWorthHomeAssets.length);
      return goOn();
    },
    explain: () => t('netWorthConfirmHomeValueErrorToast'),
  });
  // The choice outlives the save, so it counts only while saving. After a press on the link, for
  // example, this is EndAfterHomeValue: the button is disabled and a spinner stands in for the
  // link. Once the save is over it is undefined, and both can be pressed again.
  const saving = isSaving ? choice : undefined;
  const saveAndClose = () => save(Choice.EndAfterHomeValue, onClose);

  const actions = hasMortgage ? (
    <Button automationNodeName="SaveAndCloseCta" isLoading={isSaving} onPress={saveAndClose}>
      {t('netWorthConfirmHomeValueRedfinCtaHasMortgage')}
    </Button>
  ) : (
    <>
      <Button
        automationNodeName="SaveAndContinueCta"
        isLoading={saving === Choice.AddMortgageNext}
        enabled={saving !== Choice.EndAfterHomeValue}
        onPress={() => save(Choice.AddMortgageNext, onConfirm)}
      >
        {t('netWorthConfirmHomeValueLinkMortgageCta')}
      </Button>
      {saving === Choice.EndAfterHomeValue ? (
        <View style={{ height: Fonts.style.body.lineHeight }}>
          <LoadingSpinner />
        </View>
      ) : (
        <Link automationNodeName="SaveAndCloseLink" disabled={isSaving} onPress={saveAndClose}>
          {t('netWorthConfirmHomeValuePaidOffCta')}
        </Link>
      )}
    </>
  );

  return (
    <HomeValuePage picture={home} actions={actions}>
      <AppText automationNodeName="Title" accessibilityRole="header" style={pageTexts.title}>
        {t(`netWorthConfirmHomeValueRedfinAddressTitle${hasMortgage ? 'Has' : 'No'}Mortgage`)}
      </AppText>
      <AppText automationNodeName="TitleAddress" style={pageTexts.title}>
        {result?.address ? `${getShortFormAddress(result.address)}:` : ''}
      </AppText>
      <AppText automationNodeName="Value" style={pageTexts.value}>
        {formatCurrency(result?.value)}
      </AppText>
      {!hasMortgage && (
        <AppText automationNodeName="Body" style={pageTexts.body}>
          {t('netWorthConfirmHomeValueRedfinBody')}
        </AppText>
      )}
    </HomeValuePage>
  );
}
