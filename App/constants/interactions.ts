/*
 * Holds the fixed strings that tell places, tabs, segments, tooltips and list items apart. Most
 * tables stand alone, but three are built by spreading another table into them, so an entry added
 * to the source turns up in the wider table too. Those spreads run when the module loads, so a
 * table must be declared above the one that takes it in. A value can't be derived from its key:
 * NET_WORTH_ACTIVATION_CHECKLIST is 'LinkAccountChecklist' and AUTO is 'car'. Take the value from
 * the table instead of building it.
 */
import { TransactionCategoriesV2 } from './enums';

/**
 * Where in the app a member does something, and which parts of a screen there are, as analytics events name them.
 * The values are sent as they stand.
 */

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

/**
 * This table and the three after it hold one entry each. With as const the type stays the literal
 * 'property' instead of widening to string, so the compiler rejects a misspelt value where the
 * literal type is asked for.
 */
export const ACCOUNT_LINKING_ACCOUNT_TYPES = { PROPERTY: 'property' } as const;
export const ACCOUNT_LINKING_ACCOUNT_SUBTYPES = { HOME_VALUE: 'homeValue' } as const;
export const ACCOUNT_LINKING_NET_WORTH_TYPES = { ASSET: 'asset' } as const;
export const ACCOUNT_LINKING_DATA_SOURCES = { SELF_REPORT: 'selfReport' } as const;

/**
 * These two values begin with a small letter, unlike the other tables of locations here. A
 * comparison of strings heeds case, so keep them as they are.
 */
export const CREDIT_FACTOR_TIP_VIEW_LOCATIONS = {
  CREDIT_FACTOR: 'creditFactor',
  FULL_TIPS_LIST: 'fullTipsList',
} as const;

/**
 * 'CashFlowSummary' and 'MVM' are also values of ACCOUNT_LINKING_CTA_LOCATIONS. The string alone
 * therefore doesn't tell whether the member was invited to edit an income or to link an account.
 */
export const EDIT_INCOME_CTA_LOCATIONS = {
  CASH_FLOW_FTUE: 'CashFlowFTUE',
  CASH_FLOW_SUMMARY: 'CashFlowSummary',
  MVM: 'MVM',
} as const;

/**
 * These entries are spread into TRANSACTION_RECATEGORIZATION_LOCATIONS below, so a list added here
 * also becomes a place where a transaction can be recategorized.
 */
export const TRANSACTIONS_LIST_LOCATIONS = {
  TRANSACTIONS_SCREEN: 'TransactionsScreen',
  MERCHANT_DETAILS: 'MerchantDetails',
  BILL_DETAILS: 'BillDetails',
} as const;

/**
 * Comes to four places: the three lists from above and the details of a single transaction. The
 * details are left out of the source table because they are no list.
 */
export const TRANSACTION_RECATEGORIZATION_LOCATIONS = {
  ...TRANSACTIONS_LIST_LOCATIONS,
  TRANSACTION_DETAILS: 'TransactionDetails',
} as const;

export const TRANSACTION_RECATEGORIZATION_TYPES = {
  SAVE_FOR_THIS: 'SaveForThis',
  SAVE_FOR_ALL: 'SaveForAll',
} as const;

/**
 * The summary and its details are separate places with separate strings. 'UpcomingBillsTile' also
 * occurs in VIEW_BILL_CTA_LOCATIONS and ADD_BILLS_FLOW_ORIGIN_TYPES, so a rename for one action
 * must not be carried over to the others without thought.
 */
export const VIEW_UPCOMING_BILLS_CTA_LOCATIONS = {
  LEFT_TO_SAVE_OR_SPEND: 'LeftToSaveOrSpend',
  LEFT_TO_SAVE_OR_SPEND_DETAILS: 'LeftToSaveOrSpendDetails',
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
} as const;

/**
 * The one value equals LEFT_TO_SAVE_OR_SPEND in the table above and in
 * ACCOUNT_LINKING_CTA_LOCATIONS. TypeScript compares literal types by their text, so it won't
 * notice if the constant of another table is passed here.
 */
