import type { ValueOf } from './ValueOf';

/** Places that invite the member to link an account. */
export const ACCOUNT_LINKING_CTA_LOCATIONS = {
  ACCOUNTS_EMPTY_STATE_BANNER: 'AccountsEmptyStateBanner',
  ACCOUNTS_TOP_PLUS_BUTTON: 'AccountsTopPlusButton',
  BOTTOM_BANNER: 'BottomBanner',
  BILLS: 'Bills',
  CASH_DASH_TOP_PLUS_BUTTON: 'ZodeDazuTopPlusButton',
  CASH_FLOW_BOTTOM_BANNER: 'CashFlowBottomBanner',
  CASH_FLOW_FTUE_ACCOUNTS_GROUP_SECTION_HEADER: 'CashFlowFTUEAccountsGroupSectionHeader',
  CASH_FLOW_FTUE_ACCOUNTS_GROUP_SECTION_FOOTER: 'CashFlowFTUEAccountsGroupSectionFooter',
  CASH_FLOW_SUMMARY: 'CashFlowSummary',
  CASH_FLOW_TOP_PLUS_BUTTON_ACCOUNT: 'CashFlowTopPlusButtonAccount',
  CASH_FLOW_TOP_TAKEAWAYS: 'CashFlowTopTakeaways',
  CATEGORY_SPEND: 'CategorySpend',
  FEED_CARD: 'FeedCard',
  FEED_USER_OVERVIEW_EMPTY_STATE: 'FeedUserOverviewEmptyState',
  INS_AND_OUTS: 'InsAndOuts',
  LEFT_TO_SAVE_OR_SPEND: 'LeftToSaveOrSpend',
  MANAGE_ACCOUNTS_ROW: 'ManageAccountsRow',
  MONEY_TOP_PLUS_BUTTON: 'MoneyTopPlusButton',
  MVM: 'MVM',
  NET_WORTH_ACCOUNTS_GROUP_SECTION_FOOTER: 'NetWorthAccountsGroupSectionFooter',
  NET_WORTH_ACCOUNTS_GROUP_SECTION_HEADER: 'NetWorthAccountsGroupSectionHeader',
  NET_WORTH_BOTTOM_GREEN_BANNER: 'NetWorthBottomGreenBanner',
  NET_WORTH_HOME_VALUE_ALERT_CARD: 'NetWorthHomeValueAlertCard',
  NET_WORTH_TOP_PLUS_BUTTON_ACCOUNT: 'NetWorthTopPlusButtonAccount',
  NET_WORTH_TOP_PLUS_BUTTON_ADD_MANUALLY: 'NetWorthTopPlusButtonAddManually',
  NET_WORTH_TOP_PLUS_BUTTON_HOME_VALUE: 'NetWorthTopPlusButtonHomeValue',
  RECENT_TRANSACTIONS: 'RecentTransactions',
  TOP_MERCHANTS: 'TopMerchants',
  TRANSACTIONS_EMPTY_STATE: 'TransactionsEmptyState',
  TU_VALUE_PROP: 'TUValueProp',
  TU_CHAIN_LINK: 'TUChainLink',
  NET_WORTH_GHOST_CTA_ITERATION: 'NetWorthGhostCTAIteration',
  NET_WORTH_ACTIVATION_CHECKLIST: 'LinkAccountChecklist',
  REDFIN_ERROR_HOME_VALUE: 'RedFinErrorHomeValue',
} as const;

/** What the member sets out to add, as the same events name it. */
export const ACCOUNT_LINKING_ACCOUNT_TYPES = { PROPERTY: 'property' } as const;
export const ACCOUNT_LINKING_ACCOUNT_SUBTYPES = { HOME_VALUE: 'homeValue' } as const;
export const ACCOUNT_LINKING_NET_WORTH_TYPES = { ASSET: 'asset' } as const;
export const ACCOUNT_LINKING_DATA_SOURCES = { SELF_REPORT: 'selfReport' } as const;

/** The kinds of institutions that the search suggests. */
export const TopProviderType = {
  BANKING: 'BANKING',
  CREDIT_CARDS: 'CREDIT_CARDS',
  DEFAULT: 'DEFAULT',
  INVESTMENT_ACCOUNTS: 'INVESTMENT_ACCOUNTS',
  MORTGAGES: 'MORTGAGES',
  PERSONAL_LOANS: 'PERSONAL_LOANS',
  STUDENT_LOANS: 'STUDENT_LOANS',
} as const;
export type TopProviderType = ValueOf<typeof TopProviderType>;

/** Of the accounts that a member chooses from, when only some kinds will do. */
export const ACCOUNT_SELECTION_TYPES = {
  SAVINGS: 'SAVINGS',
  CHECKING: 'CHECKING',
  INELIGIBLE: 'INELIGIBLE',
} as const;

/** How a link to a bank is doing. */
export const FDP_AUTH_STATES = {
  AUTHENTICATED: 'AUTHENTICATED',
  ERROR: 'ERROR',
  INIT: 'INIT',
  USER_ACTION_REQUIRED: 'USER_ACTION_REQUIRED',
} as const;

/** Of Plaid. */
export const ENVIRONMENT_NAMES = {
  SANDBOX: 'sandbox',
  DEVELOPMENT: 'development',
  PRODUCTION: 'production',
} as const;

/** What is sent when the member accepts the terms of Plaid. */
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_TYPE = 'PLAID_LINK';
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_VERSION = '1';
export const PLAID_TERMS_OF_SERVICE_ACKNOWLEDGEMENT_SOURCE = 'MY_QUILLHAVEN';

export const YODLEE_ACCOUNT_STATUSES = { LOADING: 'loading', ERROR: 'error' } as const;
export const YODLEE_PROVIDER_SECURITY_REQUIREMENTS = { PHONE_VERIFICATION: 'phone_verification' } as const;

export const YODLEE_PROVIDER_REFRESH_LOCATIONS = {
  ACCOUNT_DETAILS: 'AccountDetails',
  PROVIDER_DETAILS: 'ProviderDetails',
} as const;

/** Where an error shows: in the login form or on a screen of its own. */
export const YODLEE_ERROR_STYLE = {
  INLINE: 'inline-error',
  SCREEN: 'error-screen',
} as const;

/** What the error screen offers; the values are keys of texts. */
export const YODLEE_PRIMARY_CTA_ACTIONS = {
  TRY_AGAIN: 'yodleePrimaryTryAgain',
  GO_TO_BANK_WEBSITE: 'yodleePrimaryGoToBankWebsite',
} as const;

export const YODLEE_SECONDARY_CTA_ACTIONS = {
  MAYBE_LATER: 'yodleeSecondaryMaybeLater',
  CONTACT_US: 'yodleeSecondaryContactUs',
} as const;
