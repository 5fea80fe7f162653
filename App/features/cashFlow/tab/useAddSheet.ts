import { useSelector } from 'react-redux';
import { useScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { useActionSheet } from '@/components/overlays/withActionSheetProvider';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/interactions';
import { modal } from '@/fsm/base';
import { income } from '@/Images/categories';
import { bank } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { getNumProviderAccounts } from '@/store/selectors/linkedAccounts';

const logger = createNamedLogger('cashFlow/useAddSheet');
const { CASH_DASH, TRANSACTIONS } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

const trackPress = (entity_name: string) =>
  analytics.track('element_interacted', { entity_name, action: 'select', interaction_type: 'press' });

/** Answers what the plus in the top bar does: it offers to link an account or to add a transaction. */
export const useAddSheet = () => {
  const { containerId } = useScreen();
  const { present } = useNavigate();
  const showActionSheet = useActionSheet();
  const numProviderAccounts = useSelector(getNumProviderAccounts);

  const startAccountLinkingFlow = (ctaLocation: string, withValueProp: boolean) => {
    trackPress('cash_flow_link_an_account');
    trackLegacyAmplitudeEvent(CASH_DASH.LINK_ACCOUNTS, { ctaLocation, nthYodleeAccount: numProviderAccounts + 1 });
    import('../flows/CashFlowAccountLinkingFSM')
      .then(({ CashFlowAccountLinkingFSM }) =>
        modal(CashFlowAccountLinkingFSM)
          .create({ containerId, shouldSkipValueProp: !withValueProp })
          .$performNextTransition(),
      )
      .catch((error) => logger.error('account linking did not start', error));
  };

  const addTransaction = () => {
    trackPress('cash_flow_add_a_transaction');
    trackLegacyAmplitudeEvent(TRANSACTIONS.ADD_TRANSACTION.ACTION_SHEET_LINK_CLICKED);
    present(ScreenConfigs.FinancialData.ManualTransaction);
  };

  return () => {
    trackPress('cash_flow_top_nav_add');
    showActionSheet({
      accessibilityLabel: t('add'),
      options: [
        {
          label: t('linkAnAccount'),
          icon: bank,
          onPress: () =>
            startAccountLinkingFlow(ACCOUNT_LINKING_CTA_LOCATIONS.CASH_FLOW_TOP_PLUS_BUTTON_ACCOUNT, false),
        },
        { label: t('manualTransactionActionSheetTitle'), icon: income, onPress: addTransaction },
      ],
      onCancel: () => trackPress('close_cash_flow_top_nav_add'),
    });
  };
};