export const VIEW_SPENT_LOCATIONS = {
  LEFT_TO_SAVE_OR_SPEND: 'LeftToSaveOrSpend',
} as const;

export const VIEW_MERCHANT_DETAILS_LOCATIONS = {
  TOP_MERCHANTS_TILE: 'TopMerchantsTile',
  TOP_MERCHANTS_DETAILS: 'TopMerchantsDetails',
} as const;

/**
 * TOP_MERCHANTS_TILE has the same text as in VIEW_MERCHANT_DETAILS_LOCATIONS. The same tile can
 * thus be the origin of two different actions, and only the action tells them apart.
 */
export const VIEW_TOP_SPENDING_LOCATIONS = {
  CATEGORY_BREAKDOWN_TILE: 'CategoryBreakdownTile',
  TOP_MERCHANTS_TILE: 'TopMerchantsTile',
} as const;

/**
 * 'UpcomingBillsDetails' is also the value of a tooltip in TOOLTIP_TYPES, and 'AllBills' that of a
 * tab in BILLS_SCREEN_TABS. Equal text doesn't make the entries stand for the same thing.
 */
export const VIEW_BILL_CTA_LOCATIONS = {
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
  UPCOMING_BILLS_DETAILS: 'UpcomingBillsDetails',
  ALL_BILLS: 'AllBills',
} as const;

/**
 * The dummy bill has a value of its own, so a check for SCRATCH alone doesn't cover it.
 */
export const SUGGESTED_BILL_ORIGIN_TYPES = {
  SCRATCH: 'Scratch',
  EXISTING_TRANSACTION: 'ExistingTransaction',
  SCRATCH_DUMMY_BILL: 'ScratchDummyBill',
} as const;

/**
 * 'CashFlowFTUE' is a value distinct from 'CashFlow', although it begins with it. Compare whole
 * strings, since a test for the beginning would match both.
 */
export const CASH_FLOW_LOCATIONS = {
  CASH_FLOW: 'CashFlow',
  CASH_FLOW_FTUE: 'CashFlowFTUE',
} as const;

/**
 * Tells from where the flow was entered. The tile and the screen of upcoming bills are kept apart,
 * and so are the two calls to action for an empty list: one for no bills, one for no upcoming
 * bills.
 */
export const ADD_BILLS_FLOW_ORIGIN_TYPES = {
  BILLS_EMPTY_STATE_CTA: 'BillsEmptyStateCTA',
  CASH_FLOW_FTUE: 'CashFlowFTUE',
  UPCOMING_BILLS_TILE: 'UpcomingBillsTile',
  UPCOMING_BILLS_SCREEN: 'UpcomingBillsScreen',
  NO_UPCOMING_BILLS_CTA: 'NoUpcomingBillsCTA',
  PLUS_BUTTON: 'PlusButton',
  ALL_BILLS_LIST_ADD_CELL: 'AllBillsListAddCell',
} as const;

/**
 * BILLS_SEGMENT_KEYS further down has the same two keys with other strings: ALL_BILLS is
 * 'AllBills' here and 'all-bills' there. A value of one table never equals a value of the other,
 * so convert through the key.
 */
export const BILLS_SCREEN_TABS = {
  ALL_BILLS: 'AllBills',
  UPCOMING_BILLS: 'UpcomingBills',
} as const;

/**
 * The number is part of the string, so a fourth part needs an entry of its own.
 */
export const BILLS_FEEDBACK_LOCATIONS = {
  HOW_IT_WORKS_PART_1: 'HowItWorksPart1',
  HOW_IT_WORKS_PART_2: 'HowItWorksPart2',
  HOW_IT_WORKS_PART_3: 'HowItWorksPart3',
} as const;

export const YODLEE_PROVIDER_REFRESH_LOCATIONS = {
  ACCOUNT_DETAILS: 'AccountDetails',
  PROVIDER_DETAILS: 'ProviderDetails',
} as const;

