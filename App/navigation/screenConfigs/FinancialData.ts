import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { EngageEvents } from '@/constants/enums';
import { TRANSACTIONS_FILTERS } from '@/constants/interactions';
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';
import { getPageState } from './getPageState';

/** The page impressions of account linking. */
const ACCOUNT_AGGREGATION = { event_type: 'account_aggregation_page_impression' };

export const FinancialData = freezeScreenConfigs({
  Providers: {
    componentName: 'FDPProvidersScreen',
    route: 'fdp/providers',
    pageImpressionConfig: { payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'institution_search' } },
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.ONBOARDING.PROVIDERS.VIEWED_PAGE },
    disableGenericDeepLinkRouting: true,
  },
  MigrateLostDataWarning: {
    componentName: 'MigrateLostDataWarningScreen',
    route: 'fdp/migrate-lost-data-warning',
    pageImpressionConfig: { payloadFields: { entity_name: 'financial_account_relinking_before_continuing' } },
  },
  MigrationConfirmation: {
    componentName: 'MigrationConfirmationScreen',
    route: 'fdp/migration-confirmation',
    pageImpressionConfig: { payloadFields: { entity_name: 'confirm_relinking_financial_account' } },
  },
  PlaidAccountLink: {
    componentName: 'PlaidLinkScreen',
    route: 'fdp/plaid-link',
    pageImpressionConfig: { payloadFields: { entity_name: 'plaid_linking_screen', display_mode: 'web_modal' } },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
    cancelDefaultBackPress: true,
  },
  YodleeFallbackPrompt: {
    componentName: 'YodleeFallbackPromptScreen',
    route: 'yodlee/fallback-prompt',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  PlaidMissingInstitution: { componentName: 'PlaidMissingInstitutionScreen', route: 'fdp/plaid-missing-institution' },
  PlaidTermsOfService: { componentName: 'PlaidTermsOfServiceScreen', route: 'fdp/plaid-terms-of-service' },
  PlaidRelinkError: { componentName: 'PlaidRelinkErrorScreen', route: 'yodlee/plaid-relink-error' },
  DuplicatePortalInError: {
    componentName: 'DuplicatePortalInErrorScreen',
    route: 'fdp/duplicate-portal-in-error',
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'account_already_linked_account_error' },
    },
    disableGenericDeepLinkRouting: true,
  },
  DuplicateAuthenticatedPortal: {
    componentName: 'DuplicateAuthenticatedPortalScreen',
    route: 'fdp/duplicate-authenticated-portal',
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'account_already_linked_account_active' },
    },
    disableGenericDeepLinkRouting: true,
  },
  TryAgainLaterError: {
    componentName: 'TryAgainLaterErrorScreen',
    route: 'fdp/try-again-later',
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'link_failed' },
    },
    disableGenericDeepLinkRouting: true,
  },
  InstitutionNotSupportedError: {
    componentName: 'InstitutionNotSupportedErrorScreen',
    route: 'fdp/institution-not-supported',
    pageImpressionConfig: { payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'link_failed' } },
    disableGenericDeepLinkRouting: true,
  },
  MFANotSupportedError: {
    componentName: 'MFANotSupportedErrorScreen',
    route: 'fdp/mfa-not-supported',
    pageImpressionConfig: { payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'link_failed' } },
    disableGenericDeepLinkRouting: true,
  },
  NoAccountsError: {
    componentName: 'NoAccountsErrorScreen',
    route: 'fdp/no-accounts',
    pageImpressionConfig: { payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'link_failed' } },
    disableGenericDeepLinkRouting: true,
  },
  EnterMobileNumber: {
    componentName: 'SendSMSVerificationScreen',
    route: 'sms/enter-mobile-number',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  VerifySMSCode: {
    componentName: 'VerifySMSCodeScreen',
    route: 'sms/verify-sms-code',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  ManageAccounts: {
    componentName: 'ManageAccountsScreen',
    route: 'manage-accounts',
    topBar: { title: t('manageAccounts') },
  },
  ManagePortal: { componentName: 'ManagePortalScreen', route: 'provider-details' },
  TUDetails: { componentName: 'ManageTUAccountScreen', route: 'transunion-details' },
  Details: {
    componentName: 'AccountDetailsScreen',
    route: 'accountdetailsscreen',
    topBar: { rightButton: Buttons.manageAccountsButton },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  Transactions: {
    componentName: 'TransactionsScreen',
    route: 'transactionsscreen',
    topBar: { title: t('transactions') },
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: {
      amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.VIEWED_PAGE,
      getAmplitudeEventDetails: (state, { initialFilter }) => ({
        pageState: getPageState(state),
        filter: initialFilter || TRANSACTIONS_FILTERS.UNFILTERED,
      }),
    },
  },
  TransactionDetails: {
    componentName: 'YodleeTransactionDetailsScreen',
    route: 'yodlee/transaction-details',
    topBar: { showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
    engageEvent: EngageEvents.ViewTransaction,
  },
  EditTransactionDetails: {
    componentName: 'EditTransactionDetailsScreen',
    route: 'edit-transaction-details',
    topBar: { title: t('editTransaction'), rightButton: Buttons.cancelButton },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  ManualTransaction: {
    componentName: 'ManualTransactionScreen',
    route: 'manual-transaction',
    topBar: { title: t('manualTransactionScreenTitle') },
    pageImpressionConfig: { payloadFields: { entity_name: 'add_transaction' } },
  },
  TransactionRecategorization: {
    componentName: 'TransactionRecategorizationScreen',
    route: 'transaction-recategorization',
    topBar: { title: t('changeCategory'), showBorder: true },
    disableGenericDeepLinkRouting: true,
  },
  VerifyContactInfo: { componentName: 'VerifyContactInfoScreen', route: 'contact-info/verify-contact-info' },
  WaitForEmailVerification: { componentName: 'WaitForEmailVerificationScreen', route: 'contact-info/wait-for-email' },
  ChainLinkingIntro: {
    componentName: 'ChainLinkingIntroScreen',
    route: 'chainlinkingintroscreen',
    pageImpressionConfig: {
      payloadFields: {
        entity_name: 'tu_financial_account_agg_activation_chain_linking_intro',
        display_mode: 'standard',
      },
    },
  },
  ChainLinkingFollowUp: {
    componentName: 'ChainLinkingFollowUpScreen',
    route: 'chainlinkingfollowupscreen',
    pageImpressionConfig: {
      payloadFields: {
        entity_name: 'tu_financial_account_agg_activation_chain_linking_follow_up',
        display_mode: 'standard',
      },
    },
  },
  ChainLinkingFinished: {
    componentName: 'ChainLinkingFinishedScreen',
    route: 'chainlinkingfinishedscreen',
    pageImpressionConfig: {
      payloadFields: { entity_name: 'chain_link_account_confirmation', display_mode: 'standard' },
    },
  },
  TuDrivenFdpActivationValueProps: {
    componentName: 'TuDrivenFdpActivationValuePropsScreen',
    route: 'tudrivenfdpactivationvaluepropsscreen',
    topBar: { rightButton: Buttons.closeButton },
    pageImpressionConfig: {
      payloadFields: { entity_name: 'tu_financial_account_agg_activation_value_prop', display_mode: 'standard' },
    },
  },
  FinancialAccountCategorySelection: {
    componentName: 'FinancialAccountCategorySelectionScreen',
    route: 'fdp/financial-account-category-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  FinancialAccountSubcategorySelection: {
    componentName: 'FinancialAccountSubcategorySelectionScreen',
    route: 'fdp/financial-account-subcategory-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  FinancialAccountWalletCardSelection: {
    componentName: 'FinancialAccountWalletCardSelectionScreen',
    route: 'fdp/financial-account-wallet-card-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  UpdateFinancialAccount: {
    componentName: 'UpdateFinancialAccountScreen',
    route: 'fdp/update-financial-account',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  AddFinancialAccountConfirmation: {
    componentName: 'AddFinancialAccountConfirmationScreen',
    route: 'fdp/add-financial-account-confirmation',
    topBar: { hidden: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'manual_asset_confirmation' } },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  SelfReportedFinancialAccountDetails: {
    componentName: 'SelfReportedFinancialAccountDetailsScreen',
    route: 'fdp/self-reported-financial-account-details',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
});
