import { useSelector } from 'react-redux';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { TabEmptyStateScreen } from '@/components/states/TabEmptyStateScreen';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/interactions';
import { modal } from '@/fsm/base';
import { emptyStateAccounts } from '@/Images/cashFlow';
import { t } from '@/i18n';
import { getNumProviderAccounts } from '@/store/selectors/linkedAccounts';

const logger = createNamedLogger('TransactionsEmptyState');

/** Invites a member without accounts to link one. */
export function TransactionsEmptyState() {
  const { containerId } = useScreen();
  const numProviderAccounts = useSelector(getNumProviderAccounts);

  const linkAccount = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
      ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.TRANSACTIONS_EMPTY_STATE,
      nthYodleeAccount: numProviderAccounts + 1,
    });
    import('@/features/accountLinking/flows/AccountLinkingFSM')
      .then(({ AccountLinkingFSM }) => modal(AccountLinkingFSM).create({ containerId }).$performNextTransition())
      .catch((error) => logger.error('account linking did not start', error));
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