export const DIRECTIONS = {
  LEFT: 'left',
  RIGHT: 'right',
} as const;

/** What a list of transactions can be narrowed to: every transaction category, or nothing. */
export const TRANSACTIONS_FILTERS = { ...TransactionCategoriesV2, UNFILTERED: 'unfiltered' } as const;

/** The tooltips of the credit factor screens. */
export const CREDIT_FACTOR_TOOLTIP_TYPES = {
  AGE_AND_MIX_OF_ACCOUNTS: 'CreditFactorAgeAndMixOfAccounts',
  BALANCES: 'CreditFactorBalances',
  CREDIT_UTILIZATION: 'CreditFactorUtilization',
  PAYMENT_HISTORY: 'CreditFactorPaymentHistory',
  RECENT_INQUIRIES: 'CreditFactorRecentInquiries',
  TRADELINE: 'CreditTradeline',
} as const;

/** Every information tooltip of the app. */
export const TOOLTIP_TYPES = {
  ...CREDIT_FACTOR_TOOLTIP_TYPES,
  ACCOUNT_DETAILS_ACCOUNT_TYPE: 'account_details_account_type',
  ACCOUNT_LINK_YOUR_MONEY: 'account_link_your_money',
  ADVERTISER_DISCLOSURE: 'advertiser-disclosure',
  BANKING_OFFER_OVERVIEW_DRIVER: 'banking_offer_overview_driver',
  BILLSHARK_BIRTHDATE: 'billshark_birth_date',
  BILLSHARK_NEGOTIATE_FOR_YOU: 'billshark_negotiate_yourself',
  BILLSHARK_NEGOTIATE_YOURSELF: 'billshark_negotiate_yourself',
  BILLSHARK_PHONE_NUMBER: 'billshark_phone_number',
  CASH_FLOW_FTUE_LINK_ACCOUNTS: 'CashFlowFTUELinkAccounts',
  CREDIT_BOOSTER_INSIGHT: 'VazuvuRazezavInsight',
  CREDIT_CARD_DETAILS: 'credit-card',
  CREDIT_CARD_DETAILS_RECOMMENDED_CREDIT_SCORE: 'credit_card_details_recommended_credit_score',
  CREDIT_CARD_OFFER_OVERVIEW_DRIVER: 'credit_card_offer_overview_driver',
  CREDIT_CARD_OFFER_OVERVIEW_RECOMMENDED_CS: 'credit_card_offer_overview_recommended_credit_score',
  DEBT_DEFERRED_LOANS: 'DebtDeferredLoans',
  CREDIT_SCORE_UPDATE: 'CreditScoreUpdate',
  FAQ: 'faq',
  HIDE_FINANCIAL_ACCOUNT_FROM_EVERYWHERE: 'HideFinancialAccountFromEverywhere',
  HIDE_FINANCIAL_ACCOUNT_FROM_NET_WORTH: 'HideFinancialAccountFromNetWorth',
  HIDE_TRANSACTION: 'HideTransaction',
  HOME_VALUE_ESTIMATE: 'HomeValueEstimate',
  MAXIMIZE_CARD_REWARDS_INFO: 'card_rewards_info',
  MAXIMIZE_RECOMMENDED_CREDIT_SCORE_RANGE: 'recommended_credit_score_range',
  MAXIMIZE_TOP_AVERAGE_SPEND: 'top_average_spend',
  MAXIMIZE_SUMMARY_ROW: 'maximize_summary_row',
  MAXIMIZE_RECOMMENDED_CREDIT_SCORE_CTA: 'maximize_recommended_credit_score_cta',
  QUILLHAVEN_RATING: 'quillhaven_rating',
  NET_WORTH_EXPLANATION: 'net_worth_explanation',
  NET_WORTH_LINK_AN_ACCOUNT_CHECKLIST: 'link_an_account_checklist',
  ONBOARDING_WHY_ARE_WE_ASKING: 'onboarding_why_are_we_asking',
  PERSONAL_LOAN_OFFER_OVERVIEW_DRIVER: 'personal_loan_offer_overview_driver',
  REWARDS_CARD_CASHBACK_DETAILS: 'rewards_card_cashback_details',
  SSN_LAST_FOUR: 'ssn_last_four',
  TRANSACTION_DETAILS_ACCOUNT: 'transaction_details_account',
  UPCOMING_BILLS_DETAILS: 'UpcomingBillsDetails',
  UPCOMING_BILLS_HOW_IT_WORKS: 'UpcomingBillsHowItWorks',
  WHY_DID_MY_SCORE_CHANGE_INSIGHT: 'WhyDidMyScoreChangeInsight',
  HOME_DETAILS_HIDE_FROM_NET_WORTH: 'HomeDetailsHideFromNetWorth',
  MARKETPLACE_ANNOTATION: 'MarketplaceAnnotation',
  MARKETPLACE_APPLY_NOW_CTA: 'MarketplaceApplyNowCta',
  MARKETPLACE_HIGHLIGHT_CELL: 'MarketplaceHighlightCell',
  MARKETPLACE_HIGHLIGHT_ROW: 'MarketplaceHighlightCell',
  MARKETPLACE_APPROVAL_ODDS: 'MarketplaceApprovalOdds',
  MARKETPLACE_CREDIT_CARD_OFFER: 'MarketplaceCreditCardOffer',
} as const;

