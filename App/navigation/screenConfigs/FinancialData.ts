/*
 * Describes the screens for linking, managing and adding financial accounts, for transactions, and
 * for verifying a member's phone or contact details. The `feature` of each record tells these
 * groups apart, as the routes don't. Much of the table is there for analytics: `PageImpression`
 * merges `payloadFields` with its own payload, takes `event_type` out as the type of the event and
 * passes the rest on. Screens that spread `ACCOUNT_AGGREGATION` are thus sent as
 * `account_aggregation_page_impression`, while those with just an `entity_name` go out as
 * `page_impression`, unless a prop says otherwise.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { EngageEvents } from '@/constants/engageEvents';
import { TRANSACTIONS_FILTERS } from '@/constants/transactions';
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';
import { getPageState } from './getPageState';

/** The page impressions of account linking. */
const ACCOUNT_AGGREGATION = { event_type: 'account_aggregation_page_impression' };
/**
 * One object shared by the four error screens that end a failed link: try again later, institution
 * not supported, MFA not supported and no accounts. Their payload is the same, so `entity_name`
 * can't tell which error it was; a screen that needs to be told apart has to add a field of its
 * own or use another config. A change here reaches all four. The spread puts `event_type` next to
 * `entity_name`, which gives an `account_aggregation_page_impression` with `link_failed` left in
 * its payload. `PageImpression` spreads `payloadFields` into a new object before merging, so
 * top-level fields aren't added to this shared one.
 */
const LINK_FAILED = {
  manualPageImpressions: true,
  payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'link_failed' },
};

/**
 * Route prefixes aren't a guide to what a screen belongs to: `PlaidRelinkError` and
 * `TransactionDetails` both sit under `yodlee/`, and `ManagePortal` is `provider-details`. Look a
 * screen up by its whole route. `DuplicatePortalInError` and `DuplicateAuthenticatedPortal` are a
 * pair for an account that is linked already, and the end of `entity_name`, `_error` or `_active`,
 * says which one was seen. `PlaidAccountLink` and `AddFinancialAccountConfirmation` set
 * `cancelDefaultBackPress`, and the second hides its top bar too. `TransactionDetails` is the one
 * entry with an `engageEvent`, which `findEngageEvent` reads by route.
 */
