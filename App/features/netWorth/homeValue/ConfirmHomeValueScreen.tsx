import { netWorthActions } from 'net-worth';
import { getFormattedAddHomePayloadFromHomeValueResult } from 'net-worth/homeValueResults';
import { useState } from 'react';
import { View } from 'react-native';
import { analytics } from '@/analytics';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useOnce } from '@/components/hooks';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { NetWorthConfirmHomeValueScreenCtaTypes as Choice } from '@/constants/enums';
import { formatCurrency } from '@/formatters';
import { getApolloClient } from '@/graphql/client';
import { GetHomeAssetsAndMortgagesConfirmHomeValueScreenDocument } from '@/graphql/generated/operations';
import type { NetWorthHomeIntegrated } from '@/graphql/generated/schema';
import { home } from '@/Images/netWorth';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Fonts } from '@/theme';
import { type SavingListener, saveAsset } from '../assets/saveAsset';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import { getShortFormAddress } from '../public/getShortFormAddress';
import { NET_WORTH_EVENTS } from '../tracking';
import { HomeValuePage, pageTexts } from './HomeValuePage';

const trackNetWorthHomeValueEnrollmentChanged = ({ id, externalInfo }: NetWorthHomeIntegrated, hadHome: boolean) =>
  analytics.track('net_worth_home_value_enrollment_changed', {
    enrollment_change_type: hadHome ? 'increase_enrollment' : 'enroll',
    feature_name: 'home_value',
    additional_attributes: { home_id: id, home_value_provider: externalInfo?.source?.toLowerCase() },
  });

interface Props extends SavingListener {
  /** The home is saved, and its mortgage is next. */
  onConfirm: () => void;
  /** The home is saved, and that is all. */
  onClose: () => void;
}

/** Shows the estimate and saves the home. */
export function ConfirmHomeValueScreen({ onConfirm, onClose, onSavingChange }: Props) {
  const dispatch = useAppDispatch();
  const { result } = useOnce(() => homeValueResultVar());
  const owned = useOnce(() =>
    getApolloClient().readQuery({ query: GetHomeAssetsAndMortgagesConfirmHomeValueScreenDocument }),
  );
  const hasMortgage = !!owned?._mortgageAccounts.length;
  const [saving, setSaving] = useState<Choice>();

  const save = async (cta: Choice, goOn: () => void) => {
    if (!result) return;
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.HOME_VALUE.CONFIRM_VALUE.FINISH_CTA, { cta });
    setSaving(cta);
    const request = netWorthActions.addNetWorthHomeIntegrated(getFormattedAddHomePayloadFromHomeValueResult(result));
    const asset = await saveAsset(
      async () => (await dispatch(request)).data?.addNetWorthHomeIntegrated,
      onSavingChange,
    );
    // After a save the screen stays busy until it is gone.
    if (!asset) return setSaving(undefined);
    trackNetWorthHomeValueEnrollmentChanged(asset, !!owned?._netWorthHomeAssets.length);
    goOn();
  };
  const saveAndClose = () => save(Choice.EndAfterHomeValue, onClose);

  const actions = hasMortgage ? (
    <Button automationNodeName="SaveAndCloseCta" isLoading={!!saving} onPress={saveAndClose}>
      {t('netWorthConfirmHomeValueRedfinCtaHasMortgage')}
    </Button>
  ) : (
    <>
      <Button
        automationNodeName="SaveAndContinueCta"
        isLoading={saving === Choice.AddMortgageNext}
        disabledWithoutFeedback={!!saving}
        onPress={() => save(Choice.AddMortgageNext, onConfirm)}
      >
        {t('netWorthConfirmHomeValueLinkMortgageCta')}
      </Button>
      {saving === Choice.EndAfterHomeValue ? (
        <View style={{ height: Fonts.style.body.lineHeight }}>
          <LoadingSpinner />
        </View>
      ) : (
        <Link automationNodeName="SaveAndCloseLink" disabled={!!saving} onPress={saveAndClose}>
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
