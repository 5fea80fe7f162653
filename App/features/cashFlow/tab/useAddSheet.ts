/*
 * Gives the top bar's button its action: a sheet with two choices, each of which reports to
 * analytics before it acts. Linking an account loads its flow on demand and runs it as a modal,
 * while adding a transaction presents a screen. The hooks run while the component draws, and the
 * handlers that they feed run later, on a tap.
 */
import { getNumProviderAccounts } from 'auth-tools/selectors';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { useActionSheet } from '@/components/overlays/withActionSheetProvider';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/accountLinking';
import { modal } from '@/fsm/base';
import { useStartFlow } from '@/fsm/useStartFlow';
import { income } from '@/Images/categories';
import { bank } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { useMember } from '@/store/useMember';

const { CASH_DASH, TRANSACTIONS } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/**
 * The flow's module is imported on a tap and not with the tab, so there is a wait before the modal
 * can be created.
 */
const startAccountLinking = async (containerId: string) => {
  const { CashFlowAccountLinkingFSM } = await import('../flows/CashFlowAccountLinkingFSM');
  modal(CashFlowAccountLinkingFSM).create({ containerId, shouldSkipValueProp: true }).$performNextTransition();
};

/** Answers what the plus in the top bar does: it offers to link an account or to add a transaction. */
export const useAddSheet = () => {
  const startFlow = useStartFlow();
  const { present } = useNavigate();
  const showActionSheet = useActionSheet();
  const numProviderAccounts = useMember(getNumProviderAccounts);

  const linkAccount = () => {
    trackInteraction({ entity_name: 'cash_flow_link_an_account' });
    // Someone with two provider accounts reports 3 here, the place that the new one would take. It
    // is sent before the flow starts, so it counts attempts and not linked accounts.
    trackLegacyAmplitudeEvent(CASH_DASH.LINK_ACCOUNTS, {
      ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.CASH_FLOW_TOP_PLUS_BUTTON_ACCOUNT,
      nthYodleeAccount: numProviderAccounts + 1,
    });
    // The function is handed over and not called, because startFlow supplies the containerId.
    startFlow(startAccountLinking);
  };

  const addTransaction = () => {
    trackInteraction({ entity_name: 'cash_flow_add_a_transaction' });
    trackLegacyAmplitudeEvent(TRANSACTIONS.ADD_TRANSACTION.ACTION_SHEET_LINK_CLICKED);
    present(ScreenConfigs.FinancialData.ManualTransaction);
  };

  // This is a new function at each render, so it must not become the dependency of an effect that
  // should run once.
  return () => {
    trackInteraction({ entity_name: 'cash_flow_top_nav_add' });
    showActionSheet({
      accessibilityLabel: t('add'),
      options: [
        { label: t('linkAnAccount'), icon: bank, onPress: linkAccount },
        { label: t('manualTransactionActionSheetTitle'), icon: income, onPress: addTransaction },
      ],
      onCancel: () => trackInteraction({ entity_name: 'close_cash_flow_top_nav_add' }),
    });
  };
};