export const FinancialData = freezeScreenConfigs({
  Providers: {
    feature: 'accountLinking',
    componentName: 'FDPProvidersScreen',
    route: 'fdp/providers',
    pageImpressionConfig: { payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'institution_search' } },
    legacyAnalytics: { amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.ONBOARDING.PROVIDERS.VIEWED_PAGE },
    disableGenericDeepLinkRouting: true,
  },
  MigrateLostDataWarning: {
    feature: 'accountLinking',
    componentName: 'MigrateLostDataWarningScreen',
    route: 'fdp/migrate-lost-data-warning',
    pageImpressionConfig: { payloadFields: { entity_name: 'financial_account_relinking_before_continuing' } },
  },
  MigrationConfirmation: {
    feature: 'accountLinking',
    componentName: 'MigrationConfirmationScreen',
    route: 'fdp/migration-confirmation',
    pageImpressionConfig: { payloadFields: { entity_name: 'confirm_relinking_financial_account' } },
  },
  PlaidAccountLink: {
    feature: 'accountLinking',
    componentName: 'PlaidLinkScreen',
    route: 'fdp/plaid-link',
    pageImpressionConfig: { payloadFields: { entity_name: 'plaid_linking_screen', display_mode: 'web_modal' } },
    disableGenericDeepLinkRouting: true,
    drawUnderTopBar: true,
    cancelDefaultBackPress: true,
  },
  YodleeFallbackPrompt: {
    feature: 'accountLinking',
    componentName: 'YodleeFallbackPromptScreen',
    route: 'yodlee/fallback-prompt',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  PlaidMissingInstitution: {
    feature: 'accountLinking',
    componentName: 'PlaidMissingInstitutionScreen',
    route: 'fdp/plaid-missing-institution',
  },
  PlaidTermsOfService: {
    feature: 'accountLinking',
    componentName: 'PlaidTermsOfServiceScreen',
    route: 'fdp/plaid-terms-of-service',
  },
  PlaidRelinkError: {
    feature: 'accountLinking',
    componentName: 'PlaidRelinkErrorScreen',
    route: 'yodlee/plaid-relink-error',
  },
  DuplicatePortalInError: {
    feature: 'accountLinking',
    componentName: 'DuplicatePortalInErrorScreen',
    route: 'fdp/duplicate-portal-in-error',
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'account_already_linked_account_error' },
    },
    disableGenericDeepLinkRouting: true,
  },
  DuplicateAuthenticatedPortal: {
    feature: 'accountLinking',
    componentName: 'DuplicateAuthenticatedPortalScreen',
    route: 'fdp/duplicate-authenticated-portal',
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { ...ACCOUNT_AGGREGATION, entity_name: 'account_already_linked_account_active' },
    },
    disableGenericDeepLinkRouting: true,
  },
  TryAgainLaterError: {
    feature: 'accountLinking',
    componentName: 'TryAgainLaterErrorScreen',
    route: 'fdp/try-again-later',
    pageImpressionConfig: LINK_FAILED,
    disableGenericDeepLinkRouting: true,
  },
  InstitutionNotSupportedError: {
    feature: 'accountLinking',
    componentName: 'InstitutionNotSupportedErrorScreen',
    route: 'fdp/institution-not-supported',
    pageImpressionConfig: LINK_FAILED,
    disableGenericDeepLinkRouting: true,
  },
  MFANotSupportedError: {
    feature: 'accountLinking',
    componentName: 'MFANotSupportedErrorScreen',
    route: 'fdp/mfa-not-supported',
    pageImpressionConfig: LINK_FAILED,
    disableGenericDeepLinkRouting: true,
  },
  NoAccountsError: {
    feature: 'accountLinking',
    componentName: 'NoAccountsErrorScreen',
    route: 'fdp/no-accounts',
    pageImpressionConfig: LINK_FAILED,
    disableGenericDeepLinkRouting: true,
  },
  EnterMobileNumber: {
    feature: 'identityVerification',
    componentName: 'SendSMSVerificationScreen',
    route: 'sms/enter-mobile-number',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  VerifySMSCode: {
    feature: 'identityVerification',
    componentName: 'VerifySMSCodeScreen',
    route: 'sms/verify-sms-code',
    useLegacyAutomation: true,
    disableGenericDeepLinkRouting: true,
  },
  ManageAccounts: {
    feature: 'accountLinking',
    componentName: 'ManageAccountsScreen',
    route: 'manage-accounts',
    topBar: { title: t('manageAccounts') },
  },
  ManagePortal: { feature: 'accountLinking', componentName: 'ManagePortalScreen', route: 'provider-details' },
  TUDetails: { feature: 'accountLinking', componentName: 'ManageTUAccountScreen', route: 'transunion-details' },
  Details: {
    feature: 'accounts',
    componentName: 'AccountDetailsScreen',
    route: 'accountdetailsscreen',
    topBar: { rightButton: Buttons.manageAccountsButton },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  Transactions: {
    feature: 'transactions',
    componentName: 'TransactionsScreen',
    route: 'transactionsscreen',
    topBar: { title: t('transactions') },
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: {
      amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.VIEWED_PAGE,
      // Adds to the legacy event the page state and the filter that the list opens with. A
      // category wins over `initialFilter`: given both, the category is sent and the other is
      // dropped; given neither, it is `UNFILTERED`. As `||` is used and not `??`, an empty string
      // counts as not given and falls through to the next choice. The filter is taken from the
      // second argument alone, so one that the member picks later on the screen isn't seen here.
      // That argument must be an object, even an empty one, or the destructuring throws.
      getAmplitudeEventDetails: (state, { category, initialFilter }) => ({
        pageState: getPageState(state),
        filter: category || initialFilter || TRANSACTIONS_FILTERS.UNFILTERED,
      }),
    },
  },
  TransactionDetails: {
    feature: 'transactions',
    componentName: 'YodleeTransactionDetailsScreen',
    route: 'yodlee/transaction-details',
    topBar: { showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
    engageEvent: EngageEvents.ViewTransaction,
  },
  EditTransactionDetails: {
    feature: 'transactions',
    componentName: 'EditTransactionDetailsScreen',
    route: 'edit-transaction-details',
    topBar: { title: t('editTransaction'), rightButton: Buttons.cancelButton },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  ManualTransaction: {
    feature: 'transactions',
    componentName: 'ManualTransactionScreen',
    route: 'manual-transaction',
    topBar: { title: t('manualTransactionScreenTitle') },
    pageImpressionConfig: { payloadFields: { entity_name: 'add_transaction' } },
  },
  TransactionRecategorization: {
    feature: 'transactions',
    componentName: 'TransactionRecategorizationScreen',
    route: 'transaction-recategorization',
    topBar: { title: t('changeCategory'), showBorder: true },
    disableGenericDeepLinkRouting: true,
  },
  VerifyContactInfo: {
    feature: 'identityVerification',
    componentName: 'VerifyContactInfoScreen',
    route: 'contact-info/verify-contact-info',
  },
  WaitForEmailVerification: {
    feature: 'identityVerification',
    componentName: 'WaitForEmailVerificationScreen',
    route: 'contact-info/wait-for-email',
  },
  ChainLinkingIntro: {
    feature: 'accountLinking',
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
    feature: 'accountLinking',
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
    feature: 'accountLinking',
    componentName: 'ChainLinkingFinishedScreen',
    route: 'chainlinkingfinishedscreen',
    pageImpressionConfig: {
      payloadFields: { entity_name: 'chain_link_account_confirmation', display_mode: 'standard' },
    },
  },
  TuDrivenFdpActivationValueProps: {
    feature: 'accountLinking',
    componentName: 'TuDrivenFdpActivationValuePropsScreen',
    route: 'tudrivenfdpactivationvaluepropsscreen',
    topBar: { rightButton: Buttons.closeButton },
    pageImpressionConfig: {
      payloadFields: { entity_name: 'tu_financial_account_agg_activation_value_prop', display_mode: 'standard' },
    },
  },
  FinancialAccountCategorySelection: {
    feature: 'accounts',
    componentName: 'FinancialAccountCategorySelectionScreen',
    route: 'fdp/financial-account-category-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  FinancialAccountSubcategorySelection: {
    feature: 'accounts',
    componentName: 'FinancialAccountSubcategorySelectionScreen',
    route: 'fdp/financial-account-subcategory-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  FinancialAccountWalletCardSelection: {
    feature: 'accounts',
    componentName: 'FinancialAccountWalletCardSelectionScreen',
    route: 'fdp/financial-account-wallet-card-selection',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  UpdateFinancialAccount: {
    feature: 'accounts',
    componentName: 'UpdateFinancialAccountScreen',
    route: 'fdp/update-financial-account',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  AddFinancialAccountConfirmation: {
    feature: 'accounts',
    componentName: 'AddFinancialAccountConfirmationScreen',
    route: 'fdp/add-financial-account-confirmation',
    topBar: { hidden: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'manual_asset_confirmation' } },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  SelfReportedFinancialAccountDetails: {
    feature: 'accounts',
    componentName: 'SelfReportedFinancialAccountDetailsScreen',
    route: 'fdp/self-reported-financial-account-details',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
});