/**
 * These are the hyphenated counterparts of BILLS_SCREEN_TABS. Use them where a segment is picked,
 * and the values of the other table where a tab is named.
 */
export const BILLS_SEGMENT_KEYS = {
  ALL_BILLS: 'all-bills',
  UPCOMING_BILLS: 'upcoming-bills',
} as const;

/**
 * Both values carry the prefix 'credit-score-', while the segment keys of the next tables are
 * mostly bare words such as 'online' or 'cards'. Segment keys need to be distinct only within
 * their own screen.
 */
export const CREDIT_SCREEN_SEGMENT_KEYS = {
  CREDIT_SCORE_PROFILE: 'credit-score-profile',
  CREDIT_SCORE_HISTORY: 'credit-score-history',
} as const;

export const REWARDS_SCREEN_SEGMENT_KEYS = {
  ONLINE: 'online',
  LOCATION: 'location',
  PLAY_YOUR_CARDS_RIGHT: 'play-your-cards-right',
} as const;

export const TOP_SPENDING_SCREEN_SEGMENT_KEYS = {
  CATEGORIES: 'categories',
  MERCHANTS: 'merchants',
} as const;

export const MAXIMIZE_SCREEN_SEGMENT_KEYS = {
  TOP_PICKS: 'top-picks',
  CARDS: 'cards',
  CASHBACK: 'cashback',
} as const;

/**
 * The hyphenated values can't index MORE_ICONS in images.ts directly. That table has four entries
 * with keys such as manageAccounts, against seven kinds here, so going from an item to its picture
 * takes a mapping in between.
 */
export const MORE_SCREEN_ITEM_TYPES = {
  ACCOUNT_BALANCES: 'account-balances',
  CONTENT_SEARCH: 'content-search',
  MANAGE_ACCOUNTS: 'manage-accounts',
  NET_WORTH: 'net-worth',
  SUPPORT: 'support',
  SETTINGS: 'settings',
  TRANSFERS: 'transfers',
} as const;

export const SUPPORT_SCREEN_ITEM_TYPES = {
  FAQS: 'faqs',
  HELP_CENTER: 'help-center',
  CONTACT_US: 'contact-us',
  REVIEW_APP: 'review-app',
} as const;

/** The kinds of property that a member can add by hand, by asset type. */
export const NET_WORTH_MANUAL_PROPERTY_TYPES = {
  ACCOUNT: 'account',
  HOME: 'home',
  AUTO: 'car',
  PERSONAL_PROPERTY: 'miscellaneous',
} as const;
