/*
 * Shows the invitation to link an account and starts the linking flow when its button is pressed,
 * tracking the press with the count of provider accounts from the store.
 */
import { getNumProviderAccounts } from 'auth-tools/selectors';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { TabEmptyStateScreen } from '@/components/states/TabEmptyStateScreen';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/accountLinking';
import { startAccountLinking } from '@/features/accountLinking/public/startAccountLinking';
import { useStartFlow } from '@/fsm/useStartFlow';
import { emptyStateAccounts } from '@/Images/cashFlow';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';

/** Invites a member without accounts to link one. */
export function TransactionsEmptyState() {
  const startFlow = useStartFlow();
  const numProviderAccounts = useMember(getNumProviderAccounts);

  const linkAccount = () => {
    // The count is taken before linking, so 1 is added to number the account about to be linked:
    // with 0 accounts the event says 1.
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
      ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.TRANSACTIONS_EMPTY_STATE,
      nthYodleeAccount: numProviderAccounts + 1,
    });
    // Starts after the event is sent, so the press is counted even if the member abandons the
    // flow.
    startFlow(startAccountLinking);
  };

  return (
    <TabEmptyStateScreen
      isTabScreen
      image={emptyStateAccounts}
      titleText={t('linkAccountsValueProp')}
      descriptionText={t('linkAccountsDescription')}
      ctaText={t('linkAccountsCTA')}
      onPressCta={linkAccount}
    />
  );
}
